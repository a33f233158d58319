/*
 * Supplies drawing actions that the booster and perk pictures place, scale and turn through the
 * pen. Since they are drawn around the origin, a caller can turn or mirror them about their
 * middle. Layers go from back to front, and many motifs repeat one outline at smaller sizes to get
 * borders and cores. The cannon is the exception: it is looked up by name among the weapon
 * portraits when asked for, and a name without a match throws.
 */
namespace Tumbrix.Forge.Art.Perks;

/// <summary>The things that the pictures of perks and boosters are made of, each around the origin.</summary>
static class Motifs
{
    static readonly Figure Blaze =
        "M2 -52Q8 -32 22 -22Q26 -27 26 -34Q42 -14 40 12A40 38 0 0 1 -40 12Q-42 -8 -28 -26Q-26 -16 -19 -13Q-20 -36 2 -52Z";

    public static void Fire(Pen pen) => Fire(pen, Red, Orange, Yellow);

    public static void Fire(Pen pen, SKColor rim, SKColor middle, SKColor heart)
    {
        pen.Body(Blaze, rim);
        // The smaller flames are moved down so that the bases stay close: the bottom at 50 lands
        // at 48 here and at 47 for the heart, while the tips sink from -52 to about -25 and 4.
        using (pen.At(0, 12, .72f))
            pen.Fade(Blaze, middle, middle.Shade(.25f));
        using (pen.At(0, 26, .42f))
            pen.Fade(Blaze, heart, White);
    }

    public static void Snowflake(Pen pen)
    {
        Figure arm = "M0 0V-42M-12 -36L0 -25L12 -36";
        // Each layer goes round all six arms before the next begins. Finishing one arm at a time
        // would let the dark edge of the next arm cut across it near the centre.
        pen.Around(6, () => pen.Line(arm, Ink, 14));
        pen.Around(6, () => pen.Line(arm, Ice, 8));
        pen.Around(6, () => pen.Line("M0 -8V-40", White, 3));
        pen.Body(Regular(6, 13), White, 2.4f);
    }

    public static void Icicle(Pen pen)
    {
        Figure blade = "M0 -44L14 12L0 36L-14 12Z";
        pen.Line(blade, Ink, 6);
        pen.Fade(blade, White, Ice);
        // Repaints the right half darker, which gives the blade a ridge down the middle.
        pen.Fade("M0 -44L14 12L0 36Z", Ice, Cyan);
    }

    public static void IceBlock(Pen pen)
    {
        var block = ((Figure)"M-34 -40L26 -44L43 -26L41 36L-24 44L-43 28Z").Rounded(6);
        pen.Body(block, Cyan.Shade(.35f));
        pen.Put(ball => Balls.Glossy(ball, Red), 0, 1, .56f);
        // The see-through second coat goes over the ball, so the ball looks frozen inside the
        // block.
        pen.Fade(block, White.Alpha(.55f), Ice.Alpha(.25f));
        pen.Line("M-33 -8L-12 -33M-34 8L-29 2M22 34L34 20", White, 4);
    }

    public static void Bolt(Pen pen) => pen.Body(((Figure)"M-4 -32H17L7 -8H24L-12 34L-4 6H-21Z").Rounded(3), Yellow, 2.8f);

    public static void Bullet(Pen pen, SKColor colour)
    {
        // The tip points up at turn 0, so a caller's turn is the direction of flight, clockwise
        // from up.
        Figure shell = "M0 -46Q20 -30 20 -4V32H-20V-4Q-20 -30 0 -46Z";
        pen.Tube(shell, colour);
        pen.Tube(Bar(8, 40, 8), colour.Shade(-.3f), 1.6f);
        pen.Tube(Bar(30, 46, 13, 4), Bronze);
        pen.Line("M-9 -20Q-11 -10 -11 0", White.Alpha(.9f), 4.5f);
    }

    public static void Blast(Pen pen, SKColor rim)
    {
        pen.Body(Star(9, 56, 34, .15f).Rounded(2), rim);
        pen.Fade(Star(9, 40, 24, .15f), Yellow, Orange);
        pen.Fade(Star(9, 22, 14), White, Cream);
    }

    public static void Target(Pen pen)
    {
        pen.Body(Circle(0, 0, 44), Red);
        pen.Fade(Circle(0, 0, 33), White, Silver);
        pen.Fade(Circle(0, 0, 22), Red, Red.Shade(-.2f));
        pen.Dot(0, 0, 11, White);
    }

    public static void Shield(Pen pen)
    {
        var face = ((Figure)"M-1 -50Q18 -38 42 -38Q46 28 -1 54Z").Symmetric();
        pen.Body(face, Silver);
        using (pen.At(0, 0, .78f))
            pen.Body(face, Blue, 2);
        pen.Body(Star(5, 21, 10).Rounded(2), Yellow, 2.2f);
    }

    public static void Spikes(Pen pen, SKColor colour, float height)
    {
        // The middle spike comes last to stand in front. It has the full height and the others
        // three quarters: 50 gives 50 and 37.5.
        foreach (float x in new[] { -34f, 34, 0 })
            pen.Put(spike => spike.Tube(Polygon([new(0, x == 0 ? -height : -height * .75f), new(17, 0), new(-17, 0)]), colour), x, 0);
        // Drawn after the spikes to cover their feet.
        pen.Body(Bar(-2, 112, 15, 5), Navy);
    }

    /// <summary>The whole cannon of a weapon, about 150 wide and high.</summary>
    public static Action<Pen> Cannon(string weapon) => CannonLooks.Portraits().First(look => look.Name == $"cannon/{weapon}-1").Centre();

    public static void More(Pen pen) => pen.Body((Bar(-19, 14, 38, 3) + Bar(-7, 38, 14, 3)).Rounded(2), Green);

    public static void Up(Pen pen) => pen.Body(((Figure)"M0 -23L20 0H9V20H-9V0H-20Z").Rounded(3), Green);

    public static void Faster(Pen pen)
    {
        // The left arrow goes first; the right one overlaps its point.
        foreach (float x in new[] { -10f, 9 })
            pen.Put(arrow => arrow.Body(((Figure)"M-11 -17H0L13 0L0 17H-11L0 0Z").Rounded(2), Green, 2.6f), x, 0);
    }

    public static void Watch(Pen pen)
    {
        pen.Body(Bar(-27, 12, 8, 2), Yellow, 2.2f);
        pen.Body(Circle(0, 0, 20), Yellow);
        pen.Dot(0, 0, 15, White);
        // The green slice covers a third of the dial, from twelve to four o'clock, and the hands
        // below lie along its two edges.
        pen.Fill("M0 0V-15A15 15 0 0 1 13 7.5Z", Green);
        pen.Line("M0 -11V0L9 5", Ink, 3.2f);
    }

    public static void Crown(Pen pen)
    {
        pen.Body(((Figure)"M-20 14L-25 -12L-11 -2L0 -19L11 -2L25 -12L20 14Z").Rounded(2), Yellow, 2.6f);
        pen.Lamp(0, 5, 4, Red);
    }

    /// <summary>
    /// A shape draws from its top left corner, so moving it back by half its size puts its middle
    /// on the origin: 150 wide moves 75 left.
    /// </summary>
    static Action<Pen> Centre(this Shape shape) => pen => pen.Put(shape.Draw, -shape.Width / 2, -shape.Height / 2);
}
