namespace Tumbrix.Engine.Drawing.Sprites;

/// <summary>The way in which an image is uncovered as its fill amount grows.</summary>
public enum ImageFill
{
    None,

    /// <summary>From the left.</summary>
    Horizontal,

    /// <summary>From the bottom.</summary>
    Vertical,

    /// <summary>Clockwise around the middle.</summary>
    Radial,
}
