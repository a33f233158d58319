/*
 * Supplies the night theme's colours, props and layers to Theme. Heavens builds the sky from
 * blurred lights up to a moon made from the shared sun, and Far and Near then set ridges in front
 * of one another.
 */
namespace Tumbrix.Forge.Art.Themes;

/// <summary>Glowing crystals under the moon and the northern lights.</summary>
sealed class Night() : Theme("night")
{
    protected override SKColor[] SkyColours => [Hex(0x161A54), Hex(0x252C80), Hex(0x4646A8), Hex(0x9A6CD0)];
    protected override Soil Soil =>
        new(Hex(0x38B8B0), Hex(0x433C8C), 40, 24, Hex(0x6C62C0), Hex(0x2C2868), Hex(0x58C8E8)) { HasTufts = true };
    protected override Action<Pen>[] Props => [Landmarks.Crystals(Pink), Plants.Mushroom(Cyan), Plants.Pine(Hex(0x255C8C), Hex(0x4A94B8))];
    protected override SKColor CloudColour => Hex(0x5C60B8);

    protected override void Heavens(Pen pen)
    {
        // The blur has to end before the stars and moon, which are to stay sharp on top of the
        // lights.
        using (pen.Blurred(34))
        {
            // T mirrors the last control point: 220 -900 about 480 -740 gives 740 -580, so the
            // band swings on without a kink.
            pen.Line("M-40 -700Q220 -900 480 -740T1040 -800", Hex(0x3CF0B4).Alpha(.32f), 90);
            pen.Line("M-40 -840Q260 -1000 520 -860T1040 -930", Pink.Alpha(.16f), 70);
        }
        // White makes every fourteenth star twinkle, 13 of the 170.
        Skies.Stars(pen, 170, White);
        Skies.Sun(pen, 760, -1020, 72, Hex(0xC8D4FF));
        // The spots have absolute positions and no clip. They reach at most 52 from the moon's
        // centre, within its radius of 72, and must move along with it.
        pen.Fill(Circles((735, -1044, 14), (786, -1000, 19), (738, -988, 8), (784, -1056, 7)), Hex(0xA8B4EC).Alpha(.55f));
    }

    protected override void Far(Pen pen)
    {
        var mountain = Landmarks.Mountain(Hex(0x403E9C), Hex(0xA8B0F0), Hex(0x7A5CC0));
        pen.Put(mountain, 560, -90, 3);
        pen.Put(mountain, 240, -80, 4.3f);
        pen.Put(mountain, 880, -80, 3.8f);
        new Ridge(190, 26, 2, 2).Draw(pen, Hex(0x4444A0), Hex(0x38388C));
    }

    protected override void Near(Pen pen)
    {
        var back = new Ridge(130, 34, .6f);
        back.Plant(pen, Plants.Pine(Hex(0x2A4488), Hex(0x3C64A8)), (250, .9f), (320, .7f), (640, .7f), (710, .95f));
        back.Draw(pen, Hex(0x2E4894), Hex(0x243274));
        var front = new Ridge(66, 28, 3.5f);
        front.Plant(pen, Plants.Mushroom(Cyan), (100, 1.6f), (185, .8f));
        front.Plant(pen, Landmarks.Crystals(Pink), (890, 1.7f));
        front.Plant(pen, Landmarks.Crystals(Cyan), (790, .8f));
        front.Draw(pen, Hex(0x235C8C), Hex(0x1C3468));
    }
}
