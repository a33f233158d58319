namespace Tumbrix.Engine.Drawing.Sprites;

/// <summary>A picture whose parts are drawn as sprites or letters. It is uploaded to the graphics card when it is first needed.</summary>
abstract class Sheet(int width, int height)
{
    public int Width => width;
    public int Height => height;

    /// <summary>Whether the sheet holds the distances to the edges of letters in place of colours.</summary>
    public virtual bool HoldsGlyphs => false;

    /// <summary>Counts up whenever the pixels change.</summary>
    public int Version { get; protected set; }

    /// <summary>Whether the pixels can be read from their file again, so that they needn't be kept in memory.</summary>
    public virtual bool IsKeptInFile => false;

    /// <summary>Whether <see cref="ReadLevels"/> would answer at once. If not, the work begins on another thread.</summary>
    public virtual bool Prepare() => true;

    /// <summary>Drops what was prepared but never read.</summary>
    public virtual void Forget() { }

    /// <summary>Premultiplied RGBA rows from the top: the full picture, then any halvings of it. None for a render target.</summary>
    public abstract byte[][] ReadLevels();

    /// <summary>
    /// The texture coordinates of the bottom left and top right corner of a rectangle, which is given in pixels from the top left.
    /// </summary>
    public Vector4 RegionOf(Rect pixels) =>
        new Vector4(pixels.X, pixels.Y + pixels.Height, pixels.X + pixels.Width, pixels.Y) / new Vector4(width, height, width, height);
}
