/*
 * Supplies the snow theme's colours, props and layers to Theme. Far stacks two ranges of mountains
 * behind a ridge, and Near adds two lower ridges with pines, a cottage and a snowman.
 */
namespace Tumbrix.Forge.Art.Themes;

/// <summary>High mountains and a snowed-in cottage.</summary>
sealed class Snow() : Theme("snow")
{
    protected override SKColor[] SkyColours => [Hex(0x3D5CC8), Hex(0x6C92E8), Hex(0xA8C6F6), Hex(0xF6DEF0)];
    protected override Soil Soil => new(Hex(0xEAF5FF), Hex(0x5E9AD8), 62.5f, 46, Hex(0xA8DCF8), Hex(0x4674BC));
    protected override Action<Pen>[] Props => [Landmarks.Snowman, Plants.Pine(Hex(0x2F8C88), White), Landmarks.Crystals(Cyan)];

    protected override void Heavens(Pen pen)
    {
        Skies.Sun(pen, 230, -960, 46, Cream);
        Skies.Stars(pen, 110, Hex(0xF4F9FF));
    }

    protected override void Far(Pen pen)
    {
        // The paler range must be drawn before the close one, which overlaps it and so looks
        // nearer.
        var distant = Landmarks.Mountain(Hex(0xA2B4EC), Hex(0xF4F2FF), Hex(0xDCDCF8));
        pen.Put(distant, 420, -100, 3.6f);
        pen.Put(distant, 960, -100, 3.4f);
        var close = Landmarks.Mountain(Hex(0x7592DC), White, Hex(0xC8D6F8));
        pen.Put(close, 130, -60, 4.4f);
        pen.Put(close, 700, -60, 5.3f);
        // The crest stays above about -144, and the lowest mountain foot is near -39, so the bases
        // remain hidden.
        new Ridge(170, 24, 2, 2).Draw(pen, Hex(0xD6E4FC), Hex(0xB0C8F2));
    }

    protected override void Near(Pen pen)
    {
        var back = new Ridge(135, 36, .9f);
        back.Plant(pen, Plants.Pine(Hex(0x5FA0B8), White), (350, .65f), (400, .5f), (620, .6f), (670, .75f));
        back.Plant(pen, Landmarks.Cottage(White), (250, 1.05f));
        back.Draw(pen, Hex(0xEEF5FF), Hex(0xA8C4F0));
        var front = new Ridge(70, 32, 3.6f);
        front.Plant(pen, Plants.Pine(Hex(0x2F8C94), White), (80, 1.6f), (160, 1.1f), (850, 1.3f), (935, 1.75f));
        // Planting sinks the foot by 8 times the scale, here 6.4, and front.Draw then covers that
        // part with snow.
        front.Plant(pen, Landmarks.Snowman, (745, .8f));
        front.Draw(pen, Hex(0xD4E6FF), Hex(0x8FB2E8));
    }
}
