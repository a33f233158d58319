namespace Tumbrix.Engine.Drawing;

/// <summary>Changes how the things below its object are drawn: fades them, or cuts them to a rectangle.</summary>
public abstract class DrawingScope : Component
{
    /// <summary>Multiplies the alpha of everything on and below the object.</summary>
    public virtual float Opacity => 1;

    /// <summary>The children show only inside this rectangle of the object's own space.</summary>
    public virtual Rect? Clip => null;
}
