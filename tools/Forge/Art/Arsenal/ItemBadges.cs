namespace Tumbrix.Forge.Art.Arsenal;

/// <summary>The small signs of the items, each showing the item itself: on a plate and breaking out of a shard.</summary>
static class ItemBadges
{
    static readonly (string Shard, string[] Plates, SKColor Colour, Action<Pen> Item)[] Items =
    [
        ("cannon", ["weapon/cannon"], Red, pen => Barrel(pen, "default-1")),
        ("shotgun", ["weapon/shotgun"], Orange, pen => Barrel(pen, "shotgun-2")),
        ("boomerang", ["weapon/boomerang"], Green, pen => pen.Put(shot => Shots.Boomerang(shot, Yellow, isSpiked: false), 0, 0, .8f, 24)),
        ("saw", ["weapon/saw"], Blue, pen => pen.Put(blade => Shots.Saw(blade, Red), 0, 0, .82f)),
        ("laser", ["weapon/laser", "ability/laser"], Pink, Laser),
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

    static void Barrel(Pen pen, string look) => pen.Put(barrel => CannonLooks.Armed(barrel, look), 1, -2, .48f, 35);

    /// <summary>An upright emitter under its beam, which is lost above.</summary>
    static void Laser(Pen pen)
    {
        foreach (var (width, colour) in new[] { (23f, Ink), (17, Pink), (9, White) })
            pen.Fill(Bar(-32, width, 38), Down(-32, -20, colour.Alpha(0), colour));
        pen.Tube(((Figure)"M-11 10H11L18 28H-18Z").Rounded(3), Hex(0x1FA89A), 2.4f);
        pen.Tube(Bar(9, 27, 7, 3), Pink, 2.2f);
        pen.Tube(Bar(0, 33, 8, 3.5f), Silver, 2.2f);
        pen.Fill(Oval(0, 1, 10, 3.5f), White);
        pen.Lamp(0, 20, 3.4f, Cyan);
    }

    static void Plate(Pen pen, SKColor colour, Action<Pen> item)
    {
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
