namespace Tumbrix.Forge.Art.Treasure;

/// <summary>Chests, closed and open. Both states have one size and stand on one line, so that one can replace the other.</summary>
static class Chests
{
    sealed record Kind(string Name, SKColor Boards, SKColor Bands, SKColor? Gem);

    static readonly Kind Wooden = new("wood", Wood, Yellow, null);

    static readonly Kind[] Kinds =
    [
        Wooden,
        new("silver", Hex(0x4F7FD8), Silver, Cyan),
        new("gold", Orange, Yellow, Red),
        new("boss", Hex(0xC8304A), Hex(0x59628F), Yellow),
        new("league", Purple, Yellow, Cyan),
        new("event", Hex(0x2FA868), Yellow, Pink),
    ];

    [OnSheet("chests", scale: 2)]
    public static IEnumerable<Shape> All()
    {
        foreach (var kind in Kinds)
        {
            yield return Centred($"chest/{kind.Name}", 140, 140, pen => Closed(pen, kind)) with
            {
                Zoom = 2,
            };
            yield return Centred($"chest/{kind.Name}-open", 140, 140, pen => Open(pen, kind, Currencies.Coin)) with
            {
                Zoom = 2,
            };
        }
        yield return Centred("chest/closed", 128, 112, pen => pen.Put(chest => Closed(chest, Wooden), 0, -12));
        yield return Centred("chest/open", 128, 136, pen => Open(pen, Wooden, Currencies.Coin));
    }

    public static void Overflowing(Pen pen, Action<Pen> treasure, bool isGrand) => Open(pen, isGrand ? Kinds[4] : Wooden, treasure);

    static void Closed(Pen pen, Kind kind)
    {
        Figure lid = "M-56 10V-2Q-54 -34 -26 -36H26Q54 -34 56 -2V10Z";
        pen.Body(lid, kind.Boards.Shade(.06f));
        pen.Line("M-50 -12H50", kind.Boards.Shade(-.5f).Alpha(.5f), 2);
        pen.Gloss(Bar(-31, 40, 8, 4), .6f);
        pen.Mirrored(() => pen.Body("M44 10Q45 -26 28 -37H17Q32 -24 31 10Z", kind.Bands, 2.4f));
        Base(pen, kind);
    }

    static void Open(Pen pen, Kind kind, Action<Pen> treasure)
    {
        pen.Body("M-52 8Q-60 -52 -32 -60H32Q60 -52 52 8Z", kind.Bands);
        pen.Body("M-42 8Q-48 -44 -27 -50H27Q48 -44 42 8Z", kind.Boards.Shade(-.55f), 2);
        pen.Glow(0, -6, 60, Hex(0xFFE36B), .9f);
        foreach (var (x, y) in new[] { (-2f, -22f), (-20, -12), (19, -13), (-36, 0), (36, 0), (0, -5), (-18, 3), (19, 3) })
            pen.Put(treasure, x, y, .42f, x * 1.7f);
        Base(pen, kind);
        pen.Twinkle(-30, -30, 9);
        pen.Twinkle(32, -24, 6);
    }

    static void Base(Pen pen, Kind kind)
    {
        pen.Body(Bar(10, 110, 54, 9), kind.Boards.Shade(-.08f));
        pen.Line("M-52 30H52M-52 46H52", kind.Boards.Shade(-.6f).Alpha(.5f), 2);
        pen.Mirrored(() =>
        {
            pen.Body(Box(31, 10, 13, 54, 2), kind.Bands, 2.4f);
            pen.Rivet(37.5f, 30, 2.4f);
            pen.Rivet(37.5f, 52, 2.4f);
        });
        pen.Body(Bar(6, 118, 11, 5), kind.Bands);
        pen.Body(((Figure)"M-15 1H15V26L0 37L-15 26Z").Rounded(5), kind.Bands.Shade(.12f));
        if (kind.Gem is { } gem)
            pen.Lamp(0, 16, 7, gem);
        else
            pen.Fill(Circle(0, 14, 4.5f) + Bar(14, 4, 12, 2), Ink);
    }
}
