/*
 * Builds three bosses from parts that take their skin colour as an argument. All exports the parts
 * separately, most of them in a calm and a hot version, together with the face pieces from
 * BossFaces. Bat, Octopus and Spiked assemble the same parts in calm colours into a complete
 * picture. Bodies therefore carry no face of their own, and limbs are drawn around their own
 * middle and put into place by the caller. In the assembled pictures the order is limbs or shell,
 * body, then face.
 */
namespace Tumbrix.Forge.Art.Creatures;

/// <summary>Draws the three bosses: in parts that the game moves, and whole for icons. Each body has a radius of about 120.</summary>
static class Bosses
{
    static readonly SKColor Jelly = Hex(0x26C8B8);
    static readonly SKColor Magma = Hex(0xF8502E);
    static readonly SKColor Iron = Hex(0x59628F);
    static readonly SKColor Membrane = Hex(0xE0509C);
    /// <summary>
    /// Besides being a colour, this is a signal: BatWing compares its skin with it to choose the
    /// membrane. The hot wing must therefore be given exactly this value, not a shade of it.
    /// </summary>
    static readonly SKColor Rage = Hex(0xF5222E);

    /// <summary>
    /// The names tie the parts of a boss together, such as eight for the bat. The crown has no hot
    /// version because its colours are fixed, and the shared face parts are added once for the
    /// three.
    /// </summary>
    [OnSheet("bosses", scale: 2)]
    public static IEnumerable<Shape> All() =>
        [
            .. CalmAndHot("boss/eight-body", 300, 380, BatBody, Purple, Rage),
            .. CalmAndHot("boss/eight-wing", 210, 210, BatWing, Purple, Rage),
            .. BossFaces.Of("eight", Purple, Orange, Purple.Shade(-.6f)),
            .. CalmAndHot("boss/float-body", 300, 320, OctopusBody, Jelly, Rage),
            Centred("boss/float-crown", 130, 100, Crown),
            .. CalmAndHot("boss/float-tentacle", 90, 170, Tentacle, Jelly, Rage),
            .. BossFaces.Of("float", Jelly, Red, Jelly.Shade(-.6f)),
            .. CalmAndHot("boss/roll-shell", 330, 330, SawShell, Silver, Yellow),
            .. CalmAndHot("boss/roll-body", 230, 230, MagmaCore, Magma, Rage.Shade(-.15f)),
            .. BossFaces.Of("roll", Magma, Yellow, Navy),
            .. BossFaces.Shared(),
        ];

    public static void Bat(Pen pen)
    {
        // The wing's inner end at x -92 lands at 175 - 92 = 83. That is inside the body, which is
        // drawn next and hides the joint.
        pen.Mirrored(() => pen.Put(wing => BatWing(wing, Purple), 175, -25));
        BatBody(pen, Purple);
        // The bat has one large eye in the middle, so it does not use Glare, which makes a pair.
        pen.Put(eye => BossFaces.Stare(eye, Orange), 0, -30, 1.25f);
        pen.Mirrored(() => pen.Put(brow => BossFaces.Brow(brow, Purple.Shade(-.6f)), 34, -82, .9f, -18));
        pen.Put(BossFaces.Grin, 0, 62);
    }

    public static void Octopus(Pen pen)
    {
        pen.Mirrored(() =>
        {
            // The arms go first so that the body covers their upper ends.
            pen.Put(arm => Tentacle(arm, Jelly), 112, 130, turn: -34);
            pen.Put(arm => Tentacle(arm, Jelly), 40, 160, turn: -6);
        });
        OctopusBody(pen, Jelly);
        // The crown's lower corners land at 38 - 160 = -122, below the head's top at -140. It
        // therefore has to follow the body to sit on it.
        pen.Put(Crown, 0, -160);
        Glare(pen, 48, -14, Red, Jelly.Shade(-.6f));
        pen.Put(BossFaces.Grin, 0, 62, .8f);
    }

    public static void Spiked(Pen pen)
    {
        SawShell(pen, Silver);
        // The core with its outline reaches 106 from the middle. The shell's rivets start at 113 -
        // 5.5 = 107.5, so they stay just visible; a larger core would cover them.
        MagmaCore(pen, Magma);
        Glare(pen, 40, -26, Yellow, Navy);
        pen.Put(BossFaces.Grin, 0, 48, .85f);
    }

    /// <summary>Returns a part twice: in its usual colour, and in the colour of a raging boss.</summary>
    static Shape[] CalmAndHot(string name, int width, int height, Action<Pen, SKColor> draw, SKColor calm, SKColor hot) =>
        [Centred(name, width, height, pen => draw(pen, calm)), Centred($"{name}-hot", width, height, pen => draw(pen, hot))];

    /// <summary>
    /// Describes the right eye and its brow, 30 higher, and mirrors both. The brow follows the eye
    /// so that it lies over the eye's upper edge.
    /// </summary>
    static void Glare(Pen pen, float x, float y, SKColor iris, SKColor brow) =>
        pen.Mirrored(() =>
        {
            pen.Put(eye => BossFaces.Stare(eye, iris), x, y, .78f);
            pen.Put(each => BossFaces.Brow(each, brow), x, y - 30, .8f, -18);
        });

    /// <summary>Draws skin of any outline with the light and shade of a ball.</summary>
    static void Hide(Pen pen, Figure outline, SKColor colour)
    {
        // The fill covers the inner half of this line and leaves an outline of 6.
        pen.Line(outline, Ink, 12);
        // The light sits up and to the left, at (-28, -50), whatever the outline. The plain colour
        // is reached at .6 * 185 = 111 from there and darkens beyond, so the outline should be
        // centred on the origin and of about a body's size.
        pen.Fill(outline, Radial(-28, -50, 185, [colour.Shade(.4f), colour.Shade(.08f), colour, colour.Shade(-.45f)], [0, .3f, .6f, 1]));
        pen.Rim(outline, colour.Shade(.6f).Alpha(.45f), -8);
        pen.Rim(outline, White.Alpha(.45f), 5);
    }

    static void BatBody(Pen pen, SKColor skin)
    {
        pen.Mirrored(() =>
        {
            // Ears and feet come before the hide, which covers the ends that reach into the body.
            pen.Body("M22 -100Q50 -160 112 -180Q136 -110 104 -44Z", skin.Shade(-.15f), 6);
            pen.Fade("M52 -98Q70 -138 102 -154Q114 -110 96 -72Z", Hex(0xFF8FC4), Hex(0xC23C8C));
            pen.Body("M28 104L28 146L44 132L54 150L66 132L82 140L70 88Z", Yellow, 5);
        });
        Figure half = "M0 -132L14 -114L30 -124L36 -110Q104 -92 118 -20L138 -2L120 8L136 34L114 38L122 66L98 64Q70 120 0 122Z";
        // The half starts and ends at x 0, so it meets its mirror image without a gap. Rounding
        // comes after the join, which lets it treat the tip at the top as one corner.
        Hide(pen, half.Symmetric().Rounded(4), skin);
        pen.Gloss(Oval(0, -88, 58, 20), .4f);
        pen.Mirrored(() => pen.Fill(Circles((86, -30, 10), (94, -2, 6), (76, -56, 6)), skin.Shade(-.3f)));
    }

    static void BatWing(Pen pen, SKColor skin)
    {
        pen.Body("M-92 8Q-62 -66 6 -86Q76 -60 98 24Q68 2 50 56Q22 22 -6 76Q-36 34 -86 60Z", skin == Rage ? Orange : Membrane, 6);
        pen.Line("M6 -80Q42 -22 49 46M6 -80Q4 -10 -6 66", Hex(0x8A2A78), 6);
        // Membrane, ribs, arm and claw are stacked in this order: the arm covers the membrane's
        // upper edge and the upper ends of the ribs, and the claw sits on the bend.
        pen.Rod("M-90 10Q-62 -66 6 -84Q74 -60 95 18", skin, 12, 4.5f);
        pen.Body("M-4 -86L14 -100L18 -80Z", Cream, 3);
    }

    static void OctopusBody(Pen pen, SKColor skin)
    {
        Figure half = "M0 -140Q116 -140 122 -30Q124 20 104 58Q134 78 128 104Q108 124 88 106Q72 138 44 116Q24 142 0 124Z";
        Hide(pen, half.Symmetric(), skin);
        pen.Gloss(Oval(0, -100, 66, 26), .5f);
        pen.Mirrored(() => pen.Fill(Circles((74, -84, 13), (98, -52, 8), (100, 88, 8), (66, 100, 6)), skin.Shade(.5f)));
    }

    static void Crown(Pen pen)
    {
        pen.Body(((Figure)"M-46 38L-56 -22L-25 4L0 -34L25 4L56 -22L46 38Q0 26 -46 38Z").Rounded(4), Yellow, 5);
        pen.Mirrored(() => pen.Body(Circle(54, -26, 6), Yellow, 3.5f));
        // The middle ball lies on the axis, so it is drawn once, outside Mirrored.
        pen.Body(Circle(0, -38, 7), Yellow, 3.5f);
        pen.Lamp(0, 12, 10, Red);
    }

    static void Tentacle(Pen pen, SKColor skin)
    {
        // Darkening the skin by .15 sets the arms off from the body in front of them.
        pen.Body("M-28 -78H26Q34 -30 12 4Q-4 34 14 46Q26 50 32 36Q42 76 2 78Q-40 70 -30 8Q-20 -32 -28 -78Z", skin.Shade(-.15f), 5.5f);
        pen.Fill(Circles((5, -30, 8), (-6, -2, 7.5f), (-13, 26, 6.5f), (-6, 54, 5.5f)), Hex(0xFFC4DC));
    }

    static void SawShell(Pen pen, SKColor skin)
    {
        pen.Around(10, () => pen.Tube("M-34 -108Q-24 -146 26 -156Q12 -134 30 -108Z", skin, 5.5f));
        // The blades are rooted at y -108, inside the ten-sided plate, whose sides lie about 120
        // from the middle. The plate has to follow them to hide the roots.
        pen.Body(Regular(10, 126).Rounded(8), Iron, 6);
        pen.Around(10, () => pen.Rivet(0, -113, 5.5f));
    }

    static void MagmaCore(Pen pen, SKColor skin)
    {
        var core = Circle(0, 0, 100);
        Hide(pen, core, skin);
        // The clip begins after Hide so that the dark outline outside the circle survives. It then
        // holds back the glow, which is centred near the lower edge and would spill past it.
        using var inside = pen.Inside(core);
        pen.Glow(0, 96, 80, Yellow.Alpha(.8f), .6f);
        pen.Gloss(Oval(0, -72, 50, 20), .45f);
    }
}
