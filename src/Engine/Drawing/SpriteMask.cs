namespace Tumbrix.Engine.Drawing;

/// <summary>
/// By default, the children show only where the object's own image is opaque. Disable the image to use it only as a mask.
/// </summary>
public sealed class SpriteMask : DrawingScope
{
    /// <summary>Whether the mask hides the children inside the image and shows them outside.</summary>
    public bool IsInverted;
}
