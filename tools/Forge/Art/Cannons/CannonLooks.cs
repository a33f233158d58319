namespace Tumbrix.Forge.Art.Cannons;

/// <summary>Every weapon in every tier and skin: in parts for the field, and assembled as a portrait for the interface.</summary>
static class CannonLooks
{
    /// <summary>The vertical position of a load, such as the saw's blade, relative to the barrel.</summary>
    const float LoadY = -24;

    static readonly Weapon[] Weapons =
    [
        new("default", Red, Barrels.Cannon) { Skin = ("circus", Skins.Circus) },
        new("shotgun", Orange, Barrels.Shotgun) { Skin = ("palm", Skins.Palm) },
        new("boomerang", Green, Barrels.Boomerang) { Skin = ("bat", Skins.Bat), Load = Barrels.Boomerangs },
        new("saw", Blue, Barrels.Saw)
        {
            Skin = ("crab", Skins.Crab),
            Load = Barrels.Blade,
            HasTrack = true,
        },
        new("laser", Pink, Barrels.Laser),
        new("bfg", Purple, Barrels.Bfg) { HasTrack = true },
    ];

    [OnSheet("cannons", scale: 2)]
    public static IEnumerable<Shape> Parts()
    {
        foreach (var (name, weapon, livery) in Looks())
        {
            yield return Centred($"cannon/{name}-barrel", 144, 144, pen => weapon.Barrel(pen, livery));
            yield return Centred($"cannon/{name}-carriage", 124, 60, pen => Chassis.Carriage(pen, livery));
            yield return Centred($"cannon/{name}-wheel", 60, 60, pen => Chassis.Wheel(pen, livery));
            if (weapon.Load is { } load)
                yield return Centred($"cannon/{name}-load", 84, 84, pen => load(pen, livery));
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

    /// <summary>The first cannon, about 150 wide and high, centred on the origin.</summary>
    public static void Plain(Pen pen) => Assemble(pen, Looks().First());

    /// <summary>The barrel of a look such as "saw-2" together with its load, around the origin.</summary>
    public static void Armed(Pen pen, string name) => Arm(pen, Looks().Single(look => look.Name == name));

    static IEnumerable<Look> Looks()
    {
        foreach (var weapon in Weapons)
        {
            for (int tier = 1; tier <= 5; tier++)
                yield return new($"{weapon.Name}-{tier}", weapon, Livery.Of(weapon.Paint, tier));
            if (weapon.Skin is not var (skin, livery))
                continue;
            yield return new($"{weapon.Name}-champion", weapon, Skins.Champion);
            yield return new($"{weapon.Name}-{skin}", weapon, livery);
        }
    }

    static void Arm(Pen pen, Look look)
    {
        if (look.Weapon.Load is { } load)
            pen.Put(loaded => load(loaded, look.Livery), 0, LoadY);
        look.Weapon.Barrel(pen, look.Livery);
    }

    static void Assemble(Pen pen, Look look)
    {
        using var ground = pen.At(0, 79);
        pen.Put(barrel => Arm(barrel, look), 0, -98);
        pen.Put(carriage => Chassis.Carriage(carriage, look.Livery), 0, -44);
        if (look.Weapon.HasTrack)
        {
            pen.Put(Chassis.LinkedTrack, 0, -24);
            return;
        }
        pen.Put(wheel => Chassis.Wheel(wheel, look.Livery), -44, -27);
        pen.Put(wheel => Chassis.Wheel(wheel, look.Livery), 44, -27);
    }

    sealed record Weapon(string Name, SKColor Paint, Action<Pen, Livery> Barrel)
    {
        public (string Name, Livery Livery)? Skin { get; init; }

        /// <summary>The boomerangs or the saw's blade, drawn as a separate picture so that the game can animate them.</summary>
        public Action<Pen, Livery>? Load { get; init; }

        /// <summary>Whether the cannon runs on a track instead of wheels.</summary>
        public bool HasTrack { get; init; }
    }

    sealed record Look(string Name, Weapon Weapon, Livery Livery);
}
