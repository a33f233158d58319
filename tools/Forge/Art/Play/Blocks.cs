/*
 * Draws the block sprites and lists them for the blocks sheet. All pairs each jelly size as a pale
 * body from Slab and an overlay from Shine; laid over each other they make the whole block, which
 * Finished does directly for a single cell. Both take their outline from Lump, so a change there
 * moves the body, the ink line and the teeth together. Shapes made with Centred draw around the
 * origin, while the hazard and portal tiles count from their top left corner.
 */
namespace Tumbrix.Forge.Art.Play;

/// <summary>The falling blocks; one cell of their grid is 146 x 120.</summary>
static class Blocks
{
    const float CellWidth = 146;
    const float CellHeight = 120;

    [OnSheet("blocks", scale: 2)]
    public static IEnumerable<Shape> All()
    {
        foreach (var (across, down) in new[] { (1, 1), (2, 1), (1, 2), (2, 2) })
        {
            // Width and height are declared inside the loop, so that each lambda keeps the size of
            // its own pass.
            float width = across * CellWidth;
            float height = down * CellHeight;
            yield return Centred($"block/{across}x{down}", width, height, pen => Slab(pen, Hex(0xF2F0F6), width, height));
            yield return Centred($"block/{across}x{down}-gloss", width, height, pen => Shine(pen, width, height));
        }
        yield return Centred("block/coin", CellWidth, CellHeight, CoinBlock);
        yield return Centred("block/coin-open", CellWidth, CellHeight, OpenCoinBlock);
        yield return Centred("block/bubble", CellWidth, CellHeight, BubbleBlock);
        yield return Centred("block/alarm", 80, 60, pen => pen.Rod("M-26 -14L0 12L26 -14", Red, 13, 4));
        yield return new("block/hazard", 60, 20, Hazard);
        yield return new("block/portal", 300, 100, Portal);
    }

    /// <summary>
    /// Shine has to come second, because its gloss and eyes lie on top of the jelly.
    /// </summary>
    public static void Finished(Pen pen, SKColor colour)
    {
        Slab(pen, colour, CellWidth, CellHeight);
        Shine(pen, CellWidth, CellHeight);
    }

    /// <summary>Draws a lump of jelly that the game can tint. <see cref="Shine"/> draws the parts that keep their own colour.</summary>
    static void Slab(Pen pen, SKColor colour, float width, float height)
    {
        float bottom = height / 2 - 16;
        var lump = Lump(width, height);
        // The dark line goes first; the fill then covers its inner half and leaves 2.5 units as an
        // edge.
        pen.Line(lump, colour.Shade(-.38f), 5);
        pen.Fill(
            lump,
            Radial(0, -height * .1f, Math.Max(width, height) * .68f, [colour.Shade(.5f), colour, colour.Shade(-.38f)], [0, .55f, 1])
        );
        pen.Rim(lump, White.Alpha(.6f), -7);
        using var inside = pen.Inside(lump);
        // The size sets the dice: 146 + 3 * 120 = 506 for one cell, then 652, 866 and 1012, so no
        // two sizes on the sheet share a number.
        var dice = new Dice((int)(width + 3 * height));
        // One bubble per 2600 square units, rounded up: 146 * 120 / 2600 = 6.7 gives 7. They
        // alternate between left and right, and x starts at 0.3 of the width, which keeps the
        // middle clear.
        for (int i = 0; i < width * height / 2600; i++)
        {
            float side = i % 2 * 2 - 1;
            var bubble = Circle(
                side * dice.Between(width * .3f, width / 2 - 14),
                dice.Between(-height * .2f, bottom - 14),
                dice.Between(2.5f, 6)
            );
            pen.Line(bubble, colour.Shade(-.5f).Alpha(.3f), 2);
        }
    }

    /// <summary>
    /// Corners and insets are fixed lengths, so larger blocks get longer sides but not rounder
    /// corners. One cell gives x = 64, top = -51 and bottom = 40. The sides bulge to 67.5, which
    /// leaves room for the ink line within the half width of 73.
    /// </summary>
    static Figure Lump(float width, float height)
    {
        var x = width / 2 - 9;
        var top = 9 - height / 2;
        var bottom = height / 2 - 20;
        return $"M{-x + 24} {top}Q0 {top - 8} {x - 24} {top}Q{x} {top + 2} {x} {top + 26}Q{x + 7} 0 {x} {bottom - 20}Q{x - 1} {bottom} {x - 22} {bottom}"
            + $"Q0 {bottom + 6} {-x + 22} {bottom}Q{-x + 1} {bottom} {-x} {bottom - 20}Q{-x - 7} 0 {-x} {top + 26}Q{-x} {top + 2} {-x + 24} {top}Z";
    }

    /// <summary>The jelly's outline, gloss, eyes and teeth.</summary>
    static void Shine(Pen pen, float width, float height)
    {
        var lump = Lump(width, height);
        // Clips to the area outside the jelly. The teeth therefore seem to grow from behind its
        // lower edge, and just the outer 4 units of the ink line remain, leaving the tinted body
        // uncovered.
        using (pen.Inside(Bar(-height, width * 2, height * 2) - lump))
        {
            int teeth = (int)(width / 36);
            for (int i = 0; i < teeth; i++)
            {
                // Spreads the teeth evenly around the middle: a width of 146 gives 4 teeth at -44,
                // -14.7, 14.7 and 44. The division needs at least two teeth, so a width of 72 or
                // more.
                float x = (i - (teeth - 1) / 2f) * (width - 58) / (teeth - 1);
                pen.Put(tooth => tooth.Body("M-13 -6L0 12L13 -6Z", White), x, height / 2 - 16);
            }
            pen.Line(lump, Ink, 8);
        }
        // Gloss, glint and eyes are measured from the top edge, so they stay up there in blocks
        // two cells high.
        pen.Gloss(Bar(13 - height / 2, width - 50, 28, 14), .65f);
        using (pen.At(22 - width / 2, 34 - height / 2, turn: -70))
            pen.Fill(Oval(0, 0, 9, 4), White.Alpha(.95f));
        Faces.Glare(pen, 15, 21 - height / 2, 8.5f, Red, Navy);
    }

    static void CoinBlock(Pen pen)
    {
        var crate = Bar(-53, 134, 104, 12);
        pen.Body(crate, Yellow, 4);
        pen.Fade(Bar(-39, 104, 76, 8), Orange.Shade(-.1f), Yellow.Shade(.3f));
        pen.Mirrored(() =>
        {
            pen.Rivet(59, -44, 3.5f);
            pen.Rivet(59, 42, 3.5f);
        });
        pen.Twinkle(-44, -34, 13);
    }

    static void OpenCoinBlock(Pen pen)
    {
        CoinBlock(pen);
        pen.Fill(Circle(0, -10, 50), Radial(0, -10, 50, [White, White.Alpha(.7f), White.Alpha(0)]));
        pen.Mirrored(() => pen.Line("M40 -53L46 -34L34 -22L50 -6M67 16L52 20L56 34L42 50", Ink, 3.5f));
    }

    static void BubbleBlock(Pen pen)
    {
        var skin = Bar(-55, 136, 110, 26);
        // The radius of 85 reaches past the rounded corners, so the tint grows all the way out
        // while the middle stays nearly clear.
        pen.Fill(skin, Radial(0, 0, 85, [White.Alpha(.1f), Ice.Alpha(.3f), Pink.Shade(.4f).Alpha(.7f)]));
        pen.Line(skin, White.Alpha(.9f), 3);
        pen.Line("M-57 -14Q-58 -44 -30 -45", White.Alpha(.9f), 5);
    }

    /// <summary>One tile of a barrier tape.</summary>
    static void Hazard(Pen pen)
    {
        // The ink overshoots the 60 wide tile by 4 on both sides, so that its ends are cut off
        // square. The white stripe stays within 4 to 48 and never crosses a seam.
        pen.Fill(Box(-4, 0, 68, 20), Ink);
        pen.Fill("M14 3H48L38 17H4Z", White);
    }

    static void Portal(Pen pen)
    {
        pen.Fill(Box(0, 0, 300, 100), Down(0, 100, Purple.Alpha(0), Purple.Alpha(.75f), Purple.Alpha(0)));
        // One full wave is 150 long, so the 300 wide tile holds exactly two and its ends meet when
        // repeated. The next line swings the opposite way and crosses this one at y = 50.
        pen.Line("M-150 50Q-112 30 -75 50T0 50T75 50T150 50T225 50T300 50T375 50", Pink.Shade(.4f), 3);
        pen.Line("M-150 50Q-112 70 -75 50T0 50T75 50T150 50T225 50T300 50T375 50", Ice, 3);
        pen.Fill(Box(0, 42, 300, 16), Down(42, 58, White.Alpha(0), White, White.Alpha(0)));
    }
}
