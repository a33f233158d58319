namespace Tumbrix.Engine.Interface;

/// <summary>What lies below is seen and tapped only inside this object's box.</summary>
public sealed class Mask : DrawingScope
{
    public override Rect? Clip => Object.Box.Rect;
}
