/*
 * Draws the drones' sprites as vector shapes around the origin (0, 0), with y growing downwards.
 * All hands out named, sized canvases, each with a drawing that works on a Pen. The loose parts
 * and the portraits come from the same drawings: Portraits shifts, scales and turns them until
 * they form whole drones. Later strokes cover earlier ones, so the order of calls decides what is
 * hidden. The offsets in Portraits follow from fixed points of the parts, so whoever moves a mast
 * or a lamp must move those offsets too.
 */
namespace Tumbrix.Forge.Art.Arsenal;

/// <summary>The drones, each shaped after the job that it does. Names that end in "-5" belong to the last tier.</summary>
static class Drones
{
    [OnSheet("drones", scale: 2)]
    public static IEnumerable<Shape> All()
    {
        // The first pass gives names such as drone/cape, the second drone/cape-5. The parts after
        // the loop look the same at every tier and come once.
        foreach (bool isLast in new[] { false, true })
        {
            string ending = isLast ? "-5" : "";
            yield return Centred($"drone/miner-body{ending}", 120, 140, pen => Miner(pen, isLast));
            yield return Centred($"drone/twin-plus{ending}", 100, 110, pen => Twin(pen, isPlus: true, isLast));
            yield return Centred($"drone/twin-minus{ending}", 100, 110, pen => Twin(pen, isPlus: false, isLast));
            yield return Centred($"drone/merger-body{ending}", 120, 140, pen => Merger(pen, isLast));
            yield return Centred($"drone/cape{ending}", 110, 70, pen => Cape(pen, isLast));
        }
        yield return Centred("drone/catcher-body", 150, 80, Catcher);
        yield return Centred("drone/net", 170, 130, Net);
        yield return Centred("drone/stunner-body", 130, 110, Stunner);
        yield return Centred("drone/eye", 34, 34, pen => Eye(pen, White));
        yield return Centred("drone/rotor", 64, 14, Rotor);
        foreach (var (name, portrait) in Portraits)
            yield return Centred($"drone/{name}", 150, 150, portrait) with
            {
                Zoom = 1.1f,
            };
    }

    /// <summary>
    /// Wherever a part asks for the tier, these pass isLast: false, so the portraits show the
    /// ordinary look.
    /// </summary>
    static (string Name, Action<Pen> Draw)[] Portraits => [("miner", pen =>
            {
                // Stays in force to the end of the lambda, so eye and rotor move and grow with the
                // body and keep the body's own coordinates.
                using var place = pen.At(0, 2, 1.1f);
                Miner(pen, isLast: false);
                pen.Put(eye => Eye(eye, Lime), 0, 2);
                pen.Put(Rotor, 0, -55, 1.3f);
            }), ("twins", pen =>
            {
                // The lightning comes first, so that the twins' lamps cover its ends. The left
                // lamp, (0, 38) scaled by .76 and turned by -18 degrees, lands near (-24, 18),
                // close to the start at (-24, 22).
                pen.Rod("M-24 22L-10 42L0 26L12 44L24 22", Ice, 4, 2.5f);
                pen.Put(twin => Twin(twin, isPlus: true, isLast: false), -33, -10, .76f, -18);
                pen.Put(twin => Twin(twin, isPlus: false, isLast: false), 33, -10, .76f, 18);
            }), ("merger", pen =>
            {
                pen.Put(cape => Cape(cape, isLast: false), 0, 34, 1.1f);
                pen.Put(body => Merger(body, isLast: false), 0, 0, 1.05f);
            }), ("catcher", pen =>
            {
                pen.Put(Net, 0, 22, .78f);
                pen.Put(Catcher, 0, -34, .9f);
                // The rotor's place (51, -27) times .9, moved up by 34, gives about (46, -58).
                pen.Mirrored(() => pen.Put(Rotor, 46, -58, .8f));
            }), ("stunner", pen =>
            {
                pen.Put(Stunner, 0, 6, 1.1f);
                // The rotor's place -47 times 1.1, plus 6, gives about -46.
                pen.Put(Rotor, 0, -46, 1.3f);
            })];

    static void Rotor(Pen pen)
    {
        pen.Fill(Oval(0, 0, 31, 6), White.Alpha(.6f));
        pen.Rod("M-24 0H24", Silver, 3, 1.8f);
        pen.Dot(0, 0, 4, Ink);
    }

    static void Eye(Pen pen, SKColor colour)
    {
        pen.Lamp(0, 0, 13, colour);
        pen.Dot(0, 1, 5.5f, Ink);
        pen.Dot(-3, -3, 2.6f, White);
    }

    /// <summary>
    /// The band is centred on y. A width of 36 puts one slit at x 4.5 to 11.5 and its mirror image
    /// at -11.5 to -4.5.
    /// </summary>
    static void Visor(Pen pen, float y, float width, SKColor light)
    {
        pen.Body(Bar(y - 10, width, 20, 10), Navy.Shade(-.4f), 1.5f);
        pen.Mirrored(() => pen.Fill(Box(width / 8, y - 5.5f, 7, 11, 3.5f), light));
    }

    /// <summary>A crate in a hard hat, with a mine in its tongs. Its eye is a separate sprite, which belongs at (0, 2).</summary>
    static void Miner(Pen pen, bool isLast)
    {
        pen.Rod("M0 -40V-54", Steel, 5, 2.5f);
        pen.Put(mine => FieldGear.Mine(mine, isLast ? 5 : 1), 0, 42, .62f);
        pen.Mirrored(() => pen.Rod("M30 8L43 26L24 44", Silver, 6, 2.5f));
        if (isLast)
            pen.Mirrored(() => pen.Body("M32 -14L57 -2L32 10Z", Silver, 2.5f));
        // One figure serves as both the painted hull and the clip for the stripes, which run past
        // its lower edge at y 26. The clip must end before the hat, which rises above the hull.
        var hull = Bar(-20, 68, 46, 11);
        pen.Body(hull, isLast ? Navy : Orange);
        using (pen.Inside(hull))
            pen.Line("M-36 32L-26 16M-20 32L-10 16M-4 32L6 16M12 32L22 16M28 32L38 16", isLast ? Yellow : Ink.Alpha(.75f), 5);
        pen.Body((Figure)"M-32 -20Q-30 -46 0 -46Q30 -46 32 -20Z" + Bar(-23, 84, 9, 4.5f), Yellow);
        pen.Lamp(0, -33, 6, isLast ? Purple : Cream);
    }

    /// <summary>A battery with wings. Its lightning starts from the lamp at its lower end, at (0, 38).</summary>
    static void Twin(Pen pen, bool isPlus, bool isLast)
    {
        var colour = isPlus ? Red : Cyan;
        pen.Mirrored(() =>
            pen.Body(
                isLast ? "M16 -24Q34 -30 46 -44Q46 -26 38 -18L44 -16Q34 -2 16 -4Z" : "M16 -22L42 -32Q40 -8 16 -4Z",
                isLast ? Yellow : Silver,
                2.5f
            )
        );
        pen.Tube(Bar(-50, 16, 10, 3), Silver, 2.5f);
        pen.Tube(Bar(12, 30, 7, 3), Bronze, 2.2f);
        pen.Tube(Bar(21, 22, 7, 3), Bronze, 2.2f);
        pen.Tube(Bar(-42, 44, 54, 11), colour);
        pen.Line(isPlus ? "M-7 -29H7M0 -36V-22" : "M-7 -29H7", White, 5);
        Visor(pen, -5, 36, Ice);
        pen.Lamp(0, 38, 9, isLast ? Yellow : Ice);
    }

    /// <summary>A conjurer with a pointed hat and a magnet.</summary>
    static void Merger(Pen pen, bool isLast)
    {
        var cloth = isLast ? Yellow : Purple;
        pen.Body(Circle(0, 6, 29), isLast ? Cream : Silver);
        Visor(pen, 6, 42, Pink);
        pen.Body("M-26 -14Q-14 -36 -2 -62Q12 -68 26 -56Q14 -54 14 -46L26 -14Z", cloth);
        // Comes after the hat to cover its lower edge at y -14.
        pen.Body(Oval(0, -13, 46, 8), cloth.Shade(-.15f));
        pen.Twinkle(1, -34, 9);
        pen.Rod("M-16 56V46A16 16 0 0 1 16 46V56", Red, 10, 2.5f);
        pen.Mirrored(() => pen.Body(Box(11, 54, 10, 10, 2), Silver, 2.2f));
    }

    static void Cape(Pen pen, bool isLast) =>
        pen.Body(
            "M-22 -30H22Q42 -8 50 24Q36 16 28 30Q14 20 0 30Q-14 20 -28 30Q-36 16 -50 24Q-42 -8 -22 -30Z",
            isLast ? Red : Purple.Shade(-.3f)
        );

    /// <summary>A saucer with a mast at either end. Its rotors sit at (±51, -27).</summary>
    static void Catcher(Pen pen)
    {
        pen.Mirrored(() => pen.Rod("M51 4V-25", Steel, 5, 2.5f));
        pen.Body(Oval(0, -4, 31, 27), Green.Shade(.2f));
        Visor(pen, -11, 42, Lime);
        pen.Body(Oval(0, 16, 68, 15), Green);
        foreach (float x in new[] { -44f, -15, 15, 44 })
            pen.Lamp(x, 17, 4, Yellow);
    }

    static void Net(Pen pen)
    {
        Figure bag = "M-62 -58Q-92 10 -48 46Q0 76 48 46Q92 10 62 -58Z";
        using (pen.Inside(bag))
        {
            // The diagonals lean by 70 to either side, so the loop must start and end far outside
            // the bag. At x = 150 they span 80 to 220 and no longer touch it.
            for (int x = -150; x <= 150; x += 30)
                pen.Line($"M{x - 70} -70L{x + 70} 70M{x + 70} -70L{x - 70} 70", Cream, 2.5f);
        }
        // Drawn after the clip has ended, so the rim keeps its full width and covers the cut ends
        // of the mesh.
        pen.Rod(bag, Hex(0xD9A46B), 3, 2);
    }

    /// <summary>A bell between two bolts. Its rotor sits at (0, -47).</summary>
    static void Stunner(Pen pen)
    {
        pen.Rod("M0 -34V-46", Steel, 5, 2.5f);
        pen.Mirrored(() => pen.Body("M52 -30L38 -4H47L42 20L61 -12H51L60 -30Z", Ice, 2.2f));
        // Comes before the bell and its rim, which hide the upper part, so the lamp hangs out
        // below like a clapper.
        pen.Lamp(0, 36, 10, Red);
        pen.Body("M-38 26Q-26 14 -26 -8Q-26 -36 0 -36Q26 -36 26 -8Q26 14 38 26Z", Yellow);
        pen.Body(Bar(22, 82, 11, 5.5f), Orange, 2.5f);
        Visor(pen, -6, 38, Yellow.Shade(.5f));
    }
}
