/*
 * Paints sky details that the themes combine in their Heavens methods. Everything is placed in the
 * layer's own coordinates with negative y upwards, except the cloud, which is drawn around the
 * origin.
 */
namespace Tumbrix.Forge.Art.Themes;

/// <summary>What several themes have in their skies.</summary>
static class Skies
{
    public static void Cloud(Pen pen, SKColor colour, SKColor sky)
    {
        var cloud = Circles((-62, 14, 28), (-26, -6, 36), (18, -10, 33), (56, 12, 28)) + Bar(10, 184, 33, 16);
        var shade = Mix(colour, sky, .3f);
        pen.Fade(cloud, colour, colour, shade);
        using var inside = pen.Inside(cloud);
        // These circles are centred below the cloud's base at 43, so the clip leaves only their
        // upper arcs as a shaded belly.
        pen.Fill(Circles((-52, 50, 26), (-6, 50, 34), (44, 50, 27)), shade.Alpha(.55f));
    }

    public static void Sun(Pen pen, float x, float y, float radius, SKColor colour)
    {
        // The layers shrink towards the disc, which comes last: a radius of 82 gives 369, 143.5
        // and 110.7 around it.
        pen.Glow(x, y, radius * 4.5f, colour.Shade(.6f).Alpha(.5f));
        pen.Dot(x, y, radius * 1.75f, colour.Shade(.7f).Alpha(.14f));
        pen.Dot(x, y, radius * 1.35f, colour.Shade(.7f).Alpha(.22f));
        pen.Fade(Circle(x, y, radius), colour.Shade(.85f), colour.Shade(.35f));
    }

    public static void Stars(Pen pen, int count, SKColor colour)
    {
        // The count is also the seed, so changing it moves all the stars.
        var dice = new Dice(count);
        for (int i = 0; i < count; i++)
        {
            var x = dice.Between(0, Theme.Width);
            var y = dice.Between(-1400, -330);
            var size = dice.Between(1.2f, 3.2f);
            // A twinkling star skips the roll for alpha, so the choice made here also shifts the
            // stars after it.
            if (i % 14 == 0 && colour == White)
                pen.Twinkle(x, y, size * 4);
            else
                pen.Dot(x, y, size, colour.Alpha(dice.Between(.3f, .85f)));
        }
    }

    /// <summary>Long thin clouds, far away.</summary>
    public static void Wisps(Pen pen, SKColor colour)
    {
        foreach (var (x, y, length) in new[] { (30f, -700f, 260f), (690, -770, 280), (400, -600, 170), (130, -1150, 190) })
            pen.Fill(Box(x, y, length, 22, 11) + Box(x + length * .25f, y - 16, length * .5f, 24, 12), colour);
    }

    public static void Birds(Pen pen, float x, float y, SKColor colour)
    {
        foreach (var (right, down, scale) in new[] { (0f, 0f, 1f), (46, -24, .75f), (70, 14, .6f) })
            pen.Put(bird => bird.Line("M-16 -3Q-7 -10 0 0Q7 -10 16 -3", colour, 3.5f), x + right, y + down, scale);
    }
}
