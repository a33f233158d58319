/*
 * Draws a robot whose head and chest cover the lower part of a tier-1 cannon barrel, once alone
 * and once with mirrored wheels in front.
 */
namespace Tumbrix.Forge.Art.Arsenal;

/// <summary>A tin robot on two wheels that can replace the cannon. It carries the barrel on its head.</summary>
static class Duvaz
{
    static readonly SKColor Tin = Hex(0x2FC4B0);

    [OnSheet("cannons", scale: 2)]
    public static IEnumerable<Shape> All() => [Centred("duvaz/body", 130, 140, Body), Centred("duvaz/whole", 130, 160, Whole)];

    static void Whole(Pen pen)
    {
        // Moving the body up by 8 makes room for the wheels: it then starts near y = -71, and they
        // end near 75.
        pen.Put(Body, 0, -8);
        pen.Mirrored(() => pen.Put(wheel => Chassis.Wheel(wheel, Livery.Of(Orange, 2)), 28, 57, .75f));
    }

    static void Body(Pen pen)
    {
        pen.Put(barrel => Barrels.Cannon(barrel, Livery.Of(Red, 1)), 0, -32, .66f);
        pen.Mirrored(() =>
        {
            pen.Rod("M30 42Q54 44 54 24", Steel, 6, 2.5f);
            // The box cuts the upper half of the disc open, which leaves a claw.
            pen.Body(Circle(54, 17, 8) - Box(51, 6, 6, 11), Orange, 2.5f);
        });
        pen.Body(Bar(30, 58, 34, 10), Orange);
        pen.Body(Bar(-18, 80, 54, 16), Tin);
        pen.Body(Bar(-8, 62, 34, 12), Navy.Shade(-.4f), 1.5f);
        pen.Mirrored(() => pen.Fill(Box(9, -2, 11, 14, 5), Lime));
        pen.Line("M-8 17Q0 23 8 17", Lime, 3);
        pen.Lamp(0, 49, 5, Yellow);
    }
}
