/*
 * Paints a theme's ground from the inside out: earth, darker bands, stones, then the cover with
 * its shadow and tufts. Draw fixes that order, and each random step has its own seeded dice, so
 * changing one leaves the others as they were.
 */
namespace Tumbrix.Forge.Art.Themes;

/// <summary>The ground in cross-section: a cover with a scalloped edge, and earth with stones below it.</summary>
sealed record Soil(SKColor Cover, SKColor Earth, float Scallop, float Drip, params SKColor[] Stones)
{
    /// <summary>The distance from the top of the sprite down to the surface of the ground.</summary>
    const float Surface = 20;
    const float Depth = 700;

    public bool HasTufts { get; init; }

    public void Draw(Pen pen)
    {
        pen.Fade(
            Box(0, Surface, Theme.Width, Depth - Surface),
            Earth.Shade(.1f),
            Earth.Shade(-.22f),
            Earth.Shade(-.45f),
            Earth.Shade(-.6f)
        );
        for (int i = 0; i < 4; i++)
            Stratum(pen, 150 + i * 135, i);
        ScatterStones(pen);

        var cover = CoverFigure();
        // The shift of 9 must end before the cover itself is drawn, or the shadow would lie
        // exactly behind it.
        using (pen.At(0, 9))
            pen.Fill(cover, Earth.Shade(-.8f).Alpha(.35f));
        pen.Fade(cover, Cover.Shade(.25f), Cover, Cover.Shade(-.18f));
        pen.Rim(cover, Cover.Shade(-.3f).Alpha(.6f), -5);
        if (HasTufts)
            Tufts(pen);
        // The strip follows the tufts so that it covers their feet, which reach 1 below the
        // surface.
        pen.Fill(Box(0, Surface, Theme.Width, 7), Cover.Shade(.55f));
    }

    void Stratum(Pen pen, float y, int number)
    {
        using var place = pen.At(0, y);
        // Both outlines go down to 700, so subtracting the lower leaves a strip. It is about 52
        // thick, and at least 20 where the waves approach each other.
        var band = new Ridge(0, 13, number * 2.3f, 2).Figure - new Ridge(-52, 16, number * 1.3f + 1, 3).Figure;
        pen.Fill(band, Earth.Shade(-.8f).Alpha(.13f));
    }

    void ScatterStones(Pen pen)
    {
        var dice = new Dice(7);
        for (int i = 0; i < 70; i++)
        {
            float y = 122 + i / 10 * 80 + dice.Between(-24, 24);
            using var place = pen.At(i % 10 * 100 + dice.Between(22, 78), y, dice.Between(.35f, 1.1f), dice.Between(-25, 25));
            // Adding the row number shifts the colours: with two, stone 0 takes the first and
            // stone 10 below it the second. Stones needs at least one colour, as its length is the
            // divisor. Deeper stones blend further into the earth.
            var colour = Mix(Stones[(i + i / 10) % Stones.Length], Earth.Shade(-.5f), y / Depth * .75f);
            var stone = ((Figure)"M-19 2L-10 -12L10 -13L20 0L11 12L-11 11Z").Rounded(8);
            pen.Fill(stone, colour);
            pen.Rim(stone, colour.Shade(-.35f), -4);
            pen.Rim(stone, colour.Shade(.2f), 3);
        }
    }

    Figure CoverFigure()
    {
        var dice = new Dice(3);
        string edge = "";
        // Scallops run from right to left. Scallop must be above zero for the loop to end, and
        // must divide the width for the last one to end at x 0.
        for (float x = Theme.Width; x > 0; x -= Scallop)
        {
            // A curve reaches three quarters of the way from 56 to low: with a Drip of 26, low is
            // at most 88 and the lowest point 80.
            float low = 62 + dice.Between(.35f, 1) * Drip;
            edge += $"C{x - Scallop * .15f} {low} {x - Scallop * .85f} {low} {x - Scallop} 56";
        }
        return $"M0 {Surface}H{Theme.Width}V56{edge}Z";
    }

    void Tufts(Pen pen)
    {
        var dice = new Dice(5);
        for (float x = 30; x < Theme.Width - 20; x += dice.Between(40, 110))
        {
            using var place = pen.At(x, Surface + 1, dice.Between(.6f, 1));
            pen.Fill("M-11 0L-14 -13L-5 -6L0 -19L5 -6L14 -14L11 0Z", Cover.Shade(.4f));
        }
    }
}
