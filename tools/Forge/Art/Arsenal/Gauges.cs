namespace Tumbrix.Forge.Art.Arsenal;

/// <summary>What charges in a level, for its gauge: at each tier as it then stands in the field.</summary>
static class Gauges
{
    static readonly (SKColor Roof, int Cap)[] Barriers =
    [
        (Hex(0x5FDCFF), 1),
        (Hex(0x6CB4FF), 2),
        (Hex(0x6CF0A8), 2),
        (Hex(0xC48BFF), 3),
        (Hex(0xFFD84A), 3),
    ];

    [OnSheet("items", scale: 3)]
    public static IEnumerable<Shape> All() =>
        Enumerable
            .Range(1, 5)
            .SelectMany(tier =>
                new[]
                {
                    Icon($"gauge/turret-{tier}", pen => pen.Put(turret => Turret(turret, tier), 0, 2, .46f)),
                    Icon($"gauge/barrier-{tier}", pen => pen.Put(barrier => Barrier(barrier, tier), 0, 2, .43f)),
                    Icon($"gauge/laser-{tier}", pen => Laser(pen, $"laser-{tier}")),
                    Icon($"gauge/bfg-{tier}", pen => pen.Put(barrel => CannonLooks.Armed(barrel, $"bfg-{tier}"), 1, 0, .5f, 35)),
                }
            );

    static void Turret(Pen pen, int tier)
    {
        pen.Put(stand => FieldGear.TurretBase(stand, tier), 0, 36, 1.15f);
        pen.Put(gun => FieldGear.TurretGun(gun, tier), 0, 2, 1.1f, 24);
    }

    /// <summary>A ball has just bounced off it.</summary>
    static void Barrier(Pen pen, int tier)
    {
        var (colour, cap) = Barriers[tier - 1];
        pen.Put(ball => Balls.Glossy(ball, Red), 0, -34, .62f);
        var roof = Bar(8, 116, 38, 10);
        pen.Body(roof, colour);
        using (pen.Inside(roof))
            Gadgets.Honeycomb(pen, 11, White.Alpha(.6f));
        pen.Mirrored(() => pen.Put(end => FieldGear.Cap(end, cap), 46, 27, .9f));
    }

    /// <summary>The upright barrel under its beam, which is lost above.</summary>
    static void Laser(Pen pen, string look)
    {
        pen.Fill(Bar(-34, 21, 40), Down(-34, -8, Ink.Alpha(0), Ink));
        pen.Fill(Bar(-34, 15, 40), Down(-34, -10, Red.Alpha(0), Red.Shade(.1f)));
        pen.Fill(Bar(-34, 7, 40), Down(-34, -12, White.Alpha(0), White));
        pen.Put(barrel => CannonLooks.Armed(barrel, look), 0, 7, .42f);
    }
}
