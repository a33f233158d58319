namespace Tumbrix.Forge.Art.Treasure;

/// <summary>The shop's pictures of ever larger amounts: a few, a heap, a mound, a sack, a chest, a hoard.</summary>
static class Packs
{
    [OnSheet("store", scale: 2)]
    public static IEnumerable<Shape> All() => [.. Sizes("diamonds", Currencies.Diamond, Purple), .. Sizes("coins", Currencies.Coin, Wood)];

    static IEnumerable<Shape> Sizes(string name, Action<Pen> piece, SKColor cloth)
    {
        Action<Pen>[] sizes =
        [
            pen => Heap(pen, piece, 2, .95f),
            pen => Heap(pen, piece, 3, .78f),
            pen => Heap(pen, piece, 4, .64f),
            pen => Sack(pen, piece, cloth),
            pen => Chests.Overflowing(pen, piece, isGrand: false),
            pen => Hoard(pen, piece),
        ];
        return sizes.Select((draw, i) => Centred($"pack/{name}-{i + 1}", 160, 140, draw));
    }

    static void Heap(Pen pen, Action<Pen> piece, int rows, float scale)
    {
        var dice = new Dice(rows);
        pen.Glow(0, 50, 74, Ink.Alpha(.4f), .22f);
        for (int row = 0; row < rows; row++)
        {
            for (int i = 0; i <= row; i++)
                pen.Put(piece, (i - row / 2f) * 52 * scale, 28 - (rows - 1 - row) * 35 * scale, scale, dice.Between(-20, 20));
        }
    }

    static void Sack(Pen pen, Action<Pen> piece, SKColor cloth)
    {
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
        foreach (var (x, y) in new[] { (-58f, 34f), (58, 34), (-62, 52), (62, 52), (-38, 53), (38, 53) })
            pen.Put(piece, x, y, .46f, x / 3);
    }
}
