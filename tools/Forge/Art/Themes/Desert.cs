/*
 * Gives Theme the desert's colours, props and painted layers through overridden members. Y grows
 * downwards, so scenery stands at negative y, and Far and Near paint from back to front.
 */
namespace Tumbrix.Forge.Art.Themes;

/// <summary>Dunes and pyramids under a hot sun.</summary>
sealed class Desert() : Theme("desert")
{
    protected override SKColor[] SkyColours => [Hex(0x1F9CD0), Hex(0x56C6DC), Hex(0xB4E6D8), Hex(0xFFE6AC)];
    protected override Soil Soil => new(Hex(0xFFD272), Hex(0xD2803F), 125, 26, Hex(0xF0AE68), Hex(0xA4552F));
    protected override Action<Pen>[] Props => [Plants.Cactus, Landmarks.Rock(Hex(0xC98450)), Plants.Palm];
    protected override SKColor CloudColour => Hex(0xFFFAEA);

    protected override void Heavens(Pen pen)
    {
        Skies.Sun(pen, 270, -880, 82, Yellow);
        Skies.Wisps(pen, Cream.Alpha(.35f));
    }

    protected override void Far(Pen pen)
    {
        pen.Put(Landmarks.Pyramid, 480, -190, 1.5f);
        pen.Put(Landmarks.Pyramid, 730, -170, 3);
        pen.Soft(((Figure)"M10 -150L50 -330L70 -336L78 -420H190L204 -320L236 -312L290 -150Z").Rounded(12), Hex(0xEBAA7E));
        // Nothing clips these lines, so they must end inside the sloping sides: at y -300 the
        // figure runs from about x 43 to 240, the line from 62 to 226.
        pen.Line("M84 -386H186M62 -300H226", Hex(0xD68E6A).Alpha(.5f), 7);
        // The crest stays above y -205 + 28 * 1.1, about -174, so it hides the figure's base at
        // -150.
        new Ridge(205, 28, 1, 2).Draw(pen, Hex(0xFBD595), Hex(0xF2B878));
    }

    protected override void Near(Pen pen)
    {
        var back = new Ridge(140, 44, .4f);
        back.Plant(pen, Plants.Palm, (300, .8f), (350, .6f));
        back.Draw(pen, Hex(0xF8BE6C), Hex(0xE69A52));
        var front = new Ridge(76, 40, 3.2f);
        front.Plant(pen, Plants.Cactus, (110, 1.2f), (820, 1.4f), (910, .8f));
        front.Plant(pen, Landmarks.Rock(Hex(0xB8703F)), (200, .7f), (720, .6f));
        front.Draw(pen, Hex(0xEDA556), Hex(0xD07E40));
    }
}
