/*
 * Draws four more chests on the base of ChestDesign, with the seam between lid and box at y = 0.
 * The dragon's chest heaps coins, and the other three fill their boxes with crystals. Paint order
 * does the work of depth: spikes and wings go behind the body, while the snake's coil and the
 * locks go in front. Scaly and Jelly draw surfaces that a lid and its box share, so both halves
 * change together.
 */
namespace Tumbrix.Forge.Art.Treasure;

/// <summary>The dragons' chest. It has scales, wings and a crest, and its lock is an eye.</summary>
sealed class DragonChest() : ChestDesign("dragon", Hex(0xF0632E), Yellow)
{
    protected override Figure LidOutline => "M-46 0Q-56 -60 0 -66Q56 -60 46 0Z";

    public override void Lid(Pen pen)
    {
        // The spikes stand on y = -38, below the lid's top at -45. The scaly lid is painted over
        // them and hides their feet.
        pen.Mirrored(() => pen.Body(((Figure)"M12 -38L32 -58L36 -26Z").Rounded(2), Cream, 2.4f));
        pen.Body(((Figure)"M-12 -38L0 -66L12 -38Z").Rounded(2), Cream, 2.4f);
        Scaly(pen, "M-48 0Q-50 -44 0 -45Q50 -44 48 0Z", -38);
        pen.Gloss(Oval(0, -35, 24, 6), .5f);
    }

    public override void Box(Pen pen)
    {
        pen.Mirrored(() =>
        {
            // The wing's root at x = 40 lies inside the box, which is painted next and covers it.
            pen.Body("M40 8Q50 -14 64 -19Q73 0 71 24Q64 16 61 32Q54 24 44 38Z", Hex(0xB0284E), 2.6f);
            pen.Line("M64 -16L61 28M64 -16L48 32", Hex(0x6A1840), 1.6f);
        });
        Scaly(pen, ((Figure)"M-47 0H47L43 48H-43Z").Rounded(8), 8);
        pen.Mirrored(() =>
        {
            // Three claws on each side start at y = 43, on the box, and reach 55, just below its
            // edge at 48, so the chest stands on them.
            foreach (float x in new[] { 24f, 33, 42 })
                pen.Body($"M{x - 5} 43Q{x} 38 {x + 5} 43L{x + 1} 55Z", Cream, 2);
        });
        Rail(pen, 104);
        // The eye is painted after the rail and laps over it, with a slit pupil and a small white
        // glint on top.
        pen.Body("M-22 8Q0 -16 22 8Q0 32 -22 8Z", Hex(0xB8F04A));
        pen.Fill(Oval(0, 8, 3.5f, 10), Ink);
        pen.Dot(-7, 4, 2.4f, White);
    }

    public override void Loot(Pen pen) => Heap(pen, Currencies.Coin);

    /// <summary>
    /// Fills the body with four rows of arcs, 10 units apart and starting at y = top. For the box,
    /// with top 8, they lie at 8, 18, 28 and 38. Odd rows start 8 further right, half of the step
    /// of 16, so the scales interlock. The arcs run past the body's sides and the clip cuts them
    /// off. A body much taller than these would have a bare lower part.
    /// </summary>
    void Scaly(Pen pen, Figure body, int top)
    {
        pen.Body(body, Boards);
        using var inside = pen.Inside(body);
        for (int row = 0; row < 4; row++)
        for (int x = -56 + row % 2 * 8; x < 50; x += 16)
            pen.Line($"M{x} {top + row * 10}q8 13 16 0", Boards.Shade(-.55f).Alpha(.55f), 1.7f);
    }
}

/// <summary>A temple's chest. A cobra is wound round the chest and rears over the lock.</summary>
sealed class SnakeChest() : ChestDesign("snake", Hex(0x8A4CC8), Yellow)
{
    /// <summary>
    /// The hood, the head and both pieces of the coil take their shades from this colour, so they
    /// look like one animal.
    /// </summary>
    static readonly SKColor Scales = Hex(0x46C040);

    protected override Figure LidOutline => ((Figure)"M-54 0L-44 -58H44L54 0Z").Rounded(8);

    public override void Lid(Pen pen)
    {
        pen.Body(((Figure)"M-56 0L-46 -36H46L56 0Z").Rounded(7), Boards.Shade(.1f));
        pen.Mirrored(() => pen.Body("M33 -36H43L51 0H40Z", Bands, 2));
        // The snake is built from back to front: hood, belly, tongue, fangs, head. The head comes
        // late because its lower edge at y = -31 has to cover the upper ends of the tongue at -32
        // and of the fangs at -34 and -36.
        pen.Body("M-9 0Q-31 -20 -29 -41Q-25 -64 0 -64Q25 -64 29 -41Q31 -20 9 0Z", Scales.Shade(-.2f), 2.6f);
        pen.Body("M-7 0Q-15 -20 -12 -38H12Q15 -20 7 0Z", Cream, 1.8f);
        pen.Line("M-11 -17H11M-9 -9H9", Orange, 1.6f);
        pen.Line("M0 -32V-22L-4 -17M0 -22L4 -17", Red, 2.6f);
        pen.Mirrored(() => pen.Body("M4 -34L7.5 -24L10 -36Z", White, 1.4f));
        pen.Body("M0 -60Q19 -60 19 -46Q16 -31 0 -31Q-16 -31 -19 -46Q-19 -60 0 -60Z", Scales.Shade(.15f), 2.2f);
        pen.Mirrored(() =>
        {
            pen.Body("M3 -46L16 -53Q17 -42 10 -42Q5 -42 3 -46Z", Yellow, 1.6f);
            pen.Fill(Oval(10, -46, 1.5f, 3.4f), Ink);
            pen.Dot(3, -36, 1.1f, Ink);
        });
    }

    public override void Box(Pen pen)
    {
        // This darker piece of the coil comes before the boards and slips behind them. The long
        // piece below comes after them, so the snake seems to go round the chest.
        pen.Body("M-48 8Q-66 9 -64 23L-48 30Z", Scales.Shade(-.35f), 2.6f);
        Planks(pen, ((Figure)"M-54 0H54L50 53H-50Z").Rounded(5), 22, 38);
        pen.Mirrored(() => pen.Body("M39 4H50L47 52H37Z", Bands, 2));
        pen.Body(
            "M-63 17Q-40 32 0 33Q40 36 54 33Q63 29 62 19Q61 9 70 2Q68 12 70 21Q72 44 48 48Q-16 52 -52 35Q-67 28 -63 17Z",
            Scales,
            2.6f
        );
        // The points follow the middle of the coil. Each path starts at its left corner, hence x -
        // 5, and gives a diamond 10 wide and 7 high. If the coil is reshaped, these points must
        // follow.
        foreach (var (x, y) in new[] { (-46, 31), (-25, 37), (-2, 40), (21, 42), (43, 41) })
            pen.Fill($"M{x - 5} {y}l5 -3.5l5 3.5l-5 3.5Z", Yellow);
        Rail(pen, 118);
        pen.Body("M-14 -6H14V11Q14 22 0 27Q-14 22 -14 11Z", Bands.Shade(.15f));
        pen.Fill(Circle(0, 7, 4.5f) + Bar(7, 4, 11, 2), Ink);
    }

    public override void Loot(Pen pen) => Crystals(pen, Green, Yellow, Cyan);
}

/// <summary>A chest made of jelly blocks.</summary>
sealed class BlocksChest() : ChestDesign("blocks", Cyan, Purple)
{
    protected override Figure LidOutline => ((Figure)"M-52 0V-40H-26V-64H26V-40H52V0Z").Rounded(8);

    public override void Lid(Pen pen)
    {
        // The top block comes first and ends at y = -28, while the lower two begin at -30, so they
        // overlap it by 2 and no gap opens.
        Jelly(pen, -24, -56, 48, 28, Pink);
        Jelly(pen, -54, -30, 54, 30, Orange);
        Jelly(pen, 0, -30, 54, 30, Green);
    }

    public override void Box(Pen pen)
    {
        // The blocks are 38 wide but stand 36 apart, so neighbours overlap by 2. The middle one is
        // painted last and lies over both sides.
        Jelly(pen, -55, 0, 38, 53, Cyan);
        Jelly(pen, 17, 0, 38, 53, Cyan);
        Jelly(pen, -19, 0, 38, 53, Purple);
        Rail(pen, 118);
        pen.Body(Bar(-8, 28, 30, 7), Yellow);
        pen.Fill(Circle(0, 4, 4.5f) + Bar(4, 4, 12, 2), Ink);
    }

    public override void Loot(Pen pen) => Crystals(pen, Cyan, Orange, Pink, Green);

    /// <summary>
    /// The shine is inset by 6 on each side, so a block must be wider than 12. A width of 38 leaves
    /// a shine of 26.
    /// </summary>
    static void Jelly(Pen pen, float x, float y, float width, float height, SKColor colour)
    {
        pen.Body(Figure.Box(x, y, width, height, 9), colour);
        pen.Gloss(Figure.Box(x + 6, y + 5, width - 12, 9, 4), .7f);
    }
}

/// <summary>A piece of the bridge: battlements above, and lava under its arch.</summary>
sealed class BridgeChest() : ChestDesign("bridge", Hex(0xB4AECC), Hex(0x6E6C96))
{
    protected override Figure LidOutline => ((Figure)"M-54 0V-62H-30V-50H-12V-62H12V-50H30V-62H54V0Z").Rounded(4);

    public override void Lid(Pen pen)
    {
        Planks(pen, ((Figure)"M-57 0V-48H-32V-34H-13V-48H13V-34H32V-48H57V0Z").Rounded(4), -22);
        // The joints above the seam at y = -22 stand at x = 22 on each side, and those below it at
        // 0 and 40, so the stones are staggered as in a wall.
        pen.Line("M-22 -33V-22M22 -33V-22M-40 -21V-4M0 -21V-4M40 -21V-4", Bands, 1.8f);
    }

    public override void Box(Pen pen)
    {
        Planks(pen, Bar(0, 108, 54, 5), 22, 38);
        pen.Mirrored(() => pen.Line("M36 6V22M43 23V38M36 39V52", Bands, 1.8f));
        Figure arch = "M-25 53V38Q-25 15 0 15Q25 15 25 38V53Z";
        pen.Line(arch, Ink, 5);
        // The arch covers the inner half of its ink line. The lava after it keeps to the arch's
        // sides at x = 25 and its floor at y = 53, so it needs no clip.
        pen.Fade(arch, Hex(0x7A1E3A), Orange);
        pen.Fade("M-25 53V42Q-12 34 0 41Q12 47 25 39V53Z", Cream, Yellow, Orange);
        Rail(pen, 122);
        // The keystone comes last, because it spans y = -8 to 18 and so lies over both the rail
        // and the top of the arch at 15.
        pen.Body(((Figure)"M-12 -8H12L8 18H-8Z").Rounded(3), Yellow);
    }

    public override void Loot(Pen pen) => Crystals(pen, Orange, Yellow, Red);
}
