/*
 * Makes one square picture per kind of level, mostly by shrinking drawings that belong to bosses,
 * blocks, bridges and castles. All pairs a name with a scale and a drawing, and Level turns the
 * three into a Shape. The remaining pictures are composed here from glossy balls, trails and
 * blocks.
 */
namespace Tumbrix.Forge.Art.Interface;

/// <summary>A square picture for each kind of level, made of what the player meets there.</summary>
static class LevelIcons
{
    [OnSheet("levels", scale: 4)]
    public static IEnumerable<Shape> All() =>
        [
            Level("default", 1, ThreeBalls),
            Level("default-flat", 1, FallingBall),
            Level("boss-eight", .26f, Bosses.Bat),
            Level("boss-float", .32f, pen => pen.Put(Bosses.Octopus, 0, -18)),
            Level("boss-roll", .45f, Bosses.Spiked),
            Level("dragon", .37f, pen => pen.Put(Dragon.Whole, 14, 54)),
            Level("snake", .64f, Snake.Whole),
            Level("blocks", .5f, ThreeBlocks),
            Level("bridge", 1, Bridge.Portrait),
            Level("map", .62f, pen => Strongholds.Castle(pen, 2)),
        ];

    /// <summary>
    /// The scale works about the picture's centre. At .26, the 150 units hold a drawing of up to
    /// about 577 units across.
    /// </summary>
    static Shape Level(string name, float scale, Action<Pen> draw) => Centred("level/" + name, 150, 150, pen => pen.Put(draw, 0, 0, scale));

    static void ThreeBalls(Pen pen)
    {
        Numbered(pen, Purple, "8", 42, -36, .6f, 14);
        Numbered(pen, Red, "25", -20, 2, 1.02f, -10);
        Numbered(pen, Orange, "3", 46, 44, .52f, 10);
    }

    static void Numbered(Pen pen, SKColor colour, string number, float x, float y, float scale, float turn)
    {
        // Ball and number are put separately because the turn is for the number alone, which keeps
        // the ball's gloss upright.
        pen.Put(ball => Balls.Glossy(ball, colour), x, y, scale);
        pen.Put(face => face.Write(number, 56), x, y, scale, turn);
    }

    static void FallingBall(Pen pen)
    {
        // Invariant formatting keeps a decimal comma out of the path if a length ever has a
        // fraction. A length of 52 gives a tip at y -52, and the ball comes last to cover the
        // trails' lower ends.
        foreach (var (x, y, length) in new[] { (-37f, 8f, 52f), (37, 8, 52), (0, -14, 56) })
            pen.Put(trail => trail.Fade(FormattableString.Invariant($"M-14 0L-4 {-length}H4L14 0Z"), White.Alpha(0), White), x, y);
        pen.Put(ball => Balls.Glossy(ball, Red), 0, 20, 1.04f);
    }

    static void ThreeBlocks(Pen pen)
    {
        pen.Put(block => Blocks.Finished(block, Cyan), -72, 62);
        pen.Put(block => Blocks.Finished(block, Purple), 72, 62);
        pen.Put(block => Blocks.Finished(block, Orange), 0, -60, turn: -8);
    }
}
