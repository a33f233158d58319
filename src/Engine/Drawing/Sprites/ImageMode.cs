namespace Tumbrix.Engine.Drawing.Sprites;

/// <summary>How a sprite fills a rectangle of another size.</summary>
public enum ImageMode
{
    /// <summary>Only the middle stretches, not the border. A sprite without a border stretches whole.</summary>
    Sliced,

    /// <summary>Stretched whole.</summary>
    Simple,

    /// <summary>Repeated from the bottom left.</summary>
    Tiled,
}
