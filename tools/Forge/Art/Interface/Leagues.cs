/*
 * Builds a sheet of numbered flags, each a plain cloth with one simple charge, where the flag's
 * number alone picks the shape and both colours.
 */
namespace Tumbrix.Forge.Art.Interface;

/// <summary>The pennants that players fly.</summary>
static class Leagues
{
    const int FlagCount = 24;

    static readonly SKColor[] Cloths = [Red, White, Blue, Yellow, Green, Navy, Orange];

    [OnSheet("flags", scale: 2)]
    public static IEnumerable<Shape> Flags() =>
        Enumerable.Range(0, FlagCount).Select(number => Centred($"flag/{number}", 60, 44, pen => Flag(pen, number)));

    static void Flag(Pen pen, int number)
    {
        var cloth = Bar(-19, 54, 38, 6);
        // The stride grows by one every seven flags, so flag 8 has cloth 1 and charge colour (8 +
        // 2) % 7 = 3. At number 42 the stride reaches 7 and both colours coincide, so FlagCount
        // must not pass 42.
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
