/*
 * Draws the pictures for offers and sponsors out of figures and pens. The two lists pair a name
 * with a drawing method, and Hero and Sign add the size and the name prefix. Scene methods such as
 * InRiches, Starter and Stairway place smaller drawings, built round their own origin, with
 * Pen.Put. Later strokes cover earlier ones, so the order of calls inside a method decides what
 * stands in front.
 */
namespace Tumbrix.Forge.Art.Treasure;

/// <summary>The large pictures of the offers, and smaller ones for buttons and lists.</summary>
static class OfferArt
{
    /// <summary>
    /// The seal calls Centred itself, because its star needs a square larger than the one Sign
    /// gives, and no zoom as in Hero.
    /// </summary>
    [OnSheet("offers", scale: 2)]
    public static IEnumerable<Shape> All() =>
        [
            Hero("starter", Starter),
            Hero("daily", pen => InRiches(pen, Sack, Currencies.Diamond)),
            Hero("pedestal", Pedestal),
            Hero("power", pen => InRiches(pen, Potion, Currencies.Coin)),
            Hero("crown", pen => InRiches(pen, CrownOnCushion, Currencies.Diamond)),
            Hero("ladder-1", pen => Stairway(pen, Orange, Currencies.Coin)),
            Hero("ladder-2", pen => Stairway(pen, Purple, Currencies.Diamond)),
            Hero("adverts", pen => pen.Put(Television, 0, 8, 1.25f)),
            Hero("no-ads", NoAdverts),
            Sign("starter", Gift),
            Sign("daily", Sack),
            Sign("unlock", Padlock),
            Sign("shards", Cluster),
            Sign("skin", Bucket),
            Sign("crown", Crown),
            Sign("ladder-1", pen => Steps(pen, Orange, Currencies.Coin)),
            Sign("ladder-2", pen => Steps(pen, Purple, Currencies.Diamond)),
            Sign("ladder-2-alt", pen => Steps(pen, Cyan, star => Currencies.GoldStar(star, Yellow))),
            Centred("offer/seal", 190, 190, Seal),
        ];

    [OnSheet("sponsors", scale: 3)]
    public static IEnumerable<Shape> Sponsors() =>
        [
            Centred("sponsor/wheels", 140, 140, pen => pen.Put(wheel => Chassis.Wheel(wheel, Livery.Of(Red, 2)), 0, 0, 2.4f)),
            Centred("sponsor/mail", 140, 140, Letter),
        ];

    static Shape Hero(string name, Action<Pen> draw) => Centred($"offer/{name}", 340, 190, draw) with { Zoom = 1.5f };

    /// <summary>
    /// The "sign-" in the name keeps a sign apart from the hero of the same name: "starter" gives
    /// both offer/starter and offer/sign-starter.
    /// </summary>
    static Shape Sign(string name, Action<Pen> draw) => Centred($"offer/sign-{name}", 140, 140, draw);

    /// <summary>
    /// The heaps are painted before the thing, so that it overlaps their inner edges. Their lowest
    /// rows are centred from 45.5 to 138.5 on either side.
    /// </summary>
    static void InRiches(Pen pen, Action<Pen> thing, Action<Pen> piece)
    {
        pen.Glow(0, 76, 165, Ink.Alpha(.55f), .11f);
        pen.Mirrored(() => Heap(pen, piece, 92));
        pen.Put(thing, 0, 0, 1.25f);
        Sparkle(pen);
    }

    /// <summary>
    /// Ten pieces in rows of one to four, with the single piece on top. Subtracting row / 2f
    /// centres a row on middle: the last row has offsets of -46.5, -15.5, 15.5 and 46.5, at y 65.
    /// The rows run downwards, so a lower piece overlaps the ones above it.
    /// </summary>
    static void Heap(Pen pen, Action<Pen> piece, float middle)
    {
        var dice = new Dice(3);
        for (int row = 0; row < 4; row++)
        for (int i = 0; i <= row; i++)
            pen.Put(piece, middle + (i - row / 2f) * 31, 2 + row * 21, .58f, dice.Between(-24, 24));
    }

    static void Sparkle(Pen pen)
    {
        // The f suffixes in the first tuple make the array one of floats, to which the whole
        // numbers convert.
        foreach (var (x, y, radius) in new[] { (-120f, -10f, 9f), (104, -52, 14), (146, 6, 7), (-150, 18, 7), (-78, -70, 6) })
            pen.Twinkle(x, y, radius);
    }

    /// <summary>An open box that presents a cannon.</summary>
    static void Starter(Pen pen)
    {
        pen.Glow(0, 76, 165, Ink.Alpha(.55f), .11f);
        pen.Put(coins => Packs.Stacks(coins, 3), -98, 34, .86f);
        Heap(pen, Currencies.Diamond, 96);
        // The cast is needed because Rounded belongs to Figure. Where a string is passed straight
        // to Body, it converts by itself.
        pen.Body(((Figure)"M-46 -2L-38 -26H38L46 -2Z").Rounded(3), Purple.Shade(.25f));
        pen.Mirrored(() => pen.Body(((Figure)"M64 26L46 -4L80 -14L104 14Z").Rounded(3), Purple.Shade(.25f)));
        pen.Body("M-64 28L-46 -4H46L64 28Z", Purple.Shade(-.65f), 2.4f);
        pen.Put(CannonLooks.Plain, 0, -36, .7f);
        // The front wall is painted after the cannon and hides its lower part, which makes the
        // cannon stand inside the box.
        pen.Body(Bar(24, 128, 58, 6), Purple);
        pen.Body(Bar(24, 26, 58), Yellow, 2.2f);
        pen.Put(star => Currencies.GoldStar(star, Yellow), 0, 52, .6f);
        Sparkle(pen);
    }

    /// <summary>A round podium in the light. The game puts the prize on it.</summary>
    static void Pedestal(Pen pen)
    {
        pen.Glow(0, 80, 165, Ink.Alpha(.55f), .09f);
        pen.Mirrored(() => Heap(pen, Currencies.Diamond, 98));
        pen.Fade("M-54 52L-84 -90H84L54 52Z", Ice.Alpha(0), Ice.Alpha(.45f));
        // The wide drum must come first. The narrow one ends at 62 + 14 = 76, and its rounded foot
        // reaches about 83, which lies on the wide drum's top face, from about 72 to 92.
        Drum(pen, 62, 82, 14, Steel);
        Drum(pen, 46, 62, 14, Yellow);
        Sparkle(pen);
    }

    static void Drum(Pen pen, float top, float radius, float height, SKColor metal)
    {
        // The top is a circle seen at a slant, its height .16 of its width: a radius of 62 gives
        // 9.92. The same oval at the foot rounds off the side wall. The face is filled last, over
        // the wall and the inner part of its own outline.
        var face = Oval(0, top, radius, radius * .16f);
        pen.Tube(face + Bar(top, radius * 2, height) + Oval(0, top + height, radius, radius * .16f), metal);
        pen.Line(face, Ink.Alpha(.35f), 2);
        pen.Fade(face, metal.Shade(.65f), metal.Shade(.25f));
    }

    static void Stairway(Pen pen, SKColor colour, Action<Pen> piece)
    {
        pen.Glow(0, 82, 170, Ink.Alpha(.55f), .07f);
        // The second path repeats the treads of the first, so a change to one needs the same
        // change in the other. The pieces below stand over the middles of the treads at x -60 and
        // 0, and the chest over the broad top step.
        Stairs(pen, colour, "M-150 84V62H-90V44H-30V26H30V8H150V84Z", "M-150 62H-90V44H-30V26H30V8H150", 9);
        pen.Put(piece, -60, 24, .6f, -8);
        pen.Put(piece, 0, 6, .6f, 8);
        // The colour also picks the chest: only Purple gives the grand one, so a new colour in the
        // list would get the plain one.
        pen.Put(chest => Chests.Overflowing(chest, piece, isGrand: colour == Purple), 92, -42, .76f);
        pen.Put(star => Currencies.GoldStar(star, Yellow), 92, 46, .7f);
        pen.Put(Symbols.Upgrade, -112, -2, 1.25f);
        pen.Twinkle(-60, -40, 10);
        pen.Twinkle(10, -62, 13);
        pen.Twinkle(154, -70, 8);
    }

    static void Steps(Pen pen, SKColor colour, Action<Pen> prize)
    {
        // As in Stairway, the edge has to follow the treads of the flight.
        Stairs(pen, colour, "M-60 62V34H-20V12H20V-10H60V62Z", "M-60 34H-20V12H20V-10H60", 8);
        pen.Put(prize, 38, -40, .86f);
        pen.Put(Symbols.Upgrade, -32, -26, 1.05f);
    }

    /// <summary>A flight of stairs with a golden edge along its steps.</summary>
    static void Stairs(Pen pen, SKColor colour, Figure flight, Figure edge, float width)
    {
        pen.Body(flight.Rounded(3), colour, 4);
        pen.Rod(edge, Yellow, width, 3);
    }

    public static void Gift(Pen pen)
    {
        pen.Mirrored(() => pen.Body("M0 -26Q14 -66 38 -54Q52 -36 0 -24Z", Yellow, 4));
        // The lid is 114 wide over a box of 96, so it juts out by 9 on both sides. The ribbon's
        // height of 88 runs from the lid's top at -28 to the box's foot at 60.
        pen.Body(Bar(-8, 96, 68, 8), Red, 4);
        pen.Body(Bar(-28, 114, 28, 7), Red.Shade(.15f), 4);
        pen.Body(Bar(-28, 24, 88, 2), Yellow, 3);
        pen.Twinkle(-36, -18, 10);
    }

    static void Sack(Pen pen)
    {
        // The diamonds come between the bag and its collar, so the collar hides their lower parts.
        pen.Body("M-26 -18Q-62 14 -52 46Q-46 62 0 62Q46 62 52 46Q62 14 26 -18Z", Green, 3.5f);
        // The sideways offset is also the turn, so the outer diamonds lean outwards by 21 and the
        // middle one stands straight.
        foreach (var (x, y) in new[] { (0f, -48f), (-21, -38), (21, -38) })
            pen.Put(Currencies.Diamond, x, y, .54f, x);
        pen.Body("M-40 -34Q0 -22 40 -34L27 -14H-27Z", Green.Shade(.25f), 3.5f);
        pen.Rod("M-28 -13Q0 -6 28 -13", Yellow, 5, 2.4f);
        // Moves the origin to the badge until the method returns, so anything added below is
        // placed relative to it.
        using var sun = pen.At(0, 26);
        pen.Body(Star(10, 27, 19).Rounded(2), Orange, 2.2f);
        pen.Body(Circle(0, 0, 14), Yellow, 2);
    }

    static void Padlock(Pen pen)
    {
        // The left end stops at -42, well above the body's top at -14, so the lock looks open. The
        // right leg reaches down to -8, where the body covers its end.
        pen.Rod("M24 -8V-34A24 24 0 0 0 -22 -42", Silver, 13, 4);
        pen.Body(Bar(-14, 96, 76, 16), Yellow, 4);
        pen.Put(stone => Currencies.Crystal(stone, Cyan), 0, 24, .82f);
    }

    static void Cluster(Pen pen)
    {
        pen.Put(stone => Currencies.Crystal(stone, Cyan), -34, 24, .9f, -20);
        pen.Put(stone => Currencies.Crystal(stone, Pink), 34, 26, .9f, 22);
        // The largest crystal comes last, to stand in front of the two that lean away from it.
        pen.Put(stone => Currencies.Crystal(stone, Purple), 0, -14, 1.35f);
    }

    static void Bucket(Pen pen)
    {
        pen.Rod("M14 -20L44 -56", Wood, 11, 4);
        pen.Tube(((Figure)"M-46 -20H46L38 60H-38Z").Rounded(8), Silver, 4);
        // The drips start at -20, inside the bar that ends at -8, and are joined to it before
        // drawing, so the paint gets one outline.
        pen.Body(Bar(-28, 102, 20, 10) + Box(-34, -20, 16, 46, 8) + Box(-10, -20, 15, 28, 7) + Box(16, -20, 16, 58, 8), Pink, 3.5f);
        pen.Twinkle(-44, -46, 14);
    }

    static void Potion(Pen pen)
    {
        var flask = Circle(0, 16, 46) + Bar(-52, 30, 40, 4);
        pen.Body(Bar(-68, 24, 20, 5), Wood);
        pen.Body(flask, Ice);
        // The liquid's path is wider than the flask and is cut to a circle 4 smaller than the
        // glass, which leaves a rim. The clip must end here, or the silver collar above the circle
        // would be cut away.
        using (pen.Inside(Circle(0, 16, 42)))
            pen.Fade("M-50 -4Q-24 -16 0 -6T50 -8V64H-50Z", Lime, Green, Green.Shade(-.3f));
        pen.Body(Bar(-54, 42, 11, 5), Silver);
        pen.Body(((Figure)"M0 -8L24 20H10V44H-10V20H-24Z").Rounded(3), Yellow, 2.4f);
        pen.Line("M-35 2A38 38 0 0 1 -20 -16", White.Alpha(.9f), 4);
    }

    static void CrownOnCushion(Pen pen)
    {
        pen.Body("M-56 26Q0 20 56 26Q72 26 68 42Q66 50 68 56Q70 68 54 65Q0 70 -54 65Q-70 68 -68 56Q-66 50 -68 42Q-72 26 -56 26Z", Red);
        pen.Line("M-66 48Q0 58 66 48", Yellow, 4);
        // The crown's band ends at 50, which lands at 50 * .9 - 16 = 29, just over the cushion's
        // upper edge.
        pen.Put(Crown, 0, -16, .9f);
    }

    public static void Crown(Pen pen)
    {
        pen.Body("M-44 30Q-46 -24 0 -26Q46 -24 44 30Z", Purple, 3.5f);
        pen.Body(((Figure)"M-50 40L-60 -28L-28 4L0 -46L28 4L60 -28L50 40Z").Rounded(5), Yellow, 3.5f);
        pen.Body(Bar(30, 108, 20, 8), Orange.Shade(.25f), 3.5f);
        pen.Mirrored(() => pen.Lamp(58, -30, 7, Cyan));
        pen.Lamp(0, -48, 8, Cyan);
        pen.Lamp(0, 10, 10, Red);
        foreach (float x in new[] { -34f, 0, 34 })
            pen.Lamp(x, 40, 4, White);
    }

    static void Television(Pen pen)
    {
        // The rods start inside the cabinet, which spans -44 to 54, and are painted first so that
        // it hides their ends.
        pen.Mirrored(() =>
        {
            pen.Rod("M0 -42L26 -68", Silver, 4);
            pen.Lamp(26, -68, 5, Red);
            pen.Rod("M44 50L52 62", Wood, 8);
        });
        pen.Body(Bar(-44, 150, 98, 16), Orange);
        pen.Body(Box(-64, -33, 102, 76, 14), Cyan, 2.4f);
        pen.Body(((Figure)"M-26 -16L10 5L-26 26Z").Rounded(6), White, 2.2f);
        pen.Lamp(56, -16, 7, Yellow);
        pen.Line("M48 10H64M48 20H64M48 30H64", Ink.Alpha(.6f), 3);
    }

    static void NoAdverts(Pen pen)
    {
        // Same place and scale as in the "adverts" hero, so the two pictures differ only by the
        // bar.
        pen.Put(Television, 0, 8, 1.25f);
        pen.Rod("M-100 70L100 -44", Red, 20, 4);
        pen.Line("M-96 63L92 -44", White.Alpha(.4f), 4);
    }

    static void Letter(Pen pen)
    {
        // The tilt holds until the method returns, so the heart turns with the envelope.
        using var tilted = pen.At(0, 0, turn: -10);
        pen.Body(Bar(-40, 116, 80, 8), Cream);
        pen.Line("M-56 37L-14 0M56 37L14 0", Wood.Alpha(.5f), 2.5f);
        pen.Body(((Figure)"M-57 -39H57L0 14Z").Rounded(7), White, 2);
        pen.Put(Interface.Emblems.Heart, 0, 8, .52f);
    }

    static void Seal(Pen pen)
    {
        pen.Body(Star(14, 90, 77).Rounded(5), Red, 4);
        pen.Line(Circle(0, 0, 68), White.Alpha(.45f), 3);
    }
}
