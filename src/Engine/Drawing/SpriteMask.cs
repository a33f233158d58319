namespace Tumbrix.Engine.Drawing;

/// <summary>The children show only where the object's own image is opaque. Switch the image off to cut without showing it.</summary>
public sealed class SpriteMask : DrawingScope
{
    /// <summary>The children show only outside the image.</summary>
    public bool IsInverted;
}
