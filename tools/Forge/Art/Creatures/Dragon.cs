/*
 * Draws the dragon in two ways: as separate pieces for a sheet, and as one assembled picture. All
 * lists trim, face and teeth in fixed colours and sends the pieces of Hide, drawn in Pale, through
 * Tintable. Whole calls the same drawing methods with Red and places them around the belly, whose
 * centre is the origin. The methods share no state but the pen, so the picture holds together
 * through the offsets in Whole and the order of its calls.
 */
namespace Tumbrix.Forge.Art.Creatures;

/// <summary>
/// The dragon from the side, facing right. Its belly is a ball of radius 80 with room for a number. On the sheet, the hide is pale, so that
/// the game can tint it.
/// </summary>
static class Dragon
{
    static readonly SKColor Pale = Hex(0xF4F2F8);
    static readonly SKColor Horn = Hex(0xFFE9A8);

    [OnSheet("dragon", scale: 2)]
    public static IEnumerable<Shape> All() =>
        [
            Centred("dragon/trim", 260, 260, Trim),
            Centred("dragon/face", 190, 170, Face),
            Centred("dragon/teeth", 110, 60, LowerTeeth),
            .. Hide().SelectMany(shape => shape.Tintable()),
        ];

    /// <summary>
    /// The lid has a radius of 16 around its own origin, enough to cover the eye of radius 14.5
    /// that Face draws at (0, -6). Whole leaves the lid out, so its eye is open.
    /// </summary>
    static IEnumerable<Shape> Hide() =>
        [
            Centred("dragon/body", 260, 260, pen => Body(pen, Pale)),
            Centred("dragon/head", 190, 170, pen => Head(pen, Pale)),
            Centred("dragon/lid", 44, 44, pen => pen.Body(Circle(0, 0, 16), Pale.Shade(-.1f), 2.5f)),
            Centred("dragon/jaw", 110, 60, pen => Jaw(pen, Pale)),
            Centred("dragon/wing", 200, 190, pen => Wing(pen, Pale)),
            Centred("dragon/tail", 170, 140, pen => Tail(pen, Pale)),
        ];

    public static void Whole(Pen pen)
    {
        // Painting goes from back to front, so the body hides the roots of wings and tail. The
        // near wing's corner (76, 76) lands at (-16, -32), well inside the belly's radius of 80.
        pen.Put(wing => Wing(wing, Red.Shade(-.3f)), -40, -128, .9f, 28);
        pen.Put(tail => Tail(tail, Red), -128, 14);
        pen.Put(wing => Wing(wing, Red), -92, -108);
        Body(pen, Red);
        Trim(pen);
        // Teeth and jaw need the same offset and turn. The teeth go first, so that the jaw's upper
        // edge hides their flat bases at y = -8.
        pen.Put(LowerTeeth, 112, -66, turn: 18);
        pen.Put(jaw => Jaw(jaw, Red), 112, -66, turn: 18);
        pen.Put(head => Head(head, Red), 92, -112);
        pen.Put(Face, 92, -112);
    }

    static void Body(Pen pen, SKColor colour)
    {
        var spines = colour.Shade(-.35f);
        pen.Body("M28 -112L2 -112L20 -92L-10 -100L-2 -76L-42 -94L-36 -66L-76 -70L-62 -44L-98 -36L-72 -12L30 -40Z", spines, 4);
        pen.Body("M-44 52Q-64 84 -52 100H-16Q-12 88 -26 84L-10 62Z", colour.Shade(-.15f), 4);
        pen.Body("M22 60Q8 88 18 102H54Q58 90 44 86L54 54Z", colour.Shade(-.15f), 4);
        var trunk = Circle(0, 0, 80) + "M6 -70Q26 -84 28 -122L84 -112Q66 -76 78 -14Z";
        // The fill covers the inner half of this wide outline, and any line where neck and belly
        // overlap.
        pen.Line(trunk, Ink, 9);
        pen.Fill(trunk, Radial(-10, -36, 135, [colour.Shade(.4f), colour.Shade(.1f), colour, colour.Shade(-.4f)], [0, .3f, .6f, 1]));
        using var inside = pen.Inside(trunk);
        // Each mark is 16 wide and sags 6 at its middle: (-52, -40) runs from (-60, -40) to (-44,
        // -40) and dips to y = -34.
        foreach (var (x, y) in new[] { (-52, -40), (-32, -54), (-10, -60), (-62, -16), (-64, 10), (-40, -28) })
            pen.Line($"M{x - 8} {y}q8 12 16 0", colour.Shade(-.6f).Alpha(.35f), 2.5f);
    }

    static void Trim(Pen pen)
    {
        Figure plates = "M82 -108Q64 -74 76 -14Q82 70 0 78Q-34 78 -54 56Q40 76 54 4Q46 -70 62 -112Z";
        pen.Fade(plates, Horn, Yellow.Shade(.2f));
        // Some of these lines run past the edge of the plates, so the clip has to cut them off.
        using (pen.Inside(plates))
            pen.Line(
                "M50 -90L80 -84M46 -64L78 -62M48 -38L80 -40M50 -10H84M48 18L82 26M36 42L62 58M14 56L26 80M-16 60L-16 84",
                Bronze,
                2.5f
            );
        // Three claws for each foot. They start at y = 98, just above the soles drawn by Body, so
        // Body has to come first.
        foreach (int x in new[] { -46, -32, -18, 24, 38, 52 })
            pen.Body($"M{x - 5} 98L{x + 4} 113L{x + 6} 98Z", White, 2);
    }

    static void Head(Pen pen, SKColor colour)
    {
        pen.Body("M-36 -4L-74 -2L-56 12L-72 28L-34 28Z", colour.Shade(-.35f), 3.5f);
        pen.Body(
            "M-48 6Q-50 -36 -8 -36Q14 -36 26 -16Q44 -10 58 -14Q66 -24 76 -14Q88 0 82 20Q40 30 4 26Q-8 44 -28 38Q-46 30 -48 6Z",
            colour,
            4.5f
        );
    }

    static void Face(Pen pen)
    {
        pen.Body("M-10 -34Q-22 -62 -50 -78Q-38 -52 -32 -28Z", Horn.Shade(-.2f), 3.5f);
        pen.Body("M-24 -28Q-50 -54 -86 -56Q-60 -38 -44 -10Q-30 -14 -24 -28Z", Horn, 3.5f);
        foreach (int x in new[] { 26, 46, 66 })
            pen.Body($"M{x - 6} 27L{x + 1} 41L{x + 7} 25Z", White, 2.2f);
        pen.Line("M64 -6Q70 -9 72 -2", Ink, 4.5f);
        pen.Dot(0, -6, 18, Ink);
        pen.Fade(Circle(0, -6, 14.5f), Cream, Yellow);
        pen.Fill(Oval(4, -4, 4, 11), Ink);
        pen.Dot(-4, -8, 3.2f, White);
        pen.Body("M24 -9Q2 -20 -24 -20L-14 -26L-20 -34L-4 -30L-4 -37Q18 -26 24 -9Z", Navy, 2.5f);
    }

    static void LowerTeeth(Pen pen) => pen.Body("M22 -8L28 -22L35 -8ZM0 -8L6 -20L12 -8Z", White, 2.2f);

    static void Jaw(Pen pen, SKColor colour) => pen.Body("M-48 -16L46 -8Q48 10 28 12Q-10 24 -44 12Z", colour.Shade(-.12f), 4);

    /// <summary>The wing's lower right corner joins the body.</summary>
    static void Wing(Pen pen, SKColor colour)
    {
        pen.Body("M76 76Q70 -10 34 -70Q-30 -86 -92 -52Q-52 -42 -70 6Q-26 -6 -28 48Q10 28 30 80Z", colour.Shade(-.22f), 4.5f);
        pen.Line("M34 -66Q-24 -44 -64 0M34 -66Q-4 -20 -24 40M34 -66Q34 10 30 72", colour.Shade(-.6f), 4);
        pen.Rod("M74 74Q70 -10 34 -70Q-30 -84 -88 -54", colour, 11, 4);
        pen.Body("M28 -76L50 -88L44 -66Z", White, 2.5f);
    }

    /// <summary>The tail's right end joins the body.</summary>
    static void Tail(Pen pen, SKColor colour)
    {
        pen.Body("M34 8L20 -14L8 18L-12 4L-16 28Z", colour.Shade(-.35f), 3.5f);
        pen.Body("M78 -14Q30 24 -10 24Q-44 20 -44 -22L-56 -22Q-66 48 -6 56Q44 60 78 40Z", colour, 4.5f);
        pen.Body("M-48 -64Q-30 -40 -22 -14L-50 -22L-78 -16Q-66 -42 -48 -64Z", colour.Shade(-.35f), 4);
    }
}
