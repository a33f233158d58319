/*
 * Draws the pictures for three sheets: idle earnings, the quest icon and the parts of the lucky
 * wheel. The public methods name the shapes and set their size and zoom, and private methods do
 * the longer drawings. Coins, stars, the clock and the cannon come from other drawing classes, so
 * a change there shows here too. Night is the one large scene and is painted from back to front
 * inside a rounded frame.
 */
namespace Tumbrix.Forge.Art.Treasure;

/// <summary>The pictures of idle earnings, of quests and of the lucky wheel.</summary>
static class Errands
{
    [OnSheet("idle", scale: 1)]
    public static IEnumerable<Shape> Idle() =>
        [
            Icon("idle/coins", pen => pen.Put(coins => Packs.Stacks(coins, 2), 2, 2, .52f)) with
            {
                Zoom = 2.5f,
            },
            Centred("idle/quick", 100, 100, Quick) with
            {
                Zoom = 3.2f,
            },
            Centred("idle/night", 428, 170, Night) with
            {
                Zoom = 2,
            },
        ];

    [OnSheet("quests", scale: 3)]
    public static IEnumerable<Shape> Quests() => [Icon("quest/list", List)];

    /// <summary>
    /// The parts are separate pictures with their own middles. The disc is drawn at full size in
    /// shades of white, while the smaller parts are enlarged by a zoom of 4.
    /// </summary>
    [OnSheet("wheel", scale: 1)]
    public static IEnumerable<Shape> Wheel() =>
        [
            Centred("wheel/disc", 800, 800, pen =>
                pen.Fill(
                    Circle(0, 0, 399),
                    Paints.Radial(0, 0, 400, [White.Shade(-.3f), White, White, White.Shade(-.25f)], [.1f, .55f, .88f, 1])
                )
            ),
            Centred("wheel/rim", 230, 230, Rim) with
            {
                Zoom = 4,
            },
            Centred("wheel/hub", 50, 50, Hub) with
            {
                Zoom = 4,
            },
            Centred("wheel/knob", 14, 14, pen => pen.Lamp(0, 0, 4.4f, Cream)) with
            {
                Zoom = 4,
            },
            Centred("wheel/flap", 30, 76, Flap) with
            {
                Zoom = 4,
            },
        ];

    static void Quick(Pen pen)
    {
        pen.Put(Household.AlarmClock, -6, -12, .98f, -8);
        // The coins go over the foot of the clock and the bolt over both. Using x as the turn as
        // well leans the outer coins apart.
        foreach (var (x, y) in new[] { (-32f, 30f), (8, 33), (-12, 28) })
            pen.Put(Currencies.Coin, x, y, .42f, x);
        // The same bolt outline is written out for the currency/energy icon, so a new shape has to
        // be entered in both places.
        pen.Put(bolt => bolt.Body(((Figure)"M-4 -32H17L7 -8H24L-12 34L-4 6H-21Z").Rounded(3), Yellow, 3), 27, 12, .82f, 8);
    }

    /// <summary>The cannon sleeps under the moon, while the coins pile up beside it.</summary>
    static void Night(Pen pen)
    {
        var frame = Bar(-82, 422, 164, 18);
        // The outline is drawn before the clip begins, because half of its 5 units lies outside
        // the frame. The frame leaves 3 units free on each side of the 428 by 170 picture, which
        // is enough for those 2.5.
        pen.Line(frame, Ink, 5);
        using var inside = pen.Inside(frame);
        pen.Fade(frame, Hex(0x1E2A6E), Hex(0x4A4FB8), Hex(0x9A6FD8));
        foreach (
            var (x, y, size) in new[]
            {
                (-70f, -62f, 4f),
                (-20, -70, 3),
                (30, -52, 5),
                (84, -68, 3),
                (190, -20, 4),
                (-190, -10, 4),
                (-130, -24, 3),
                (105, -30, 3),
            }
        )
            pen.Twinkle(x, y, size);
        pen.Glow(160, -48, 52, Cream.Alpha(.45f));
        // Cutting away a smaller circle, moved up and to the right, leaves a crescent open on that
        // side.
        pen.Body(Circle(160, -48, 22) - Circle(171, -55, 18), Cream, 2);
        // The hills run past the frame, to x = 215 where it ends at 211, and rely on the clip to
        // trim them.
        pen.Fill("M-215 40Q-150 0 -80 34Q0 -2 90 30Q160 6 215 30V90H-215Z", Hex(0x343C8E));
        pen.Body("M-220 60Q0 44 220 60V95H-220Z", Hex(0x2E8A6A), 2.4f);

        pen.Put(SleepingCannon, -62, 14, .86f);
        foreach (var (x, y, size) in new[] { (18f, -14f, .6f), (34, -33, .8f), (56, -56, 1.05f) })
            pen.Put(z => z.Rod("M-7 -7H7L-7 7H7", White, 3.6f, 2.2f), x - 14, y, size, -10);

        pen.Glow(92, 34, 80, Yellow.Alpha(.55f), .7f);
        // Stacks 14 coins from the top row down, so that lower rows lie in front. Row 3 has 2
        // coins at y = 3, and row 0 has 5 at y = 54. Half of 4 - row centres each row on x = 92,
        // so row 3 stands at 79.5 and 104.5. The 2f keeps that half from being cut to a whole
        // number.
        for (int row = 3; row >= 0; row--)
        for (int i = 0; i < 5 - row; i++)
            pen.Put(Currencies.Coin, 92 + (i - (4 - row) / 2f) * 25, 54 - row * 17, .48f, i * 25 - row * 14);
        pen.Twinkle(64, 0, 8);
        pen.Twinkle(128, 14, 6);
    }

    /// <summary>The first cannon, asleep under a striped cap.</summary>
    static void SleepingCannon(Pen pen)
    {
        var cap = ((Figure)"M-28 -58Q-26 -98 4 -100Q46 -100 56 -62Q62 -44 54 -38Q46 -40 46 -54Q40 -74 28 -58Z").Rounded(3);
        CannonLooks.Plain(pen);
        pen.Body(cap, White);
        using (pen.Inside(cap))
        {
            // Stripes 11 wide every 22 units leave white gaps of the same width, and the clip
            // bends their ends to the cap.
            foreach (float x in new[] { -22f, 0, 22, 44 })
                pen.Fill(Box(x, -110, 11, 90), Blue);
        }
        // The stripes have covered the inner half of the cap's outline, so the ink is drawn once
        // more.
        pen.Line(cap, Ink, 3);
        pen.Body(Bar(-64, 62, 14, 7), Blue.Shade(.15f));
        pen.Body(Circle(52, -32, 9), Yellow);
    }

    static void List(Pen pen)
    {
        using var tilted = pen.At(0, 2, .92f, -6);
        pen.Body(Bar(-28, 52, 60, 6), Wood, 2.6f);
        pen.Body(Bar(-22, 41, 49, 2), Cream.Shade(.4f), 1.2f);
        pen.Body(Bar(-33, 22, 12, 4), Silver, 2.2f);
        foreach (float y in new[] { -11f, 3, 17 })
        {
            // Only the row at y = 17 passes the test y > 10, so two ticks are green and the last
            // one is a pale grey.
            pen.Put(tick => tick.Line("M-4 0L-1 4L5 -5", y > 10 ? Grey.Alpha(.5f) : Green.Shade(-.2f), 3.4f), -11, y);
            pen.Fill(Figure.Box(-1, y - 2, 17, 4, 2), Navy.Alpha(.6f));
        }
    }

    static void Rim(Pen pen)
    {
        pen.Body(Circle(0, 0, 112) - Circle(0, 0, 99), Yellow, 2.2f);
        // The line runs at 105.5, halfway between the ring's edges at 99 and 112.
        pen.Line(Circle(0, 0, 105.5f), Orange.Shade(-.15f).Alpha(.55f), 4);
    }

    static void Hub(Pen pen)
    {
        pen.Body(Circle(0, 0, 21), Yellow, 2.2f);
        pen.Body(Circle(0, 0, 15), Red, 1.2f);
        pen.Put(star => Currencies.GoldStar(star, Yellow), 0, -.5f, .34f);
    }

    /// <summary>The flap turns about the middle of its picture, so its hinge is drawn there.</summary>
    static void Flap(Pen pen)
    {
        // The tip reaches 34 units down in a picture with 38 below its middle. The space above the
        // hinge stays mostly empty, as the price of keeping the hinge in the centre.
        pen.Body(Circle(0, 0, 11.5f) + ((Figure)"M-10.5 4H10.5L0 34Z").Rounded(2), Red, 2.2f);
        pen.Lamp(0, 0, 4.4f, Yellow);
    }
}
