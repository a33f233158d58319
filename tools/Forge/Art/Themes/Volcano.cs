namespace Tumbrix.Forge.Art.Themes;

/// <summary>Black rock and running lava.</summary>
sealed class Volcano() : Theme("volcano")
{
    protected override SKColor[] SkyColours => [Hex(0x2A1744), Hex(0x58214E), Hex(0xA83848), Hex(0xFF9448)];
    protected override Soil Soil => new(Hex(0x6E5878), Hex(0x52304A), 50, 28, Hex(0xFF7A26), Hex(0x3A2238), Hex(0x74465C));
    protected override Action<Pen>[] Props => [Plants.DeadTree, Landmarks.Rock(Hex(0x5A4260)), Landmarks.Crystals(Orange)];
    protected override SKColor CloudColour => Hex(0x84466A);

    protected override void Heavens(Pen pen)
    {
        Skies.Stars(pen, 60, Orange.Shade(.3f));
        pen.Glow(620, -520, 330, Orange.Alpha(.5f));
        pen.Fade(
            Circles((620, -540, 46), (650, -610, 62), (610, -690, 74), (700, -730, 84), (790, -790, 70)),
            Hex(0x5A2E58).Alpha(.5f),
            Hex(0xC05850)
        );
    }

    protected override void Far(Pen pen)
    {
        var crag = Landmarks.Mountain(Hex(0x7A3450), Hex(0x7A3450), Hex(0xE06A48));
        pen.Put(crag, 150, -80, 3.3f);
        pen.Put(crag, 960, -80, 2.8f);
        Figure cone = "M220 0Q500 -240 552 -500Q620 -482 688 -500Q740 -240 1020 0Z";
        pen.Fade(cone, Hex(0x4A2446), Hex(0x963E48));
        using (pen.Inside(cone))
        {
            pen.Fill("M650 -500Q670 -240 800 0H1020V-500Z", Ink.Alpha(.18f));
            var lava = Box(520, -510, 200, 52) + Box(556, -480, 24, 86, 12) + Box(604, -480, 28, 170, 14) + Box(660, -480, 22, 66, 11);
            pen.Fade(lava.Rounded(8), Hex(0xFFE45C), Orange, Red);
        }
    }

    protected override void Near(Pen pen)
    {
        var back = new Ridge(165, 30, .4f, 2);
        back.Plant(pen, Plants.DeadTree, (330, .7f), (760, .6f));
        back.Draw(pen, Hex(0x5C2A48), Hex(0x823444));
        new Ridge(98, 7, 1, 3).Draw(pen, Hex(0xFFC83C), Red);
        var front = new Ridge(62, 34, 1.5f);
        front.Plant(pen, Plants.DeadTree, (100, 1.5f), (900, 1.2f));
        front.Plant(pen, Landmarks.Rock(Hex(0x46304E)), (200, 1), (800, 1.1f));
        front.Draw(pen, Hex(0x422844), Hex(0x2C1C38));
    }
}
