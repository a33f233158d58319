namespace Tumbrix.Forge.Art.Themes;

/// <summary>The stone bridge, stone by stone and in every state of wear, and the walls beside the field.</summary>
static class Bridge
{
    const int StonesAHalf = 5;
    const int Stages = 4;
    const float StoneHeight = 220;
    static readonly SKColor Stone = Hex(0xA99CC4);
    static readonly SKColor Ember = Hex(0xFF7A26);

    [OnSheet("bridge", scale: 2)]
    public static IEnumerable<Shape> All() =>
        [
            .. from place in Enumerable.Range(0, StonesAHalf)
            from wear in Enumerable.Range(0, Stages)
            select new Shape($"bridge/stone-{place}-{wear}", 108, StoneHeight, pen =>
                pen.Put(stone => Voussoir(stone, place, wear), 54, 4)
            ),
            new("bridge/wall", 100, 200, Wall),
            Centred("item/bridge", 150, 150, Portrait),
        ];

    /// <summary>Draws the bridge as one long, low span close above the lava.</summary>
    public static void Portrait(Pen pen)
    {
        Figure lava = "M-62 30Q-46 20 -30 30T2 30T34 30T62 30V58Q0 64 -62 58Z";
        Figure arch = "M-70 -14Q0 -36 70 -14V22H60Q44 -6 0 -6Q-44 -6 -60 22H-70Z";
        Figure road = "M-71 -24Q0 -48 71 -24V-7Q0 -31 -71 -7Z";
        pen.Body(lava, Orange);
        pen.Line("M-38 44H-14M12 50H40M-6 40H12", Yellow, 4);
        pen.Mirrored(() => pen.Body(((Figure)"M40 60L46 36L58 18H71V60Z").Rounded(5), Hex(0x6A4660)));
        pen.Body(arch, Stone);
        pen.Mirrored(() => pen.Line("M12 -26L10 -4M34 -22L28 0M54 -16L46 8", Ink.Alpha(.55f), 2.6f));
        pen.Body(road.Rounded(3), Stone.Shade(.25f));
    }

    /// <summary>How far the arch reaches below the road's surface, at a distance of x from the middle.</summary>
    static float DepthAt(float x) => 84 + 128 * MathF.Pow(x / 500, 2.6f);

    /// <summary>
    /// One stone of the right half: a piece of the road on a piece of the arch. With wear it cracks first, and then chips and glows.
    /// </summary>
    static void Voussoir(Pen pen, int place, int wear)
    {
        var dice = new Dice(place + 1);
        var colour = Mix(Stone, Hex(0x6A4660), wear * .24f).Shade(place % 2 * -.06f);
        var (left, right) = (DepthAt(place * 100), DepthAt(place * 100 + 100));
        var arch = Polygon([new(-48, 30), new(48, 30), new(48, right), new(0, DepthAt(place * 100 + 50)), new(-48, left)]).Rounded(6);
        var road = Bar(0, 97, 38, 7);
        if (wear >= 2)
            road -= place % 2 == 0 ? "M22 -4L34 12L52 17V-4Z" : "M-20 -4L-36 11L-52 19V-4Z";
        if (wear >= 3)
            arch -= Polygon([new(-52, left - 26), new(-24, left - 18), new(-8, left - 2), new(6, right + 9), new(-52, right + 9)]);
        pen.Body(arch, colour.Shade(-.25f), 2.5f);
        pen.Rim(arch, Ember.Alpha(.55f), -9);
        using (pen.Inside(arch))
        {
            for (float y = 92; y < right - 24; y += 48)
                pen.Line($"M-48 {y}H48M{dice.Between(-20, 20)} {y}v48", Ink.Alpha(.35f), 2.5f);
            pen.Fill(Circles((dice.Between(-32, -8), 58, 4), (dice.Between(10, 32), 68, 5)), Ink.Alpha(.15f));
        }
        pen.Body(road, colour.Shade(.12f), 2.5f);
        using var inside = pen.Inside(arch + road);
        pen.Fill(Bar(4, 82, 7, 3.5f), White.Alpha(.3f));
        if (wear > 0)
            Fissure(pen, dice, dice.Between(-14, 14), length: wear == 1 ? 58 : right, width: 3 + wear * 2.6f, isHot: wear > 1);
        if (wear == 3)
            Fissure(pen, dice, place % 2 == 0 ? -32 : 32, length: 62, width: 6, isHot: true);
    }

    /// <summary>A gap that is widest at the road and zigzags to a point.</summary>
    static void Fissure(Pen pen, Dice dice, float x, float length, float width, bool isHot)
    {
        int bends = (int)(length / 17);
        var spine = Enumerable
            .Range(0, bends + 1)
            .Select(i => new SKPoint(x + (i % 2 * 2 - 1) * dice.Between(2, 10), i * length / bends - 2))
            .ToList();
        SKPoint Edge(SKPoint point, int side) => new(point.X + side * width / 2 * (1 - point.Y / length * .85f), point.Y);
        var gap = Polygon([.. spine.Select(point => Edge(point, -1)), .. Enumerable.Reverse(spine).Select(point => Edge(point, 1))]);
        if (isHot)
        {
            using var soft = pen.Blurred(6);
            pen.Line(gap, Ember.Alpha(.85f), 10);
        }
        using (pen.At(1.5f, 1.5f))
            pen.Line(gap, White.Alpha(.3f), 3);
        pen.Line(gap, isHot ? Hex(0x5A1428) : Ink, isHot ? 3 : 1);
        pen.Fade(gap, isHot ? [Ember, Hex(0xFFE45C), Ember] : [Ink, Ink]);
    }

    static void Wall(Pen pen)
    {
        for (int row = 0; row < 4; row++)
        {
            for (float x = row % 2 * -50; x < 100; x += 100)
                pen.Body(Box(x + 2, row * 50 + 2, 96, 46, 4), Stone.Shade(-.1f), 3);
        }
    }
}
