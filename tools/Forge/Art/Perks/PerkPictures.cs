/*
 * Composes the perk icons from motifs, balls, cannons and shots. The list pairs each name with a
 * subject and, for some, a corner sign; one shared method scales both down and draws the sign
 * last. Subjects that need their sign elsewhere place it themselves and pass none. Within a
 * subject the order of calls is the stacking order, from back to front.
 */
using static Tumbrix.Forge.Art.Perks.Motifs;

namespace Tumbrix.Forge.Art.Perks;

/// <summary>
/// A picture for each kind of perk: what the perk acts on, often with a sign in the corner for its effect. The pictures are drawn 128 wide
/// and then scaled down.
/// </summary>
static class PerkPictures
{
    [OnSheet("perks", scale: 3)]
    public static IEnumerable<Shape> All() =>
        [
            Perk("emblem", Emblem),
            Perk("bigger-bullets", BiggerBullets),
            Perk("critical-damage-chance", CriticalChance),
            Perk("critical-damage-multiplier", CriticalDamage, Up),
            Perk("extra-cannon", ExtraCannon),
            Perk("extra-damage", ExtraDamage, Up),
            Perk("extra-damage-for-levels", Rush, Watch),
            Perk("instant-kill-chance", InstantKill),
            Perk("invulnerability-for-levels", Shield, Watch),
            Perk("missile", pen => Rocket(pen, Silver, Red)),
            Perk("small-cannon", SmallCannon),
            Perk("spiked-floor", SpikedFloor),
            Perk("spiked-floor-extra-damage", SharperSpikes),
            Perk("extra-cannon-weapon-default", pen => Helper(pen, "default", shot => shot.Put(it => Bullet(it, Yellow), 0, 0, .62f, 20))),
            Perk("extra-cannon-weapon-boomerang", pen => Helper(pen, "boomerang", shot => Shots.Boomerang(shot, Yellow, false))),
            Perk("extra-cannon-weapon-saw", pen => Helper(pen, "saw", shot => Shots.Saw(shot, Red))),
            Perk("extra-cannon-weapon-shotgun", pen => Helper(pen, "shotgun", Pellets)),
            Perk("flame-missile", FlameMissile),
            Perk("flame-duration", Campfire, Watch),
            Perk("flame-damage", BurningBall, Up),
            Perk("flame-damage-speed", Comet, Faster),
            Perk("flame-upgrade", Wildfire),
            Perk("frost-missile", FrostMissile),
            Perk("frost-duration", IceBlock, Watch),
            Perk("frost-blades-count", Fan, More),
            Perk("frost-blades-damage", SharperIce, Up),
            Perk("frost-upgrade", Blizzard),
            Perk("chain-lightning-missile", ChainLightning),
        ];

    static Shape Perk(string name, Action<Pen> subject, Action<Pen>? sign = null) => Icon($"perk/{name}", pen =>
        {
            // Stays in force for subject and sign alike, so both use the 128 wide space; 128
            // becomes 72 on the icon.
            using var drawing = pen.At(0, 0, 72f / 128);
            // With a sign, the subject gives way a little to the upper left, since the sign sits
            // at the lower right.
            pen.Put(subject, sign is null ? 0 : -4, sign is null ? 0 : -3);
            if (sign is not null)
                pen.Put(sign, 39, 38);
        });

    /// <summary>The picture that stands for perks in general.</summary>
    static void Emblem(Pen pen)
    {
        pen.Body(Star(12, 58, 49).Rounded(4), Yellow, 5);
        pen.Line(Circle(0, 0, 36), Ink, 4);
        pen.Fill(Circle(0, 0, 36), Radial(0, 0, 36, [Pink.Shade(.4f), Purple, Purple.Shade(-.35f)]));
        pen.Put(star => Currencies.GoldStar(star, Yellow), 0, -2, .82f);
    }

    static void BiggerBullets(Pen pen)
    {
        pen.Put(small => Bullet(small, Yellow), -42, 32, .5f);
        pen.Put(big => Bullet(big, Yellow), 24, 2, 1.25f);
        // Turned 35 degrees, the arrow leans from the small bullet towards the big one.
        pen.Put(Up, -34, -24, .9f, 35);
    }

    static void CriticalChance(Pen pen)
    {
        pen.Put(Target, -7, 7, 1.15f);
        // A turn of 225 points the bullet down and left. Its tip, 46 * .8 or about 37 from its
        // middle, lands near (-4, 4), close to the target's centre at (-7, 7).
        pen.Put(shot => Bullet(shot, Yellow), 22, -22, .8f, 225);
        pen.Twinkle(-10, 10, 16);
    }

    static void CriticalDamage(Pen pen)
    {
        Blast(pen, Red);
        pen.Write("!", 72);
    }

    static void ExtraCannon(Pen pen)
    {
        pen.Put(Cannon("default"), -14, -8, .66f);
        pen.Put(Cannon("default"), 32, 30, .42f);
        pen.Put(More, 36, -28);
    }

    static void ExtraDamage(Pen pen)
    {
        pen.Put(hit => Blast(hit, Orange), 14, -18, .72f);
        pen.Put(shot => Bullet(shot, Red), -16, 16, .92f, 40);
    }

    static void Rush(Pen pen)
    {
        // The middle bullet comes last, in front of the outer two.
        foreach (var (x, y) in new[] { (-36f, 10f), (36, 10), (0, -14) })
        {
            // The trail begins at y + 24, about where the bullet ends: its base at 43 * .7 - 8 is
            // y + 22.
            pen.Put(trail => trail.Fade("M-11 0L0 38L11 0Z", Yellow, Orange.Alpha(.2f)), x, y + 24);
            pen.Put(shot => Bullet(shot, Red), x, y - 8, .7f);
        }
    }

    static void InstantKill(Pen pen)
    {
        // The right side of this figure is the jagged break. Both halves are cut with it, so their
        // edges match.
        Figure left = "M4 -60L-6 -26L9 -10L-8 8L6 24L-4 60H-70V-60Z";
        pen.Put(hit => Blast(hit, Yellow), 0, 0, 1.08f);
        // Taking away what lies outside the left figure keeps the part of the ball inside it. The
        // second circle is 1 larger so that no thin sliver is left along the ball's edge.
        Half(Circle(0, 0, 40) - (Circle(0, 0, 41) - left), -1);
        Half(Circle(0, 0, 40) - left, 1);

        void Half(Figure half, int side)
        {
            // Side is -1 or 1 and moves and tilts a half outwards. The change ends with each call,
            // so the second half does not inherit the first one's place.
            using var apart = pen.At(side * 11, 2, turn: side * 12);
            pen.Body(half, Purple);
            // The eye is placed within the moved half, so it shifts and tilts along with it.
            pen.Put(eye => eye.Rod("M-6 -6L6 6M6 -6L-6 6", White, 4.5f, 1.6f), side * 21, -4);
        }
    }

    static void Rocket(Pen pen, SKColor hull, SKColor tip)
    {
        // Slant and scale last to the end of the method, so exhaust and missile turn as one. The
        // exhaust goes first, behind the missile.
        using var aslant = pen.At(8, -8, 1.5f, 42);
        pen.Body("M-8 32Q-12 44 0 54Q12 44 8 32Z", Yellow, 1.8f);
        Shots.Missile(pen, hull, tip);
    }

    static void SmallCannon(Pen pen)
    {
        pen.Put(Cannon("default"), 0, 0, .46f);
        // An arrow at (0, 60) points up, towards the origin. The turn of 45 puts the four arrows
        // on the diagonals, each pointing in at the cannon.
        using var diagonal = pen.At(0, 0, turn: 45);
        pen.Around(4, () => pen.Put(Up, 0, 60, .78f));
    }

    static void SpikedFloor(Pen pen)
    {
        pen.Put(ball => Balls.Glossy(ball, Purple), 0, -26, .66f);
        // The spikes go over the ball. The middle tip is at 45 - 50 = -5 and the ball's bottom at
        // about 6, so the ball looks pierced.
        pen.Put(spikes => Spikes(spikes, Silver, 50), 0, 45);
    }

    static void SharperSpikes(Pen pen)
    {
        // At height 98 the middle tip reaches -53, nearly twice the height on the plain floor
        // picture.
        pen.Put(spikes => Spikes(spikes, Red, 98), 0, 45);
        pen.Twinkle(0, -42, 17);
        pen.Put(Up, 40, -36, .95f);
    }

    static void Helper(Pen pen, string weapon, Action<Pen> shot)
    {
        // The cannon, about 102 wide at this scale, sits left of centre to leave the right side
        // for the shot above and the plus below.
        pen.Put(Cannon(weapon), -11, 6, .68f);
        pen.Put(shot, 34, -32, .8f);
        pen.Put(More, 41, 40, .95f);
    }

    static void Pellets(Pen pen)
    {
        foreach (var (x, y) in new[] { (-16f, -16f), (14, -12), (8, 18) })
            pen.Lamp(x, y, 11, Orange);
    }

    static void FlameMissile(Pen pen)
    {
        pen.Put(Fire, -22, -10, .92f);
        pen.Put(rocket => Rocket(rocket, Orange, Red), 10, 10, .88f);
    }

    static void Campfire(Pen pen)
    {
        pen.Put(Fire, 0, -8, .95f);
        // The mirrored copy leans the other way, so the two logs cross over the foot of the fire.
        pen.Mirrored(() => pen.Put(log => log.Body(Bar(-8, 92, 16, 8), Wood), 0, 43, turn: 14));
    }

    static void BurningBall(Pen pen)
    {
        pen.Put(Fire, 0, 2, 1.12f);
        // The ball's bottom is at about 49 and the flame's at 58, so fire shows below the ball
        // too.
        pen.Put(ball => Balls.Glossy(ball, Navy), 0, 22, .56f);
        // Stage 2 draws the first two sets of cracks. Place and scale must equal the ball's.
        pen.Put(ball => Balls.Cracks(ball, 2, Yellow), 0, 22, .56f);
    }

    static void Comet(Pen pen)
    {
        pen.Rod("M-54 -2L-40 12M-6 -52L8 -38M-48 26L-38 36", Yellow, 5, 2.5f);
        // The turn of -45 sends the flame's tip to the upper left, with its round end leading to
        // the lower right.
        pen.Put(Fire, 0, 0, 1.05f, -45);
    }

    static void Wildfire(Pen pen)
    {
        pen.Mirrored(() => pen.Put(Fire, 35, 26, .6f, 14));
        // Needs a lambda because the one-argument fire has fixed colours. It comes after the side
        // flames to stand in front.
        pen.Put(fire => Fire(fire, Purple, Pink, Yellow), 0, 14, .88f);
        pen.Put(Crown, 0, -40, 1.05f);
    }

    static void FrostMissile(Pen pen)
    {
        pen.Put(Snowflake, -20, -20, .82f);
        pen.Put(rocket => Rocket(rocket, Ice, Blue), 10, 10, .88f);
    }

    static void Fan(Pen pen)
    {
        // From the outside in, so that the middle blade ends up on top.
        foreach (float angle in new[] { -64f, 64, -32, 32, 0 })
        {
            // Turning about (4, 30) before moving up along the turned axis spreads the blades like
            // a fan from one point.
            using var turned = pen.At(4, 30, turn: angle);
            pen.Put(Icicle, 0, angle == 0 ? -44 : -30, angle == 0 ? .95f : .72f);
        }
    }

    static void SharperIce(Pen pen)
    {
        pen.Put(hit => Blast(hit, Blue), 20, -20, .64f);
        pen.Put(Icicle, -10, 10, 1.5f, 42);
    }

    static void Blizzard(Pen pen)
    {
        // The shift ends with this block, so the crown keeps the same place as in the wildfire
        // picture.
        using (pen.At(0, 12))
        {
            pen.Body(Star(6, 48, 34).Rounded(3), Purple);
            // Arms are 60 degrees apart, so a turn of 30 sets them halfway between their usual
            // directions.
            pen.Put(Snowflake, 0, 0, .92f, 30);
        }
        pen.Put(Crown, 0, -40, 1.05f);
    }

    static void ChainLightning(Pen pen)
    {
        pen.Put(Bolt, -26, -16, 1.3f, 8);
        pen.Put(Bolt, 40, 38, .62f, -10);
        // Last, so that the rocket passes in front of both bolts.
        pen.Put(rocket => Rocket(rocket, Purple, Yellow), 6, 8, .88f);
    }
}
