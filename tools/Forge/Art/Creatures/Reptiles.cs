/*
 * Draws a dragon and a snake as loose parts and as two assembled pictures, Dragon and Snake, which
 * reuse the part methods. Parts that take a colour are listed by All in red or green and again in
 * pale shades. The pictures are painted from the farthest part to the nearest, so that joints
 * disappear under the next part. A placement or clip lasts until its using scope ends, and
 * whatever is drawn before that inherits it.
 */
namespace Tumbrix.Forge.Art.Creatures;

/// <summary>The dragon, seen from the front, and the snake, seen from above with its nose up. Pale parts are there to be tinted.</summary>
static class Reptiles
{
    static readonly SKColor Pale = Hex(0xEEECF2);

    [OnSheet("reptiles", scale: 2)]
    public static IEnumerable<Shape> All() =>
        [
            Centred("dragon/body", 200, 200, pen => DragonBody(pen, Red)),
            Centred("dragon/body-white", 200, 200, pen => DragonHide(pen, Pale)),
            Centred("dragon/face", 200, 200, DragonFace),
            Centred("dragon/wing", 120, 120, pen => Wing(pen, Red, Orange)),
            Centred("dragon/wing-white", 120, 120, pen => Wing(pen, Pale.Shade(-.15f), White)),
            Centred("dragon/tail", 100, 90, pen => Tail(pen, Red)),
            Centred("dragon/tail-white", 100, 90, pen => Tail(pen, Pale)),
            Centred("boss/dragon", 330, 220, Dragon),
            Centred("snake/head", 150, 160, SnakeHead),
            Centred("snake/tongue", 40, 60, Tongue),
            Centred("snake/body", 100, 100, pen => Segment(pen, Green)) with
            {
                Zoom = 1.5f,
            },
            Centred("snake/body-white", 100, 100, pen => Segment(pen, Pale)) with
            {
                Zoom = 1.5f,
            },
            Centred("snake/tail", 80, 120, pen => pen.Body("M-33 -26A33 30 0 0 1 33 -26Q28 24 0 55Q-28 24 -33 -26Z", Green, 4)),
            Centred("boss/snake", 220, 220, Snake),
        ];

    public static void Dragon(Pen pen)
    {
        pen.Put(tail => Tail(tail, Red), 82, 58);
        pen.Mirrored(() => pen.Put(wing => Wing(wing, Red, Orange), 102, -22));
        DragonBody(pen, Red);
    }

    public static void Snake(Pen pen)
    {
        // Runs from the tail end to the neck with growing scale, so that nearer segments overlap
        // farther ones.
        foreach (var (x, y, scale) in new[] { (84f, -8f, .42f), (70, -44, .56f), (30, -68, .7f), (-22, -54, .82f) })
            pen.Put(segment => Segment(segment, Green), x, y, scale);
        // Holds to the end of the method. The half turn sends the nose from y = -68 to 16 + .9 *
        // 68, about 77. The tongue goes first, so that the head covers its root.
        using var facingDown = pen.At(-36, 16, .9f, 180);
        pen.Put(Tongue, 0, -76, .8f);
        SnakeHead(pen);
    }

    static void DragonBody(Pen pen, SKColor colour)
    {
        DragonHide(pen, colour);
        DragonFace(pen);
    }

    /// <summary>
    /// The skin without eyes, teeth, horns or gloss. Those are in DragonFace, so the pale version
    /// can be tinted without colouring them.
    /// </summary>
    static void DragonHide(Pen pen, SKColor colour)
    {
        pen.Body("M-14 -66L0 -94L14 -66Z", colour.Shade(-.25f), 3.5f);
        pen.Mirrored(() =>
        {
            pen.Body("M58 -40L92 -52L82 -32L94 -22L68 -8Z", colour.Shade(-.2f), 3.5f);
            pen.Body(Oval(36, 72, 20, 14), colour.Shade(-.15f), 3.5f);
        });
        pen.Put(ball => Balls.Sphere(ball, colour), 0, 0, 1.55f);
        pen.Body(Oval(0, 2, 38, 20), colour.Shade(.3f), 3);
    }

    static void DragonFace(Pen pen)
    {
        pen.Gloss(Oval(0, -54, 30, 12), .5f);
        pen.Mirrored(() =>
        {
            pen.Body("M28 -62Q46 -72 48 -94Q70 -70 50 -48Q36 -50 28 -62Z", Cream, 3.5f);
            // The tooth's base from (12, 21) to (27, 17) follows the lower edge of the pale oval
            // in DragonHide. If one moves, so must the other.
            pen.Body("M12 21L19 35L27 17Z", White, 2.2f);
            pen.Fill(Oval(13, -2, 4, 5.5f), Ink);
        });
        Faces.Glare(pen, 27, -28, 16, Yellow, Navy);
    }

    static void Wing(Pen pen, SKColor bone, SKColor skin)
    {
        pen.Body("M-50 14Q-34 -36 8 -50Q44 -32 54 16Q38 2 26 30Q10 12 -6 42Q-22 22 -48 38Z", skin, 3.5f);
        pen.Line("M8 -46Q26 -12 26 26M8 -46Q4 -6 -6 38", bone.Shade(-.25f), 3.5f);
        pen.Rod("M-50 14Q-34 -36 8 -50Q44 -32 53 13", bone, 7);
    }

    static void Tail(Pen pen, SKColor colour)
    {
        pen.Body("M-44 -8Q-4 22 18 -14L28 -8Q14 46 -44 26Z", colour, 3.5f);
        pen.Body("M8 -18L36 -38L40 -2Z", colour.Shade(-.25f), 3.5f);
    }

    static void SnakeHead(Pen pen)
    {
        Figure skull = "M0 -68Q36 -68 48 -32Q70 4 62 34Q50 72 0 72Q-50 72 -62 34Q-70 4 -48 -32Q-36 -68 0 -68Z";
        pen.Mirrored(() => pen.Body("M16 -62L27 -76L34 -54Z", White, 2.5f));
        pen.Body(skull, Green, 4.5f);
        pen.Fill(((Figure)"M0 20L18 42L0 66L-18 42Z").Rounded(4), Yellow);
        pen.Gloss(Oval(0, -50, 24, 12), .5f);
        pen.Mirrored(() => pen.Fill(Oval(12, -48, 3.5f, 5.5f), Ink));
        // Puts the brows on the side away from the nose. Snake turns the head by another 180,
        // which brings the eyes upright again.
        using var lookingAhead = pen.At(0, 0, turn: 180);
        Faces.Glare(pen, 31, 2, 19, Orange, Green.Shade(-.5f));
    }

    static void Tongue(Pen pen) => pen.Rod("M0 26V-8L-11 -23M0 -8L11 -23", Red, 6, 2.5f);

    static void Segment(Pen pen, SKColor colour)
    {
        Balls.Sphere(pen, colour);
        using (pen.Inside(Circle(0, 0, 46)))
        {
            for (int row = -3; row <= 3; row++)
            {
                // In C#, row % 2 is -1 for negative odd rows, so odd rows start at -70 or -50 and
                // even ones at -60. Either way they shift by 10, half a scale. Six scales of 20
                // make 120, so even a row from -70 reaches 50 and spans the circle's -46 to 46.
                using var scales = pen.At(row % 2 * 10 - 60, row * 14);
                pen.Line("M0 0" + string.Concat(Enumerable.Repeat("q10 16 20 0", 6)), colour.Shade(-.6f).Alpha(.3f), 1.8f);
            }
        }
        Balls.Shine(pen);
    }
}
