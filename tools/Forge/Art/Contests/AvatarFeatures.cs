/*
 * Draws the shared pieces from which an avatar's head is built, around a ball of radius 26 centred
 * on the origin. Callers usually draw ears first, so that the ball hides their roots, then the
 * ball with its markings, then the face. The pieces keep no state and depend on that order alone.
 */
namespace Tumbrix.Forge.Art.Contests;

/// <summary>What the avatars have in common: the ball, and the eyes, mouths and ears put on it.</summary>
static class AvatarFeatures
{
    public static void Ball(Pen pen, SKColor colour, Action? markings = null)
    {
        var ball = Circle(0, 0, 26);
        pen.Body(ball, colour, 2.4f);
        // The clip lasts to the end of the method, so markings may overrun the ball. They must
        // draw on this same pen to be trimmed. The highlight follows them and stays visible.
        using var inside = pen.Inside(ball);
        markings?.Invoke();
        pen.Line("M-20 -9A22 22 0 0 1 -10 -20", White.Alpha(.7f), 2.6f);
    }

    public static void Eyes(Pen pen, float y = -3, float apart = 10)
    {
        // The value apart is measured from the middle, so 10 puts the eyes 20 from each other. A
        // loop, unlike Mirrored, keeps both glints on the same side.
        foreach (float x in new[] { -apart, apart })
        {
            pen.Fill(Oval(x, y, 3.7f, 4.6f), Ink);
            pen.Dot(x - 1.1f, y - 1.7f, 1.5f, White);
        }
    }

    public static void WideEyes(Pen pen, float y, float radius, SKColor iris)
    {
        // The extra 2 leaves a gap of 4 between the eyes at any radius: 9.5 gives centres at -11.5
        // and 11.5.
        Faces.Eye(pen, -radius - 2, y, radius, iris);
        Faces.Eye(pen, radius + 2, y, radius, iris);
    }

    public static void Muzzle(Pen pen, SKColor nose)
    {
        pen.Line("M-6 12Q-3 16 0 11Q3 16 6 12", Ink, 1.7f);
        pen.Fill(((Figure)"M-5 4H5L0 11Z").Rounded(2.5f), nose);
    }

    public static void Smile(Pen pen, float y = 9)
    {
        using var place = pen.At(0, y);
        Figure mouth = "M-8 0H8Q7 9 0 9Q-7 9 -8 0Z";
        pen.Fill(mouth, Ink);
        using var inside = pen.Inside(mouth);
        // The tongue is centred on the mouth's lower edge, so the clip leaves its upper half.
        pen.Fill(Oval(0, 9, 5, 4), Pink);
    }

    public static void Ears(Pen pen, Figure ear, SKColor colour, Figure? hollow = null) =>
        pen.Mirrored(() =>
        {
            pen.Body(ear, colour, 2.2f);
            if (hollow is { } inner)
                pen.Fill(inner, Pink.Shade(.45f));
        });

    public static void PointedEars(Pen pen, SKColor colour) =>
        Ears(pen, ((Figure)"M4 -22L25 -37L26 -8Z").Rounded(4), colour, "M13 -22L22 -29L22 -16Z");

    public static void Beak(Pen pen) => pen.Body(((Figure)"M-7 5H7L0 15Z").Rounded(2), Orange, 1.5f);
}
