/*
 * Draws the small sprites for the fx sheet, mostly in white so that colour can be added later.
 * Simple shapes are written straight into the list in All, and those that need several layers have
 * a method of their own. Layers go from large and soft to small and bright, since a later one
 * covers an earlier one. Trail and beam count from their top left corner, the others from their
 * middle.
 */
namespace Tumbrix.Forge.Art.Play;

/// <summary>The shapes that effects are made of. Most are white, to be tinted.</summary>
static class Particles
{
    /// <summary>
    /// Shared by the plain flame and by both layers of the fire, so a change here reshapes all
    /// three.
    /// </summary>
    const string FlameOutline = "M2 -38Q6 -20 18 -8Q30 8 22 24Q14 37 0 37Q-16 37 -23 23Q-28 8 -17 -8Q-15 2 -9 3Q-13 -20 2 -38Z";

    [OnSheet("fx", scale: 2)]
    public static IEnumerable<Shape> All() =>
        [
            Centred("fx/dot", 32, 32, pen => pen.Dot(0, 0, 15, White)),
            Centred("fx/glow", 128, 128, pen => pen.Glow(0, 0, 64, White)),
            Centred("fx/spark", 64, 64, Spark),
            Centred("fx/streak", 16, 64, pen => pen.Fade("M0 -31Q7 -28 6 -20L0 31L-6 -20Q-7 -28 0 -31Z", White, White, White.Alpha(.2f))),
            Centred("fx/ring", 96, 96, pen => Ring(pen, 47, .66f)),
            Centred("fx/shockwave", 256, 256, pen => Ring(pen, 127, .72f)),
            Centred("fx/circle", 128, 128, pen => pen.Line(Circle(0, 0, 60), White, 5)),
            Centred("fx/puff", 80, 80, Puff),
            Centred("fx/shard", 40, 40, Splinter),
            Centred("fx/chunk", 40, 40, pen => pen.Fade(((Figure)"M-16 -9L0 -18L17 -8L14 13L-8 17Z").Rounded(3), White, Hex(0xDADAE6))),
            Centred("fx/star", 64, 64, pen => pen.Fill(Star(5, 33, 16).Rounded(5), White)),
            Centred("fx/star-inked", 40, 40, pen => pen.Put(star => Currencies.GoldStar(star, Yellow), 0, 0, .55f)),
            Centred("fx/burst", 128, 128, pen => pen.Fill(Star(11, 63, 34, .3f), Radial(0, 0, 63, [White, White, White.Alpha(.7f)]))),
            Centred("fx/flame", 60, 80, pen => pen.Fade(FlameOutline, White.Alpha(.7f), White)),
            Centred("fx/fire", 60, 80, Fire),
            Centred("fx/snowflake", 64, 64, Snowflake),
            Centred("fx/muzzle", 80, 96, Muzzle),
            Centred("fx/explosion", 180, 180, Explosion),
            Centred("fx/confetti", 20, 28, pen => pen.Fade(Bar(-12, 16, 24, 3), White, Hex(0xDADAE6))),
            Centred("fx/streamer", 28, 56, pen => pen.Line("M-5 -23Q14 -14 0 -5T0 11T4 23", White, 5)),
            Centred("fx/rays", 320, 320, Rays),
            Centred("fx/droplet", 28, 40, pen => pen.Fill("M0 -18Q12 2 11 8A11 10 0 0 1 -11 8Q-12 2 0 -18Z", White)),
            Centred("fx/bubble", 50, 50, pen => pen.Put(bubble => Balls.Bubble(bubble, White), 0, 0, .46f)),
            Centred("fx/lightning", 56, 160, Lightning),
            Centred("fx/plus", 40, 40, pen => pen.Line("M-13 0H13M0 -13V13", White, 10)),
            new("fx/trail", 64, 32, pen => pen.Fade(Box(0, 0, 64, 32), White.Alpha(0), White, White, White.Alpha(0))),
            new("fx/beam", 32, 64, Beam),
        ];

    /// <summary>The beam fades out at its foot, where it would otherwise end in a hard edge.</summary>
    static void Beam(Pen pen)
    {
        pen.Fill(Box(0, 0, 32, 64), Across(0, 32, White.Alpha(0), White, White, White.Alpha(0)));
        // With DstIn, what is already painted is multiplied by the alpha of this brush: kept at y
        // = 61, gone at 64. It must follow the fill, and the narrow box keeps the rest of the beam
        // untouched.
        var foot = Down(61, 64, White, White.Alpha(0));
        foot.BlendMode = SKBlendMode.DstIn;
        pen.Fill(Box(0, 61, 32, 3), foot);
    }

    static void Fire(Pen pen)
    {
        pen.Fade(FlameOutline, Red, Orange);
        // At 0.62 of the size and 12 lower, the inner flame runs from -11.6 to 34.9, so it sits
        // near the base of the outer one, which ends at 37.
        using (pen.At(0, 12, .62f))
            pen.Fade(FlameOutline, Yellow, Cream);
    }

    static void Spark(Pen pen)
    {
        pen.Glow(0, 0, 24, White.Alpha(.55f));
        pen.Twinkle(0, 0, 31);
    }

    /// <summary>
    /// Hollow is the share of the radius that stays empty and must be below 0.87 to keep the stops
    /// in order. For a radius of 47 and 0.66 the ring is clear up to 31, brightest at 44 and gone
    /// at 47, which avoids a hard edge.
    /// </summary>
    static void Ring(Pen pen, float radius, float hollow) =>
        pen.Fill(
            Circle(0, 0, radius),
            Radial(0, 0, radius, [White.Alpha(0), White.Alpha(0), White.Alpha(.45f), White, White.Alpha(0)], [0, hollow, .87f, .94f, 1])
        );

    static void Puff(Pen pen)
    {
        var cloud = Circles((-18, 6, 18), (-6, -14, 20), (16, -6, 20), (12, 16, 18), (-8, 18, 16));
        pen.Fill(cloud, White);
        pen.Rim(cloud, Hex(0xD0D4E4), -8);
    }

    static void Splinter(Pen pen)
    {
        pen.Fill("M2 -19L15 6L-3 18L-13 0Z", White);
        // Covers one side of the white splinter with grey, which makes it look like two facets.
        pen.Fill("M2 -19L15 6L-3 18Z", Hex(0xCACCDE));
    }

    static void Snowflake(Pen pen) => pen.Around(6, () => pen.Line("M0 0V-28M-8 -24L0 -16L8 -24", White, 4));

    static void Muzzle(Pen pen)
    {
        // The half outline starts and ends at x = -1, just past the axis, so that it overlaps its
        // mirror image and leaves no seam.
        var flash = ((Figure)"M-1 -46L0 -46L11 2L30 -14L22 16L37 18Q20 44 -1 44Z").Symmetric();
        pen.Glow(0, 12, 36, Orange.Alpha(.7f));
        pen.Fade(flash, Yellow, Orange);
        using (pen.At(0, 15, .62f))
            pen.Fade(flash, Cream, White);
    }

    static void Explosion(Pen pen)
    {
        var cloud = Circles((-38, 8, 30), (-22, -30, 32), (20, -34, 30), (42, 2, 29), (24, 36, 29), (-16, 38, 28), (0, 0, 40));
        pen.Fade(Star(10, 89, 52, .25f), Yellow, Orange);
        pen.Fade(cloud, Orange, Red);
        // The same cloud is used three times, smaller and brighter each time. Turning the copies
        // by 30 and 70 degrees keeps their bumps from lining up.
        using (pen.At(0, -3, .72f, 30))
            pen.Fade(cloud, Yellow, Yellow.Shade(-.1f));
        using (pen.At(0, -4, .4f, 70))
            pen.Fill(cloud, Cream);
    }

    /// <summary>
    /// Each ray is about 16 degrees wide and they start 30 degrees apart, so the gaps are nearly as
    /// wide as the rays. The gradient ends at 158, before the straight end of the wedge at 160
    /// could show.
    /// </summary>
    static void Rays(Pen pen) =>
        pen.Around(12, () => pen.Fill("M0 0L-22 -160H22Z", Radial(0, 0, 158, [White, White.Alpha(.55f), White.Alpha(0)])));

    static void Lightning(Pen pen)
    {
        // Both ends run straight along x = 0 and past the picture's edge at 80, so bolts stacked
        // end to end join up.
        Figure bolt = "M0 -84L0 -76L-12 -52L10 -34L-10 -6L13 14L-8 44L8 58L0 76L0 84";
        using (pen.Blurred(4))
            pen.Line(bolt, White.Alpha(.7f), 12);
        pen.Line(bolt, White, 5);
    }
}
