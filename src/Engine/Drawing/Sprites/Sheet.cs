namespace Tumbrix.Engine.Drawing.Sprites;

/// <summary>A picture whose parts are drawn as sprites or letters.</summary>
abstract class Sheet(int width, int height)
{
    public int Width => width;
    public int Height => height;

    /// <summary>Whether the sheet holds the distances to the edges of letters in place of colours.</summary>
    public virtual bool HoldsGlyphs => false;

    /// <summary>Goes up when the pixels have to be uploaded to the graphics card again.</summary>
    public int Version { get; protected set; }

    /// <summary>Whether the pixels can be read from their file again, so that they needn't be kept in memory.</summary>
    public virtual bool IsKeptInFile => false;

    /// <summary>Returns whether the pixels are ready to be read. If not, another thread prepares them.</summary>
    public virtual bool Prepare() => true;

    /// <summary>Drops what was prepared but never read.</summary>
    public virtual void Forget() { }

    /// <summary>Returns the pixels of the full picture, then of any smaller versions. Empty for a render target.</summary>
    public abstract byte[][] ReadLevels();

    /// <summary>
    /// The texture coordinates of the bottom left and top right corner of a rectangle, which is given in pixels from the top left.
    /// </summary>
    public Vector4 RegionOf(Rect pixels) =>
        new Vector4(pixels.X, pixels.Y + pixels.Height, pixels.X + pixels.Width, pixels.Y) / new Vector4(width, height, width, height);
}
