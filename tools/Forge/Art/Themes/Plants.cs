/*
 * Draws the plants and sweets that themes use as props and set on their ridges, as factories where
 * colours vary and as plain methods otherwise. Soft gives them their shared shading, and Landmarks
 * uses it too. Each drawing builds up from the back: stems come first, so that crowns, caps and
 * heads cover their upper ends.
 */
namespace Tumbrix.Forge.Art.Themes;

/// <summary>The plants and sweets of the landscapes. Each stands on the origin and is about 100 high at most.</summary>
static class Plants
{
    static readonly SKColor Bark = Hex(0x8A5A3C);

    /// <summary>Draws a lit and shaded figure without an outline, for scenery.</summary>
    public static void Soft(this Pen pen, Figure figure, SKColor colour)
    {
        // The fill goes from light to dark, and the two rims must follow it because they lie on
        // top of its edge.
        pen.Fade(figure, colour.Shade(.22f), colour, colour.Shade(-.14f));
        pen.Rim(figure, colour.Shade(-.4f).Alpha(.35f), -6);
        pen.Rim(figure, White.Alpha(.25f), 3);
    }

    public static Action<Pen> Tree(SKColor leaves) =>
        pen =>
        {
            pen.Fill("M-7 0Q-3 -20 -5 -50H5Q3 -20 7 0Z", Bark);
            // The last circle fills the hole that the other three leave around 0 -48.
            pen.Soft(Circles((-22, -52, 21), (22, -52, 21), (0, -76, 27), (0, -52, 20)), leaves);
            pen.Fill(Circles((-9, -85, 8), (4, -90, 5), (-27, -58, 5)), leaves.Shade(.4f).Alpha(.6f));
        };

    public static Action<Pen> Pine(SKColor needles, SKColor tips) =>
        pen =>
        {
            pen.Fill(Bar(-20, 10, 20), Bark);
            for (int i = 0; i < 3; i++)
            {
                // Tiers sit at -14, -39 and -64 with scales 1, .8 and .6, which puts the top near
                // -100. Each goes over the tip of the one below.
                using var tier = pen.At(0, -14 - i * 25, 1 - i * .2f);
                var bough = ((Figure)"M0 -60L39 0H-39Z").Rounded(6);
                pen.Soft(bough, needles);
                using var inside = pen.Inside(bough);
                pen.Fill(Circles((-18, -29, 13), (0, -36, 21), (18, -29, 13), (0, -52, 12)), tips);
            }
        };

    public static Action<Pen> Bush(SKColor leaves, SKColor berries) =>
        pen =>
        {
            // The circles reach down to 4, and taking away the bar cuts them off flat at 2.
            pen.Soft(Circles((-28, -14, 18), (0, -24, 26), (28, -13, 17)) - Bar(2, 120, 30), leaves);
            pen.Fill(Circles((-24, -18, 3.6f), (-4, -35, 3.6f), (8, -17, 3.6f), (29, -16, 3.6f)), berries);
        };

    public static Action<Pen> Mushroom(SKColor cap) =>
        pen =>
        {
            pen.Soft("M-11 0Q-12 -20 -7 -36H7Q12 -20 11 0Z", Cream);
            pen.Soft("M-33 -32Q-30 -68 0 -68Q30 -68 33 -32Q0 -22 -33 -32Z", cap);
            pen.Fill(Circles((-15, -46, 6), (5, -56, 5), (17, -41, 4.5f)), White.Alpha(.9f));
        };

    public static void Flowers(Pen pen)
    {
        foreach (var (x, y, colour) in new[] { (-20f, -26f, White), (0, -42, Pink), (21, -30, Yellow) })
        {
            // Stems start at half their flower's x, so they draw together towards the ground.
            pen.Line($"M{x / 2} 0Q{x} -10 {x} {y}", Hex(0x3B9A3A), 3);
            using var head = pen.At(x, y);
            // Petals of radius 5 sit about 7.6 apart and so overlap into a ring. The dot drawn
            // next closes its centre.
            pen.Around(5, () => pen.Dot(0, -6.5f, 5, colour));
            pen.Dot(0, 0, 4, Orange);
        }
    }

    public static void Cactus(Pen pen)
    {
        var green = Hex(0x4FAE62);
        // Both arms start on the centre line, and the trunk drawn over them hides the joints.
        pen.Line("M0 -34H-16Q-26 -34 -26 -46V-64M0 -48H16Q26 -48 26 -58V-76", green.Shade(-.1f), 15);
        pen.Soft(Bar(-98, 25, 104, 12.5f), green);
        pen.Line("M-4 -86V-4M5 -84V-4", green.Shade(-.3f).Alpha(.5f), 2);
        pen.Fill(Circles((-3, -99, 5), (4, -100, 5)), Pink);
    }

    public static void Palm(Pen pen)
    {
        pen.Fade("M-8 0Q-8 -50 8 -88L15 -85Q4 -48 6 0Z", Hex(0xC99558), Hex(0xA06E3E));
        pen.Line("M-6 -18H4M-4 -36H5M-1 -54L7 -52M4 -70L10 -68", Bark.Alpha(.6f), 1.6f);
        using var crown = pen.At(11, -88);
        // The steep leaf is drawn at .75, so its tip rises about 28 above the crown and not 37.
        // The nuts come last to cover the leaves' roots.
        foreach (float turn in new[] { 28f, -52, -10 })
            pen.Mirrored(() => pen.Put(leaf => leaf.Soft("M0 0Q24 -24 52 6Q26 -2 0 4Z", Hex(0x2FB85C)), 0, 0, turn < -30 ? .75f : 1, turn));
        pen.Fill(Circles((-4, 6, 5), (5, 7, 5)), Bark);
    }

    public static void DeadTree(Pen pen)
    {
        pen.Line("M0 0Q4 -30 -2 -56", Hex(0x2E1B30), 10);
        // The branches start on the trunk's centre line and share its colour, so no joint shows.
        pen.Line("M-2 -56L-16 -78L-14 -94M0 -44L22 -62L30 -82M22 -62L38 -60M0 -30L-24 -46L-34 -44", Hex(0x2E1B30), 5);
    }

    public static Action<Pen> Lollipop(SKColor colour) =>
        pen =>
        {
            pen.Line("M0 0V-60", Hex(0xFFF4F8), 6);
            using var head = pen.At(0, -76);
            pen.Soft(Circle(0, 0, 28), colour);
            // The swirl's outer corners lie about 32 from the centre, so the clip trims them to
            // the head's radius of 28.
            using var inside = pen.Inside(Circle(0, 0, 28));
            pen.Around(4, () => pen.Fill("M0 0Q-6 -20 10 -30L24 -21Q4 -17 0 0Z", White.Alpha(.85f)));
        };

    public static void CandyCane(Pen pen)
    {
        // The order of these steps matters. The ring loses its lower half, and only then come the
        // stem, which passes through the removed area, and the round end. Both match the ring's
        // thickness of 14: the stem covers x -7 to 7, and the end is centred on 32 between 25 and
        // 39.
        var cane = Circle(16, -72, 23) - Circle(16, -72, 9) - Box(-10, -72, 60, 30) + Box(-7, -73, 14, 73) + Circle(32, -72, 7);
        pen.Fill(cane, White);
        using var inside = pen.Inside(cane);
        for (int y = -110; y < 10; y += 20)
            pen.Line($"M-12 {y}L44 {y + 24}", Red.Shade(.15f), 8);
    }
}
