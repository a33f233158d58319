/*
 * Builds the drone sprites from a table of name, colour and tool, plus a loose rotor. All turns
 * each row of Kinds into a shape, and Drone paints the shared hull around the tool it is handed. A
 * new kind needs just a row and a method that draws its tool downwards from its own origin.
 */
namespace Tumbrix.Forge.Art.Play;

/// <summary>The helpers that fly above the cannon: one hull, told apart by colour and by the tool that hangs below.</summary>
static class Drones
{
    static readonly (string Name, SKColor Colour, Action<Pen> Tool)[] Kinds =
    [
        ("miner", Orange, MineHatch),
        ("twins", Cyan, Coil),
        ("merger", Purple, Magnet),
        ("catcher", Green, Claw),
        ("stunner", Yellow, Prongs),
    ];

    [OnSheet("drones", scale: 2)]
    public static IEnumerable<Shape> All()
    {
        foreach (var (name, colour, tool) in Kinds)
            yield return Centred($"drone/{name}", 130, 110, pen => Drone(pen, colour, tool));
        yield return Centred("drone/rotor", 48, 12, Rotor);
    }

    static void Drone(Pen pen, SKColor colour, Action<Pen> tool)
    {
        // Tool and arms are painted before the hull, which hides where they join. The hull ends at
        // y = 21, so a tool's origin at 20 sits right on its lower edge. That leaves 55 - 20 = 35
        // units below it in the picture.
        pen.Put(tool, 0, 20);
        pen.Mirrored(() =>
        {
            pen.Rod("M22 -8L41 -14V-30", Steel, 4, 2.5f);
            pen.Tube(Box(33, -26, 16, 18, 6), colour, 2.5f);
            pen.Put(Rotor, 41, -33);
        });
        pen.Body(Oval(0, -5, 30, 26), colour);
        pen.Gloss(Oval(0, -21, 17, 7));
        pen.Body(Bar(-14, 42, 22, 11), Navy.Shade(-.4f), 1.5f);
        pen.Mirrored(() => pen.Fill(Box(5, -9, 7, 12, 3.5f), Ice));
    }

    static void Rotor(Pen pen)
    {
        pen.Fill(Oval(0, 0, 23, 5), White.Alpha(.6f));
        pen.Rod("M-17 0H17", Silver, 2, 1.5f);
        pen.Dot(0, 0, 3.5f, Ink);
    }

    static void MineHatch(Pen pen)
    {
        using var place = pen.At(0, 14);
        pen.Body(Star(8, 17, 10), Silver, 2);
        pen.Body(Circle(0, 0, 10), Navy, 2);
        pen.Lamp(0, 1, 4, Red);
    }

    static void Coil(Pen pen)
    {
        pen.Tube(Bar(0, 22, 6, 3), Bronze, 2);
        pen.Tube(Bar(8, 16, 6, 3), Bronze, 2);
        pen.Lamp(0, 23, 7.5f, Cyan);
    }

    static void Magnet(Pen pen)
    {
        pen.Rod("M-12 24V16A12 12 0 0 1 12 16V24", Red, 8, 2.5f);
        pen.Mirrored(() => pen.Body(Box(8, 23, 8, 7, 1), Silver, 2));
    }

    static void Claw(Pen pen)
    {
        // Both halves start at the same point on the axis, and the lamp covers the joint.
        pen.Mirrored(() => pen.Rod("M0 6L15 16L8 29", Silver, 4, 2.5f));
        pen.Lamp(0, 6, 5, Yellow);
    }

    static void Prongs(Pen pen) => pen.Body("M-3 0H10L4 11H12L-6 31L-2 17H-10Z", Ice, 2.2f);
}
