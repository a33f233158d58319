namespace Tumbrix.Engine.Drawing.Lettering;

/// <summary>One letter of a font. Its picture is made only when the letter is first drawn.</summary>
sealed class Glyph(Face? face, int index, float advance)
{
    public static readonly Glyph Missing = new(null, 0, 0.6f);
    public static readonly Glyph Space = new(null, 0, 0.27f);

    (GlyphSheet Sheet, Patch Patch)? picture;

    public int Index => index;
    public float Advance => advance;

    /// <summary>The patch is measured in em, from the left end of the letter's baseline.</summary>
    public (GlyphSheet Sheet, Patch Patch) Picture =>
        picture ??= GlyphSheet.Store(
            face?.Rasterise(index, DistanceField.PixelsPerEm, DistanceField.Reach)
                ?? GlyphBitmap.Box(DistanceField.PixelsPerEm, DistanceField.Reach)
        );

    public float KerningTo(Glyph? next) => face is not null && next?.Face == face ? face.Kerning(this, next) : 0;

    Face? Face => face;
}
