/*
 * Draws the currencies about a common origin in the middle, both as icons for a sheet and as
 * pieces that chests and other pictures place, scale and turn. Coins share Blank for their disc,
 * and the spectral shard is painted over an ordinary Crystal. Most shapes start with a dark
 * outline or a Body, and lighter and darker facets then go on top.
 */
namespace Tumbrix.Forge.Art.Treasure;

/// <summary>Draws coins, gems and other currencies. The colour of a dropped coin shows its worth.</summary>
static class Currencies
{
    /// <summary>
    /// The place in this list gives the number in the picture's name: bronze is drop/coin-1 and red
    /// is drop/coin-8. A new order would put other colours under the same names.
    /// </summary>
    static readonly SKColor[] CoinMetals = [Bronze, Silver, Yellow, Green, Cyan, Blue, Purple, Red];

    [OnSheet("currencies", scale: 3)]
    public static IEnumerable<Shape> All() =>
        [
            Icon("currency/coin", Coin),
            Icon("currency/diamond", Diamond),
            Icon("currency/star", pen => GoldStar(pen, Yellow)),
            Icon("currency/star-empty", pen => GoldStar(pen, Navy.Shade(.15f))),
            Icon("currency/shard", pen => Crystal(pen, Purple)),
            Icon("shard/spectral", Spectral),
            Icon("currency/energy", pen => pen.Body(((Figure)"M-4 -32H17L7 -8H24L-12 34L-4 6H-21Z").Rounded(3), Yellow, 2.6f)),
            Icon("currency/ticket", Ticket),
            Icon("currency/metal", Ingots),
            Icon("currency/piggy-coin", PiggyCoin),
            Icon("currency/key", pen => Key(pen, Yellow, Red)),
            Icon("currency/key-silver", pen => Key(pen, Silver, Blue)),
            .. CoinMetals.Select((metal, i) => Icon($"drop/coin-{i + 1}", pen => Coin(pen, metal))),
        ];

    public static void Coin(Pen pen) => Coin(pen, Yellow);

    public static void Diamond(Pen pen)
    {
        Figure gem = "M-17 -24H17L31 -7L0 29L-31 -7Z";
        // The ink line goes first and the gem covers its inner half, so about 2.75 units of
        // outline remain outside. The facets below share corners with the gem, such as (12, -7),
        // and must move together with it.
        pen.Line(gem, Ink, 5.5f);
        pen.Fade(gem, Ice, Cyan, Blue);
        pen.Fill("M-17 -24L-12 -7H-31Z", Ice.Shade(.2f));
        pen.Fill("M0 -24L12 -7H-12Z", White.Alpha(.85f));
        pen.Fill("M17 -24L31 -7H12Z", Cyan);
        pen.Fade("M-12 -7H12L0 29Z", Hex(0x7FE6FF), Cyan);
        pen.Fill("M12 -7H31L0 29Z", Hex(0x1F74E0));
        pen.Twinkle(-16, -16, 8);
    }

    public static void GoldStar(Pen pen, SKColor colour)
    {
        // A star with five points reaches 37 up but only about 30 down. The shift by 3 evens this
        // out to about 34 and 33.
        using var place = pen.At(0, 3);
        var star = Star(5, 37, 19).Rounded(7);
        pen.Body(star, colour, 2.6f);
        // One sliver from the centre to a tip and the next notch is repeated five times, which
        // darkens one side of each point and makes the star look folded.
        using (pen.Inside(star))
            pen.Around(5, () => pen.Fill("M0 0V-37L11 -15Z", colour.Shade(-.5f).Alpha(.25f)));
        pen.Line("M-4 -20L-8 -11L-19 -9", White.Alpha(.7f), 2.6f);
    }

    public static void Crystal(Pen pen, SKColor colour)
    {
        Figure stone = "M4 -32L28 -14L25 18L-4 32L-28 14L-24 -18Z";
        pen.Line(stone, Ink, 5.5f);
        // This base colour stays visible as the right and lower left facets, since the three fills
        // below cover only the others.
        pen.Fill(stone, colour.Shade(-.2f));
        pen.Fill("M4 -32L28 -14L0 0L-24 -18Z", colour.Shade(.5f));
        pen.Fill("M-24 -18L0 0L-28 14Z", colour.Shade(.28f));
        pen.Fill("M25 18L-4 32L0 0Z", colour.Shade(-.42f));
        pen.Fade("M3 -22L19 -10L17 12L-3 22L-19 10L-16 -12Z", colour.Shade(.18f), colour);
        pen.Twinkle(-15, -19, 7);
    }

    static void Coin(Pen pen, SKColor metal)
    {
        // The rim is gold whatever the coin is worth, so that no coin is taken for a small ball.
        Blank(pen, Yellow, metal);
        // The dark star lies 2 units lower than the light one, so a dark edge shows beneath it and
        // the star looks raised.
        var star = Star(5, 18, 9).Rounded(3);
        using (pen.At(0, 2.5f))
            pen.Fill(star, metal.Shade(-.5f));
        using (pen.At(0, .5f))
            pen.Fade(star, metal.Shade(.85f), metal.Shade(.35f));
    }

    /// <summary>
    /// Paints from the outside in: the disc, the sunken field, the field's edge, and a highlight on
    /// the rim. Callers add their own emblem on top.
    /// </summary>
    static void Blank(Pen pen, SKColor rim, SKColor metal)
    {
        var hollow = Circle(0, -.5f, 21.5f);
        pen.Body(Circle(0, 0, 30), rim, 2.6f);
        pen.Fade(hollow, metal.Shade(-.26f), metal.Shade(-.06f));
        pen.Rim(hollow, metal.Shade(-.5f), 2.2f);
        pen.Line("M-24 -9A26 26 0 0 1 -11 -23", White.Alpha(.9f), 2.8f);
    }

    static void PiggyCoin(Pen pen)
    {
        Blank(pen, Pink, Pink);
        pen.Body(Oval(0, 0, 14, 10.5f), Pink.Shade(.5f), 1.6f);
        pen.Mirrored(() => pen.Fill(Oval(5, 0, 2.4f, 4.2f), Ink));
    }

    static void Spectral(Pen pen)
    {
        Crystal(pen, Purple);
        // This is the same outline as the inner face in Crystal, so the two must be changed
        // together.
        pen.Fade("M3 -22L19 -10L17 12L-3 22L-19 10L-16 -12Z", Pink, Yellow, Lime, Cyan);
        pen.Twinkle(0, 0, 15);
    }

    public static void Ticket(Pen pen)
    {
        using var tilted = pen.At(0, 0, turn: -18);
        // The notches are centred at x = 31, one unit outside the ticket's edge at 30, so each
        // cuts 5.5 units deep.
        pen.Body(Bar(-19, 60, 38, 5) - Circles((-31, 0, 6.5f), (31, 0, 6.5f)), Pink.Shade(-.05f), 2.6f);
        pen.Line(Bar(-12.5f, 38, 25, 4), White.Alpha(.7f), 2);
        pen.Fill(((Figure)"M-6 -9L10 0L-6 9Z").Rounded(3), White);
    }

    static void Ingots(Pen pen)
    {
        // The top ingot comes last, so its foot at y = 2 laps over the lower two, which begin at y
        // = 1.
        foreach (var (x, y) in new[] { (-15f, 14f), (15, 14), (0, -9) })
        {
            using var place = pen.At(x, y);
            pen.Body(((Figure)"M-11 -13H11L17 11H-17Z").Rounded(3), Steel.Shade(.2f), 2.4f);
            pen.Fill("M-9 -11H9L11 -3H-11Z", White.Alpha(.6f));
        }
    }

    static void Key(Pen pen, SKColor metal, SKColor gem)
    {
        using var place = pen.At(0, -1, .92f, 45);
        // The bow, shaft, teeth and collar are joined before drawing, so one outline runs round
        // the whole key with no lines between the parts. The key is drawn upright and turned by
        // the line above.
        pen.Body(Circle(0, -20, 16) + Bar(-8, 10, 46, 4) + Box(0, 17, 16, 7, 2) + Box(0, 29, 16, 7, 2) + Bar(-3, 18, 6, 3), metal, 2.5f);
        pen.Lamp(0, -20, 6.5f, gem);
    }
}
