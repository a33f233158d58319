/*
 * Turns each row of Items into a set of icons: a shard, one plate per listed name and, for the
 * shock wave, a gauge. The same item drawing is reused at different scales and on different
 * backgrounds, so a change to a row shows in all of its icons.
 */
namespace Tumbrix.Forge.Art.Arsenal;

/// <summary>The small icons of the items.</summary>
static class ItemBadges
{
    /// <summary>
    /// Each Item must be centred on the origin and sized for a plate. Shard shrinks it again: the
    /// turret's .41 becomes about .34.
    /// </summary>
    static readonly (string Shard, string[] Plates, SKColor Colour, Action<Pen> Item)[] Items =
    [
        ("cannon", ["weapon/cannon"], Red, pen => Barrel(pen, "default-1")),
        ("shotgun", ["weapon/shotgun"], Orange, pen => Barrel(pen, "shotgun-2")),
        ("boomerang", ["weapon/boomerang"], Green, pen => pen.Put(shot => Shots.Boomerang(shot, Yellow, isSpiked: false), 0, 0, .8f, 24)),
        ("saw", ["weapon/saw"], Blue, pen => pen.Put(blade => Shots.Saw(blade, Red), 0, 0, .82f)),
        ("laser", ["weapon/laser", "ability/laser"], Pink, pen => Gauges.Laser(pen, tier: 1)),
        ("bfg", ["weapon/bfg"], Purple, pen => Barrel(pen, "bfg-1")),
        ("turret", ["ability/turret"], Yellow, pen => pen.Put(FieldGear.Turret, 0, 0, .41f)),
        ("barrier", ["ability/barrier"], Hex(0x1FA89A), pen => pen.Put(FieldGear.Barrier, 0, 3, .41f)),
        ("shockwave", ["ability/shockwave"], Hex(0x5A5FE0), pen => pen.Put(FieldGear.ShockWave, 0, 0, .39f)),
    ];

    [OnSheet("items", scale: 3)]
    public static IEnumerable<Shape> All()
    {
        foreach (var (shard, plates, colour, item) in Items)
        {
            yield return Icon($"shard/{shard}", pen => Shard(pen, colour, item));
            foreach (string plate in plates)
                yield return Icon(plate, pen => Plate(pen, colour, item));
            if (shard == "shockwave")
                yield return Icon("gauge/shockwave", pen => pen.Put(item, 0, 0, 1.1f));
        }
    }

    /// <summary>
    /// The look must exist in CannonLooks, as "bfg-1" does, because Armed finds it with Single,
    /// which throws when nothing matches.
    /// </summary>
    static void Barrel(Pen pen, string look) => pen.Put(barrel => CannonLooks.Armed(barrel, look), 1, -2, .48f, 35);

    static void Plate(Pen pen, SKColor colour, Action<Pen> item)
    {
        // The plate runs from y = -32 to 30, so its middle is at -1, where the item is put.
        pen.Body(Box(-31.5f, -32, 63, 62, 15), colour, 2.5f);
        pen.Glow(0, 0, 30, White.Alpha(.75f));
        pen.Put(item, 0, -1);
    }

    static void Shard(Pen pen, SKColor colour, Action<Pen> item)
    {
        pen.Put(stone => Currencies.Crystal(stone, colour), 0, 0, 1.02f);
        pen.Glow(0, 0, 24, White.Alpha(.7f));
        pen.Put(item, 0, 0, .82f);
    }
}
