/*
 * Draws the signs for buttons and the other marks and arrows of the interface. Simple signs are
 * open paths in a table that Sign strokes with an outline and a shadow, while solid ones are
 * closed figures given to the pen directly or by a method of their own. All gathers both kinds,
 * and spreads the results of Tintable because that gives a sequence of shapes.
 */
namespace Tumbrix.Forge.Art.Interface;

/// <summary>Plain signs for buttons, and other marks and arrows.</summary>
static class Symbols
{
    /// <summary>
    /// Tick and Cross are open strokes that serve both the white signs and the coloured ones. Arrow
    /// is a closed outline, shared by the yellow arrow and Upgrade.
    /// </summary>
    const string Tick = "M-20 2L-6 16L21 -15";
    const string Cross = "M-16 -16L16 16M16 -16L-16 16";
    const string Arrow = "M0 -30L27 0H12V29H-12V0H-27Z";

    /// <summary>
    /// Paths here must work as strokes, since Sign draws them as lines and never fills them.
    /// </summary>
    static readonly (string Name, string Path)[] Strokes =
    [
        ("close", Cross),
        ("check", Tick),
        ("plus", "M-20 0H20M0 -20V20"),
        ("minus", "M-20 0H20"),
        ("pause", "M-11 -18V18M11 -18V18"),
        ("next", "M-9 -20L11 0L-9 20"),
    ];

    [OnSheet("icons", scale: 3)]
    public static IEnumerable<Shape> All() =>
        [
            .. Strokes.Select(stroke => Icon("ui/" + stroke.Name, pen => Sign(pen, stroke.Path, White))),
            Icon("ui/check-green", pen => Sign(pen, Tick, Green.Shade(.1f))),
            Icon("ui/cross-red", pen => Sign(pen, Cross, Red)),
            Icon("ui/play", pen => pen.Body(((Figure)"M-18 -28L28 0L-18 28Z").Rounded(9), White, 3.5f)),
            Icon("ui/home", pen => pen.Body(((Figure)"M0 -29L31 0H21V26H7V8H-7V26H-21V0H-31Z").Rounded(4), White, 3.5f)),
            Icon("ui/settings", Gear),
            .. Icon("ui/sound", Speaker).Tintable(),
            .. Icon("ui/music", Notes).Tintable(),
            .. Icon("ui/vibration", Phone).Tintable(),
            Icon("ui/retry", Retry),
            Icon("ui/copy", Copy),
            Icon("ui/question", pen => pen.Write("?", 62)),
            Icon("ui/alert", Alert),
            Icon("ui/video", Advert),
            Icon("ui/stopwatch", Stopwatch),
            Icon("ui/no-ads", NoAds),
            Icon("ui/arrow-up", pen => pen.Body(((Figure)Arrow).Rounded(4), Yellow)),
            Icon("ui/arrow-down", pen => pen.Body(((Figure)"M0 30L27 0H12V-29H-12V0H-27Z").Rounded(4), Yellow)),
            Icon("ui/arrow", pen => pen.Body(((Figure)"M30 0L0 27V12H-29V-12H0V-27Z").Rounded(4), Green)),
            Icon("ui/upgrade", Upgrade),
            Icon("ui/spinner", Spinner),
        ];

    public static void Upgrade(Pen pen) => pen.Body(((Figure)Arrow).Rounded(4), Green);

    static void Sign(Pen pen, Figure figure, SKColor colour)
    {
        // The ink line is wider than the sign and 2 units lower, so it shows most beneath the
        // sign. The shift ends before the sign itself is drawn.
        using (pen.At(0, 2))
            pen.Line(figure, Ink, 18);
        pen.Rod(figure, colour, 11, 3.5f);
    }

    static void Gear(Pen pen)
    {
        // 32 points at 11.25 degrees make a full circle. In every four, two lie at radius 30 and
        // two at 22, which gives 8 teeth. Taking off 5.6, about half a step, centres the first
        // tooth on angle zero.
        var teeth = Enumerable.Range(0, 32).Select(i => Polar(i * 11.25f - 5.6f, i % 4 < 2 ? 30 : 22));
        pen.Body(Polygon(teeth).Rounded(2) - Circle(0, 0, 10), White, 3.2f);
    }

    static void Speaker(Pen pen)
    {
        pen.Body(((Figure)"M-29 -10H-17L1 -25V25L-17 10H-29Z").Rounded(4), White, 3.2f);
        pen.Rod("M11 -9Q17 0 11 9M20 -19Q34 0 20 19", White, 5);
    }

    static void Notes(Pen pen) =>
        pen.Body(Oval(-17, 19, 11, 9) + Oval(15, 13, 11, 9) + "M-13 19V-21L26 -29V13H19V-15L-6 -10V19Z", White, 3.2f);

    static void Phone(Pen pen)
    {
        pen.Body(Bar(-27, 30, 54, 7), White, 3.2f);
        pen.Fill(Bar(-20, 20, 35, 2), Ink);
        pen.Mirrored(() => pen.Rod("M24 -15L29 -7L24 0L29 7L24 15", White, 3.5f, 2.5f));
    }

    static void Retry(Pen pen)
    {
        // The wedge cuts a gap in the upper right of the ring, and the arrowhead is then joined on
        // at that gap.
        var hoop = Circle(0, 2, 26) - Circle(0, 2, 15) - (Figure)"M0 2L30 -24L40 2Z";
        pen.Body(hoop + "M28 -27V-3H4Z", White, 3.2f);
    }

    static void Copy(Pen pen)
    {
        pen.Body(Box(-24, -27, 34, 40, 6), Silver);
        pen.Body(Box(-10, -13, 34, 40, 6), White);
    }

    static void Alert(Pen pen)
    {
        pen.Body(Circle(0, 0, 30), Red, 3.5f);
        // The second stroke is just .2 long, so the dot under the mark gets its size from the
        // line's width and ends.
        pen.Line("M0 -16V3M0 17V17.2", White, 9);
    }

    static void Advert(Pen pen)
    {
        var film = Bar(-23, 60, 46, 9);
        pen.Body(film, White);
        for (int i = 0; i < 4; i++)
        {
            // The holes start at -17, -7.7, 1.6 and 10.9, and the last ends at 16.4, within the
            // film's lower edge at 23.
            float y = -17 + i * 9.3f;
            pen.Mirrored(() => pen.Fill(Box(20, y, 6, 5.5f, 1.5f), Navy));
        }
        pen.Fill(((Figure)"M-9 -14L14 0L-9 14Z").Rounded(4), Navy);
    }

    static void Stopwatch(Pen pen)
    {
        // The button and its stem come first, so the case covers the stem's lower end.
        pen.Body(Bar(-32, 20, 8, 3) + Bar(-26, 8, 8), Red, 2.5f);
        pen.Body(Circle(0, 5, 27), Yellow);
        pen.Body(Circle(0, 5, 19), White, 1.5f);
        pen.Line("M0 -7V5L9 10", Ink, 4.5f);
    }

    static void NoAds(Pen pen)
    {
        pen.Mirrored(() => pen.Rod("M0 -18L11 -30M16 25L19 30", Steel, 4, 2.4f));
        pen.Body(Bar(-19, 62, 44, 10), Orange);
        pen.Body(Bar(-12, 48, 30, 5), Cyan, 2.2f);
        pen.Rod("M-25 25L25 -19", Red, 8, 3);
    }

    static void Spinner(Pen pen)
    {
        for (int i = 0; i < 8; i++)
        {
            // Eight dots at 45 degrees close the circle, growing from radius 4 to 7.5 and from
            // opacity .25 to .985. A ninth would pass 1, so a change to the count needs new steps
            // too.
            var dot = Polar(i * 45, 25);
            pen.Dot(dot.X, dot.Y, 4 + i * .5f, White.Alpha(.25f + i * .105f));
        }
    }
}
