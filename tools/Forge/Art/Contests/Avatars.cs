/*
 * Turns a fixed list of drawing methods into numbered avatar icons. All wraps each head in an icon
 * that scales and shifts it, and the head's method runs when that icon is drawn. A head is painted
 * from back to front with the pieces of AvatarFeatures: what should look tucked in goes before
 * Ball, patches of fur go into Ball's markings and are clipped to it, and the face or headgear
 * follows. Heads that reach far above or below the ball first shift and shrink the pen for
 * themselves.
 */
using static Tumbrix.Forge.Art.Contests.AvatarFeatures;

namespace Tumbrix.Forge.Art.Contests;

/// <summary>The faces that players choose from: the game's balls, dressed up as animals and characters.</summary>
static class Avatars
{
    static readonly SKColor Fur = Hex(0xA8683A);
    static readonly SKColor Coal = Hex(0x3A4268);
    static readonly SKColor Snow = Hex(0xF4F7FF);
    static readonly SKColor Skin = Hex(0xFFD2A0);

    /// <summary>
    /// The position in this list is the avatar's number in its name: Fox is avatar/0 and Chick is
    /// avatar/23. Inserting, removing or reordering entries renames the ones after them, so a new
    /// head belongs at the end. Cat needs lambdas because it takes more than a pen.
    /// </summary>
    static readonly Action<Pen>[] Heads =
    [
        Fox,
        pen => Cat(pen, Yellow, isStriped: false),
        Dog,
        Panda,
        Lion,
        Frog,
        Monkey,
        Koala,
        pen => Cat(pen, Orange, isStriped: true),
        Bear,
        Rabbit,
        Penguin,
        Owl,
        Unicorn,
        Octopus,
        Pirate,
        Viking,
        Ninja,
        Wizard,
        Cow,
        Alien,
        Robot,
        Imp,
        Chick,
    ];

    /// <summary>
    /// At .94 the ball's radius of 26 becomes about 24.4, and the shift of 4 moves it down to leave
    /// more room for ears, hats and horns.
    /// </summary>
    [OnSheet("avatars", scale: 3)]
    public static IEnumerable<Shape> All() => Heads.Select((head, i) => Icon($"avatar/{i}", pen => pen.Put(head, 0, 4, .94f)));

    static void Fox(Pen pen)
    {
        PointedEars(pen, Orange);
        // The white runs out to 27, past the ball's 26, and relies on the clip for a clean edge.
        // Its notch at (0, 10) lets the orange run down to a point behind the nose.
        Ball(pen, Orange, () => pen.Fill("M-27 -2Q-8 0 0 10Q8 0 27 -2V27H-27Z", Snow));
        Eyes(pen, -5);
        Muzzle(pen, Ink);
    }

    static void Cat(Pen pen, SKColor colour, bool isStriped)
    {
        if (isStriped)
            Ears(pen, Circle(19, -21, 9), Coal, Circle(20, -22, 4));
        else
            PointedEars(pen, colour);
        Ball(pen, colour, () => pen.Fill(Oval(0, 13, 13, 10), Snow));
        // These marks are drawn after Ball and so are not clipped. The first triangle is half of
        // the forehead stripe, 4 wide, and its mirror image makes it 8.
        if (isStriped)
            pen.Mirrored(() => pen.Fill("M0 -26H4L0 -12ZM26 -5L16 0L26 2ZM25 7L16 8L22 13ZM9 -25L13 -23L7 -15Z", Ink));
        else
            pen.Mirrored(() => pen.Line("M16 6L32 3M16 10L31 13", Ink, 1.5f));
        Eyes(pen);
        Muzzle(pen, Red);
    }

    static void Dog(Pen pen)
    {
        // The patch is not mirrored, so it surrounds one eye.
        Ball(pen, Skin, () => pen.Fill(Oval(11, -5, 9, 10), Fur));
        // Unlike on most other heads the ears follow the ball, so they hang over its sides instead
        // of standing behind it.
        Ears(pen, "M12 -25Q32 -26 32 0Q32 12 24 8Q22 -12 12 -25Z", Fur);
        // The tongue must precede Muzzle, whose mouth line then crosses its top.
        pen.Body(Bar(13, 8, 9, 4), Pink, 1.2f);
        Eyes(pen);
        Muzzle(pen, Ink);
    }

    static void Panda(Pen pen)
    {
        Ears(pen, Circle(19, -21, 10), Coal);
        Ball(pen, Snow, () => pen.Mirrored(() => pen.Fill(Oval(11, -2, 8, 9.5f), Coal)));
        WideEyes(pen, -3, 4.5f, Fur);
        Muzzle(pen, Ink);
    }

    static void Lion(Pen pen)
    {
        // The mane is drawn before the pen shrinks. The face then has a radius of 26 * .8 = 20.8,
        // well inside the 27 of the mane's inner corners, which leaves a ring of mane around it.
        pen.Put(mane => mane.Body(Star(11, 34, 27).Rounded(4), Hex(0xD9541F), 2.2f), 0, -4);
        using var smaller = pen.At(0, -3, .8f);
        Ball(pen, Yellow, () => pen.Fill(Oval(0, 13, 13, 10), Cream));
        Eyes(pen);
        Muzzle(pen, Fur);
    }

    static void Frog(Pen pen)
    {
        // Ears serves here for the bumps under the eyes. The ball covers their lower parts, and
        // the eyes are added afterwards at the same centres, (13, -21) and its mirror image.
        Ears(pen, Circle(13, -21, 12), Green);
        Ball(pen, Green, () => pen.Fill(Oval(0, 26, 26, 16), Lime.Shade(.5f)));
        pen.Mirrored(() => Faces.Eye(pen, 13, -21, 8, Yellow));
        pen.Line("M-16 3Q0 17 16 3", Ink, 2.2f);
    }

    static void Monkey(Pen pen)
    {
        Ears(pen, Circle(25, -1, 8), Skin);
        // The three circles are joined into one figure for the brow and the muzzle.
        Ball(pen, Fur, () => pen.Fill(Circles((-9, -5, 11), (9, -5, 11), (0, 9, 15)), Skin));
        Eyes(pen, -5, 8);
        Smile(pen);
    }

    static void Koala(Pen pen)
    {
        Ears(pen, Circle(21, -18, 12), Grey, Circle(23, -19, 6));
        Ball(pen, Grey.Shade(.2f));
        // The eyes stand 13 from the middle to clear the tall nose, which is 6 wide to either
        // side.
        Eyes(pen, -2, 13);
        pen.Body(Oval(0, 6, 6, 9), Coal, 1);
    }

    static void Bear(Pen pen)
    {
        Ears(pen, Circle(19, -21, 9), Fur, Circle(20, -22, 4));
        Ball(pen, Fur, () => pen.Fill(Oval(0, 11, 12, 10), Skin));
        Eyes(pen, -5);
        Muzzle(pen, Ink);
    }

    static void Rabbit(Pen pen)
    {
        // The ears rise to -31 - 18 = -49. Shrinking by .86 and moving down 5 brings that to about
        // -37.
        using var lower = pen.At(0, 5, .86f);
        Ears(pen, Oval(12, -31, 8, 18), Snow, Oval(12, -33, 3.5f, 11));
        Ball(pen, Snow);
        pen.Body(Bar(13, 7, 7, 1.5f), White, 1);
        Eyes(pen);
        Muzzle(pen, Pink);
    }

    static void Penguin(Pen pen)
    {
        // The tuft starts at y -24, just inside the ball's top at -26, so the ball hides its
        // roots.
        pen.Rod("M0 -24L-4 -33M1 -24L6 -32", Coal, 2.5f, 2);
        Ball(pen, Coal, () => pen.Fill(Circles((-10, -2, 12), (10, -2, 12), (0, 14, 19)), Snow));
        Eyes(pen);
        Beak(pen);
    }

    static void Owl(Pen pen)
    {
        Ears(pen, ((Figure)"M4 -22L29 -33L24 -8Z").Rounded(3), Purple);
        Ball(pen, Purple, () => pen.Fill(Oval(0, 26, 19, 16), Cream));
        WideEyes(pen, -4, 9.5f, Yellow);
        Beak(pen);
    }

    static void Unicorn(Pen pen)
    {
        Ears(pen, ((Figure)"M12 -20L27 -30L25 -8Z").Rounded(3), Snow);
        Ball(pen, Snow, () => pen.Fill(Oval(0, 19, 18, 12), Pink.Shade(.55f)));
        // The forelock precedes the horn, which then stands in front of it.
        pen.Body("M-22 -14Q-16 -32 10 -26Q14 -12 -4 -14Q-12 -8 -22 -14Z", Pink, 1.8f);
        pen.Body(((Figure)"M-6 -20L0 -40L6 -20Z").Rounded(2), Yellow, 1.8f);
        Eyes(pen, 0, 11);
        pen.Mirrored(() => pen.Dot(6, 15, 1.7f, Ink));
    }

    static void Octopus(Pen pen)
    {
        // The head moves up to make room for the arms, which hang below the ball.
        using var higher = pen.At(0, -8, .94f);
        pen.Mirrored(() => pen.Rod("M16 14Q30 32 31 18M6 20Q8 36 17 31", Pink, 6, 2.2f));
        Ball(pen, Pink, () => pen.Fill(Circles((8, -18, 4), (17, -11, 2.5f)), Purple.Alpha(.5f)));
        Eyes(pen, 0);
        Smile(pen);
    }

    static void Pirate(Pen pen)
    {
        Ball(pen, Skin);
        pen.Body("M24 -12L33 -20L33 -4Z", Red, 1.8f);
        pen.Body("M-26 -7Q-24 -30 0 -29Q24 -30 26 -7Q0 -16 -26 -7Z", Red, 2.2f);
        pen.Fill(Circles((-12, -19, 2.2f), (1, -23, 2.2f), (13, -18, 2.2f)), White);
        // Both eyes are drawn, then the patch of radius 6.5 covers the right one, which is 3.7 by
        // 4.6 and has the same centre. Changing the eyes' height or spacing means moving the patch
        // too.
        Eyes(pen, 0);
        pen.Line("M-4 -10L25 6", Ink, 1.8f);
        pen.Dot(10, 0, 6.5f, Ink);
        Smile(pen, 10);
    }

    static void Viking(Pen pen)
    {
        Ears(pen, "M18 -20Q28 -22 27 -36Q40 -16 22 -8Z", Cream);
        Ball(pen, Skin, () => pen.Fill("M-27 0Q-14 12 0 6Q14 12 27 0V27H-27Z", Orange));
        pen.Body("M-26 -8Q-24 -29 0 -29Q24 -29 26 -8Z", Steel, 2.2f);
        // The nose guard is a strip 7 wide from y -29 to -4, laid over the helmet, whose edge is
        // at -8.
        pen.Body(Bar(-29, 7, 25, 3), Silver, 1.4f);
        Eyes(pen, 0, 11);
        pen.Line("M-6 14Q0 19 6 14", Ink, 2);
    }

    static void Ninja(Pen pen)
    {
        pen.Body("M20 -16L33 -28L32 -16L34 -6Z", Red, 1.8f);
        // The band is 56 wide, more than the ball's 52, so that the clip ends it exactly at the
        // outline.
        Ball(pen, Coal, () => pen.Fill(Bar(-18, 56, 7), Red));
        pen.Fill(Bar(-8, 40, 15, 7), Skin);
        Eyes(pen, 0);
        pen.Mirrored(() => pen.Line("M4 -4L16 -8", Ink, 2.4f));
    }

    static void Wizard(Pen pen)
    {
        using var lower = pen.At(0, 3, .92f);
        Ball(pen, Skin, () => pen.Fill("M-27 2Q-14 14 0 7Q14 14 27 2V27H-27Z", Snow));
        pen.Body("M-20 -14Q-10 -44 18 -44Q8 -32 20 -14Z", Blue, 2.2f);
        // The brim follows the cone to cover its lower edge at y -14.
        pen.Body(Oval(0, -13, 32, 6), Blue, 2.2f);
        pen.Put(star => star.Fill(Star(5, 6, 3), Yellow), 0, -27);
        Eyes(pen, 1);
        pen.Dot(0, 7, 4, Pink.Shade(.3f));
    }

    static void Cow(Pen pen)
    {
        // Horns and ears are two calls of Ears, horns first, and both go behind the ball.
        Ears(pen, "M10 -24Q18 -26 17 -36Q28 -26 19 -16Z", Yellow);
        Ears(pen, Oval(26, -11, 8, 5), Snow);
        Ball(pen, Snow, () => pen.Fill(Circles((18, -18, 11), (-26, 0, 8)), Coal));
        pen.Body(Oval(0, 14, 17, 10), Pink.Shade(.4f), 1.6f);
        pen.Mirrored(() => pen.Dot(6, 13, 2.2f, Ink));
        Eyes(pen, -4, 9);
    }

    static void Alien(Pen pen)
    {
        pen.Mirrored(() =>
        {
            pen.Rod("M10 -22L18 -32", Lime, 2, 1.8f);
            pen.Lamp(19, -33, 4.5f, Pink);
        });
        Ball(pen, Lime);
        Faces.Eye(pen, 0, -6, 11, Purple);
        Smile(pen, 11);
    }

    static void Robot(Pen pen)
    {
        pen.Rod("M0 -24V-32", Steel, 2, 1.8f);
        pen.Lamp(0, -34, 4, Red);
        // The box spans x 22 to 32. The ball hides the part up to its edge, so the ears look
        // attached.
        Ears(pen, Box(22, -8, 10, 16, 3), Red);
        Ball(pen, Silver);
        pen.Body(Bar(-12, 40, 17, 8), Navy, 1.2f);
        pen.Mirrored(() => pen.Lamp(10, -3.5f, 4.2f, Cyan));
        pen.Line("M-8 12V17M-2.7 12V18M2.7 12V18M8 12V17", Ink, 2);
    }

    static void Imp(Pen pen)
    {
        Ears(pen, "M8 -24Q20 -26 21 -38Q32 -22 20 -12Z", Cream);
        Ball(pen, Red);
        Faces.Glare(pen, 10, -3, 7, Yellow, Coal);
        Faces.Grin(pen, 13, .26f);
    }

    static void Chick(Pen pen)
    {
        // The comb's circles are joined into one figure, so one outline runs around them, and the
        // ball then covers its base.
        pen.Body(Circles((-6, -27, 5), (0, -30, 5.5f), (6, -27, 5)), Red, 2);
        Ball(pen, Yellow, () => pen.Mirrored(() => pen.Dot(17, 7, 4.5f, Orange.Alpha(.55f))));
        Eyes(pen);
        Beak(pen);
    }
}
