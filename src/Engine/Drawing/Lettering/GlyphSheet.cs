/*
 * Packs glyph pictures into square sheets for the whole program, through one shared current sheet.
 * Store places each glyph at the cursor x, y on the current shelf and returns its sheet with it,
 * so glyphs on a full sheet stay drawable after a new one takes over.
 */
namespace Tumbrix.Engine.Drawing.Lettering;

/// <summary>A sheet that is filled, row by row, with the glyphs drawn so far.</summary>
sealed class GlyphSheet() : Sheet(Side, Side)
{
    public const int Side = 1024;

    static GlyphSheet current = new();

    readonly byte[][] levels = [new byte[Side * Side * 4]];
    int x;
    int y;
    int shelfHeight;

    public override bool HoldsGlyphs => true;

    public static (GlyphSheet, Patch) Store(GlyphBitmap bitmap)
    {
        // Halving loses nothing because Blank makes both sides even.
        var (width, height) = (bitmap.Width / 2, bitmap.Height / 2);
        if (!current.MakeRoom(width, height))
            current = new GlyphSheet();
        var region = current.Append(DistanceField.Of(bitmap), width, height);
        var corner = new Vector2(bitmap.Left, bitmap.Top - bitmap.Height) / DistanceField.PixelsPerEm;
        return (current, new Patch(corner, corner + new Vector2(bitmap.Width, bitmap.Height) / DistanceField.PixelsPerEm, region));
    }

    public override byte[][] ReadLevels() => levels;

    bool MakeRoom(int width, int height)
    {
        // With x at 1000, a glyph 30 wide would end at 1030, past 1024, so a new shelf starts
        // below the tallest glyph.
        if (x + width > Side)
        {
            x = 0;
            y = y + shelfHeight;
            shelfHeight = 0;
        }
        return y + height <= Side;
    }

    Vector4 Append(byte[] field, int width, int height)
    {
        for (var i = 0; i < field.Length; i++)
            levels[0][((y + i / width) * Side + x + i % width) * 4] = field[i];
        var region = RegionOf(new Rect(x, y, width, height));
        x += width;
        shelfHeight = Math.Max(shelfHeight, height);
        Version++;
        return region;
    }
}
