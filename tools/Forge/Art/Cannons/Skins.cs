/*
 * Supplies ready-made liveries that dress a cannon up through two drawing hooks. Reading a
 * property builds a new Livery and stores two of the private methods in Behind and Over; nothing
 * is drawn at that moment. The hooks run later, with a pen set to the barrel's coordinates, one
 * under the barrel and one on top of it. Symmetric parts are described for one side and repeated
 * through Mirrored.
 */
namespace Tumbrix.Forge.Art.Cannons;

/// <summary>The skins of the weapons, drawn in the barrel's coordinates.</summary>
static class Skins
{
    static readonly SKColor Dusk = Hex(0x4A3A7A);
    static readonly SKColor Shell = Hex(0xFF5F3C);

    public static Livery Champion => new(Purple, Hex(0xEEF2FF), Yellow, Purple, 5) { Behind = Crystals, Over = Crown };
    public static Livery Circus => new(Blue, White, Yellow, Red, 2) { Behind = Balloons, Over = Stripes };
    public static Livery Palm => new(Cyan, Hex(0xD9A24B), Green, Orange, 2) { Behind = Fronds, Over = Coconuts };
    public static Livery Bat => new(Dusk, Dusk, Purple, Yellow, 3) { Behind = Wings, Over = Fangs };
    public static Livery Crab => new(Hex(0xF5C77A), Shell, Cream, Cyan, 2) { Behind = Claws, Over = Grin };

    static void Crystals(Pen pen) =>
        pen.Mirrored(() =>
        {
            // The list runs from the shortest, most turned crystal to the longest, least turned
            // one, so later crystals overlap earlier ones at their shared root.
            foreach (var (turn, length) in new[] { (88f, 42f), (62, 50), (36, 62) })
            {
                using var place = pen.At(16, 30, turn: turn);
                // A length of 42 puts the shoulders at 14 - 42 = -28 and the tip at -42, so the
                // point is 14 tall whatever the length.
                pen.Body($"M0 0L-9 {14 - length}L0 {-length}L9 {14 - length}Z", Purple.Shade(.25f), 2.5f);
            }
        });

    static void Crown(Pen pen)
    {
        pen.Body(((Figure)"M-19 22L-23 -2L-10 8L0 -8L10 8L23 -2L19 22Z").Rounded(2), Yellow, 2.5f);
        pen.Lamp(0, 13, 4, Red);
    }

    static void Balloons(Pen pen)
    {
        foreach (var (x, y, colour) in new[] { (-46f, -24f, Yellow), (47, -14, Cyan), (-44, 6, Pink), (45, 16, Green) })
        {
            // The strings meet at (0, 50). Drawing the string first lets the balloon cover its
            // upper end.
            pen.Line($"M{x} {y}L0 50", Ink, 2);
            pen.Body(Oval(x, y, 12, 14), colour, 2.5f);
            pen.Gloss(Oval(x - 2, y - 6, 6, 4));
        }
    }

    static void Stripes(Pen pen)
    {
        // The clip must end with this statement: the star below is centred at y 21, beyond the
        // clip's lower edge at 13, and would be cut.
        using (pen.Inside("M-20 -14H20L25 13H-25Z"))
            pen.Line("M-16 -18L-21 16M0 -18V16M16 -18L21 16", Red, 8);
        using var place = pen.At(0, 21);
        pen.Body(Star(5, 13, 6), Red, 2.2f);
    }

    static void Fronds(Pen pen) =>
        pen.Mirrored(() =>
        {
            foreach (float turn in new[] { 38f, 4, -30 })
            {
                using var place = pen.At(12, -4, turn: turn);
                pen.Body("M0 4Q20 -24 48 2L38 0L37 8L28 2L24 10L16 4Z", Green, 2.5f);
            }
        });

    static void Coconuts(Pen pen)
    {
        foreach (var (x, y) in new[] { (-14f, 10f), (14, 10), (0, 19) })
        {
            pen.Body(Circle(x, y, 11), Hex(0x7A4524), 2.5f);
            pen.Dot(x - 3, y - 2, 1.7f, Ink);
            pen.Dot(x + 3, y - 2, 1.7f, Ink);
            pen.Dot(x, y + 3, 1.7f, Ink);
        }
    }

    static void Wings(Pen pen) =>
        pen.Mirrored(() =>
        {
            pen.Body("M10 14L52 -14Q64 8 59 32Q50 22 44 38Q34 26 26 42Q18 34 10 38Z", Purple.Shade(-.2f), 2.5f);
            pen.Line("M50 -8L44 34M50 -8L28 36", Ink.Alpha(.5f), 2);
        });

    static void Fangs(Pen pen)
    {
        // The ears come first so that the head covers their inner corners.
        pen.Mirrored(() => pen.Body("M6 2L22 -12L21 12Z", Dusk, 2.5f));
        pen.Body(Oval(0, 14, 22, 17), Dusk.Shade(.15f), 2.5f);
        pen.Mirrored(() =>
        {
            Faces.Eye(pen, 9, 10, 5.5f, Yellow);
            pen.Fill("M2 21H9L5.5 29Z", White);
        });
    }

    static void Claws(Pen pen) =>
        pen.Mirrored(() =>
        {
            pen.Rod("M26 32Q48 30 48 2", Shell, 7, 2.5f);
            // The wedge starts at y -36, above the oval's top at -12 - 19 = -31, so the cut opens
            // the claw at its edge.
            pen.Body(Oval(47, -12, 14, 19) - (Figure)"M47 -8L39 -36H55Z", Shell, 2.5f);
        });

    static void Grin(Pen pen)
    {
        pen.Body(Oval(0, 16, 35, 19), Shell, 2.5f);
        pen.Mirrored(() => Faces.Eye(pen, 14, 2, 7.5f, Blue));
        pen.Line("M-11 17Q0 26 11 17", Ink, 3);
    }
}
