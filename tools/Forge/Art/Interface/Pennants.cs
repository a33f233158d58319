/*
 * Builds a sheet of numbered pennants, each with a coloured cloth, a darker band along its left
 * edge and a charge from the game, all picked by the pennant's number.
 */
namespace Tumbrix.Forge.Art.Interface;

/// <summary>The players' flags: pennants that each show something from this game, so that none is a country's flag.</summary>
static class Pennants
{
    const int Count = 24;

    static readonly SKColor[] Cloths = [Purple, Cyan, Pink, Navy, Orange, Green, Blue];

    /// <summary>
    /// Six charges against seven cloths repeat a pair only after 42 numbers, so 24 pennants all
    /// differ. Number 8 gets cloth 1 and charge 2.
    /// </summary>
    static readonly Action<Pen>[] Charges =
    [
        Emblems.Heart,
        Currencies.Diamond,
        Currencies.Coin,
        pen => pen.Body(((Figure)"M-4 -32H17L7 -8H24L-12 34L-4 6H-21Z").Rounded(3), Cream),
        pen => pen.Put(ball => Balls.Glossy(ball, Red), 0, 0, .62f),
        pen => pen.Body("M-26 22L-31 -20L-14 -4L0 -27L14 -4L31 -20L26 22Z", Yellow),
    ];

    [OnSheet("flags", scale: 2)]
    public static IEnumerable<Shape> All() =>
        Enumerable.Range(0, Count).Select(number => Centred($"flag/{number}", 60, 44, pen => Pennant(pen, number)));

    static void Pennant(Pen pen, int number)
    {
        var cloth = ((Figure)"M-27 -19H27L17 0L27 19H-27Z").Rounded(3);
        var colour = Cloths[number % Cloths.Length];
        pen.Body(cloth, colour, 2.5f);
        // The band is larger than the cloth's edge, and the clip trims it.
        using (pen.Inside(cloth))
            pen.Fill(Box(-28, -20, 7, 40), colour.Shade(.6f));
        pen.Put(Charges[number % Charges.Length], -2, 0, .44f);
    }
}
