/*
 * Draws the title picture and the program's icon. Title works in passes from back to front, and
 * EachLetter repeats a pass over the table of letters, setting up each letter's place and size
 * before handing its figure to the drawing step. The order of the passes makes the outline, the
 * depth and the bright face, so they can't be swapped freely.
 */
namespace Tumbrix.Forge.Art.Interface;

/// <summary>The game's name in tumbling letters, and the program's icon.</summary>
static class Logo
{
    static readonly (string Letter, float X, float Y, float Turn, float Size)[] Letters =
    [
        ("T", -344, 30, -7, 216),
        ("U", -228, 30, -4, 180),
        ("M", -92, 16, 2, 180),
        ("B", 40, 14, -3, 180),
        ("R", 146, 20, 3, 180),
        ("I", 238, 30, 2, 170),
        ("X", 344, 38, 7, 200),
    ];

    /// <summary>
    /// Builds a new Shape at every read; All also puts it on the sheet.
    /// </summary>
    public static Shape ProgramIcon => Centred("ui/app-icon", 128, 128, AppIcon) with { Zoom = 2 };

    [OnSheet("ui", scale: 1)]
    public static IEnumerable<Shape> All() => [Centred("ui/logo", 900, 420, Title), ProgramIcon];

    static void Title(Pen pen)
    {
        Ball(pen, Pink, "8", -150, -98, 1.5f, -14);
        Ball(pen, Orange, "3", 128, -100, 1.15f, 12);
        Ball(pen, Red, "21", -8, -116, 1.62f, 5);
        // Stays in force to the end of the method, so the purple ball at y -80 lands at -50, while
        // the three balls above are not lowered.
        using var lowered = pen.At(0, 30);
        // Every pass finishes the whole word before the next begins, or one letter's outline would
        // cover its neighbour's face. White at 58 under ink at 42 leaves a white border of 8.
        EachLetter(pen, 14, letter => pen.Line(letter, White, 58));
        EachLetter(pen, 0, letter => pen.Line(letter, White, 58));
        pen.Fill(Bar(-10, 680, 80), Ink);
        EachLetter(pen, 14, letter => pen.Line(letter, Ink, 42));
        EachLetter(pen, 0, letter => pen.Line(letter, Ink, 42));
        EachLetter(pen, 13, letter => Solidly(pen, letter, Hex(0xC2480E)));
        EachLetter(pen, 0, letter => Face(pen, letter));
        pen.Put(ball => Balls.Glossy(ball, Purple), 242, -80, .72f);
        pen.Twinkle(-392, -34, 26);
        pen.Twinkle(396, 96, 18);
    }

    static void Solidly(Pen pen, Figure letter, SKColor colour)
    {
        pen.Line(letter, colour, 5);
        pen.Fill(letter, colour);
    }

    static void Face(Pen pen, Figure letter)
    {
        pen.Line(letter, Hex(0xFFE98A), 4);
        pen.Fade(letter, Hex(0xFFF6A8), Yellow, Orange);
        using (pen.Inside(letter))
            pen.Fill(Oval(0, -70, 140, 62), White.Alpha(.3f));
        pen.Rim(letter, White.Alpha(.9f), 5);
    }

    static void EachLetter(Pen pen, float drop, Action<Figure> draw)
    {
        foreach (var (letter, x, y, turn, size) in Letters)
        {
            // The drop is added outside the turn, so the depth falls straight down even under a
            // tilted letter. The place ends with each round of the loop, so turns don't add up.
            using var place = pen.At(x, y + drop, turn: turn);
            draw(Lettering.Word(letter, size));
        }
    }

    static void Ball(Pen pen, SKColor colour, string number, float x, float y, float scale, float turn)
    {
        using var place = pen.At(x, y, scale, turn);
        // Dividing by the scale cancels it again: at 1.5 the radius is 49 + 4.67, drawn as 73.5 +
        // 7, so the white ring is 7 wide for every ball.
        pen.Dot(0, 0, 49 + 7 / scale, White);
        Balls.Glossy(pen, colour);
        using (pen.At(0, -4))
            pen.Write(number, 46);
    }

    static void AppIcon(Pen pen)
    {
        var tile = Bar(-60, 120, 120, 27);
        pen.Body(tile, Blue.Shade(.15f), 2.5f);
        // Holds until the method ends, which keeps the ground, the balls and the cannon within the
        // tile's rounded corners.
        using var inside = pen.Inside(tile);
        pen.Body(Oval(0, 78, 100, 34), Green, 2);
        pen.Put(ball => Balls.Glossy(ball, Red), 30, -31, .5f);
        pen.Put(ball => Balls.Glossy(ball, Purple), -36, -30, .34f);
        pen.Put(CannonLooks.Plain, -2, 16, .56f);
    }
}
