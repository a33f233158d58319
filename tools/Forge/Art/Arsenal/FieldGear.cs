/*
 * Draws the things that stand or move on the field, and the compositions shown for the items. All
 * pairs each sprite name with a canvas size and a drawing callback. Parts such as TurretBase,
 * TurretGun and Cap are drawn around their own origin, so Turret and Barrier here, and also
 * Gauges, can place, scale and turn them. The tier, rank or stage selects size, colour and extra
 * parts. Later shapes cover earlier ones, so the order of the drawing calls matters.
 */
namespace Tumbrix.Forge.Art.Arsenal;

/// <summary>Turrets, barriers, mines and other objects that items and boosters put on the field.</summary>
static class FieldGear
{
    /// <summary>
    /// TurretGun reads this at tier - 1 when no paint is given, so it needs an entry for each tier
    /// that All draws, 1 to 5.
    /// </summary>
    static readonly SKColor[] TurretColours = [Green, Hex(0x1FA89A), Orange, Hex(0x4A5290), Yellow];
    /// <summary>
    /// Panel takes the first few of these, so damage adds up: panel-2 shows the first two lines,
    /// panel-4 all four.
    /// </summary>
    static readonly string[] Cracks =
    [
        "M-12 -22L-6 -8L-14 0",
        "M18 22L10 8L17 -2",
        "M-6 -8L6 -4L10 8M-24 22L-18 10",
        "M6 -4L14 -22M-14 0L-4 22M-30 -4L-14 0",
    ];

    [OnSheet("abilities", scale: 2)]
    public static IEnumerable<Shape> All()
    {
        foreach (int tier in Enumerable.Range(1, 5))
        {
            yield return Centred($"turret/base-{tier}", 110, 68, pen => TurretBase(pen, tier));
            yield return Centred($"turret/gun-{tier}", 90, 130, pen => TurretGun(pen, tier));
            yield return Centred($"mine/{tier}", 84, 84, pen => Mine(pen, tier));
            // Tintable returns a sequence of layers, so they are passed on one by one. The names
            // count cracks from 0, hence tier 1 gives the undamaged panel-0.
            foreach (var layer in Centred($"barrier/panel-{tier - 1}", 72, 52, pen => Panel(pen, cracks: tier - 1)).Tintable())
                yield return layer;
        }
        foreach (int rank in Enumerable.Range(1, 3))
            yield return Centred($"barrier/cap-{rank}", 90, 90, pen => Cap(pen, rank));
        foreach (int stage in Enumerable.Range(1, 2))
            yield return Centred($"merger/cracked-{stage}", 100, 100, pen => Cracked(pen, stage)) with
            {
                Zoom = 1.5f,
            };
        yield return Centred("gadget/wave", 256, 256, pen => WaveFront(pen, Crescent(124, 23, 164)));
        yield return Centred("gadget/wave-core", 256, 256, pen => WaveFront(pen, Crescent(119, 11, 120)));
        yield return Centred("turret/flak", 44, 90, Flak);
        yield return Centred("mine/hot", 84, 84, pen => Mine(pen, 5, Green));
        yield return Centred("gadget/saw-gold", 68, 68, pen => Shots.Saw(pen, tier: 5)) with
        {
            Zoom = 2,
        };
        yield return Centred("gadget/saw-hot", 68, 68, pen => Shots.Saw(pen, Yellow, Lime, teeth: 12)) with
        {
            Zoom = 2,
        };
        yield return Centred("reticle/arc", 130, 44, pen => pen.Rod("M-56 12Q0 -30 56 12", Red, 9, 3));
        yield return Centred("reticle/arrow", 48, 76, pen => pen.Body("M-17 -32H17L0 6Z", White));
        yield return Centred("item/turret", 150, 150, Turret) with
        {
            Zoom = 1.1f,
        };
        yield return Centred("item/barrier", 150, 150, Barrier) with
        {
            Zoom = 1.1f,
        };
        yield return Centred("item/shockwave", 150, 150, ShockWave) with
        {
            Zoom = 1.1f,
        };
    }

    public static void Turret(Pen pen)
    {
        pen.Put(stand => TurretBase(stand, 2), 0, 36, 1.15f);
        pen.Put(gun => TurretGun(gun, 2, Green), 0, 2, 1.1f, 24);
    }

    /// <summary>The barrier, and a ball that has just bounced off it.</summary>
    public static void Barrier(Pen pen)
    {
        pen.Body("M-46 4Q-44 -48 20 -62L36 -12Q-18 -26 -46 4Z", White, 2.6f);
        pen.Put(ball => Balls.Glossy(ball, Red), 26, -36, .62f);
        var roof = Bar(6, 120, 38, 10);
        pen.Body(roof, Cyan);
        using (pen.Inside(roof))
            Gadgets.Honeycomb(pen, 11, White.Alpha(.6f));
        pen.Mirrored(() => pen.Put(cap => Cap(cap, 1), 54, 25, 1.05f));
    }

    /// <summary>The shock wave: arcs that grow wider and throw a ball up.</summary>
    public static void ShockWave(Pen pen)
    {
        using var aslant = pen.At(0, 8, .93f, 36);
        // Put also scales the outline, so its width is divided by size: 7.5 at .4 and about 3.06
        // at .98 both end up as 3.
        foreach (var (y, size) in new[] { (56f, .4f), (37, .68f), (12, .98f) })
            pen.Put(
                arc => arc.Body("M-66 16Q-46 -30 0 -30Q46 -30 66 16Q34 -8 0 -8Q-34 -8 -66 16Z", Cyan.Shade(.65f), 3 / size),
                0,
                y,
                size
            );
        pen.Put(ball => Balls.Glossy(ball, Red), 0, -46, .54f);
    }

    /// <summary>Draws the arcs of the shock wave in white.</summary>
    static void WaveFront(Pen pen, Figure arc)
    {
        // Shrinking about the origin lowers the tops as well: for a radius of 124 they lie at
        // -124, about -89 and about -58, each fainter than the last.
        foreach (var (size, alpha) in new[] { (1f, 1f), (.72f, .6f), (.47f, .3f) })
            using (pen.At(0, 0, size))
                pen.Fill(arc, White.Alpha(alpha));
    }

    /// <summary>The top of a ring around the origin, which thins out to both sides.</summary>
    static Figure Crescent(float radius, float thickness, float width)
    {
        // Both circles cross at x = width / 2 on either side, and rise is how far that lies below
        // the top of the inner circle. For (124, 23, 164) the crossing is at y = -93 and the inner
        // top at -101, so rise is about 8. Width must not exceed twice the radius, and rise must
        // stay above zero.
        float rise = radius - MathF.Sqrt(radius * radius - width * width / 4) - thickness;
        // This is the radius of the circle through both crossings and the inner top, here about
        // 425. Its centre is then placed so that exactly thickness stays uncovered in the middle.
        float inner = (width * width / 4 + rise * rise) / (2 * rise);
        return Circle(0, 0, radius) - Circle(0, inner - radius + thickness, inner);
    }

    /// <summary>Friendly colours, blunt knobs and a green lamp show that the mine doesn't hurt the player.</summary>
    public static void Mine(Pen pen, int tier, SKColor? shell = null)
    {
        // The radius runs from 20.6 at tier 1 to 27 at tier 5. The knobs reach 8 further, so the
        // largest mine measures 35 from the centre and fits its canvas of 84.
        float radius = 19 + 1.6f * tier;
        pen.Around(tier >= 3 ? 8 : 6, () => pen.Body(Circle(0, -3 - radius, 5), tier >= 5 ? Yellow : White, 2.2f));
        pen.Body(Circle(0, 0, radius), shell ?? (tier >= 4 ? Blue : Cyan));
        pen.Line(Circle(0, 0, radius - 7), White.Alpha(.8f), tier >= 2 ? 3.5f : 2);
        pen.Lamp(0, 0, 7, Lime);
    }

    public static void TurretBase(Pen pen, int tier)
    {
        pen.Mirrored(() =>
        {
            pen.Rod("M12 -4L32 6L38 22", Steel, tier >= 3 ? 11 : 7);
            pen.Body(Box(26, 20, 24, 9, 4), Navy);
        });
        pen.Body(((Figure)"M-16 -26H16L26 12H-26Z").Rounded(7), Steel.Shade(-.2f));
        pen.Body(Bar(4, 56, 10, 4), tier >= 4 ? Cyan : Yellow, 2.5f);
    }

    public static void TurretGun(Pen pen, int tier, SKColor? paint = null)
    {
        int barrels = Math.Min(tier, 3);
        for (int i = 0; i < barrels; i++)
        {
            // Centres the row on x = 0: two barrels lie at -9.5 and 9.5, three at -19, 0 and 19.
            float x = (i - (barrels - 1) / 2f) * 19;
            pen.Tube(Box(x - 6.5f, -52, 13, 44, 2), Steel);
            pen.Tube(Box(x - 8, -61, 16, 12, 3), Navy, 2.5f);
        }
        if (tier >= 4)
            pen.Mirrored(() => pen.Body("M24 -18L41 -28L40 10L24 18Z", Silver, 2.5f));
        // The body widens by 7 per barrel, from 51 to 65. It starts at y = -22 and so hides the
        // lower ends of the barrels, which run down to -8.
        pen.Body(Bar(-22, 44 + 7 * barrels, 44, 18), paint ?? TurretColours[tier - 1]);
        pen.Gloss(Bar(-17, 36, 10, 5));
        pen.Lamp(0, 2, 9, tier >= 4 ? Cyan : Red);
    }

    static void Flak(Pen pen)
    {
        pen.Tube(Bar(-30, 16, 40, 3), Steel, 2.5f);
        pen.Tube(Bar(-40, 26, 13, 4), Red, 2.5f);
        pen.Body(Bar(-2, 30, 26, 8), Navy, 2.5f);
    }

    /// <summary>Draws a panel of the barrier in white, so that the game can tint it.</summary>
    static void Panel(Pen pen, int cracks)
    {
        var plate = Bar(-22, 64, 44, 9);
        pen.Body(plate, Hex(0xEDF1FA));
        // The clip holds until the method returns, so honeycomb, gloss and cracks stop at the edge
        // of the plate.
        using var inside = pen.Inside(plate);
        Gadgets.Honeycomb(pen, 11, Steel.Alpha(.45f));
        pen.Gloss(Bar(-18, 50, 12, 6), .9f);
        foreach (string crack in Cracks.Take(cracks))
            pen.Line(crack, Ink, 2.6f);
    }

    /// <summary>The right end of the barrier.</summary>
    public static void Cap(Pen pen, int rank)
    {
        // Parts build up with rank, from back to front: the wing from rank 2, the flame from rank
        // 3. The post comes after both and hides where they join it.
        if (rank >= 3)
            pen.Fade("M-8 24Q0 58 8 24Z", Yellow, Orange.Alpha(.6f));
        if (rank >= 2)
            pen.Body("M6 -18L34 -30L26 0L34 22L6 16Z", rank >= 3 ? Yellow : Silver, 2.5f);
        pen.Tube(Bar(-28, 28, 56, 10), Navy);
        pen.Lamp(0, 0, 7, rank >= 3 ? Pink : Cyan);
    }

    static void Cracked(Pen pen, int stage)
    {
        Balls.Tintable(pen);
        Balls.Cracks(pen, stage + 1, Ink.Alpha(.6f));
    }
}
