/*
 * Puts a chest together from parts that the derived designs draw: Lid, Box, Loot and the outline
 * of the open lid. Closed and Open fix the order in which those parts are painted, and that order
 * decides what hides what. The parts share one origin on the seam, with the lid at negative y and
 * the box below. Heap, Crystals, Planks and Rail are building blocks for the designs.
 */
namespace Tumbrix.Forge.Art.Treasure;

/// <summary>One kind of chest. Players must recognise each kind by its outline alone.</summary>
abstract class ChestDesign(string name, SKColor boards, SKColor bands)
{
    public string Name => name;

    protected SKColor Boards => boards;
    protected SKColor Bands => bands;

    /// <summary>The outline of the lid when it is thrown back.</summary>
    protected abstract Figure LidOutline { get; }

    /// <summary>
    /// The turn follows from the place: a piece at x = 20 would turn by 34, and the middle ones
    /// stay upright, so the pile seems to fan out.
    /// </summary>
    public static void Heap(Pen pen, Action<Pen> treasure)
    {
        foreach (var (x, y) in new[] { (-2f, -28f), (-20, -19), (19, -20), (-36, -8), (36, -8), (0, -13), (-18, -5), (19, -5) })
            pen.Put(treasure, x, y, .42f, x * 1.7f);
    }

    public abstract void Lid(Pen pen);

    public abstract void Box(Pen pen);

    public abstract void Loot(Pen pen);

    public virtual void OpenLid(Pen pen)
    {
        // The full outline in the band colour stays visible as a frame round the same outline at
        // .82, which is darkened and lit by a clipped glow.
        pen.Body(LidOutline, bands);
        using (pen.At(0, -1, .82f))
        {
            pen.Line(LidOutline, Ink, 4);
            pen.Fade(LidOutline, boards.Shade(-.7f), boards.Shade(-.3f));
            using var inside = pen.Inside(LidOutline);
            pen.Glow(0, 0, 72, Hex(0xFFF0A0));
        }
    }

    public void Closed(Pen pen)
    {
        Lid(pen);
        Box(pen);
    }

    /// <summary>
    /// The box comes after the loot and hides its lower part, so the treasure seems to lie inside.
    /// </summary>
    public void Open(Pen pen, Action<Pen> loot)
    {
        OpenLid(pen);
        loot(pen);
        Box(pen);
        pen.Twinkle(-30, -38, 8);
        pen.Twinkle(32, -33, 6);
    }

    /// <summary>
    /// Needs at least one colour. Colours repeat in the order of the places, so with three of them
    /// the fourth crystal has the first colour again.
    /// </summary>
    protected static void Crystals(Pen pen, params SKColor[] colours)
    {
        (float X, float Y, float Size)[] places =
        [
            (0, -23, .62f),
            (-22, -15, .52f),
            (23, -15, .52f),
            (-37, -6, .38f),
            (38, -6, .38f),
            (-9, -5, .42f),
            (11, -4, .4f),
        ];
        foreach (var (index, (x, y, size)) in places.Index())
            pen.Put(it => Currencies.Crystal(it, colours[index % colours.Length]), x, y, size, x);
    }

    protected void Planks(Pen pen, Figure body, params float[] heights)
    {
        pen.Body(body, boards.Shade(-.06f));
        using var inside = pen.Inside(body);
        foreach (float y in heights)
            pen.Fill(Bar(y, 160, 1.8f), boards.Shade(-.6f).Alpha(.5f));
    }

    protected void Rail(Pen pen, float width) => pen.Body(Bar(-4, width, 11, 5), bands);
}
