/*
 * Draws the balls as layers around the origin: a body, optional rays or cracks, and a shine on
 * top. The body and the shine are separate methods, so the shine can also be a shape of its own or
 * finish the glass and prize balls. Other pictures reuse the finished ball and the cracks at
 * smaller scales. Overlays fit because the radii agree across methods.
 */
namespace Tumbrix.Forge.Art.Play;

/// <summary>The balls, and the skins and overlays that fit exactly over them.</summary>
static class Balls
{
    /// <summary>
    /// In a shape 100 wide this leaves 1 free on each side. The faces, clips and skins use their
    /// own numbers, such as 46 and 47, so changing this value alone breaks the fit.
    /// </summary>
    const float Radius = 49;

    [OnSheet("balls", scale: 3)]
    public static IEnumerable<Shape> All() =>
        [
            .. Hues.Select(hue => Round(hue.Name, pen => Glossy(pen, hue.Colour))),
            Round("white", Tintable),
            Round("gloss", Shine),
            Round("flash", pen => pen.Dot(0, 0, Radius, White)),
            Round("glass", Glass),
            Round("bubble", pen => Bubble(pen, Pink)),
            .. Enumerable.Range(0, 4).Select(stage => Round($"prize-{stage}", pen => Prize(pen, stage))),
            Centred("ball/shadow", 100, 24, pen => pen.Glow(0, 0, 50, Ink.Alpha(.55f), .24f)),
        ];

    /// <summary>A finished ball of radius 49 around the origin.</summary>
    public static void Glossy(Pen pen, SKColor colour)
    {
        Sphere(pen, colour);
        Shine(pen);
    }

    static void Sphere(Pen pen, SKColor colour)
    {
        var face = Circle(0, 0, 46);
        var bounce = colour.Shade(.6f);
        // The dark disc shows as a rim 3 wide around the face of 46.
        pen.Dot(0, 0, Radius, Mix(colour.Shade(-.7f), Ink, .6f));
        // The light sits to the upper left, about 21 from the centre. The far edge of the face is
        // 46 + 21 = 67 away, so a radius of 69 spans the whole face.
        pen.Fill(face, Radial(-11, -18, 69, [colour.Shade(.36f), colour.Shade(.08f), colour, colour.Shade(-.42f)], [0, .3f, .6f, 1]));
        // Centred 13 higher with radius 59 = 46 + 13, this glow is strongest at the very bottom.
        // It starts about 50 from its centre, while the top edge is just 33 away and stays clear.
        pen.Fill(face, Radial(0, -13, 59, [bounce.Alpha(0), bounce.Alpha(0), bounce.Alpha(.7f)], [0, .84f, 1]));
    }

    static void Shine(Pen pen)
    {
        pen.Gloss(Oval(0, -26, 27, 16), .62f);
        // Comes after the large gloss, so it tilts the small glint alone.
        using var place = pen.At(-31, -19, turn: -58);
        pen.Fill(Oval(0, 0, 7, 3.8f), White.Alpha(.95f));
    }

    public static void Bubble(Pen pen, SKColor tint)
    {
        var skin = Circle(0, 0, 47);
        pen.Fill(skin, Radial(0, 0, 47, [White.Alpha(.08f), Ice.Alpha(.18f), tint.Shade(.4f).Alpha(.6f)], [0, .7f, 1]));
        pen.Line(skin, White.Alpha(.9f), 2);
        pen.Line("M-38 -10A39 39 0 0 1 -14 -36", White.Alpha(.9f), 4);
        pen.Line("M37 14A39 39 0 0 1 18 35", White.Alpha(.5f), 3);
        pen.Dot(-5, -39, 2.3f, White);
    }

    public static void Cracks(Pen pen, int stage, SKColor colour)
    {
        // The sets build on one another: the third meets ends and corners of the first two, so
        // their order matters.
        string[] cracks =
        [
            "M14 -44L9 -32L17 -24L12 -15M17 -24L28 -22M-44 12L-33 10L-28 19",
            "M-22 -40L-17 -28L-26 -19L-20 -10M45 6L33 9L28 20L18 22M28 20L32 30",
            "M-10 45L-6 32L-15 24L-9 14M-6 32L5 28M40 -23L30 -12L34 -4M-45 -10L-34 -8L-26 -19M-28 19L-31 31",
        ];
        // The clip keeps the cracks off the dark rim.
        using var inside = pen.Inside(Circle(0, 0, 46));
        // Stage 0 draws none, and a stage above 3 draws just the three sets there are.
        foreach (string crack in cracks.Take(stage))
        {
            // A pale copy, slightly lower and to the right, goes under each crack as a lit edge.
            using (pen.At(.8f, 1))
                pen.Line(crack, White.Alpha(.5f), 2);
            pen.Line(crack, colour, 2);
        }
    }

    static Shape Round(string name, Action<Pen> draw) => Centred("ball/" + name, 100, 100, draw);

    public static void Tintable(Pen pen)
    {
        // The same circles and gradient centres as the coloured sphere, in near-white tones and
        // without shine. Keep the two alike so that the separate gloss fits both.
        var face = Circle(0, 0, 46);
        pen.Dot(0, 0, Radius, Hex(0x3A3860));
        pen.Fill(face, Radial(-11, -18, 69, [White, White, Hex(0xF0EEF4), Hex(0xA8A0BC)], [0, .35f, .62f, 1]));
        pen.Fill(face, Radial(0, -13, 59, [White.Alpha(0), White.Alpha(0), White.Alpha(.85f)], [0, .84f, 1]));
    }

    static void Glass(Pen pen)
    {
        var face = Circle(0, 0, 47);
        pen.Fill(face, Radial(0, 0, 47, [Hex(0xE4FBFF).Alpha(.55f), Ice.Alpha(.75f), Hex(0x59B4E6)], [0, .6f, 1]));
        using (pen.Inside(face))
        {
            pen.Fill("M-50 30L30 -50L44 -50L-50 44Z", White.Alpha(.35f));
            pen.Fill("M-46 50L50 -46L50 -40L-40 50Z", White.Alpha(.3f));
        }
        pen.Line(Circle(0, 0, 47.5f), Hex(0x2A548E), 3);
        Shine(pen);
    }

    /// <summary>The ball that hides a power-up: it cracks open, and light comes through, stage by stage.</summary>
    static void Prize(Pen pen, int stage)
    {
        Sphere(pen, Yellow);
        using (pen.Inside(Circle(0, 0, 46)))
            pen.Around(10, () => pen.Fill("M0 0L-8 -50L8 -50Z", Orange.Alpha(.45f)));
        // Grows from 32 to 44 over stages 0 to 3 and so stays within the face of 46.
        pen.Glow(0, 0, 32 + stage * 4, Cream.Alpha(.9f));
        Cracks(pen, stage, Hex(0x8A2A10));
        Shine(pen);
    }
}
