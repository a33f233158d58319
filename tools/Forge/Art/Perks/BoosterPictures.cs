/*
 * Builds the booster icons by handing a name, a ground colour and a drawing action to one shared
 * token method. That method paints rim, ground and glow first and the subject last, so the subject
 * lies on top. Some subjects are taken straight from Motifs or written inline, and the rest are
 * composed from motifs and balls in the methods below.
 */
using static Tumbrix.Forge.Art.Perks.Motifs;

namespace Tumbrix.Forge.Art.Perks;

/// <summary>
/// The boosters, each on a round token with a golden rim. What stands on the token is drawn 128 wide and then scaled down.
/// </summary>
static class BoosterPictures
{
    [OnSheet("boosters", scale: 3)]
    public static IEnumerable<Shape> All() =>
        [
            Token("random", Pink, pen => pen.Write("?", 108)),
            Token("split-bullets", Cyan, SplitBullets),
            Token("extra-cannon", Green, ExtraCannon),
            Token("shield", Cyan, Shield),
            Token("double-damage", Red, pen => pen.Mirrored(() => pen.Put(shot => Bullet(shot, Yellow), 24, 0, .95f))),
            Token("fast-charge", Purple, pen => pen.Put(Bolt, 0, 0, 1.6f)),
            Token("destroy-explosion", Navy, Explosion),
            Token("hunters-mark", Blue, Mark),
        ];

    static Shape Token(string name, SKColor ground, Action<Pen> subject) => Icon($"booster/{name}", pen =>
        {
            pen.Body(Circle(0, 0, 33), Yellow, 2.2f);
            pen.Body(Circle(0, 0, 27), ground, 1.4f);
            pen.Glow(0, 0, 26, ground.Shade(.7f).Alpha(.6f));
            // A subject 128 wide becomes about 56 wide here, slightly more than the ground's 54,
            // so a full-width one just reaches the rim.
            pen.Put(subject, 0, 0, .44f);
        });

    static void SplitBullets(Pen pen)
    {
        pen.Mirrored(() => pen.Put(shot => Bullet(shot, Orange), 30, 10, .66f, 30));
        pen.Put(shot => Bullet(shot, Yellow), 0, -8, .85f);
    }

    static void ExtraCannon(Pen pen)
    {
        pen.Put(Cannon("default"), -4, -4, .68f);
        pen.Put(plus => plus.Write("+", 84), 36, -24);
    }

    static void Explosion(Pen pen)
    {
        pen.Put(hit => Blast(hit, Red), 0, 0, 1.08f);
        pen.Put(ball => Balls.Glossy(ball, Purple), 0, 0, .48f);
        // The cracks need the same place and scale as the ball above, or they slip off it.
        pen.Put(ball => Balls.Cracks(ball, 3, Cream), 0, 0, .48f);
    }

    static void Mark(Pen pen)
    {
        pen.Put(ball => Balls.Glossy(ball, Yellow), 0, 0, .56f);
        pen.Rod(Circle(0, 0, 42), Red, 8);
        // Each tick runs from 54 in to 26, so it crosses the ring at 42.
        pen.Around(4, () => pen.Rod("M0 -54V-26", White, 7));
    }
}
