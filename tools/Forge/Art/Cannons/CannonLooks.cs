namespace Tumbrix.Forge.Art.Cannons;

/// <summary>Every weapon in every tier and skin: in parts for the field, and assembled as a portrait for the interface.</summary>
static class CannonLooks
{
    sealed record Look(string Name, Action<Pen, Livery> Barrel, Livery Livery);

    static readonly (string Name, SKColor Paint, Action<Pen, Livery> Barrel, bool HasSkins)[] Weapons =
    [
        ("default", Red, Barrels.Cannon, true),
        ("shotgun", Orange, Barrels.Shotgun, true),
        ("boomerang", Green, Barrels.Boomerang, true),
        ("saw", Blue, Barrels.Saw, true),
        ("laser", Pink, Barrels.Laser, false),
        ("bfg", Purple, Barrels.Bfg, false),
    ];

    [OnSheet("cannons", scale: 2)]
    public static IEnumerable<Shape> Parts()
    {
        foreach (var look in Looks())
        {
            yield return Centred($"cannon/{look.Name}-barrel", 128, 128, pen => look.Barrel(pen, look.Livery));
            yield return Centred($"cannon/{look.Name}-carriage", 124, 60, pen => Chassis.Carriage(pen, look.Livery));
            yield return Centred($"cannon/{look.Name}-wheel", 56, 56, pen => Chassis.Wheel(pen, look.Livery));
        }
        var plain = Livery.Of(Red, 1);
        yield return Centred("cannon/barrel", 76, 112, pen => pen.Put(barrel => Barrels.Cannon(barrel, plain), 0, -5.5f));
        yield return Centred("cannon/carriage", 124, 60, pen => Chassis.Carriage(pen, plain));
        yield return Centred("cannon/wheel", 56, 56, pen => Chassis.Wheel(pen, plain));
        yield return Centred("cannon/wheel-wooden", 56, 56, Chassis.WoodenWheel);
        yield return Centred("cannon/track", 146, 50, Chassis.Track);
        yield return Centred("cannon/roller", 36, 36, Chassis.Roller);
        yield return Centred("cannon/link", 16, 12, Chassis.Link);
    }

    [OnSheet("portraits", scale: 2)]
    public static IEnumerable<Shape> Portraits() =>
        Looks().Select(look => Centred($"cannon/{look.Name}", 164, 164, pen => Assemble(pen, look)));

    /// <summary>The first cannon, 150 wide and high around the origin.</summary>
    public static void Plain(Pen pen) => Assemble(pen, Looks().First());

    static IEnumerable<Look> Looks()
    {
        foreach (var (weapon, paint, barrel, hasSkins) in Weapons)
        {
            for (int tier = 1; tier <= 5; tier++)
                yield return new($"{weapon}-{tier}", barrel, Livery.Of(paint, tier));
            foreach (var (skin, livery) in hasSkins ? Livery.Skins : [])
                yield return new($"{weapon}-{skin}", barrel, livery);
        }
    }

    static void Assemble(Pen pen, Look look)
    {
        using var ground = pen.At(0, 79);
        pen.Put(barrel => look.Barrel(barrel, look.Livery), 0, -98);
        pen.Put(carriage => Chassis.Carriage(carriage, look.Livery), 0, -44);
        pen.Put(wheel => Chassis.Wheel(wheel, look.Livery), -44, -27);
        pen.Put(wheel => Chassis.Wheel(wheel, look.Livery), 44, -27);
    }
}
