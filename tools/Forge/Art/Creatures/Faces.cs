namespace Tumbrix.Forge.Art.Creatures;

/// <summary>Draws eyes and a grin for several characters.</summary>
static class Faces
{
    public static void Eye(Pen pen, float x, float y, float radius, SKColor iris)
    {
        using var place = pen.At(x, y, radius / 20);
        pen.Dot(0, 0, 20 + 60 / radius, Ink);
        pen.Fade(Circle(0, 0, 20), White, White, Silver);
        pen.Fade(Circle(0, 3, 12), iris.Shade(-.35f), iris.Shade(.3f));
        pen.Dot(0, 3, 6.5f, Ink);
        pen.Dot(-4.5f, -1.5f, 3.6f, White);
    }

    /// <summary>A pair of eyes under frowning brows, mirrored about x = 0.</summary>
    public static void Glare(Pen pen, float x, float y, float radius, SKColor iris, SKColor brow) =>
        pen.Mirrored(() =>
        {
            Eye(pen, x, y, radius, iris);
            using var place = pen.At(x, y, radius / 20);
            pen.Body(((Figure)"M-25 -5L-22 -18L24 -33L26 -19Z").Rounded(4), brow, 50 / radius);
        });

    /// <summary>A wide mouth full of teeth, 100 across at scale 1.</summary>
    public static void Grin(Pen pen, float y, float scale)
    {
        using var place = pen.At(0, y, scale);
        Figure mouth = "M-50 -14Q0 2 50 -14Q44 30 0 30Q-44 30 -50 -14Z";
        pen.Line(mouth, Ink, 6 / scale);
        pen.Fill(mouth, Hex(0x5A1438));
        using var inside = pen.Inside(mouth);
        pen.Fade(Oval(0, 31, 24, 14), Pink, Red);
        pen.Mirrored(() =>
        {
            pen.Fill("M44 -16L33 12L22 -10L12 6L0 -8V-16Z", White);
            pen.Fill("M16 32L23 15L32 28Z", White);
        });
    }
}
