/*
 * Paints the autumn scenery in three layers: the sky, distant woods and nearer hills. Heights are
 * negative upwards, and within a layer the farther ridge is drawn first so that the nearer one
 * overlaps it. Things planted on a ridge are drawn before the ridge itself, which then covers
 * their feet.
 */
namespace Tumbrix.Forge.Art.Themes;

/// <summary>Red and golden woods at sunset.</summary>
sealed class Autumn() : Theme("autumn")
{
    protected override SKColor[] SkyColours => [Hex(0x5558C4), Hex(0xA874CC), Hex(0xFF9F9A), Hex(0xFFE0A0)];
    protected override Soil Soil => new(Hex(0xE8A030), Hex(0x8E5238), 40, 24, Hex(0xB87A50), Hex(0x62362E)) { HasTufts = true };
    protected override Action<Pen>[] Props => [Landmarks.Pumpkin, Plants.Mushroom(Red), Plants.Bush(Hex(0xD8602E), Yellow)];
    protected override SKColor CloudColour => Hex(0xFFD9D2);

    protected override void Heavens(Pen pen)
    {
        Skies.Sun(pen, 520, -390, 105, Yellow);
        Skies.Wisps(pen, Hex(0xFFD9C8).Alpha(.4f));
        Skies.Birds(pen, 680, -640, Hex(0x8A4E94));
    }

    protected override void Far(Pen pen)
    {
        new Ridge(330, 50, 1.2f).Draw(pen, Hex(0xD98EA8), Hex(0xF8B494));
        var woods = new Ridge(235, 36, 2.6f, 2);
        var dusk = Hex(0xC8708A);
        // Sets 26 pines 40 apart, from 0 to 1000. The remainder runs through 0, 2, 4, 1, 3, so the
        // sizes repeat as .45, .61, .77, .53, .69 and look irregular without any dice.
        using (pen.Tinted(dusk))
            woods.Plant(pen, Plants.Pine(dusk, dusk), [.. Enumerable.Range(0, 26).Select(i => (i * 40f, .45f + i * 7 % 5 * .08f))]);
        woods.Draw(pen, dusk, Hex(0xE89480));
    }

    protected override void Near(Pen pen)
    {
        var back = new Ridge(140, 38, 3.3f);
        back.Plant(pen, Plants.Tree(Hex(0xF6B040)), (300, .7f), (610, .8f), (830, .9f));
        back.Plant(pen, Landmarks.Cottage(Hex(0xA83848)), (720, 1.05f));
        back.Draw(pen, Hex(0xDE8450), Hex(0xB85C48));
        var front = new Ridge(72, 32, .8f);
        front.Plant(pen, Plants.Tree(Hex(0xE0503A)), (85, 1.8f), (935, 1.6f));
        front.Plant(pen, Plants.Tree(Orange), (200, 1.15f));
        front.Plant(pen, Landmarks.Pumpkin, (820, .7f));
        front.Draw(pen, Hex(0xB85A38), Hex(0x8A4038));
    }
}
