/*
 * Draws the small pictures for an item's figures and for the power and skins tabs. All names them
 * and gives the two tab icons a larger Zoom. Each drawing works around the origin, from back to
 * front, and Bullet is a shared part that Rate and Count place at their own size and angle.
 */
namespace Tumbrix.Forge.Art.Interface;

/// <summary>The small pictures beside an item's numbers, and the icons of the tabs for its power and its skins.</summary>
static class StatIcons
{
    [OnSheet("stats", scale: 2)]
    public static IEnumerable<Shape> All() =>
        [
            Icon("stat/damage", Damage),
            Icon("stat/rate", Rate),
            Icon("stat/count", Count),
            Icon("stat/push", Push),
            Icon("stat/reach", Reach),
            Icon("stat/charge", Charge),
            Icon("stat/height", Height),
            Icon("stat/repair", Repair),
            Icon("sheet/power", Power) with
            {
                Zoom = 1.3f,
            },
            Icon("sheet/skins", Brush) with
            {
                Zoom = 1.3f,
            },
        ];

    static void Damage(Pen pen)
    {
        pen.Body(Star(8, 32, 18).Rounded(2), Red, 2.6f);
        pen.Fade(Star(8, 19, 10).Rounded(1), Cream, Yellow);
    }

    static void Bullet(Pen pen)
    {
        // Points up and is roughly centred, so that callers can turn it in place. The orange base
        // overlaps the body's lower end and hides it.
        pen.Tube("M-8 20V-6Q-8 -18 0 -24Q8 -18 8 -6V20Z", Yellow, 2.4f);
        pen.Tube(Bar(12, 18, 9, 2), Orange, 2.2f);
    }

    static void Rate(Pen pen)
    {
        // Streaks and bullet are drawn upright and tilted together, which keeps them in line.
        using var tilted = pen.At(0, 0, turn: 45);
        pen.Rod("M-11 18V28M0 20V36M11 18V28", Cyan, 3.5f, 2);
        pen.Put(Bullet, 0, -12, 1.1f);
    }

    static void Count(Pen pen)
    {
        // Half of x serves as the turn, so the outer bullets lean by -10.5 and 10.5 degrees and
        // the middle one stands straight. The middle one comes last to lie on top.
        foreach (var (x, y) in new[] { (-21f, 7f), (21, 7), (0, -3) })
            pen.Put(Bullet, x, y, 1, x / 2);
    }

    static void Push(Pen pen)
    {
        pen.Body(Circle(15, 0, 16), Purple, 2.6f);
        pen.Gloss(Oval(11, -7, 6, 4));
        // Drawn after the ball because its tip at x 4 reaches over the ball's left edge at -1.
        pen.Body(((Figure)"M-31 -7H-16V-19L4 0L-16 19V7H-31Z").Rounded(3), Orange, 2.6f);
    }

    static void Reach(Pen pen)
    {
        pen.Body(Circle(0, 0, 29), Cyan, 2.6f);
        pen.Line(Circle(0, 0, 18), White.Alpha(.7f), 2.5f);
        pen.Rod("M0 0L19 -19", White, 4, 2);
        pen.Lamp(0, 0, 5, Red);
    }

    static void Charge(Pen pen)
    {
        // The cap reaches down to y -22 and the cell starts at -25, so the cell must follow to
        // cover the overlap.
        pen.Body(Bar(-32, 16, 10, 3), Silver, 2.4f);
        pen.Body(Bar(-25, 40, 56, 8), Green, 2.6f);
        pen.Body(((Figure)"M3 -17L-11 6H-1L-4 23L11 -2H1Z").Rounded(1.5f), Yellow, 1.8f);
    }

    static void Height(Pen pen)
    {
        pen.Body(Bar(22, 56, 9, 4), Green, 2.4f);
        pen.Body(((Figure)"M0 -32L20 -10H8V14H-8V-10H-20Z").Rounded(3), Cyan, 2.6f);
    }

    static void Repair(Pen pen)
    {
        pen.Rod("M-10 -16V-25H10V-16", Steel, 4, 2.2f);
        pen.Body(Bar(-17, 58, 44, 8), Red, 2.6f);
        // The two bars are joined before rounding and filling, so the cross is one shape. Both are
        // centred on y 5, the middle of the case.
        pen.Fill((Bar(-9, 10, 28) + Bar(0, 28, 10)).Rounded(2), White);
    }

    static void Power(Pen pen)
    {
        pen.Body(((Figure)"M-6 -32L20 -4H7V27H-19V-4H-32Z").Rounded(4), Green, 2.6f);
        pen.Put(Currencies.Coin, 16, 16, .55f);
    }

    static void Brush(Pen pen)
    {
        // The brush is drawn upright, then turned and shrunk a little as a whole.
        using var tilted = pen.At(0, 0, .94f, 35);
        pen.Body(Bar(4, 11, 32, 5.5f), Wood, 2.4f);
        pen.Body(Bar(-31, 34, 27, 4), Cream, 2.4f);
        pen.Body("M-17 -27Q-17 -32 -12 -32H12Q17 -32 17 -27V-19Q11 -11 6 -20Q0 -9 -6 -19Q-12 -14 -17 -20Z", Pink, 2);
        // Comes last, as it covers the join between the handle and the head.
        pen.Body(Bar(-7, 38, 14, 4), Silver, 2.4f);
    }
}
