/*
 * Builds a small figure from a body and a foot, which the sheet holds as separate pieces and as a
 * whole. Whole puts the mirrored feet down first, so the coat overlaps their tops by about 4
 * units. Body layers arms, coat, barrel, head and hands, and the hands must come last to lie in
 * front of barrel and helmet.
 */
namespace Tumbrix.Forge.Art.Creatures;

/// <summary>A little gunner who can replace the cannon. Both hands steady the barrel on the helmet.</summary>
static class Hero
{
    static readonly SKColor Skin = Hex(0xFFC79A);

    [OnSheet("hero", scale: 2)]
    public static IEnumerable<Shape> All() =>
        [Centred("hero/body", 120, 146, Body), Centred("hero/foot", 44, 28, Foot), Centred("hero/whole", 120, 160, Whole)];

    static void Whole(Pen pen)
    {
        pen.Mirrored(() => pen.Put(Foot, 22, 65));
        pen.Put(Body, 0, -8);
    }

    static void Body(Pen pen)
    {
        pen.Mirrored(() => pen.Rod("M22 42Q54 34 48 2Q45 -12 36 -20", Blue, 13));
        Coat(pen);
        pen.Put(barrel => Barrels.Cannon(barrel, Livery.Of(Red, 1)), 0, -34, .66f);
        Head(pen);
        pen.Mirrored(() => pen.Body(Circles((31, -23, 9.5f), (24, -18, 4.5f)), White, 2.5f));
    }

    static void Coat(Pen pen)
    {
        Figure coat = "M-24 28H24Q36 46 32 60Q31 67 22 67H-22Q-31 67 -32 60Q-36 46 -24 28Z";
        pen.Body(coat, Blue);
        // The bar is 80 wide, more than the coat, so the clip trims it to the coat's sides.
        using (pen.Inside(coat))
            pen.Body(Bar(52, 80, 8), Wood, 1.5f);
        pen.Body(Bar(50, 14, 12, 3), Yellow, 1.8f);
    }

    static void Head(Pen pen)
    {
        pen.Body(Oval(0, 13, 31, 27), Skin);
        pen.Mirrored(() =>
        {
            pen.Glow(21, 22, 8, Red.Alpha(.45f));
            pen.Fill(Oval(12, 11, 3.8f, 5.2f), Ink);
            pen.Line("M6 5L19 1.5", Ink, 3);
        });
        // Both glints sit 1 unit left of the eyes at x = -12 and 12. Mirrored would put them on
        // opposite sides, so they are drawn one by one.
        pen.Dot(-13, 9, 1.4f, White);
        pen.Dot(11, 9, 1.4f, White);
        pen.Fill("M-7 28H7Q6 36 0 36T-7 28Z", Hex(0x5A1438));
        pen.Mirrored(() => pen.Body("M0 21Q9 18 14 23Q18 25 22 21Q21 32 10 30Q3 29 0 26Z", Orange, 1.6f));
        pen.Body(Oval(0, 19, 5.5f, 4.5f), Skin.Shade(-.08f), 1.5f);
        pen.Body("M-33 -4Q-32 -28 0 -28T33 -4Z", Red);
        pen.Body(Bar(-9, 74, 8, 4), Yellow, 2.5f);
    }

    static void Foot(Pen pen)
    {
        pen.Body("M-15 8V-4Q-15 -10 -8 -10H2Q17 -8 17 8Z", Wood.Shade(-.15f));
        pen.Body(Box(-16, 6, 34, 5, 2), Navy, 2);
    }
}
