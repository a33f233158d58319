namespace Tumbrix.Forge.Drawing;

/// <summary>Text in the heading typeface, turned into figures that the pen can draw.</summary>
static class Lettering
{
    static readonly SKTypeface Face = SKTypeface.FromFile(Path.Combine(Folders.Fonts, "LilitaOne.ttf"));

    public static SKFont Font(float size) => new(Face, size) { Subpixel = true, Hinting = SKFontHinting.None };

    /// <summary>Returns the outlines of a text, centred on the origin.</summary>
    public static Figure Word(string text, float size)
    {
        using var font = Font(size);
        var path = font.GetTextPath(text);
        path.Transform(SKMatrix.CreateTranslation(-path.TightBounds.MidX, -path.TightBounds.MidY));
        return new(path);
    }

    static void Write(this Pen pen, string text, float size, SKColor top, SKColor bottom)
    {
        var word = Word(text, size);
        using (pen.At(0, size * .055f))
            pen.Line(word, Ink, size * .18f);
        pen.Line(word, Ink, size * .18f);
        pen.Fade(word, top, bottom);
    }

    public static void Write(this Pen pen, string text, float size) => pen.Write(text, size, White, Hex(0xDDE8FF));
}
