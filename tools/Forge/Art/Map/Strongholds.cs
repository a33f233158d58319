/*
 * Draws the castles, mines, travellers and scenery of the territory map. A building that changes
 * colour with its owner is split in two pictures of equal size: the fixed part listed in All, and
 * the roofs or flag in Owned, drawn in white and passed through Tintable. Laid on one another, the
 * two must line up, so walls and roofs read the same Towers table where there is one, and
 * elsewhere rely on matching numbers. Castle draws both parts at once for use as a single picture.
 */
using Tumbrix.Forge.Art.Perks;

namespace Tumbrix.Forge.Art.Map;

/// <summary>Draws pictures for the territory map. Roofs, flags, plates and pins take their owner's colour.</summary>
static class Strongholds
{
    static readonly SKColor Masonry = Hex(0xE6E0EE);
    static readonly SKColor Sandstone = Hex(0xFFE9A8);

    [OnSheet("map", scale: 2)]
    public static IEnumerable<Shape> All() =>
        [
            .. Enumerable.Range(1, 3).Select(level => Centred($"map/castle-{level}", 240, 240, pen => Walls(pen, level))),
            Centred("map/outpost", 130, 170, Outpost),
            Centred("map/citadel", 330, 420, Citadel),
            Centred("map/diamond-mine", 190, 190, pen => Mine(pen, Hex(0x8E86D8), Currencies.Diamond)),
            Centred("map/metal-mine", 190, 190, pen => Mine(pen, Hex(0xB98A62), Ore)),
            Centred("map/camp", 150, 130, Camp),
            Centred("map/cart", 150, 130, Cart),
            Centred("map/marcher", 130, 100, Marcher),
            Centred("map/army", 164, 164, CannonLooks.Plain) with
            {
                Zoom = .6f,
            },
            Standing("map/tree", Plants.Tree(Hex(0x3FAE54))),
            Standing("map/pine", Plants.Pine(Hex(0x2A8C5C), Hex(0x58B874))),
            Standing("map/rock", Landmarks.Rock(Grey)),
            Standing("map/cottage", Landmarks.Cottage(Hex(0xD9825F))),
            Standing("map/boat", Landmarks.Sailboat),
            Centred("map/tuft", 40, 24, pen => pen.Line("M-8 8L-12 -3M0 8V-8M8 8L12 -3", Hex(0x5FB04A), 4)),
            Centred("map/wave", 90, 24, pen => pen.Line("M-38 0Q-25 12 -12 -2Q0 12 12 -2Q25 12 38 0", Hex(0x8CDCFA), 5)),
            Centred("map/mountain", 260, 170, Mountain),
            Centred("map/island", 840, 480, Island),
            .. Owned().SelectMany(shape => shape.Tintable()),
        ];

    /// <summary>
    /// White leaves the colour open for tinting. The sizes repeat those in All, so a change to a
    /// building's picture must be made in both lists.
    /// </summary>
    static IEnumerable<Shape> Owned() =>
        [
            .. Enumerable.Range(1, 3).Select(level => Centred($"map/castle-{level}-roofs", 240, 240, pen => Roofs(pen, level, White))),
            Centred("map/outpost-roof", 130, 170, pen => pen.Put(roof => Roof(roof, White), 0, -18, 1.35f)),
            Centred("map/citadel-roof", 330, 420, CitadelRoofs),
            Centred("map/diamond-mine-roof", 190, 190, pen => pen.Put(Flag, 8, -52, .85f)),
            Centred("map/metal-mine-roof", 190, 190, pen => pen.Put(Flag, 8, -52, .85f)),
            Centred("map/flag", 70, 90, Flag),
            Centred("map/pin", 90, 116, Pin),
            Centred("map/plate", 150, 62, pen => pen.Body(Bar(-26, 142, 52, 26), White, 3)) with
            {
                Slice = 30,
            },
            Centred("map/dot", 44, 44, pen => pen.Body(Circle(0, 0, 18), White, 2.5f)),
            Centred("map/route", 90, 60, pen => pen.Rod("M-12 -16L10 0L-12 16", White, 12, 4)),
            Centred("map/pointer", 70, 60, pen => pen.Body(((Figure)"M0 -25L30 24H-30Z").Rounded(6), White)),
        ];

    /// <summary>
    /// Level 1 and 2 have their own towers, and any other number gets the largest set.
    /// </summary>
    public static void Castle(Pen pen, int level)
    {
        Walls(pen, level);
        Roofs(pen, level, Blue);
    }

    /// <summary>
    /// The origin is moved to (55, 114), the middle of the width and near the bottom, so these
    /// things stand on y 0 and grow upwards. The name must be given in full.
    /// </summary>
    static Shape Standing(string name, Action<Pen> thing) => new(name, 110, 120, pen => pen.Put(thing, 55, 114));

    /// <summary>The towers, the rearmost first.</summary>
    static (float X, float Top, float Width)[] Towers(int level) =>
        level switch
        {
            1 => [(0, -14, 60), (-68, 36, 42), (68, 36, 42)],
            2 => [(0, -48, 60), (-76, 4, 46), (76, 4, 46)],
            _ => [(-42, -38, 38), (42, -38, 38), (0, -58, 54), (-86, 6, 44), (86, 6, 44)],
        };

    static void Walls(Pen pen, int level)
    {
        var stone = level >= 3 ? Sandstone : Masonry;
        // Towers whose centre is less than 60 from the middle go behind the wall, and the others
        // in front. At level 3 that puts three behind and the pair at 86 in front. The lookup
        // keeps the table's order, and a key without towers gives an empty sequence.
        var towers = Towers(level).ToLookup(tower => Math.Abs(tower.X) < 60);
        pen.Glow(0, 92, 116, Ink.Alpha(.4f), .22f);
        foreach (var (x, top, width) in towers[true])
            Tower(pen, x, top, width, stone);
        var wallHeight = level == 1 ? 50 : 66;
        // The wall is drawn down from its top, so its foot stays at 94 whatever its height: it
        // starts at 44 for level 1 and at 28 for the others.
        pen.Put(wall => Battlements(wall, wallHeight, stone), 0, 94 - wallHeight);
        foreach (var (x, top, width) in towers[false])
            Tower(pen, x, top, width, stone);
        // The gate comes last because it stands in front of the wall, on the same foot line.
        Gate(pen, 94, 21);
    }

    static void Roofs(Pen pen, int level, SKColor colour)
    {
        foreach (var (x, top, width) in Towers(level))
            pen.Put(cone => Roof(cone, colour), x, top, width / 50);
    }

    static void Battlements(Pen pen, float height, SKColor stone) =>
        pen.Body(Bar(0, 150, height, 3) + Box(-46, -14, 22, 20, 3) + Bar(-14, 22, 20, 3) + Box(24, -14, 22, 20, 3), stone);

    static void Tower(Pen pen, float x, float top, float width, SKColor stone, float foot = 94)
    {
        // The height follows from the foot and the top, so a smaller top makes a taller tower that
        // still stands on the same ground.
        pen.Tube(Box(x - width / 2, top, width, foot - top, 4), stone);
        // Sits 16 below the top to stay clear of the roof's lower edge.
        pen.Fill(Box(x - 6, top + 16, 12, 20, 6), Ink);
    }

    static void Gate(Pen pen, float foot, float radius)
    {
        // The door is drawn with a radius of 21 and its foot at zero, so radius 13 scales it to
        // about .62 and foot sets the ground line.
        using var place = pen.At(0, foot, radius / 21);
        pen.Body("M-21 0V-22A21 21 0 0 1 21 -22V0Z", Wood);
        pen.Line("M-7 -40V-2M7 -40V-2", Wood.Shade(-.5f), 2);
    }

    /// <summary>
    /// The origin is the top of the tower: the eaves hang slightly below it and the tip rises to
    /// -40.
    /// </summary>
    static void Roof(Pen pen, SKColor colour) => pen.Tube("M-33 2Q-12 -16 0 -40Q12 -16 33 2Q0 12 -33 2Z", colour, 2.6f);

    static void Outpost(Pen pen)
    {
        pen.Glow(0, 64, 62, Ink.Alpha(.4f), .22f);
        pen.Tube("M-28 -16H28L35 62Q0 70 -35 62Z", Masonry);
        pen.Fill(Bar(2, 13, 18, 6.5f), Ink);
        Gate(pen, 66, 13);
    }

    static void Citadel(Pen pen)
    {
        // The order runs from back to front: the inner pair, the middle tower, the wall, the outer
        // pair and the gate. The wall's 66 units at scale 1.4 end at about y 82, near the gate's
        // foot at 83.
        pen.Glow(0, 70, 160, Ink.Alpha(.4f), .25f);
        pen.Mirrored(() => Tower(pen, 62, -78, 46, Sandstone, foot: 70));
        Tower(pen, 0, -118, 74, Sandstone, foot: 70);
        pen.Put(wall => Battlements(wall, 66, Yellow), 0, -10, 1.4f);
        pen.Mirrored(() => Tower(pen, 118, -26, 56, Sandstone, foot: 86));
        Gate(pen, 83, 30);
        // The middle tower has a yellow crown that keeps its colour, which is why CitadelRoofs
        // covers the side towers alone.
        pen.Body("M-44 -116L-54 -186L-26 -156L0 -198L26 -156L54 -186L44 -116Q0 -104 -44 -116Z", Yellow);
        pen.Lamp(0, -134, 10, Red);
        pen.Twinkle(48, -188, 15);
    }

    static void CitadelRoofs(Pen pen) =>
        pen.Mirrored(() =>
        {
            pen.Put(cone => Roof(cone, White), 66, -78, .85f);
            pen.Put(cone => Roof(cone, White), 118, -26, 1.12f);
        });

    static void Mine(Pen pen, SKColor rock, Action<Pen> yield)
    {
        pen.Glow(0, 64, 90, Ink.Alpha(.4f), .22f);
        pen.Body(((Figure)"M-84 66L-58 0L-14 -34L40 -20L84 66Z").Rounded(16), rock);
        pen.Fill(Box(-38, 14, 46, 50), Ink);
        // The posts stand at x -40 and 10, on the edges of the dark opening, and hide its sides,
        // so they must follow it.
        pen.Rod("M-40 63V14M10 63V14M-47 12H17", Wood.Shade(.2f), 8, 2.5f);
        // What the mine gives is handed in as a drawing and lies in front, at the lower right of
        // the rock.
        pen.Put(yield, 52, 44, .95f, 12);
    }

    static void Ore(Pen pen)
    {
        // The cast lets whole numbers be written for floats. The top ingot comes last, so it rests
        // over the two below.
        foreach (var (x, y) in ((float, float)[])[(-16, 12), (16, 12), (0, -8)])
            pen.Put(ingot => ingot.Body(((Figure)"M-13 -10H13L19 11H-19Z").Rounded(3), Silver, 2.5f), x, y);
    }

    static void Cart(Pen pen)
    {
        pen.Glow(0, 52, 66, Ink.Alpha(.4f), .22f);
        // The load goes first and the cart's side covers its lower part, which makes it look as if
        // it lay inside.
        pen.Put(Ore, 0, -26, 1.35f);
        pen.Body(((Figure)"M-58 -10H58L46 38H-46Z").Rounded(5), Wood);
        pen.Line("M-52 14H52", Wood.Shade(-.45f), 2.5f);
        pen.Mirrored(() => Wheel(pen, 28, 42, 15));
    }

    static void Marcher(Pen pen)
    {
        pen.Glow(0, 38, 56, Ink.Alpha(.4f), .22f);
        // The barrel is drawn before the body, so that the body hides its rear end. The wheel
        // follows in front of both.
        pen.Put(barrel => CannonLooks.Armed(barrel, "default-1"), 6, -14, .8f, 66);
        pen.Body(((Figure)"M-46 34L-26 -2H12L18 24L-30 38Z").Rounded(6), Red);
        pen.Put(wheel => Chassis.Wheel(wheel, Livery.Of(Red, 1)), -2, 19, .88f);
    }

    static void Wheel(Pen pen, float x, float y, float radius)
    {
        pen.Body(Circle(x, y, radius), Bronze);
        pen.Body(Circle(x, y, radius * .35f), Silver, 2);
    }

    /// <summary>A tent of hides on crossed poles, with a fire in front of it.</summary>
    static void Camp(Pen pen)
    {
        var hide = Hex(0x8A5A44);
        pen.Glow(0, 50, 70, Ink.Alpha(.4f), .2f);
        // The poles cross at y -40, just above the tent's top at -36, and the hide covers their
        // lower ends.
        pen.Rod("M-10 -56L10 -24M10 -56L-10 -24", Wood.Shade(.2f), 5);
        pen.Body("M-62 50Q-22 8 -9 -36H9Q22 8 62 50Q0 58 -62 50Z", hide);
        pen.Line("M-34 20L-26 27L-30 35M30 14L24 22L32 28", hide.Shade(-.5f), 3);
        pen.Body("M-20 52Q-6 26 0 -6Q6 26 20 52Z", Ink, 1);
        // The flap lies over the right side of the dark opening, so it must come after it.
        pen.Body("M0 -8Q10 26 30 52L16 52Q4 26 0 -8Z", hide.Shade(.35f), 2.4f);
        pen.Put(fire => Motifs.Fire(fire), 46, 34, .42f);
        pen.Rod("M32 54L60 46M32 46L60 54", Wood, 5, 2.4f);
    }

    /// <summary>The whole island in the surf, with roads that lead to its middle.</summary>
    static void Island(Pen pen)
    {
        // The path is one closed outline split over two strings. The second goes on from the point
        // where the first ends, so neither works without the other.
        Figure coast =
            "M-372 -10Q-392 -104 -290 -128Q-240 -188 -136 -164Q-60 -206 26 -172Q116 -206 196 -158Q306 -168 338 -88Q400 -46 372 34Q388 116 296 138"
            + "Q226 190 128 164Q50 196 -34 166Q-132 200 -206 150Q-316 160 -342 80Q-396 44 -372 -10Z";
        // Two wide, pale lines make the surf, 26 and 14 units beyond the coast, before the land
        // covers their inner halves.
        pen.Line(coast, White.Alpha(.25f), 52);
        pen.Line(coast, White.Alpha(.5f), 28);
        using (pen.At(0, 18))
            pen.Body(coast, Wood, 4);
        pen.Body(coast, Cream, 4);
        // Shrinks the grass to .95, so a strip of cream is left around it as a beach. It holds to
        // the end, so the roads shrink with the grass, and they meet at its origin.
        using var land = pen.At(0, -2, .95f);
        pen.Fade(coast, Hex(0x9BE070), Hex(0x5CC04A));
        pen.Line("M-240 118Q-30 126 0 0Q30 126 240 118", Cream.Shade(-.1f), 16);
    }

    static void Mountain(Pen pen)
    {
        // The smaller peak is drawn first, as the larger one stands in front of it.
        Peak(58, 26, .72f);
        Peak(-28, 2, 1);

        void Peak(float x, float y, float scale)
        {
            using var place = pen.At(x, y, scale);
            var rock = ((Figure)"M-96 72L-8 -78H8L96 72Q0 84 -96 72Z").Rounded(8);
            pen.Fill(rock, Hex(0xA3AECB));
            // Shade and snow are drawn past the rock's sides and trimmed by the clip. The outline
            // waits until the clip has ended, or its outer half would be lost.
            using (pen.Inside(rock))
            {
                pen.Fill("M0 -80L14 -20L-4 20L22 90H110Z", Hex(0x8190B8));
                pen.Fill("M-60 -90H60L36 -24L18 -36L2 -16L-16 -36L-36 -22Z", White);
            }
            pen.Line(rock, Navy.Alpha(.75f), 3.5f);
        }
    }

    static void Flag(Pen pen)
    {
        // Each T goes on with the mirrored control point of the curve before it: (-8, -44)
        // mirrored about (4, -36) gives (16, -28), which makes the wave smooth.
        pen.Body("M-24 -36Q-8 -44 4 -36T30 -34L22 -18L30 -2Q16 4 4 -4T-24 -4Z", White, 2.5f);
        // The pole comes last, to cover the cloth's straight edge.
        pen.Rod("M-26 -38V39", Silver, 4, 2.5f);
    }

    /// <summary>
    /// Disc and point are joined into one figure, so the outline doesn't cross between them.
    /// </summary>
    static void Pin(Pen pen) => pen.Body(Circle(0, -13, 40) + "M-22 18L0 53L22 18Z", White);
}
