namespace Tumbrix.Engine.Drawing.Sprites;

/// <summary>How a sprite fills a rectangle of another size.</summary>
public enum ImageMode
{
    /// <summary>The corners keep their shape, and the rest stretches. Without a border, the whole sprite stretches.</summary>
    Sliced,

    /// <summary>The whole sprite stretches.</summary>
    Simple,

    /// <summary>The sprite is repeated, not stretched.</summary>
    Tiled,
}
