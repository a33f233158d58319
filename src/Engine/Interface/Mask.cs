namespace Tumbrix.Engine.Interface;

/// <summary>The object's children are seen and tapped only inside the object's box, except on a canvas with an order of its own.</summary>
public sealed class Mask : DrawingScope
{
    public override Rect? Clip => Object.Box.Rect;
}
