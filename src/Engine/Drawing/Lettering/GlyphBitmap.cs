namespace Tumbrix.Engine.Drawing.Lettering;

/// <summary>
/// A glyph in grey levels, in rows from the top. (Left, Top) is its top left corner, in pixels from the left end of the letter's baseline,
/// y up.
/// </summary>
readonly record struct GlyphBitmap(byte[] Coverage, int Left, int Top, int Width, int Height)
{
    /// <summary>Makes an empty bitmap for a shape with a margin around it. The bitmap's width and height are even numbers.</summary>
    public static GlyphBitmap Blank(int left, int top, int width, int height, int margin)
    {
        (width, height) = (width + width % 2 + 2 * margin, height + height % 2 + 2 * margin);
        return new GlyphBitmap(new byte[width * height], left - margin, top + margin, width, height);
    }

    /// <summary>Makes the empty box that is drawn for a character that no font has.</summary>
    public static GlyphBitmap Box(int pixelsPerEm, int margin)
    {
        var width = pixelsPerEm / 2;
        var height = pixelsPerEm * 7 / 10;
        var stroke = pixelsPerEm / 12;
        var box = Blank(pixelsPerEm / 20, height, width, height, margin);
        for (var y = 0; y < height; y++)
        for (var x = 0; x < width; x++)
            if (Math.Min(Math.Min(x, width - 1 - x), Math.Min(y, height - 1 - y)) < stroke)
                box.Coverage[(y + margin) * box.Width + x + margin] = 255;
        return box;
    }
}
