/*
 * Paints the candy scenery: a rainbow sky, a row of cakes and two ridges with sweets. As the
 * shapes overlap, order matters: the ridge in Far comes after the cakes and hides their feet, and
 * in Near the back ridge is finished before the front one starts.
 */
namespace Tumbrix.Forge.Art.Themes;

/// <summary>Cakes and lollipops under a rainbow.</summary>
sealed class Candy() : Theme("candy")
{
    protected override SKColor[] SkyColours => [Hex(0x8474EC), Hex(0xC094F4), Hex(0xFFB8E0), Hex(0xFFF0DC)];
    protected override Soil Soil => new(Hex(0xFF8CC4), Hex(0x94543A), 62.5f, 56, Yellow, Cyan, Cream, Pink);
    protected override Action<Pen>[] Props => [Plants.Lollipop(Red), Plants.CandyCane, Plants.Mushroom(Purple.Shade(.2f))];
    protected override SKColor CloudColour => Hex(0xFFEEF8);

    protected override void Heavens(Pen pen)
    {
        SKColor[] bands = [Red, Orange, Yellow, Green, Cyan, Purple];
        // Each band is 26 wide and its radius 26 smaller than the last, from 560 down to 430. The
        // bands therefore just touch; translucent as they are, an overlap would show as a darker
        // stripe.
        for (int i = 0; i < bands.Length; i++)
            pen.Line(Circle(500, -150, 560 - i * 26), bands[i].Shade(.45f).Alpha(.42f), 26);
        Skies.Stars(pen, 42, White);
    }

    protected override void Far(Pen pen)
    {
        // The smallest cake comes first, so that the two larger ones beside it appear closer.
        pen.Put(Landmarks.Cake(Hex(0xF8C898), Hex(0xFFF8F0)), 510, -170, 1.7f);
        pen.Put(Landmarks.Cake(Hex(0xA8E4DC), Hex(0xFFF8F0)), 200, -150, 2.7f);
        pen.Put(Landmarks.Cake(Hex(0xD4A8F0), Hex(0xFFD8EC)), 800, -150, 3);
        new Ridge(190, 24, 1, 3).Draw(pen, Hex(0xFFD4E8), Hex(0xF8ACD4));
    }

    protected override void Near(Pen pen)
    {
        var back = new Ridge(125, 30, 3, 2);
        back.Plant(pen, Plants.Lollipop(Yellow), (330, .7f), (690, .8f));
        back.Draw(pen, Hex(0xA8F0D8), Hex(0x62CCC0));
        var front = new Ridge(66, 28, 1.2f);
        front.Plant(pen, Plants.Lollipop(Red.Shade(.15f)), (95, 1.7f));
        front.Plant(pen, Plants.Lollipop(Cyan), (920, 1.5f));
        front.Plant(pen, Plants.CandyCane, (190, 1), (800, 1.15f));
        front.Draw(pen, Hex(0xC8A0F4), Hex(0x9A70DC));
    }
}
