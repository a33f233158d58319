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
            float width = across * CellWidth;
            float height = down * CellHeight;
            yield return Centred($"block/{across}x{down}", width, height, pen => Slab(pen, Hex(0xF2F0F6), width, height));
            yield return Centred($"block/{across}x{down}-gloss", width, height, pen => Shine(pen, width, height));
        }
        yield return Centred("block/brick", CellWidth, CellHeight, pen => Finished(pen, Orange));
        yield return Centred("block/stone", CellWidth, CellHeight, pen => Finished(pen, Steel));
        yield return Centred("block/coin", CellWidth, CellHeight, CoinBlock);
        yield return Centred("block/bubble", CellWidth, CellHeight, BubbleBlock);
        yield return new("block/portal", 300, 100, Portal);
    }

    public static void Finished(Pen pen, SKColor colour)
    {
        Slab(pen, colour, CellWidth, CellHeight);
        Shine(pen, CellWidth, CellHeight);
    }

    static void Slab(Pen pen, SKColor colour, float width, float height)
    {
        var slab = Bar(5 - height / 2, width - 10, height - 10, 16);
        var face = Bar(18 - height / 2, width - 38, height - 44, 10);
        pen.Body(slab, colour, 3.5f);
        pen.Rim(slab, colour.Shade(-.6f).Alpha(.45f), -12);
        pen.Fade(face, colour.Shade(-.16f), colour.Shade(.08f));
        pen.Rim(face, colour.Shade(-.5f).Alpha(.45f), 3);
    }

    static void Shine(Pen pen, float width, float height)
    {
        pen.Line(
            $"M{14 - width / 2} {30 - height / 2}Q{13 - width / 2} {12 - height / 2} {30 - width / 2} {12 - height / 2}H0",
            White.Alpha(.8f),
            4
        );
        pen.Dot(10, 12 - height / 2, 2.2f, White.Alpha(.8f));
    }

    static void CoinBlock(Pen pen)
    {
        Finished(pen, Yellow);
        pen.Mirrored(() =>
        {
            pen.Rivet(44, -32);
            pen.Rivet(44, 24);
        });
    }

    static void BubbleBlock(Pen pen)
    {
        var skin = Bar(-55, 136, 110, 26);
        pen.Fill(skin, Radial(0, 0, 85, [White.Alpha(.1f), Ice.Alpha(.3f), Pink.Shade(.4f).Alpha(.7f)]));
        pen.Line(skin, White.Alpha(.9f), 3);
        pen.Line("M-57 -14Q-58 -44 -30 -45", White.Alpha(.9f), 5);
    }

    static void Portal(Pen pen)
    {
        pen.Fill(Box(0, 0, 300, 100), Down(0, 100, Purple.Alpha(0), Purple.Alpha(.75f), Purple.Alpha(0)));
        pen.Line("M-150 50Q-112 30 -75 50T0 50T75 50T150 50T225 50T300 50T375 50", Pink.Shade(.4f), 3);
        pen.Line("M-150 50Q-112 70 -75 50T0 50T75 50T150 50T225 50T300 50T375 50", Ice, 3);
        pen.Fill(Box(0, 42, 300, 16), Down(42, 58, White.Alpha(0), White, White.Alpha(0)));
    }
}
