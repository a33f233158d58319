namespace Tumbrix.Forge.Art.Interface;

/// <summary>The pictures of the navigation bar that no icon set has, and the hand that shows the way.</summary>
static class Navigation
{
    [OnSheet("icons", scale: 3)]
    public static IEnumerable<Shape> All() =>
        [
            Icon("nav/shop", Stall),
            Icon("nav/items", pen => pen.Put(CannonLooks.Plain, 0, -2, .45f)),
            Icon("nav/map", TreasureMap),
            Icon("ui/hand", Glove) with
            {
                Zoom = 1.5f,
            },
        ];

    static void Stall(Pen pen)
    {
        pen.Body(Bar(-8, 50, 36, 3), Cream, 2.5f);
        pen.Body(Box(-18, 6, 14, 22, 2), Wood, 2);
        pen.Body(Box(3, 6, 16, 13, 2), Cyan, 2);
        var awning = (Figure)"M-23 -28H23L31 -8H-31Z" + Circles([.. Enumerable.Range(-2, 5).Select(i => (i * 12.4f, -7.5f, 6.3f))]);
        pen.Body(awning, Red, 2.5f);
        using var inside = pen.Inside(awning);
        pen.Mirrored(() => pen.Fade("M4.6 -28H13.8L18.6 -8V2H6.2V-8Z", White, Silver.Shade(.4f)));
    }

    static void TreasureMap(Pen pen)
    {
        pen.Body("M-30 -18L-10 -25L10 -18L30 -25V21L10 28L-10 21L-30 28Z", Hex(0xFFE2A0), 2.5f);
        pen.Fill("M-10 -25L10 -18V28L-10 21Z", Wood.Alpha(.22f));
        pen.Fill(Circles((-19, -6, 7), (-12, -11, 6), (19, 14, 6)), Green);
        pen.Fill(Circles((-22, 17, 2), (-15, 13, 2), (-8, 11, 2), (-1, 11, 2), (5, 7, 2), (9, 1, 2)), Wood.Shade(-.4f));
        pen.Rod("M11 -14L22 -3M22 -14L11 -3", Red, 4, 1.5f);
    }

    static void Glove(Pen pen)
    {
        var fist = Box(-13, -2, 39, 28, 12) + Box(-3, -10, 11, 22, 5.5f) + Box(6, -7, 11, 22, 5.5f) + Box(15, -3, 11, 20, 5.5f);
        pen.Body(fist + Box(-14, -33, 12, 46, 6) + "M-10 8Q-20 -6 -26 1Q-28 6 -8 24Z", White, 2.2f);
        pen.Line("M-2.5 -6V2M7 -4V3M16 -1V5", Ink.Alpha(.7f), 1.5f);
        pen.Body(Box(-10, 24, 32, 9, 4), Yellow, 2.2f);
    }
}
