/*
 * Builds one icon per tier for the turret, barrier, laser and bfg gauges. The turret and barrier
 * are put together from FieldGear parts and the bfg comes from CannonLooks, all drawn larger and
 * shrunk to icon size through Put. Laser draws at icon size directly, and ItemBadges uses it too.
 */
namespace Tumbrix.Forge.Art.Arsenal;

/// <summary>Icons for the charge gauges of abilities and ultimates, with a look for each tier.</summary>
static class Gauges
{
    /// <summary>
    /// Indexed by tier - 1, so tiers 1 to 5 are valid. The roofs all differ, while the cap ranks
    /// repeat: 1, 2, 2, 3, 3.
    /// </summary>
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
                    Icon($"gauge/laser-{tier}", pen => Laser(pen, tier)),
                    Icon($"gauge/bfg-{tier}", pen => pen.Put(barrel => CannonLooks.Armed(barrel, $"bfg-{tier}"), 1, 0, .5f, 35)),
                }
            );

    static void Turret(Pen pen, int tier)
    {
        pen.Put(stand => FieldGear.TurretBase(stand, tier), 0, 36, 1.15f);
        pen.Put(gun => FieldGear.TurretGun(gun, tier), 0, 2, 1.1f, 24);
    }

    /// <summary>Draws a barrier with a ball above it.</summary>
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

    /// <summary>Draws an emitter and, above it, a beam that fades out at the top.</summary>
    public static void Laser(Pen pen, int tier)
    {
        var livery = Livery.Of(Pink, tier);
        if (tier >= 2)
            pen.Mirrored(() => pen.Body("M10 13L19 4L22 -16L28 4L23 26H12Z", Silver, 2.2f));
        if (tier >= 4)
            pen.Mirrored(() => pen.Tube("M24 14L29 3L32 14L29 27H23Z", livery.Light, 2));
        // The nested bars make an ink edge 3 wide, a pink band 4 wide and a white core 9 wide.
        // Each gradient goes from clear at y = -32 to solid at -20, and the lower ends at y = 6
        // vanish behind the emitter, which is drawn afterwards.
        foreach (var (width, colour) in new[] { (23f, Ink), (17, Pink), (9, White) })
            pen.Fill(Bar(-32, width, 38), Down(-32, -20, colour.Alpha(0), colour));
        pen.Tube(((Figure)"M-11 10H11L18 28H-18Z").Rounded(3), livery.Metal, 2.4f);
        pen.Tube(Bar(9, 27, 7, 3), livery.Paint, 2.2f);
        pen.Tube(Bar(0, 33, 8, 3.5f), livery.Trim, 2.2f);
        pen.Fill(Oval(0, 1, 10, 3.5f), White);
        pen.Lamp(0, 20, 3.4f, livery.Light);
    }
}
