/*
 * Draws icons around the origin: All gathers those for the icon sheet, AsCurrencies the rocket for
 * the currencies. Cloud, globe and chart are white with dark lines and go through Tintable, while
 * the rest keep their colours. Shapes are stacked from back to front, so that later ones hide the
 * seams of earlier ones. Pencil and rocket are drawn upright, and a turn at the start of the
 * method leans them.
 */
namespace Tumbrix.Forge.Art.Interface;

/// <summary>Icons of everyday things, such as the cloud, the globe, the pencil and the alarm clock.</summary>
static class Household
{
    [OnSheet("icons", scale: 3)]
    public static IEnumerable<Shape> All() =>
        [
            .. Icon("ui/cloud", Cloud).Tintable(),
            .. Icon("ui/language", Globe).Tintable(),
            .. Icon("ui/chart", Chart).Tintable(),
            Icon("ui/edit", Pencil),
            Icon("ui/clock", AlarmClock),
            Icon("league/crown", pen => pen.Put(OfferArt.Crown, 0, 1, .5f)),
            Icon("item/sparkles", Sparkles),
        ];

    [OnSheet("currencies", scale: 3)]
    public static IEnumerable<Shape> AsCurrencies() => [Icon("currency/rockets", Rocket)];

    /// <summary>
    /// The box fills the space under the circles. Its bottom at y = 19 meets the lowest points of
    /// the outer two, 6 + 13 and 4 + 15, for a flat base.
    /// </summary>
    static void Cloud(Pen pen) => pen.Body(Circles((-17, 6, 13), (-3, -6, 16), (17, 4, 15)) + Box(-17, 3, 34, 16), White, 3.2f);

    static void Globe(Pen pen)
    {
        var sphere = Circle(0, 0, 28);
        pen.Body(sphere, White, 3.2f);
        using var inside = pen.Inside(sphere);
        pen.Line(Oval(0, 0, 13, 28), Ink, 3.4f);
        pen.Line("M0 -28V28M-28 0H28M-26 -15Q0 -9 26 -15M-26 15Q0 9 26 15", Ink, 3.4f);
    }

    static void Chart(Pen pen)
    {
        // Subtracting the height from 27 stands the bars on one line: tops at 5, -10 and -27,
        // bottoms at 27.
        foreach (var (x, height) in new[] { (-27f, 22f), (-8, 37), (11, 54) })
            pen.Body(Box(x, 27 - height, 16, height, 4), White, 3.2f);
    }

    static void Pencil(Pen pen)
    {
        using var aslant = pen.At(2, -2, turn: 42);
        Figure point = "M-9.5 14H9.5L0 36Z";
        pen.Body(Bar(-36, 19, 16, 6), Pink, 2.8f);
        pen.Body(point, Cream, 2.8f);
        using (pen.Inside(point))
            pen.Fill(Bar(27, 20, 12), Ink);
        pen.Body(Bar(-20, 19, 36, 1.5f), Yellow, 2.8f);
        pen.Fill(Box(2.5f, -19, 7, 34), Orange.Alpha(.55f));
        // Comes last, to cover the joint of the pink and yellow bars at y = -20.
        pen.Body(Bar(-26, 19, 8, 1.5f), Silver, 2.4f);
    }

    public static void AlarmClock(Pen pen)
    {
        pen.Mirrored(() =>
        {
            pen.Rod("M14 22L21 31", Steel, 4, 2.4f);
            pen.Put(bell => bell.Body("M-11 4Q-11 -9 0 -9Q11 -9 11 4Z", Yellow, 2.4f), 17, -21, turn: 38);
        });
        pen.Body(Circle(0, 4, 25), Red, 2.6f);
        pen.Body(Circle(0, 4, 17.5f), White, 1.4f);
        pen.Line("M0 -7V4L8 9", Ink, 3.4f);
    }

    static void Sparkles(Pen pen)
    {
        foreach (var (x, y, size) in new[] { (7f, 2f, 1f), (-20, -18, .5f), (-18, 20, .42f) })
        {
            using var place = pen.At(x, y, size);
            // The scale shrinks strokes as well, so dividing by size keeps the outlines 2.6 wide:
            // at a scale of .5 the width passed is 5.2.
            pen.Body("M0 -30Q5 -6 25 0Q5 6 0 30Q-5 6 -25 0Q-5 -6 0 -30Z", Yellow, 2.6f / size);
            pen.Fill("M0 -18Q2 -3 14 0Q2 3 0 18Q-2 3 -14 0Q-2 -3 0 -18Z", White.Alpha(.75f));
        }
    }

    static void Rocket(Pen pen)
    {
        using var aslant = pen.At(3, -3, turn: 42);
        Figure hull = "M0 -39Q18 -22 14 14H-14Q-18 -22 0 -39Z";
        pen.Body("M-9 16Q-13 28 0 37Q13 28 9 16Z", Orange, 2.6f);
        pen.Fill("M-5 16Q-6 24 0 30Q6 24 5 16Z", Cream);
        pen.Mirrored(() => pen.Body("M12 -4Q26 4 24 23L11 14Z", Red, 2.6f));
        pen.Tube(hull, White.Shade(-.04f), 2.6f);
        // The bar is wider than the hull, and the clip gives it the curve of the nose.
        using (pen.Inside(hull))
            pen.Body(Bar(-46, 50, 24), Red, 2);
        pen.Lamp(0, -8, 6, Cyan);
        pen.Body(Bar(12, 22, 6, 2.5f), Navy.Shade(.15f), 2.2f);
    }
}
