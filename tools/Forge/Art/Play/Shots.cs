/*
 * Draws projectiles for two sheets: missiles from a table of colours, and bullets, pellets,
 * boomerangs and saws once per tier along with some special shots. The tier number is turned into
 * a colour by ColourOf, and the tier overloads of Bullet and Saw also choose the shape before they
 * hand over to the overloads that take colours. Light gives bullets and pellets their common look.
 * The public methods let other classes draw the same saw, boomerang or missile.
 */
namespace Tumbrix.Forge.Art.Play;

/// <summary>Draws what weapons fire, pointing up. Most bullets have no dark outline, so that the balls stand out.</summary>
static class Shots
{
    /// <summary>No tier is red, because the strongest balls are red.</summary>
    static readonly SKColor[] TierColours = [Yellow, Orange, Lime, Cyan, Purple];

    static readonly (string Name, SKColor Hull, SKColor Tip)[] Missiles =
    [
        ("common", Silver, Red),
        ("golden", Yellow, Orange),
        ("flame", Orange, Red),
        ("frost", Ice, Blue),
        ("lightning", Purple, Yellow),
    ];

    [OnSheet("missiles", scale: 2)]
    public static IEnumerable<Shape> AllMissiles()
    {
        foreach (var (name, hull, tip) in Missiles)
            yield return Centred($"missile/{name}", 48, 80, pen => Missile(pen, hull, tip));
    }

    [OnSheet("weapons", scale: 2)]
    public static IEnumerable<Shape> All()
    {
        yield return Centred("shot/bullet", 22, 44, pen => Bullet(pen, Yellow));
        yield return Centred("shot/bullet-white", 22, 44, pen => Bullet(pen, White));
        yield return Centred("shot/bullet-turret", 22, 44, pen => Bullet(pen, Lime));
        yield return Centred("shot/bullet-boosted", 34, 60, Boosted);
        for (int tier = 1; tier <= TierColours.Length; tier++)
        {
            var colour = TierColours[tier - 1];
            // A for loop has one tier variable for all its passes, so a lambda that ran later
            // would see its final value, 6, which has no colour. The copy gives each lambda its
            // own number.
            int rank = tier;
            bool isSpiked = tier >= 4;
            yield return Centred($"shot/bullet-{tier}", 30, 44, pen => Bullet(pen, rank));
            yield return Centred($"shot/pellet-{tier}", 28, 28, pen => Pellet(pen, rank));
            yield return Centred($"shot/boomerang-{tier}", 76, 76, pen => Boomerang(pen, colour, isSpiked));
            yield return Centred($"shot/saw-{tier}", 68, 68, pen => Saw(pen, rank));
        }
        yield return Centred("shot/bfg", 140, 140, pen => Plasma(pen, Lime));
        yield return Centred("shot/fireball", 60, 88, Fireball);
        yield return Centred("shot/candy", 52, 36, Sweet);
        yield return Centred("shot/coconut", 28, 28, Coconut);
        yield return Centred("shot/bat", 76, 76, Bat);
        yield return Centred("shot/starfish", 76, 76, Starfish);
    }

    public static void Boomerang(Pen pen, SKColor colour, bool isSpiked)
    {
        var wing = ((Figure)"M-1 -23Q9 -23 14 -14L31 13Q34 23 25 24Q20 24 16 17L6 3Q3 0 -1 0Z").Symmetric();
        // The spikes go under the wing, which hides their roots.
        if (isSpiked)
            pen.Mirrored(() => pen.Body("M10 -18L25 -20L19 -5L32 -5L26 8Z", Silver, 2));
        pen.Body(wing, colour, 2.5f);
        using (pen.Inside(wing))
            pen.Mirrored(() => pen.Line("M8 11L26 -1M12 18L30 6", White.Alpha(.85f), 3.2f));
        pen.Rivet(0, -11);
    }

    /// <summary>The colour of a tier from 1 to 5.</summary>
    public static SKColor ColourOf(int tier) => TierColours[tier - 1];

    /// <summary>
    /// Steel and teeth change at different tiers: tier 3 still has silver steel but already 8
    /// teeth, tier 4 keeps the 8 in ice, and tier 5 has 10 in yellow.
    /// </summary>
    public static void Saw(Pen pen, int tier) =>
        Saw(
            pen,
            ColourOf(tier),
            tier == 5 ? Yellow
                : tier == 4 ? Ice
                : Silver,
            teeth: tier <= 2 ? 14
                : tier <= 4 ? 8
                : 10
        );

    /// <summary>
    /// For callers that have a colour but no tier.
    /// </summary>
    public static void Saw(Pen pen, SKColor hub) => Saw(pen, hub, Silver, teeth: 12);

    public static void Saw(Pen pen, SKColor hub, SKColor steel, int teeth)
    {
        // Blades with 12 teeth or more get notches 7.5 deep, those with fewer get 11.5. Even the
        // deeper notch ends at 19.5, outside the coloured ring at 16.
        pen.Body(Star(teeth, 31, teeth >= 12 ? 23.5f : 19.5f, -.75f), steel, 2.2f);
        pen.Line(Circle(0, 0, 16), hub, 2.5f);
        pen.Around(2, () => pen.Fill("M0 0L-9 -21L3 -22Z", White.Alpha(.7f)));
        pen.Body(Circle(0, 0, 10.5f), hub, 2);
        pen.Dot(0, 0, 3.5f, Ink);
    }

    static void Plasma(Pen pen, SKColor colour)
    {
        pen.Glow(0, 0, 70, colour);
        pen.Fill(Circle(0, 0, 38), Radial(0, 0, 38, [White, White, colour.Shade(.5f), colour], [0, .45f, .8f, 1]));
        pen.Around(3, () => pen.Line("M-8 -46Q30 -50 45 -14", White.Alpha(.85f), 3.5f));
    }

    public static void Missile(Pen pen, SKColor hull, SKColor tip)
    {
        Figure shell = "M0 -36Q14 -22 13 2L10 26H-10L-13 2Q-14 -22 0 -36Z";
        // Fins and nozzle come before the shell, which covers their inner ends.
        pen.Mirrored(() => pen.Body("M10 6Q22 14 21 32L8 24Z", tip, 2.2f));
        pen.Tube(Bar(24, 15, 9, 2), Navy, 2.2f);
        pen.Tube(shell, hull, 2.4f);
        using (pen.Inside(shell))
            pen.Tube(Bar(-40, 30, 24), tip, 1.2f);
        pen.Lamp(0, -2, 4.5f, Cyan);
    }

    /// <summary>In tiers 3 and 4 the bullet has fins, and in tier 5 it is a crystal.</summary>
    static void Bullet(Pen pen, int tier)
    {
        // Tier 5 leaves here, so the test below for tier 3 and up means just 3 and 4.
        if (tier == 5)
        {
            Light(pen, "M0 -20L10 4L0 19L-10 4Z", ColourOf(tier));
            return;
        }
        // The fins start inside the body, which is painted afterwards and hides the overlap.
        if (tier >= 3)
            pen.Mirrored(() => pen.Fade("M6 2L13 19L4 15Z", White, ColourOf(tier)));
        Bullet(pen, ColourOf(tier));
    }

    static void Bullet(Pen pen, SKColor colour) => Light(pen, "M0 -19Q8 -12 8 -2V13Q8 19 0 19Q-8 19 -8 13V-2Q-8 -12 0 -19Z", colour);

    /// <summary>Draws a shot with a bright tip. The coloured edge keeps the shot visible on snow.</summary>
    static void Light(Pen pen, Figure figure, SKColor colour)
    {
        // The fill covers the inner half of this line, so 1 unit of slightly darker colour remains
        // around the shot.
        pen.Line(figure, colour.Shade(-.12f), 2);
        pen.Fade(figure, White, colour.Shade(.45f), colour);
    }

    static void Boosted(Pen pen)
    {
        pen.Fade("M-11 -6Q-18 12 -8 22L-6 15L0 30L6 15L8 22Q18 12 11 -6Z", Yellow, Orange, Red.Alpha(.6f));
        // Moved up by 6 and enlarged, the bullet ends at about y = 15, so the lower half of the
        // flame shows behind it.
        pen.Put(bullet => Bullet(bullet, Orange), 0, -6, 1.1f);
    }

    static void Pellet(Pen pen, int tier)
    {
        pen.Glow(0, 0, 14, ColourOf(tier).Alpha(.8f));
        // The outline sets the tiers apart as well as the colour: round for 1 and 2, a
        // four-pointed star for 3 and 4, a five-pointed one for 5.
        Light(
            pen,
            tier <= 2 ? Circle(0, 0, 8)
                : tier == 5 ? Star(5, 12, 6.5f)
                : Star(4, 12, 7),
            ColourOf(tier)
        );
    }

    static void Fireball(Pen pen)
    {
        Figure flame = "M0 -36A22 22 0 0 1 22 -14Q22 6 14 22L10 10L0 41L-9 12L-15 24Q-22 4 -22 -14A22 22 0 0 1 0 -36Z";
        pen.Glow(0, -14, 30, Orange);
        pen.Fade(flame, Orange, Red, Red.Alpha(.4f));
        // The smaller copy moves up by 7 so that its round head stays near the middle of the outer
        // head; without that it would slide towards the tail.
        using (pen.At(0, -7, .66f))
            pen.Fade(flame, White, Yellow, Orange);
    }

    static void Sweet(Pen pen)
    {
        pen.Mirrored(() => pen.Body("M10 0L23 -10L21 0L23 10Z", White, 2));
        pen.Body(Circle(0, 0, 13), White, 2);
        // The clip lasts until the method ends, so anything that should reach beyond the round
        // sweet has to be drawn before it.
        using var inside = pen.Inside(Circle(0, 0, 13));
        pen.Line("M-12 6L2 -14M-3 14L11 -6", Silver.Shade(-.2f), 4);
    }

    static void Coconut(Pen pen)
    {
        pen.Body(Circle(0, 0, 10.5f), Wood, 1.8f);
        pen.Fill(Circles((-3.5f, -2, 1.8f), (3.5f, -2, 1.8f), (0, 4, 1.8f)), Ink);
    }

    static void Bat(Pen pen)
    {
        pen.Mirrored(() => pen.Body("M4 -8Q22 -26 35 -6L33 14Q27 4 21 12Q14 3 5 12Z", Purple, 2.2f));
        pen.Mirrored(() => pen.Body("M2 -10L10 -22L11 -4Z", Navy, 2));
        pen.Body(Circle(0, 0, 12), Navy, 2.2f);
        pen.Mirrored(() => pen.Dot(4.5f, -1, 3, Yellow));
    }

    static void Starfish(Pen pen)
    {
        pen.Body(Star(5, 35, 15).Rounded(4), Orange, 2.2f);
        // Spots for one arm, repeated around the middle for the other four.
        pen.Around(5, () => pen.Fill(Circles((0, -9, 2.6f), (0, -18, 2)), Cream));
    }
}
