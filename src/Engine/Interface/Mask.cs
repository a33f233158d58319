namespace Tumbrix.Engine.Interface;

/// <summary>The objects below this one are seen and tapped only inside its box, except on a canvas with an order of its own.</summary>
public sealed class Mask : DrawingScope
{
    public override Rect? Clip => Object.Box.Rect;
}
