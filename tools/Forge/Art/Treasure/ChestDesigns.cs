/*
 * Draws six chests by filling in the parts that ChestDesign assembles. Lids rise from the seam at
 * y = 0 to negative y, and boxes go down to about y = 54. Things that stick out, such as crests,
 * horns and wings, are painted before the body that hides their roots. Each Box lays its Rail over
 * the seam before it draws the lock. Sides that match are drawn once, on the right, and repeated
 * by Mirrored.
 */
namespace Tumbrix.Forge.Art.Treasure;

/// <summary>The plain chest: a barrel lid and two hoops.</summary>
sealed class WoodenChest() : ChestDesign("wood", Wood, Yellow)
{
    protected override Figure LidOutline => "M-52 0Q-60 -58 -32 -66H32Q60 -58 52 0Z";

    public override void Lid(Pen pen)
    {
        Planks(pen, "M-56 0V-12Q-54 -44 -26 -46H26Q54 -44 56 -12V0Z", -32, -18);
        pen.Gloss(Bar(-42, 36, 8, 4), .6f);
        // The hoop's top is at y = -47, one unit above the boards at -46, so it seems to wrap over
        // them.
        pen.Mirrored(() => pen.Body("M44 0Q45 -36 28 -47H17Q32 -34 31 0Z", Bands, 2.4f));
    }

    public override void Box(Pen pen)
    {
        Planks(pen, Bar(0, 110, 54, 9), 20, 36);
        pen.Mirrored(() =>
        {
            pen.Body(Figure.Box(31, 0, 13, 54, 2), Bands, 2.4f);
            pen.Rivet(37.5f, 20, 2.4f);
            pen.Rivet(37.5f, 42, 2.4f);
        });
        // The rail covers y = -4 to 7 and so hides the upper ends of the hoops. At 118 wide it
        // stands out 4 units on either side of the 110 wide box.
        Rail(pen, 118);
        pen.Body(((Figure)"M-15 -9H15V16L0 27L-15 16Z").Rounded(5), Bands.Shade(.12f));
        // Joining the circle and the bar gives a keyhole: a round top about y = 4 and a slot down
        // to y = 16.
        pen.Fill(Circle(0, 4, 4.5f) + Bar(4, 4, 12, 2), Ink);
    }

    public override void Loot(Pen pen) => Heap(pen, Currencies.Coin);
}

/// <summary>A strongbox cut like a gem: it narrows above and below.</summary>
sealed class SilverChest() : ChestDesign("silver", Hex(0x3F7BE0), Silver)
{
    protected override Figure LidOutline => ((Figure)"M-54 0L-60 -36L-36 -64H36L60 -36L54 0Z").Rounded(4);

    public override void Lid(Pen pen)
    {
        var lid = ((Figure)"M-62 0L-38 -42H38L62 0Z").Rounded(4);
        // The crystals come before the lid, which hides their lower parts. The middle one reaches
        // from about y = -63 to -37, while the lid begins at -42.
        pen.Mirrored(() => pen.Put(it => Currencies.Crystal(it, Cyan), 15, -45, .3f, 24));
        pen.Put(it => Currencies.Crystal(it, Cyan), 0, -50, .42f);
        pen.Body(lid, Bands);
        pen.Body(((Figure)"M-20 -3L-15 -33H15L20 -3Z").Rounded(2), Boards.Shade(.15f), 1.8f);
        pen.Mirrored(() => pen.Body(((Figure)"M29 -3L23 -33H33L50 -3Z").Rounded(2), Boards, 1.8f));
        pen.Gloss("M-13 -31H13L14 -23H-14Z", .7f);
    }

    public override void Box(Pen pen)
    {
        pen.Body(((Figure)"M-62 0H62L44 48H-44Z").Rounded(4), Bands.Shade(-.08f));
        pen.Body(((Figure)"M-21 8H21L16 40H-16Z").Rounded(2), Boards, 1.8f);
        pen.Mirrored(() =>
        {
            pen.Body(((Figure)"M30 8H50L38 40H24Z").Rounded(2), Boards.Shade(-.2f), 1.8f);
            // The feet start at y = 45, inside the body that ends at 48, so no gap shows, and they
            // bring the chest down to y = 54.
            pen.Body(((Figure)"M24 45H46L50 54H20Z").Rounded(2), Steel, 2.4f);
        });
        Rail(pen, 130);
        pen.Mirrored(() => pen.Rivet(56, 1.5f, 2.4f));
        // The shift lasts until the method ends, so both the hexagon and the lamp are placed from
        // the middle of the lock. Anything added below this line moves with them.
        using var middle = pen.At(0, 5);
        pen.Body(Regular(6, 18).Rounded(3), Bands.Shade(.25f));
        pen.Lamp(0, 0, 8, Cyan);
    }

    /// <summary>
    /// Seven crystals share three colours, so cyan comes three times, the other two twice.
    /// </summary>
    public override void Loot(Pen pen) => Crystals(pen, Cyan, Purple, Blue);
}

/// <summary>A royal casket: a crown on a high dome, a round belly on feet.</summary>
sealed class GoldChest() : ChestDesign("gold", Orange, Yellow)
{
    protected override Figure LidOutline => "M-52 0C-70 -40 -30 -58 0 -70C30 -58 70 -40 52 0Z";

    public override void Lid(Pen pen)
    {
        // The crown's foot at y = -38 lies behind the dome, whose top is at -44. The lamps that
        // follow sit on the crown's points, so they must move along with it.
        pen.Body(((Figure)"M-20 -38L-27 -63L-12 -53L0 -68L12 -53L27 -63L20 -38Z").Rounded(2), Bands, 2.6f);
        pen.Lamp(0, -67, 3.4f, Red);
        pen.Mirrored(() => pen.Lamp(27, -63, 2.8f, Cyan));
        pen.Body("M-56 0C-62 -30 -30 -44 0 -44C30 -44 62 -30 56 0Z", Bands);
        pen.Body("M-20 0C-22 -18 -16 -35 0 -36C16 -35 22 -18 20 0Z", Red, 1.8f);
        pen.Mirrored(() => pen.Body("M29 0Q31 -18 25 -31Q50 -23 47 0Z", Boards, 1.8f));
        pen.Gloss(Oval(0, -28, 9, 5), .7f);
    }

    public override void Box(Pen pen)
    {
        // The feet begin at y = 40 and the belly, painted next, reaches down to 46, which hides
        // the joints.
        pen.Mirrored(() => pen.Body("M26 40H46Q48 46 56 48Q58 55 48 55H34Q26 52 26 40Z", Bands, 2.6f));
        pen.Body("M-54 0H54C68 22 58 46 36 46H-36C-58 46 -68 22 -54 0Z", Bands.Shade(-.05f));
        pen.Body("M-46 12H46C53 26 46 38 33 38H-33C-46 38 -53 26 -46 12Z", Boards, 1.8f);
        pen.Mirrored(() => pen.Lamp(34, 25, 4.5f, Cyan));
        Rail(pen, 122);
        using var middle = pen.At(0, 9);
        pen.Body(Star(8, 22, 16).Rounded(3), Bands.Shade(.2f), 2.6f);
        pen.Lamp(0, 0, 9.5f, Red);
    }

    public override void Loot(Pen pen) => Crystals(pen, Purple, Pink, Red, Cyan);
}

/// <summary>A boss's chest, with horns, angry eyes, and teeth along the seam.</summary>
sealed class BossChest() : ChestDesign("boss", Hex(0xD8344E), Hex(0x59628F))
{
    protected override Figure LidOutline => ((Figure)"M-52 0L-56 -46L-40 -60H40L56 -46L52 0Z").Rounded(8);

    public override void Lid(Pen pen)
    {
        // The horns are painted first, so that the lid covers their roots.
        pen.Mirrored(() => Horn(pen, -26));
        pen.Body(((Figure)"M-9 -42L0 -58L9 -42Z").Rounded(2), Silver, 2.4f);
        pen.Body(((Figure)"M-56 0V-28L-40 -44H40L56 -28V0Z").Rounded(9), Boards);
        pen.Gloss(Bar(-40, 50, 6, 3), .5f);
        pen.Mirrored(() =>
        {
            pen.Body(((Figure)"M9 -17L39 -29Q40 -11 24 -11Q14 -11 9 -17Z").Rounded(1.5f), Yellow.Shade(.3f), 2.2f);
            pen.Fill(Oval(24, -17, 3, 5.5f), Ink);
            // The brow runs along the upper edge of the eye and falls towards the middle, from y =
            // -33 to -19. That slope makes the eyes look angry.
            pen.Rod("M7 -19L42 -33", Bands, 4, 2);
        });
    }

    /// <summary>
    /// Adds to the common open lid on both sides of the base call: horns before it, so the lid
    /// covers their roots, and teeth after it, so they show in front of the dark inside. The horns
    /// sit at -32 instead of -26 because this lid is taller.
    /// </summary>
    public override void OpenLid(Pen pen)
    {
        pen.Mirrored(() => Horn(pen, -32));
        base.OpenLid(pen);
        foreach (float x in new[] { -27f, -9, 9, 27 })
            pen.Put(Tooth, x, -51, .9f);
    }

    public override void Box(Pen pen)
    {
        pen.Mirrored(() => pen.Body(((Figure)"M52 16L69 24L50 34Z").Rounded(2), Silver, 2.4f));
        Planks(pen, ((Figure)"M-56 0H56L51 52H-51Z").Rounded(8), 34);
        pen.Mirrored(() =>
        {
            pen.Body(((Figure)"M30 54V42H42V32H55L53 54Z").Rounded(4), Bands, 2.4f);
            pen.Rivet(46, 47, 2.4f);
        });
        // The outer teeth at 42 are drawn at 1.25 and the inner ones at 25 at .9. Their roots at y
        // = 6 vanish under the rail, which is painted next and ends at y = 7.
        foreach (float x in new[] { -42f, -25, 25, 42 })
            pen.Put(Tooth, x, 6, MathF.Abs(x) > 30 ? 1.25f : .9f);
        Rail(pen, 120);
        pen.Body(((Figure)"M-13 -6H13V14L0 28L-13 14Z").Rounded(4), Bands.Shade(.2f));
        pen.Lamp(0, 8, 6.5f, Orange);
    }

    public override void Loot(Pen pen)
    {
        // The crystals lie at the back, then come the coins, and the diamond is in front of
        // everything.
        Crystals(pen, Red, Orange);
        pen.Mirrored(() => pen.Put(Currencies.Coin, 30, -6, .4f, 20));
        pen.Put(Currencies.Diamond, 0, -12, .44f);
    }

    /// <summary>
    /// The tooth hangs from its origin, so callers place its root, and the scale decides how far
    /// down it reaches: 15 units at a scale of 1.
    /// </summary>
    static void Tooth(Pen pen) => pen.Body(((Figure)"M-7 0H7L0 15Z").Rounded(2), Cream, 1.8f);

    /// <summary>
    /// Draws the right horn only, with y as the height of its root. Callers wrap it in Mirrored to
    /// get the pair.
    /// </summary>
    static void Horn(Pen pen, float y)
    {
        using var root = pen.At(0, y);
        pen.Body("M32 -14Q54 -16 58 -40Q78 -10 50 6Z", Cream, 2.6f);
    }
}

/// <summary>The winner's chest: wings, and a star on top.</summary>
sealed class LeagueChest() : ChestDesign("league", Purple, Yellow)
{
    protected override Figure LidOutline => ((Figure)"M-44 0L-50 -46L0 -68L50 -46L44 0Z").Rounded(8);

    public override void Lid(Pen pen)
    {
        // The star reaches down to about y = -37 and the lid's peak is at -44, so the lid painted
        // next covers the star's lowest points.
        pen.Put(it => Currencies.GoldStar(it, Yellow), 0, -54, .52f);
        pen.Body(((Figure)"M-47 0V-24L0 -44L47 -24V0Z").Rounded(7), Bands);
        pen.Body(((Figure)"M-38 0V-19L0 -35L38 -19V0Z").Rounded(4), Boards.Shade(.1f), 1.8f);
        pen.Gloss("M-30 -18L0 -31L30 -18L0 -23Z", .7f);
    }

    public override void Box(Pen pen)
    {
        // The wings start at x = 40, within the box's edge, which runs from 45 at the top to 40 at
        // the bottom. The box is painted later and covers that joint.
        pen.Mirrored(() =>
        {
            pen.Body("M40 8Q56 -2 72 -19Q73 -2 68 7Q74 8 72 12Q68 21 60 23Q64 26 60 30Q52 37 40 36Z", White.Shade(-.06f), 2.6f);
            pen.Line("M48 16Q60 13 68 7M48 26Q55 26 60 23", Steel, 1.8f);
        });
        pen.Body(((Figure)"M-45 0H45L40 48H-40Z").Rounded(5), Boards.Shade(-.08f));
        pen.Mirrored(() => pen.Body("M27 4H36L33 46H25Z", Bands, 2));
        pen.Body(Bar(44, 94, 10, 4), Bands);
        Rail(pen, 102);
        pen.Body("M-16 -8H16V10Q16 23 0 30Q-16 23 -16 10Z", Bands.Shade(.15f));
        pen.Lamp(0, 8, 7.5f, Cyan);
    }

    public override void Loot(Pen pen)
    {
        // Draws the common heap smaller for this narrow box: the pieces at x = 36 move in to about
        // 30.
        using var narrow = pen.At(0, 0, .84f);
        Heap(pen, Currencies.Diamond);
    }
}

/// <summary>A chest that looks like a present: a ribbon runs over its lid, and its lock is a seal.</summary>
sealed class GiftChest() : ChestDesign("event", Hex(0x35B862), Yellow)
{
    /// <summary>
    /// The ribbon on the lid, its tails on the box and the bow share this colour, so they look like
    /// one piece of silk.
    /// </summary>
    static readonly SKColor Silk = Hex(0xFF5E8E);

    protected override Figure LidOutline => "M-54 0Q-62 -62 0 -62Q62 -62 54 0Z";

    public override void Lid(Pen pen)
    {
        // The bow is painted first and the ribbon last, so the lid and the ribbon hide the lower
        // part of the knot.
        pen.Put(Bow, 0, -38, .8f);
        Planks(pen, "M-56 0Q-56 -40 0 -40Q56 -40 56 0Z", -26, -14);
        pen.Mirrored(() => pen.Body("M57 0Q57 -24 38 -34L31 -27Q44 -18 44 0Z", Bands, 2.4f));
        pen.Body("M-11 0L-9 -41H9L11 0Z", Silk, 2.2f);
    }

    public override void Box(Pen pen)
    {
        Planks(pen, ((Figure)"M-56 0H56L50 54H-50Z").Rounded(6), 20, 36);
        pen.Mirrored(() =>
        {
            pen.Body(((Figure)"M44 0H57L51 55H28V44H40Z").Rounded(3), Bands, 2.4f);
            pen.Rivet(45, 48, 2.4f);
        });
        Rail(pen, 120);
        // The tails come after the rail, so the ribbon seems to run on across the seam, and before
        // the seal, which hides where they meet.
        pen.Mirrored(() => pen.Body("M0 12L14 10L22 44L12 38L5 46Z", Silk, 2.2f));
        using var middle = pen.At(0, 7);
        pen.Body(Star(10, 19, 16).Rounded(2), Bands.Shade(.12f), 2.4f);
        // The origin already lies at y = 7, so -3 puts the keyhole at y = 4, as on the wooden
        // chest.
        pen.Fill(Circle(0, -3, 4.5f) + Bar(-3, 4, 12, 2), Ink);
    }

    public override void Loot(Pen pen)
    {
        pen.Put(it => Currencies.GoldStar(it, Yellow), 0, -24, .52f);
        pen.Mirrored(() => pen.Put(Currencies.Diamond, 24, -15, .46f, 20));
        // Each coin turns by its own x, so the row leans outwards from the middle.
        foreach (float x in new[] { -35f, -12, 12, 35 })
            pen.Put(Currencies.Coin, x, -5, .38f, x);
    }

    static void Bow(Pen pen)
    {
        pen.Mirrored(() =>
        {
            pen.Body("M0 0C8 -34 46 -44 46 -16C46 0 20 3 0 0Z", Silk, 2.6f);
            pen.Fill("M8 -3C16 -20 34 -24 34 -14C33 -6 20 -3 8 -3Z", Silk.Shade(-.5f));
        });
        // The knot is painted last and hides the point where the two loops meet.
        pen.Body(Bar(-13, 20, 17, 6), Silk.Shade(.1f), 2.4f);
    }
}
