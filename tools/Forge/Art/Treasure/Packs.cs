/*
 * Builds the shop pictures for diamonds and coins, six sizes of each. Sizes makes both series: the
 * first three come from a heap method of the currency's own, Gems or Stacks, and the last three
 * from a sack and two chests filled with the given piece. Stacks also serves the starter offer.
 * Lists of positions are in painting order, from back to front.
 */
namespace Tumbrix.Forge.Art.Treasure;

/// <summary>The shop's pictures of ever larger amounts: a few, a heap, a mound, a sack, a chest, a hoard.</summary>
static class Packs
{
    [OnSheet("store", scale: 2)]
    public static IEnumerable<Shape> All() =>
        [.. Sizes("diamonds", Currencies.Diamond, Purple, Gems), .. Sizes("coins", Currencies.Coin, Wood, Stacks)];

    static IEnumerable<Shape> Sizes(string name, Action<Pen> piece, SKColor cloth, Action<Pen, int> heap)
    {
        // The place in this array becomes the number in the name, from 1 to 6, so reordering it
        // swaps the pictures behind the names.
        Action<Pen>[] sizes =
        [
            pen => heap(pen, 1),
            pen => heap(pen, 2),
            pen => heap(pen, 3),
            pen => Sack(pen, piece, cloth),
            pen => Chests.Overflowing(pen, piece, isGrand: false),
            pen => Hoard(pen, piece),
        ];
        return sizes.Select((draw, i) => Centred($"pack/{name}-{i + 1}", 160, 140, draw));
    }

    /// <summary>Towers of coins from back to front, and one coin that shows its face.</summary>
    public static void Stacks(Pen pen, int size)
    {
        (float X, float Foot, int Coins)[] towers = size switch
        {
            1 => [(-16, 42, 5)],
            2 => [(4, 30, 7), (-34, 46, 4)],
            _ => [(-22, 24, 6), (22, 26, 8), (-48, 44, 4), (50, 42, 4), (-6, 50, 3)],
        };
        pen.Glow(0, 54, 74, Ink.Alpha(.4f), .2f);
        foreach (var (x, foot, coins) in towers)
        {
            // Coins lie 10 apart, and i % 3 shifts them by -1.5, 0 and 1.5 in turn so the tower
            // looks uneven. With foot 42 and 5 coins, the top one is at 2.
            for (int i = 0; i < coins; i++)
                pen.Put(LyingCoin, x + (i % 3 - 1) * 1.5f, foot - i * 10);
        }
        pen.Put(Currencies.Coin, size == 1 ? 24 : 32, size == 3 ? 40 : 32, size == 3 ? .72f : .88f, 12);
        // Follows the first tower in the list, so that tower's place decides where the light
        // falls: for size 1 it is (-30, -6).
        pen.Twinkle(towers[0].X - 14, towers[0].Foot - towers[0].Coins * 10 + 2, 7);
    }

    static void LyingCoin(Pen pen)
    {
        // A coin is 9 thick, from -6 to 3, just under the step of 10 that Stacks uses.
        pen.Tube(Oval(0, 3, 25, 10) + Bar(-6, 50, 9) + Oval(0, -6, 25, 10), Yellow.Shade(-.15f), 2);
        pen.Fade(Oval(0, -6, 25, 10), Yellow.Shade(.55f), Yellow.Shade(.2f));
        pen.Fill(Oval(0, -6, 17, 6), Yellow.Shade(-.12f));
    }

    /// <summary>One large gem among small ones.</summary>
    static void Gems(Pen pen, int size)
    {
        (float X, float Y, float Scale, float Turn)[] gems = size switch
        {
            1 => [(-34, 26, .8f, -28), (36, 28, .74f, 26), (0, 12, 1.25f, 0)],
            2 => [(-36, -4, .85f, -30), (38, -2, .85f, 28), (0, 4, 1.45f, 0), (-44, 38, .66f, -50), (46, 39, .62f, 44)],
            _ =>
            [
                (-30, -30, .8f, -22),
                (32, -32, .8f, 24),
                (-48, 6, .8f, -40),
                (48, 6, .8f, 38),
                (0, -2, 1.6f, 0),
                (-52, 42, .6f, -60),
                (54, 42, .6f, 56),
                (-22, 44, .62f, -16),
                (24, 45, .58f, 20),
            ],
        };
        pen.Glow(0, 54, 74, Ink.Alpha(.4f), .2f);
        foreach (var (x, y, scale, turn) in gems)
            pen.Put(Currencies.Diamond, x, y, scale, turn);
    }

    static void Sack(Pen pen, Action<Pen> piece, SKColor cloth)
    {
        // The outlines equal those of the sack in OfferArt but are separate copies, so a change
        // here does not reach the offers.
        pen.Body("M-26 -18Q-62 14 -52 46Q-46 62 0 62Q46 62 52 46Q62 14 26 -18Z", cloth);
        foreach (var (x, y) in new[] { (0f, -48f), (-19, -38), (19, -38) })
            pen.Put(piece, x, y, .5f, x);
        pen.Body("M-40 -34Q0 -22 40 -34L27 -14H-27Z", cloth.Shade(.2f));
        pen.Rod("M-28 -13Q0 -6 28 -13", Yellow, 5, 2.4f);
        pen.Put(piece, 0, 26, .62f);
        pen.Put(piece, 56, 48, .5f, 20);
    }

    static void Hoard(Pen pen, Action<Pen> piece)
    {
        Chests.Overflowing(pen, piece, isGrand: true);
        // These pieces come after the chest, to lie in front of it. As x is a float, x / 3 keeps
        // its fraction: -58 leans by about -19.3.
        foreach (var (x, y) in new[] { (-58f, 34f), (58, 34), (-62, 52), (62, 52), (-38, 53), (38, 53) })
            pen.Put(piece, x, y, .46f, x / 3);
    }
}
