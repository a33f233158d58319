namespace Tumbrix.Forge.Art.Themes;

/// <summary>The floor that can be broken, what flows under it, and the walls beside the field.</summary>
static class Bridge
{
    static readonly SKColor Stone = Hex(0x9A8FB4);

    [OnSheet("bridge", scale: 2)]
    public static IEnumerable<Shape> All() =>
        [
            .. Enumerable.Range(0, 3).Select(damage => Centred($"bridge/stone-{damage}", 100, 80, pen => Slab(pen, damage))),
            .. Enumerable.Range(0, 2).Select(damage => Centred($"bridge/plank-{damage}", 100, 44, pen => Plank(pen, damage))),
            Centred("bridge/pillar", 110, 300, Pillar),
            Centred("bridge/shark-fin", 80, 60, pen => pen.Body("M-34 26Q-20 -20 24 -26Q12 0 32 26Z", Steel)),
            new("bridge/lava", Theme.Width, 520, pen => Liquid(pen, Hex(0xFFD84A), Orange, Hex(0xB82838))) { Zoom = .5f },
            new("bridge/water", Theme.Width, 520, pen => Liquid(pen, Ice, Cyan, Hex(0x1F4CB0))) { Zoom = .5f },
            new("bridge/wall", 100, 200, Wall),
            Centred("item/bridge", 150, 150, Portrait),
        ];

    static void Slab(Pen pen, int damage)
    {
        var slab = Bar(-37, 95, 74, 9);
        pen.Body(slab, Stone.Shade(-.12f * damage), 2.5f);
        pen.Fill(Bar(-34, 89, 13, 6), White.Alpha(.28f));
        pen.Fill(Circles((-26, 8, 4), (22, 18, 5), (30, -6, 3)), Ink.Alpha(.14f));
        using var inside = pen.Inside(slab);
        if (damage >= 1)
            pen.Line("M-8 -38L-14 -18L-2 -8L-8 6M-14 -18L-28 -12", Ink, 2.6f);
        if (damage >= 2)
            pen.Line("M-8 6L4 20L0 38M-2 -8L20 -12L30 2L48 6M-48 20L-30 16L-22 28", Ink, 2.6f);
    }

    static void Plank(Pen pen, int damage)
    {
        pen.Body(Bar(-19, 95, 38, 7), Wood.Shade(.15f - .25f * damage), 2.5f);
        pen.Line("M-28 -5H8M-8 6H28", Wood.Shade(-.4f), 2);
        pen.Mirrored(() => pen.Rivet(38, 0));
        if (damage > 0)
            pen.Line("M4 -19L-5 -6L6 3L-2 19", Ink, 3);
    }

    static void Pillar(Pen pen)
    {
        pen.Tube(Bar(-130, 76, 290), Stone.Shade(-.2f));
        pen.Line("M-38 -60H38M-38 0H38M-38 60H38M-38 120H38M8 -120V-60M-12 -60V0M12 0V60M-8 60V120", Ink.Alpha(.45f), 2.5f);
        pen.Body(Bar(-146, 102, 30, 7), Stone);
    }

    static void Liquid(Pen pen, SKColor foam, SKColor colour, SKColor deep)
    {
        using var surface = pen.At(0, 26);
        var body = new Ridge(0, 12, 0, 4).Figure;
        pen.Fill(body, Down(0, 480, colour, deep));
        pen.Rim(body, foam, 14);
        var dice = new Dice(4);
        for (int i = 0; i < 36; i++)
            pen.Fill(Box(i * 383 % 860 + dice.Between(0, 30), 44 + i * 12, dice.Between(40, 110), 12, 6), foam.Alpha(.5f - i * .012f));
    }

    static void Wall(Pen pen)
    {
        for (int row = 0; row < 4; row++)
        {
            for (float x = row % 2 * -50; x < 100; x += 100)
                pen.Body(Box(x + 2, row * 50 + 2, 96, 46, 4), Stone, 3);
        }
    }

    public static void Portrait(Pen pen)
    {
        pen.Body(Bar(-20, 134, 72, 6) - Oval(0, 52, 38, 50), Stone);
        pen.Line("M-66 10H-28M66 10H28M-66 32H-38M66 32H38M-44 -10V10M44 -10V10M0 -10V2", Ink.Alpha(.5f), 2.2f);
        foreach (float x in new[] { -66f, -30, 6, 42 })
            pen.Body(Box(x, -46, 24, 22, 4), Stone);
        pen.Body(Bar(-28, 142, 18, 5), Stone.Shade(.2f));
    }
}
