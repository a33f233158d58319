namespace Tumbrix.Engine.Interface;

/// <summary>The objects below this one in the tree are seen and tapped only inside its box.</summary>
public sealed class Mask : DrawingScope
{
    public override Rect? Clip => Object.Box.Rect;
}
