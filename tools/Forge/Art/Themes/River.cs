/*
 * Draws the bridge's parts, its banks and its water, and lists them in All with the sprite names
 * and sizes for the bridge sheet. The small parts are drawn around their centre, the two wide
 * layers from the top left corner.
 */
namespace Tumbrix.Forge.Art.Themes;

/// <summary>The plank bridge of the parallax world, its banks and its river.</summary>
static class River
{
    static readonly SKColor Rope = Hex(0xE8C888);

    [OnSheet("bridge", scale: 2)]
    public static IEnumerable<Shape> All() =>
        [
            Centred("bridge/plank", 80, 52, Plank),
            Centred("bridge/rail", 84, 90, Rail),
            Centred("bridge/post", 50, 330, Post),
            Centred("bridge/shark-fin", 80, 60, pen => pen.Body("M-34 26Q-20 -20 24 -26Q12 0 32 26Z", Steel)),
            new("bridge/banks", Theme.Width, 260, Banks) { Zoom = .5f },
            new("bridge/water", Theme.Width, 560, Water) { Zoom = .5f },
        ];

    static void Plank(Pen pen)
    {
        pen.Body(Bar(4, 76, 18, 4), Wood.Shade(-.3f), 2.5f);
        pen.Body(Bar(-23, 72, 32, 8), Wood.Shade(.18f), 2.5f);
        pen.Line("M-24 -11H6M-6 -1H24", Wood.Shade(-.35f), 2);
        pen.Rod("M-28 -22V20M28 -22V20", Rope, 4, 1.6f);
    }

    static void Rail(Pen pen)
    {
        pen.Line("M0 -30V44", Rope.Shade(-.3f), 4);
        // The rope sags to halfway between -36 and -24, which is -30, where the hanger starts and
        // the knot sits.
        pen.Line("M-40 -36Q0 -24 40 -36", Rope.Shade(-.15f), 6);
        pen.Dot(0, -30, 5.5f, Rope);
    }

    static void Post(Pen pen)
    {
        pen.Tube(Bar(-160, 38, 322, 10), Wood.Shade(-.1f), 2.5f);
        pen.Rod("M-20 -132H20M-20 -123H20M-20 -40H20M-20 -31H20", Rope, 5, 1.8f);
    }

    static void Banks(Pen pen)
    {
        pen.Fade(Box(0, 0, Theme.Width, 260), Hex(0x4E9E48), Hex(0x6E6A48), Hex(0x56483E));
        var dice = new Dice(6);
        // Rows move down from 110 to 200, so lower rocks overlap higher ones. The dice are rolled
        // in argument order, so swapping arguments changes the picture.
        for (int i = 0; i < 26; i++)
            pen.Put(
                Landmarks.Rock(Mix(Hex(0x8A8A9E), Hex(0x56483E), dice.Between(.1f, .6f))),
                dice.Between(0, 1000),
                110 + i * 3.6f,
                dice.Between(.5f, 1)
            );
    }

    static void Water(Pen pen)
    {
        using var surface = pen.At(0, 26);
        // Only the ridge's outline is used, since its Draw would clip away everything below y 0.
        var body = new Ridge(0, 12, 0, 4).Figure;
        pen.Fill(body, Down(0, 480, Cyan, Hex(0x1F4CB0)));
        pen.Rim(body, Ice, 14);
        var dice = new Dice(4);
        // Multiples of 383 modulo 860 spread the streaks, and 859 + 30 + 110 keeps them under x
        // 1000. Alpha falls to .08 at the last one and would drop below zero from i = 42.
        for (int i = 0; i < 36; i++)
            pen.Fill(Box(i * 383 % 860 + dice.Between(0, 30), 44 + i * 12, dice.Between(40, 110), 12, 6), Ice.Alpha(.5f - i * .012f));
    }
}
