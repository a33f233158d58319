/*
 * Supplies the summer meadow's colours, props and layers to Theme. Far and Near work towards the
 * viewer, each ridge lower than the one behind it, so that every layer leaves the tops of the last
 * one visible.
 */
namespace Tumbrix.Forge.Art.Themes;

/// <summary>Green hills on a summer's day.</summary>
sealed class Meadow() : Theme("meadow")
{
    protected override SKColor[] SkyColours => [Hex(0x2F7BEA), Hex(0x4CA4F5), Hex(0x86D0FA), Hex(0xD8F3F6)];
    protected override Soil Soil =>
        new(Hex(0x62C83F), Hex(0xB06E3C), 40, 24, Hex(0xD89A5E), Hex(0x7C4630), Hex(0xB9A08C)) { HasTufts = true };
    /// <summary>
    /// Bush has to be called with its colours to yield a delegate, while Flowers and Fence already
    /// are methods of that type.
    /// </summary>
    protected override Action<Pen>[] Props => [Plants.Bush(Hex(0x3FAE4A), Red), Plants.Flowers, Landmarks.Fence];

    protected override void Heavens(Pen pen)
    {
        Skies.Sun(pen, 780, -1010, 58, Yellow);
        Skies.Wisps(pen, White.Alpha(.25f));
        Skies.Birds(pen, 200, -620, Hex(0x4A86C8));
    }

    protected override void Far(Pen pen)
    {
        var mountain = Landmarks.Mountain(Hex(0x7DB2E6), Hex(0xF2FAFF), Hex(0xBFE6F2));
        pen.Put(mountain, 560, -120, 2.9f);
        pen.Put(mountain, 830, -100, 4.1f);
        pen.Put(mountain, 190, -100, 3.7f);
        var hills = new Ridge(240, 42, .6f, 2);
        // The haze tint covers only the trees; it must end before the hills are drawn in their own
        // colours.
        using (pen.Tinted(Hex(0x8FD6C0).Alpha(.7f)))
            hills.Plant(pen, Plants.Tree(Green), (70, .4f), (105, .5f), (380, .4f), (420, .5f), (455, .36f), (900, .45f), (935, .36f));
        // The crest stays above about -194, while the mountains' feet lie between -108 and -84, so
        // none of them shows a base.
        hills.Draw(pen, Hex(0x98DDB8), Hex(0x7CCBC0));
    }

    protected override void Near(Pen pen)
    {
        var back = new Ridge(170, 46, 3.4f);
        back.Plant(pen, Landmarks.Windmill, (790, 1.45f));
        back.Plant(pen, Plants.Tree(Hex(0x58BE62)), (560, .6f), (620, .75f), (900, .7f));
        back.Draw(pen, Hex(0x9BDE7C), Hex(0x62BE72));
        var front = new Ridge(92, 46, .7f);
        front.Plant(pen, Plants.Tree(Hex(0x3FAE54)), (90, 1.3f), (190, .95f), (930, 1.1f));
        front.Plant(pen, Plants.Bush(Hex(0x45B258), White), (280, .7f), (850, .6f));
        front.Draw(pen, Hex(0x6FCB5E), Hex(0x3C9F58));
    }
}
