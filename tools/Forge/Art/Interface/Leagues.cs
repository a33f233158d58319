namespace Tumbrix.Forge.Art.Interface;

/// <summary>The cups of the league's tiers, and the pennants that players fly.</summary>
static class Leagues
{
    const int FlagCount = 24;

    static readonly SKColor[] Metals = [Hex(0x66708C), Bronze, Silver, Yellow, Green, Blue, Red, Purple, Ice, Pink];
    static readonly SKColor[] Cloths = [Red, White, Blue, Yellow, Green, Navy, Orange];

    [OnSheet("leagues", scale: 2)]
    public static IEnumerable<Shape> All() =>
        [.. Metals.Select((metal, i) => Centred($"league/cup-{i + 1}", 160, 160, pen => Cup(pen, metal, i + 1)))];

    [OnSheet("flags", scale: 2)]
    public static IEnumerable<Shape> Flags() =>
        Enumerable.Range(0, FlagCount).Select(number => Centred($"flag/{number}", 60, 44, pen => Flag(pen, number)));

    static void Cup(Pen pen, SKColor metal, int tier)
    {
        var trim = tier >= 5 ? Yellow : metal;
        if (tier >= 7)
            pen.Mirrored(() => pen.Body("M20 26Q62 26 68 -6L60 -4Q76 -18 74 -34L66 -30Q76 -46 72 -62Q52 -40 24 -34Z", Cream));
        else
            pen.Mirrored(() => pen.Rod("M36 -40H52Q62 -40 58 -24Q52 -2 26 2", trim, 7));
        if (tier >= 9)
            pen.Body("M-26 -54L-30 -74L-13 -65L0 -76L13 -65L30 -74L26 -54Z", Yellow, 2.5f);
        pen.Tube("M-8 14H8Q8 40 22 48H-22Q-8 40 -8 14Z", trim);
        pen.Tube("M-40 -50H40Q42 22 0 24Q-42 22 -40 -50Z", metal);
        pen.Tube(Bar(-57, 90, 12, 6), trim);
        pen.Body(Bar(47, 72, 25, 6), Navy);
        pen.Body(Bar(55, 34, 9, 2), trim, 1.5f);
        pen.Put(star => Currencies.GoldStar(star, tier == 4 ? Cream : Yellow), 0, -18, .55f);
    }

    static void Flag(Pen pen, int number)
    {
        var cloth = Bar(-19, 54, 38, 6);
        SKColor Colour(int step) => Cloths[(number + step * (1 + number / Cloths.Length)) % Cloths.Length];
        Figure[] charges =
        [
            Bar(-20, 18, 40),
            Bar(-6.5f, 56, 13),
            Box(-13, -20, 9, 40) + Bar(-4.5f, 56, 9),
            "M-28 -20L4 0L-28 20Z",
            Star(5, 14, 6),
            Circle(0, 0, 11),
        ];
        pen.Line(cloth, Ink, 5);
        using var inside = pen.Inside(cloth);
        pen.Fill(cloth, Colour(0));
        pen.Fill(charges[number % charges.Length], Colour(1));
        pen.Gloss(Bar(-19, 54, 17), .35f);
    }
}
