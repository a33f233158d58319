/*
 * Paints the seaside scenery: the sky, the sea with its lighthouse, and the sand in front. Each
 * layer relies on painting order, as later shapes hide the lower ends of earlier ones.
 */
namespace Tumbrix.Forge.Art.Themes;

/// <summary>Palms, a lighthouse and the open sea.</summary>
sealed class Beach() : Theme("beach")
{
    protected override SKColor[] SkyColours => [Hex(0x1E8CF0), Hex(0x38BCF6), Hex(0x8AE4F8), Hex(0xFFFBE0)];
    protected override Soil Soil => new(Hex(0xFFE6A0), Hex(0xDDA662), 100, 22, Hex(0xFFF0D8), Hex(0xB97F48), Hex(0xFF9F94));
    protected override Action<Pen>[] Props => [Plants.Palm, Landmarks.Parasol, Landmarks.Rock(Hex(0x9AA6C0))];

    protected override void Heavens(Pen pen)
    {
        Skies.Sun(pen, 740, -930, 64, Yellow);
        Skies.Birds(pen, 250, -700, White);
        // One figure filled once, so the overlaps of the translucent circles do not get denser.
        // They reach below -262, where the sea in Far begins.
        pen.Fill(
            Circles((60, -290, 80), (170, -300, 110), (290, -270, 70), (560, -260, 50), (630, -270, 70), (960, -290, 90)),
            White.Alpha(.6f)
        );
    }

    protected override void Far(Pen pen)
    {
        pen.Put(Landmarks.Lighthouse, 735, -318, 1.5f);
        pen.Soft("M590 -250Q650 -326 735 -326Q820 -326 890 -250Z", Hex(0x5CC494));
        // The sea starts at -262 and so covers the flat base of the hill at -250, just as the hill
        // hides the foot of the lighthouse.
        pen.Fade(Box(0, -262, Width, 262), Hex(0x1F9BE0), Hex(0x2CC6E4), Hex(0x7CEBDC));
        var dice = new Dice(2);
        for (int i = 0; i < 46; i++)
            pen.Fill(Box(dice.Between(0, 950), -252 + i * 3.6f, dice.Between(20, 70), 4, 2), White.Alpha(.4f));
        pen.Put(Landmarks.Sailboat, 370, -232, .85f);
    }

    protected override void Near(Pen pen)
    {
        // Foam that stands a little higher than the sand, 88 against 66. The box removes what lies
        // below y = 0.
        pen.Fill(new Ridge(88, 14, 1, 4).Figure - Box(-20, 0, 1040, 800), White.Alpha(.85f));
        var sand = new Ridge(66, 18, 1.6f);
        sand.Plant(pen, Plants.Palm, (80, 2.7f), (190, 1.6f), (900, 2.2f));
        sand.Plant(pen, Landmarks.Parasol, (770, 1));
        sand.Draw(pen, Hex(0xFBDF9E), Hex(0xE8B870));
    }
}
