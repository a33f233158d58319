/*
 * Draws the pictures of three contests as centred shapes on one sheet. Several are built from
 * others: the king is the pig in yellow with a crown from Emblems, and coins, stars and crystals
 * come from Currencies. The bowl is split into a back and a front picture of equal size, cut from
 * one Glass outline, so that something can be shown between them.
 */
namespace Tumbrix.Forge.Art.Contests;

/// <summary>The pictures of the tournament, the piggy race and the trade.</summary>
static class EventArt
{
    static readonly SKColor Rose = Pink.Shade(.22f);

    [OnSheet("contests", scale: 2)]
    public static IEnumerable<Shape> All() =>
        [
            Centred("piggy/pig", 180, 160, pen => Pig(pen, Rose)),
            Centred("piggy/pig-king", 180, 160, King),
            Centred("piggy/bowl-back", 220, 150, BowlBack),
            Centred("piggy/bowl-front", 220, 150, BowlFront),
            Centred("piggy/finish", 24, 96, Finish),
            Centred("tournament/podium", 200, 180, Podium),
            Centred("trade/swap", 120, 120, Swap),
        ];

    static void Pig(Pen pen, SKColor skin)
    {
        using var lower = pen.At(0, 8);
        pen.Rod("M-60 -6Q-80 -4 -77 -18Q-70 -26 -68 -16Q-70 -6 -82 -4", skin, 4, 2.4f);
        pen.Body(Box(-42, 30, 24, 34, 9) + Box(14, 30, 24, 34, 9), skin.Shade(-.15f));
        // The coin's centre lies 2 above the top of the body, which is drawn next and hides its
        // lower part, so the coin seems to be dropping in.
        pen.Put(Currencies.Coin, -10, -52, .75f);
        pen.Body(Oval(-2, 0, 64, 50), skin, 3.4f);
        pen.Line("M-28 -40Q-10 -45 8 -41", Ink, 5);
        pen.Body(((Figure)"M18 -36L34 -64L48 -26Z").Rounded(6), skin.Shade(-.08f));
        pen.Body(Box(52, -14, 28, 36, 13), skin.Shade(.25f));
        pen.Fill(Oval(63, 4, 2.8f, 6) + Oval(72, 4, 2.8f, 6), Ink);
        Faces.Eye(pen, 34, -12, 10, Blue);
        pen.Dot(24, 12, 9, Red.Alpha(.3f));
        pen.Line("M32 22Q40 30 50 26", Ink, 3);
        pen.Line("M-54 -8Q-50 -26 -36 -32", White.Alpha(.75f), 5);
    }

    static void King(Pen pen)
    {
        Pig(pen, Yellow);
        // Pig's shift of 8 ended when it returned, so this position is in the unshifted
        // coordinates of the picture.
        pen.Put(crown => Emblems.Crown(crown, 3), 32, -42, .95f, 14);
        pen.Twinkle(-30, 16, 14);
    }

    static Figure Glass => "M-100 -50Q-104 56 0 56Q104 56 100 -50Z";

    static void BowlBack(Pen pen)
    {
        pen.Tube(Bar(50, 104, 20, 9), Yellow);
        pen.Fade(Glass, Ice.Alpha(.5f), Blue.Alpha(.6f));
        pen.Fill(Oval(0, -50, 100, 14), Navy.Alpha(.35f));
        // The sweep flag 1 takes the arc over the far side of the rim, up to y -64. BowlFront uses
        // 0 for the near side, down to -36, and together they close the ellipse.
        pen.Rod("M-100 -50A100 14 0 0 1 100 -50", Yellow.Shade(-.2f), 5);
    }

    static void BowlFront(Pen pen)
    {
        // The opening is cut out so that the front glass does not veil what shows above the near
        // rim.
        pen.Fade(Glass - Oval(0, -50, 100, 14), White.Alpha(.08f), White.Alpha(.3f));
        // Repeats Glass without closing it; a closed path would draw a straight line across the
        // opening.
        pen.Line("M-100 -50Q-104 56 0 56Q104 56 100 -50", Ink, 5);
        pen.Line("M-86 -22Q-80 18 -52 34", White.Alpha(.8f), 7);
        pen.Rod("M-100 -50A100 14 0 0 0 100 -50", Yellow, 7);
    }

    static void Finish(Pen pen)
    {
        // Eight rows and two columns of 12 fill the 24 by 96 picture exactly. Neighbours differ by
        // one in row + column, so the colours alternate both ways.
        for (int row = 0; row < 8; row++)
        for (int column = 0; column < 2; column++)
            pen.Fill(Box(-12 + column * 12, -48 + row * 12, 12, 12), (row + column) % 2 == 0 ? White : Ink);
    }

    static void Podium(Pen pen)
    {
        Step(pen, -60, 32, Silver, "2");
        Step(pen, 60, 44, Bronze, "3");
        // The middle step comes last because it spans -33 to 33 and overlaps its neighbours, which
        // reach in to -27 and 27.
        Step(pen, 0, 10, Yellow, "1");
        pen.Put(star => Currencies.GoldStar(star, Yellow), 0, -40, 1.3f);
        pen.Put(star => Currencies.GoldStar(star, Cream), -66, 6, .55f, -14);
        pen.Put(star => Currencies.GoldStar(star, Cream), 66, 20, .5f, 14);
        pen.Twinkle(44, -62, 13);
    }

    static void Step(Pen pen, float x, float top, SKColor metal, string place)
    {
        // The height is 84 - top, so the steps share a floor at y 84: tops of 10, 32 and 44 give
        // heights of 74, 52 and 40.
        pen.Body(Box(x - 33, top, 66, 84 - top, 8), metal);
        pen.Put(digit => digit.Write(place, 36), x, (top + 84) / 2);
    }

    static void Swap(Pen pen)
    {
        // The second arrow is the first one after half a turn, which closes the cycle.
        pen.Around(2, () => pen.Body(((Figure)"M-2 -50Q34 -52 44 -22L55 -25L42 0L20 -15L31 -18Q24 -38 -2 -37Z").Rounded(2), Green, 2.6f));
        pen.Put(shard => Currencies.Crystal(shard, Orange), -27, -24, .82f, -12);
        pen.Put(shard => Currencies.Crystal(shard, Purple), 25, 26, .82f, 12);
    }
}
