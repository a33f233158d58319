/*
 * Draws icons around the origin for two sheets. All lists those for the interface, AsCurrencies
 * those for currencies and power-ups, and both use Heart, so a change there shows on both. The
 * methods share no state beyond the pen. Within a method, order decides what covers what, and a
 * turn, scale or clip lasts until its using scope closes, which is why some parts are drawn after
 * that scope.
 */
namespace Tumbrix.Forge.Art.Interface;

/// <summary>Draws icons such as the heart, the lock and the snowflake.</summary>
static class Emblems
{
    const string HeartOutline = "M0 30C-10 22 -31 9 -31 -9C-31 -29 -7 -33 0 -15C7 -33 31 -29 31 -9C31 9 10 22 0 30Z";

    [OnSheet("icons", scale: 3)]
    public static IEnumerable<Shape> All() =>
        [
            Icon("ui/heart", Heart),
            Icon("ui/lock", pen => Lock(pen, isOpen: false)),
            Icon("ui/unlock", pen => Lock(pen, isOpen: true)),
            Icon("ui/privacy", Privacy),
            .. Icon("ui/info", Info).Tintable(),
            Icon("ui/warning", Warning),
            Icon("ui/target", Target),
            Icon("ui/offline", Offline),
            Icon("ui/wheel", PrizeWheel),
            Icon("ui/gift", pen => pen.Put(OfferArt.Gift, 0, 0, .53f)),
            Icon("ui/finish", FinishingFlag),
            Icon("nav/battle", Swords),
        ];

    [OnSheet("currencies", scale: 3)]
    public static IEnumerable<Shape> AsCurrencies() =>
        [
            Icon("currency/life", Heart),
            Icon("currency/army", Strength),
            Icon("powerup/ghost", Ghost),
            Icon("powerup/repair", Hammer),
            Icon("powerup/freeze", Snowflake),
        ];

    public static void Heart(Pen pen)
    {
        pen.Body(HeartOutline, Red, 2.8f);
        pen.Line("M-24 -10Q-23 -19 -14 -19", White.Alpha(.85f), 4);
    }

    static void Lock(Pen pen, bool isOpen)
    {
        // The open shackle stands further right, and its right leg ends at y = -13, clear of the
        // body's top at -6. The body moves 6 left to balance it. The rod comes first in both
        // states, so the body hides the legs that reach y = 0.
        pen.Rod(isOpen ? "M3 0V-16A12 12 0 0 1 27 -16V-13" : "M-13 0V-14A13 13 0 0 1 13 -14V0", Silver, 7, 2.8f);
        using var place = pen.At(isOpen ? -6 : 0, 0);
        pen.Body(Bar(-6, 48, 37, 9), isOpen ? Yellow : White, 2.8f);
        pen.Fill(Circle(0, 9, 5.5f) + "M-2 10H2L4 23H-4Z", Ink);
        pen.Line("M-18 12V3Q-18 0 -14 0", White.Alpha(.8f), 2.6f);
    }

    static void Privacy(Pen pen)
    {
        Figure shield = "M0 -31Q13 -23 26 -23Q30 16 0 32Q-30 16 -26 -23Q-13 -23 0 -31Z";
        pen.Body(shield, Green, 2.8f);
        using var inside = pen.Inside(shield);
        pen.Body("M-13 17Q-13 3 0 3Q13 3 13 17Z", White, 1.8f);
        pen.Body(Circle(0, -7, 8), White, 1.8f);
    }

    static void Strength(Pen pen)
    {
        var face = ((Figure)"M0 -30Q12 -23 26 -23Q29 16 0 31Z").Symmetric();
        pen.Body(face, Silver, 2.8f);
        // The same shield at .74 of its size leaves a silver rim, about 7 wide at the sides: 26 -
        // 26 * .74 = 6.8.
        using (pen.At(0, 0, .74f))
            pen.Body(face, Red, 2.4f);
        using var inside = pen.Inside(face);
        pen.Line("M-17 -14Q-17 3 -10 13", White.Alpha(.75f), 3.4f);
    }

    static void Info(Pen pen)
    {
        pen.Body(((Figure)"M-13 -8H8V20H14V30H-14V20H-8V2H-13Z").Rounded(3), White, 3.2f);
        pen.Body(Circle(0, -23, 8), White, 3.2f);
    }

    static void Warning(Pen pen)
    {
        pen.Body(((Figure)"M0 -34L35 28H-35Z").Rounded(10), Yellow, 3);
        pen.Line("M0 -10V6M0 18V18.2", Ink, 8);
    }

    static void Offline(Pen pen)
    {
        pen.Rod("M-28 -13Q-2 -36 24 -13M-17 0Q-2 -13 13 0", Blue.Shade(.3f), 7, 2.2f);
        pen.Body(Circle(-2, 14, 6.5f), Blue.Shade(.3f), 2.2f);
        pen.Body(Circle(20, 20, 12), Red, 2.2f);
        pen.Line("M15 15L25 25M25 15L15 25", White, 3.6f);
    }

    static void Hammer(Pen pen)
    {
        using (pen.At(-4, 2, turn: 35))
        {
            pen.Tube(Bar(-16, 11, 48, 4), Wood.Shade(.15f), 2.6f);
            pen.Body(Bar(-29, 42, 21, 5), Silver, 2.6f);
        }
        // Stands outside the turned scope, so the plus stays upright. Its two boxes share the
        // centre (19, 19).
        pen.Body((Box(14, 6, 10, 26) + Box(6, 14, 26, 10)).Rounded(2), Green, 2.4f);
    }

    static void Target(Pen pen)
    {
        pen.Body(Circle(0, 0, 23), Red, 3);
        pen.Dot(0, 0, 15, White);
        pen.Dot(0, 0, 7, Red);
        pen.Around(4, () => pen.Rod("M0 -30V-19", White, 5, 2.6f));
    }

    static void PrizeWheel(Pen pen)
    {
        pen.Body(Circle(0, 2, 30), Orange, 2.8f);
        using (pen.At(0, 2))
        {
            pen.Dot(0, 0, 25, Ink);
            using (pen.Inside(Circle(0, 0, 23.5f)))
            {
                pen.Dot(0, 0, 24, White);
                // A wedge is 24.8 wide at a height of 30, about 45 degrees. Turned to 45, 135, 225
                // and 315, the four leave equal white gaps, which makes eight slots. Their flat
                // ends lie beyond the clip's radius of 23.5, so the rim stays round.
                foreach (var (index, colour) in new[] { Blue, Red, Green, Purple }.Index())
                    pen.Put(slot => slot.Fill("M0 0L-12.4 -30H12.4Z", colour), 0, 0, turn: 45 + index * 90);
            }
            pen.Lamp(0, 0, 5.5f, Yellow);
        }
        pen.Body(((Figure)"M-9 -33H9L0 -14Z").Rounded(3), Red, 2.2f);
    }

    static void FinishingFlag(Pen pen)
    {
        using var tilted = pen.At(1, -1, .92f, -8);
        Figure cloth = "M-20 -24Q-8 -31 4 -24T30 -25V8Q16 16 4 9T-20 9Z";
        pen.Body(cloth, White, 2.8f);
        using (pen.Inside(cloth))
        {
            // Columns 0 and 2 get rows 0 and 2, columns 1 and 3 get row 1.
            for (int column = 0; column < 4; column++)
            for (int row = column % 2; row < 3; row += 2)
            {
                float x = -20 + column * 12.5f;
                // column / 2 is a whole-number division, so columns 2 and 3 hang 3 lower than 0
                // and 1. In column 2, row 0 spans -34 to -11.5 and row 2 spans -.5 to 21.5. Both
                // overshoot the cloth, and the clip cuts them to its waves.
                float top = row == 0 ? -34 : -25.5f + row * 11 + column / 2 * 3;
                pen.Fill(Box(x, top, 12.5f, row == 0 ? 19.5f + column / 2 * 3 : row * 11), Navy);
            }
        }
        pen.Rod("M-22 -26V30", Wood.Shade(.2f), 5, 2.8f);
        pen.Body(Circle(-22, -27, 4.5f), Yellow, 2.4f);
    }

    static void Swords(Pen pen) =>
        pen.Mirrored(() =>
        {
            // Being inside Mirrored, the turn goes the other way for the second sword, so the two
            // cross.
            using var place = pen.At(0, -1, 1, 45);
            pen.Rod("M0 18V31", Wood, 6, 2.6f);
            pen.Body("M0 -41L7 -31V17H-7V-31Z", Silver.Shade(.4f), 2.6f);
            pen.Fill("M0 -39L6 -30.5V16H0Z", Steel.Alpha(.45f));
            pen.Body(Bar(15, 25, 6.5f, 3), Yellow, 2.4f);
            pen.Body(Circle(0, 35, 4.2f), Yellow, 2.4f);
        });

    static void Snowflake(Pen pen)
    {
        Figure arm = "M0 0V-29M-8 -25L0 -17L8 -25";
        // Makes three full rounds, not three strokes per arm: otherwise the ink of one arm would
        // cover the colour of its neighbours near the centre.
        pen.Around(6, () => pen.Line(arm, Ink, 11.5f));
        pen.Around(6, () => pen.Line(arm, Cyan.Shade(.25f), 6));
        pen.Around(6, () => pen.Line(arm, White, 2.6f));
        pen.Body(Regular(6, 10.5f), Ice.Shade(.3f), 1.6f);
    }

    static void Ghost(Pen pen)
    {
        var sheet = (Figure)"M-23 28V-6A23 25 0 0 1 23 -6V28Q17 31 13 23Q7 34 0 25Q-7 34 -13 23Q-17 31 -23 28Z";
        pen.Body(sheet + Oval(-25, 4, 7, 5) + Oval(25, 4, 7, 5), Hex(0xF0F4FF), 2.8f);
        pen.Mirrored(() =>
        {
            pen.Fill(Oval(9, -8, 4.2f, 6), Ink);
            pen.Glow(15, 2, 5, Pink.Alpha(.7f));
        });
        // Both glints lie 1 unit left of the eyes at x = -9 and 9, so they can't be part of the
        // mirrored drawing.
        pen.Dot(-10, -10.5f, 1.6f, White);
        pen.Dot(8, -10.5f, 1.6f, White);
        pen.Fill("M-5 3H5Q5 11 0 11T-5 3Z", Ink);
    }
}
