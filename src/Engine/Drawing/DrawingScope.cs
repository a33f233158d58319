namespace Tumbrix.Engine.Drawing;

/// <summary>Fades its object and everything below it, or cuts the children to a rectangle or a picture.</summary>
public abstract class DrawingScope : Component
{
    /// <summary>Multiplies the alpha of everything on and below the object.</summary>
    public virtual float Opacity => 1;

    /// <summary>The children show only inside this rectangle of the object's own space.</summary>
    public virtual Rect? Clip => null;
}
