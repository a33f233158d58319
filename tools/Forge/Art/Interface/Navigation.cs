/*
 * Composes the pictures of the navigation bar, the tabs for kinds of items and the pointing hand.
 * The two sheet methods pair names with drawings, some borrowed from cannons, contests and bridges
 * and the rest drawn by the methods below them. Those work around the origin and paint from back
 * to front, so a later part hides the joins of earlier ones.
 */
namespace Tumbrix.Forge.Art.Interface;

/// <summary>Pictures for the navigation bar and for the kinds of items, and the hand that points in tutorials.</summary>
static class Navigation
{
    [OnSheet("icons", scale: 3)]
    public static IEnumerable<Shape> All() =>
        [
            Icon("nav/shop", Stall),
            Icon("nav/items", pen => pen.Put(CannonLooks.Plain, 0, -2, .45f)),
            Icon("nav/map", TreasureMap),
            Icon("nav/leagues", Contests.Emblems.SmallCup),
            Icon("ui/hand", Glove) with
            {
                Zoom = 1.5f,
            },
        ];

    [OnSheet("tabs", scale: 2)]
    public static IEnumerable<Shape> KindsOfItems() =>
        [
            Icon("tab/weapons", pen => pen.Put(barrel => CannonLooks.Armed(barrel, "default-1"), 1, -3, .6f, 40)),
            Icon("tab/abilities", pen => pen.Body(((Figure)"M-4 -32H17L7 -8H24L-12 34L-4 6H-21Z").Rounded(3), Cyan.Shade(.25f), 2.6f)),
            Icon("tab/ultimates", Blast),
            Icon("tab/drones", Drone),
            Icon("tab/defences", pen => pen.Put(Bridge.Portrait, 0, 0, .48f)),
        ];

    static void Blast(Pen pen)
    {
        pen.Body(Star(9, 32, 20).Rounded(2), Pink, 2.6f);
        pen.Fill(Star(9, 22, 13).Rounded(2), Yellow);
        pen.Dot(0, 0, 8, White);
    }

    static void Drone(Pen pen)
    {
        // The arms start at x 8, inside the body that reaches x 19, so the body must be drawn
        // after them to hide their inner ends.
        pen.Mirrored(() =>
        {
            pen.Rod("M8 2L21 -4V-16", Steel, 4, 2.4f);
            pen.Body(Oval(20, -18, 13, 3.5f), White, 2.2f);
        });
        pen.Body(Bar(-6, 38, 30, 14), Orange, 2.6f);
        pen.Lamp(0, 8, 7, Cyan);
    }

    static void Stall(Pen pen)
    {
        pen.Body(Bar(-8, 50, 36, 3), Cream, 2.5f);
        pen.Body(Box(-18, 6, 14, 22, 2), Wood, 2);
        pen.Body(Box(3, 6, 16, 13, 2), Cyan, 2);
        // Five circles sit at x -24.8 to 24.8. Their diameter of 12.6 is slightly more than the
        // step of 12.4, so the scallops touch without gaps, and joining them to the roof gives one
        // outline.
        var awning = (Figure)"M-23 -28H23L31 -8H-31Z" + Circles([.. Enumerable.Range(-2, 5).Select(i => (i * 12.4f, -7.5f, 6.3f))]);
        pen.Body(awning, Red, 2.5f);
        // The pale stripes run down to y 2, past the hem, and the clip trims them to the scallops.
        // Mirroring leaves a red stripe in the middle, 9.2 wide at the top.
        using var inside = pen.Inside(awning);
        pen.Mirrored(() => pen.Fade("M4.6 -28H13.8L18.6 -8V2H6.2V-8Z", White, Silver.Shade(.4f)));
    }

    static void TreasureMap(Pen pen)
    {
        pen.Body("M-30 -18L-10 -25L10 -18L30 -25V21L10 28L-10 21L-30 28Z", Hex(0xFFE2A0), 2.5f);
        // Shades the middle of the three folds, using the same corners as the sheet above.
        pen.Fill("M-10 -25L10 -18V28L-10 21Z", Wood.Alpha(.22f));
        pen.Fill(Circles((-19, -6, 7), (-12, -11, 6), (19, 14, 6)), Green);
        // The dots lead from the lower left towards the cross.
        pen.Fill(Circles((-22, 17, 2), (-15, 13, 2), (-8, 11, 2), (-1, 11, 2), (5, 7, 2), (9, 1, 2)), Wood.Shade(-.4f));
        pen.Rod("M11 -14L22 -3M22 -14L11 -3", Red, 4, 1.5f);
    }

    static void Glove(Pen pen)
    {
        // The fingers are joined to the fist as one figure, so no outline is drawn where they
        // overlap. The creases that part them are added afterwards as thin lines.
        var fist = Box(-13, -2, 39, 28, 12) + Box(-3, -10, 11, 22, 5.5f) + Box(6, -7, 11, 22, 5.5f) + Box(15, -3, 11, 20, 5.5f);
        pen.Body(fist + Box(-14, -33, 12, 46, 6) + "M-10 8Q-20 -6 -26 1Q-28 6 -8 24Z", White, 2.2f);
        pen.Line("M-2.5 -6V2M7 -4V3M16 -1V5", Ink.Alpha(.7f), 1.5f);
        pen.Body(Box(-10, 24, 32, 9, 4), Yellow, 2.2f);
    }
}
