namespace Tumbrix.Forge.Art.Map;

/// <summary>What stands and marches on the territory map. Flags, roofs and pins are white, to take their owner's colour.</summary>
static class Strongholds
{
    static readonly SKColor Masonry = Hex(0xD8D2E4);

    [OnSheet("map", scale: 2)]
    public static IEnumerable<Shape> All() =>
        [
            Centred("map/castle", 240, 240, pen => Castle(pen, 2)),
            .. Enumerable.Range(1, 3).Select(level => Centred($"map/castle-{level}", 240, 240, pen => Castle(pen, level))),
            Centred("map/outpost", 130, 170, Outpost),
            Centred("map/outpost-roof", 130, 170, pen => pen.Put(roof => Roof(roof, White), 0, -22, 1.45f)),
            Centred("map/mine", 150, 130, Mine),
            Centred("map/camp", 150, 130, Camp),
            Centred("map/flag", 70, 90, Flag),
            Centred("map/pin", 90, 116, Pin),
            Centred("map/army", 164, 164, CannonLooks.Plain) with
            {
                Zoom = .6f,
            },
            Centred("map/chevron", 32, 32, pen => pen.Rod("M-9 5L0 -5L9 5", White, 5, 2)),
            Standing("map/tree", Plants.Tree(Hex(0x3FAE54))),
            Standing("map/pine", Plants.Pine(Hex(0x2A8C5C), Hex(0x58B874))),
            Standing("map/rock", Landmarks.Rock(Grey)),
            new("map/mountain", 300, 170, pen => pen.Put(Landmarks.Mountain(Steel, White, Hex(0x7CC46C)), 150, 162, 1.55f)),
            new("map/grass", 256, 256, pen => Terrain(pen, Hex(0x84CE62), "M-7 0L-9 -8M0 0V-11M7 0L9 -8")),
            new("map/water", 256, 256, pen => Terrain(pen, Hex(0x3CA8EC), "M-14 0Q-7 6 0 0Q7 6 14 0")),
        ];

    public static void Castle(Pen pen, int level)
    {
        var roofs = level >= 3 ? Yellow : Blue;
        pen.Glow(0, 92, 116, Ink.Alpha(.4f), .22f);
        Tower(pen, 0, level >= 2 ? -44 : -10, 56, roofs);
        pen.Body(Bar(28, 150, 66, 3) + Box(-46, 14, 22, 20, 3) + Bar(14, 22, 20, 3) + Box(24, 14, 22, 20, 3), Masonry);
        pen.Mirrored(() => Tower(pen, 76, level >= 2 ? 4 : 34, 46, level >= 3 ? Red : roofs));
        pen.Body("M-21 94V66A21 21 0 0 1 21 66V94Z", Wood);
        pen.Line("M-7 48V92M7 48V92", Wood.Shade(-.5f), 2);
    }

    static Shape Standing(string name, Action<Pen> thing) => new(name, 110, 120, pen => pen.Put(thing, 55, 114));

    static void Tower(Pen pen, float x, float top, float width, SKColor roof)
    {
        using var place = pen.At(x, top);
        pen.Tube(Bar(0, width, 94 - top, 4), Masonry);
        pen.Fill(Bar(16, 12, 20, 6), Ink);
        pen.Put(cone => Roof(cone, roof), 0, 0, width / 50);
    }

    static void Roof(Pen pen, SKColor colour) => pen.Tube("M-33 2Q-12 -16 0 -40Q12 -16 33 2Q0 12 -33 2Z", colour, 2.6f);

    static void Outpost(Pen pen)
    {
        pen.Glow(0, 70, 62, Ink.Alpha(.4f), .22f);
        pen.Tube("M-30 -20H30L37 70Q0 78 -37 70Z", Masonry);
        pen.Fill(Bar(0, 13, 20, 6.5f), Ink);
        pen.Body("M-13 73V52A13 13 0 0 1 13 52V73Z", Wood, 2.5f);
        pen.Put(roof => Roof(roof, Grey), 0, -22, 1.45f);
    }

    static void Mine(Pen pen)
    {
        pen.Body(((Figure)"M-70 54L-48 -18L-10 -54L36 -36L70 54Z").Rounded(14), Steel);
        pen.Fill(Bar(2, 46, 52), Ink);
        pen.Rod("M-25 52V2M25 52V2M-32 0H32", Wood.Shade(.2f), 8, 2.5f);
        pen.Put(Landmarks.Crystals(Cyan), 48, 54, .6f);
    }

    static void Camp(Pen pen)
    {
        pen.Rod("M0 -34V-58", Wood, 3, 2);
        pen.Body("M2 -59L26 -52L2 -44Z", Yellow, 2);
        pen.Body("M-66 54Q-26 14 0 -38Q26 14 66 54Z", Red);
        pen.Body("M-30 54Q-10 14 0 -34Q10 14 30 54Z", Cream, 2);
        pen.Fill("M-15 54L0 12L15 54Z", Ink);
    }

    static void Flag(Pen pen)
    {
        pen.Body("M-24 -36Q-8 -44 4 -36T30 -34L22 -18L30 -2Q16 4 4 -4T-24 -4Z", White, 2.5f);
        pen.Rod("M-26 -38V39", Silver, 4, 2.5f);
    }

    static void Pin(Pen pen) => pen.Body(Circle(0, -13, 40) + "M-22 18L0 53L22 18Z", White);

    static void Terrain(Pen pen, SKColor colour, Figure mark)
    {
        var dice = new Dice(9);
        pen.Fill(Box(0, 0, 256, 256), colour);
        for (int i = 0; i < 9; i++)
        {
            using var place = pen.At(i % 3 * 85 + dice.Between(20, 65), i / 3 * 85 + dice.Between(20, 65));
            pen.Line(mark, colour.Shade(i % 2 == 0 ? .2f : -.1f), 3);
        }
    }
}
