/*
 * Draws eyes, brows, mouths and signs of damage for the bosses, both as separate shapes and as
 * pieces for a complete face. Shared lists the parts that suit any boss, and Of builds the pupil,
 * lid and brow from the colours it is given. Stare, Brow and Grin are also called directly when a
 * whole boss is drawn. The parts are centred on the origin, so they can be swapped or stacked at
 * one position.
 */
namespace Tumbrix.Forge.Art.Creatures;

/// <summary>The pieces of a boss's face. An eye has a radius of 40. Brows and squints are drawn for the right side.</summary>
static class BossFaces
{
    static readonly SKColor Throat = Hex(0x5A1438);

    public static IEnumerable<Shape> Shared() =>
        [
            Centred("boss/eye", 96, 96, Eyeball),
            Centred("boss/eye-squint", 96, 96, pen => pen.Line("M24 -20L-22 2L24 20", Ink, 10)),
            Centred("boss/eye-cross", 96, 96, pen => pen.Line("M-19 -19L19 19M19 -19L-19 19", Ink, 11)),
            Centred("boss/mouth-grin", 150, 90, Grin),
            Centred("boss/mouth-open", 150, 130, Roar),
            Centred("boss/mouth-grit", 150, 90, Grit),
            Centred("boss/mouth-slack", 150, 110, Slack),
            Centred("boss/vein", 104, 104, Vein),
            Centred("boss/cracks", 240, 240, Cracks),
        ];

    /// <summary>The parts that have a boss's own colours.</summary>
    public static IEnumerable<Shape> Of(string boss, SKColor skin, SKColor iris, SKColor brow) =>
        [
            Centred($"boss/{boss}-pupil", 52, 52, pen => Pupil(pen, iris)),
            Centred($"boss/{boss}-lid", 96, 96, pen => Lid(pen, skin)),
            Centred($"boss/{boss}-brow", 104, 44, pen => Brow(pen, brow)),
        ];

    public static void Stare(Pen pen, SKColor iris)
    {
        Eyeball(pen);
        // The pupil sits 6 below the middle. Its radius of 23 keeps it well inside the white,
        // which has 40.
        pen.Put(pupil => Pupil(pupil, iris), 0, 6);
    }

    public static void Brow(Pen pen, SKColor colour) =>
        pen.Body("M-45 15Q-49 0 -38 -9Q-20 -15 -4 -9L0 -17Q14 -14 19 -7L27 -15Q35 -10 36 -4L47 -7Q43 8 30 9Q-8 2 -45 15Z", colour, 3.5f);

    /// <summary>
    /// The teeth are given for the right half and start at x 0, so the mirrored halves join in the
    /// middle. The tongue's centre, at 38, lies just below the lip at 36, which leaves its top
    /// showing.
    /// </summary>
    public static void Grin(Pen pen) =>
        Mouth(pen, "M-66 -26Q0 -4 66 -26Q58 36 0 36Q-58 36 -66 -26Z", 38, "M58 -28L44 10L30 -18L16 2L0 -16V-28Z", "M20 38L30 16L42 32Z");

    static void Roar(Pen pen) =>
        Mouth(pen, "M-58 -36Q0 -54 58 -36Q72 56 0 58Q-72 56 -58 -36Z", 56, "M54 -44L42 -4L28 -38L15 -22L0 -40V-54Z", "M22 60L34 28L48 50Z");

    static void Mouth(Pen pen, Figure mouth, float tongue, Figure upperTeeth, Figure lowerTooth)
    {
        // Half of the line's width falls inside the mouth and is covered by the fill, so an
        // outline of 5 remains.
        pen.Line(mouth, Ink, 10);
        pen.Fill(mouth, Throat);
        // Teeth and tongue overrun the lips, and the clip gives them the mouth's edge. It must
        // come after the outline, which lies partly outside the mouth.
        using var inside = pen.Inside(mouth);
        pen.Fade(Oval(0, tongue, 34, 20), Pink, Red);
        pen.Mirrored(() =>
        {
            pen.Fill(upperTeeth, White);
            pen.Fill(lowerTooth, White);
        });
    }

    static void Grit(Pen pen)
    {
        Figure mouth = "M-62 22Q-70 -22 -40 -20Q0 -28 40 -20Q70 -22 62 22Q0 8 -62 22Z";
        pen.Line(mouth, Ink, 10);
        pen.Fade(mouth, White, Silver);
        using var inside = pen.Inside(mouth);
        // One zigzag serves as the gap between both rows of teeth. It starts and ends beyond the
        // mouth so that the clip finishes it at the lips.
        pen.Line("M-66 6L-48 -10L-32 8L-16 -12L0 6L16 -12L32 8L48 -10L66 6", Ink, 4.5f);
    }

    static void Slack(Pen pen)
    {
        Figure mouth = "M-46 16Q-40 -34 0 -34Q40 -34 46 16Q0 2 -46 16Z";
        pen.Line(mouth, Ink, 10);
        pen.Fill(mouth, Throat);
        // There is no clip here: the tongue hangs down to 48, far past the lower lip.
        pen.Body("M-6 -6Q14 -16 34 -4L36 28Q34 48 14 46Q-4 44 -4 26Z", Pink, 4);
        pen.Line("M15 0V24", Red, 3);
    }

    static void Eyeball(Pen pen)
    {
        // The disc of 45 under a white of 40 leaves a dark ring of 5 and fits the 96-wide picture,
        // whose half is 48.
        pen.Dot(0, 0, 45, Ink);
        pen.Fade(Circle(0, 0, 40), Silver, White, White, White);
    }

    static void Pupil(Pen pen, SKColor iris)
    {
        pen.Fade(Circle(0, 0, 23), iris.Shade(-.4f), iris.Shade(.3f));
        pen.Dot(0, 0, 12.5f, Ink);
        pen.Dot(-8, -8, 6.5f, White);
    }

    static void Lid(Pen pen, SKColor skin)
    {
        // The same disc as in Eyeball, with a skin of radius 40.5 against the white's 40, so a lid
        // laid over an eye leaves no white edge.
        pen.Dot(0, 0, 45, Ink);
        pen.Fade(Circle(0, 0, 40.5f), skin.Shade(.25f), skin.Shade(-.2f));
    }

    /// <summary>The vein of an angry boss. It is white, because red would not be seen on a red hide.</summary>
    static void Vein(Pen pen) => pen.Around(4, () => pen.Rod("M11 -38Q12 -12 38 -11", White, 10, 4.5f));

    static void Cracks(Pen pen)
    {
        // The cracks keep more than 60 away from the centre, which leaves the middle free for the
        // face.
        Figure cracks =
            "M-20 -100L-30 -78L-14 -66M-30 -78L-58 -72M70 -70L72 -44L92 -30L84 -6M-98 -20L-76 -4L-86 20L-66 38M-76 -4L-62 -10"
            + "M92 40L70 44L64 70M-40 92L-46 74L-66 66M24 98L34 84";
        // The blur must end before the sharp lines. The same path is then drawn ever thinner, at
        // 16, 8 and 4, so each colour leaves a border of the one below.
        using (pen.Blurred(6))
            pen.Line(cracks, Yellow, 16);
        pen.Line(cracks, Orange, 8);
        pen.Line(cracks, Cream, 4);
    }
}
