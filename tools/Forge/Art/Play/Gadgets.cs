/*
 * Draws the objects that stand on or around the field and sorts them into two sheets. OfPerks adds
 * to the missiles sheet, which Shots.AllMissiles also fills, and All fills the abilities sheet.
 * The saw comes from Shots, while Honeycomb is open to other classes as a general pattern.
 */
namespace Tumbrix.Forge.Art.Play;

/// <summary>Objects that items, boosters and perks put on the field.</summary>
static class Gadgets
{
    [OnSheet("missiles", scale: 2)]
    public static IEnumerable<Shape> OfPerks() =>
        [Centred("gadget/frost-blade", 32, 76, FrostBlade), new("gadget/spikes", 100, 52, Spikes)];

    [OnSheet("abilities", scale: 2)]
    public static IEnumerable<Shape> All() =>
        [
            Centred("gadget/shield", 220, 220, Shield),
            Centred("gadget/charge", 68, 76, Charge),
            Centred("gadget/saw", 68, 68, pen => Shots.Saw(pen, Cyan, Ice, teeth: 12)) with
            {
                Zoom = 2,
            },
            Centred("gadget/field", 200, 200, Field),
        ];

    static void Shield(Pen pen)
    {
        var dome = Circle(0, 0, 103);
        // The gradient is brightest at 0.94 * 110 = 103, right under the white line of the dome,
        // and fades to nothing at the rim.
        pen.Fill(
            Circle(0, 0, 110),
            Radial(0, 0, 110, [Cyan.Alpha(.04f), Cyan.Alpha(.14f), Ice.Alpha(.75f), Cyan.Alpha(0)], [0, .66f, .94f, 1])
        );
        using (pen.Inside(dome))
            Honeycomb(pen, 20, White.Alpha(.2f));
        pen.Line(dome, White.Alpha(.9f), 3);
        pen.Line("M-85 -28A90 90 0 0 1 -30 -85", White.Alpha(.85f), 7);
    }

    /// <summary>
    /// Draws a fixed patch of cells around the origin, 6 radii up and down, so the caller clips it
    /// to a shape and picks a radius that fills it. The shield's 20 gives 120, past its dome of
    /// 103.
    /// </summary>
    public static void Honeycomb(Pen pen, float radius, SKColor colour)
    {
        for (int row = -4; row <= 4; row++)
        {
            for (int column = -8; column <= 8; column++)
            {
                // Cells are the square root of 3 radii apart and rows 1.5 radii. Odd rows shift by
                // half a cell; the bitwise test gives 1 for -3 as well, so they shift to the same
                // side.
                using var cell = pen.At((column + (row & 1) * .5f) * radius * 1.732f, row * radius * 1.5f);
                pen.Line(Regular(6, radius), colour, 1.5f);
            }
        }
    }

    static void Charge(Pen pen)
    {
        pen.Rod("M0 -20Q2 -34 16 -30", Cream, 2.5f, 2);
        // The middle stick comes last, so that its outline lies over both neighbours.
        foreach (float x in new[] { -26f, 10, -8 })
            pen.Tube(Box(x, -20, 16, 52, 5), Red, 2.4f);
        pen.Body(Bar(-2, 56, 14, 3), Navy, 2.2f);
        pen.Lamp(0, 5, 7, Yellow);
        pen.Twinkle(18, -29, 8);
    }

    static void FrostBlade(Pen pen)
    {
        Figure blade = "M0 -35L12 10L0 34L-12 10Z";
        pen.Line(blade, Hex(0x1F5AA8), 4.5f);
        pen.Fade(blade, White, Ice);
        pen.Fade("M0 -35L12 10L0 34Z", Ice, Cyan);
    }

    static void Field(Pen pen)
    {
        pen.Fill(
            Circle(0, 0, 99),
            Radial(0, 0, 99, [White.Alpha(.7f), Purple.Alpha(.25f), Purple.Alpha(.6f), Purple.Alpha(0)], [0, .35f, .9f, 1])
        );
        pen.Around(5, () => pen.Fill("M0 -12Q52 -30 38 -84Q70 -22 0 -12Z", White.Alpha(.6f)));
    }

    static void Spikes(Pen pen)
    {
        for (int i = 0; i < 3; i++)
        {
            // Puts the spikes at 16.7, 50 and 83.3. The step across the seam to the next copy is
            // also 33.3, so copies side by side form an even row.
            using var place = pen.At(100f / 6 + i * 100f / 3, 0);
            pen.Tube("M0 5L13 42H-13Z", Silver, 2.4f);
        }
        pen.Body(Box(-10, 40, 120, 10), Navy, 2);
    }
}
