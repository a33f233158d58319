/*
 * Draws the standing objects that the themes use as props and scatter over their ridges. Objects
 * with a choice of colours come from factories that return a drawing delegate, while those with a
 * fixed look are methods that fit the same delegate type. Callers place and scale them, so they
 * draw around the origin with negative y upwards. Shapes overlap on purpose: what is drawn later
 * hides the loose ends of what came before.
 */
namespace Tumbrix.Forge.Art.Themes;

/// <summary>Mountains, buildings and other objects of the themes: each up to about 100 high, with its foot at the origin.</summary>
static class Landmarks
{
    public static Action<Pen> Mountain(SKColor rock, SKColor cap, SKColor haze) =>
        pen =>
        {
            var peak = ((Figure)"M-95 4L-42 -56L-30 -52L0 -103L34 -50L44 -54L95 4Z").Rounded(5);
            pen.Fade(peak, rock, Mix(rock, haze, .75f));
            using var inside = pen.Inside(peak);
            // The cap and the shade below reach past the outline and rely on the clip to give them
            // the mountain's edge.
            pen.Fill(((Figure)"M-40 -110H40V-62L22 -60L13 -71L3 -57L-8 -70L-17 -62L-40 -66Z").Rounded(2), cap);
            pen.Fade("M0 -104L5 -76L-3 -58L14 -30L8 4H100V-104Z", rock.Shade(-.7f).Alpha(.22f), rock.Shade(-.7f).Alpha(.03f));
        };

    public static Action<Pen> Rock(SKColor colour) =>
        pen =>
        {
            pen.Soft(((Figure)"M-38 4L-30 -28L-4 -44L22 -32L30 4Z").Rounded(9), colour);
            pen.Soft(((Figure)"M14 4L22 -16L40 -18L48 4Z").Rounded(6), colour.Shade(.12f));
        };

    public static Action<Pen> Crystals(SKColor colour) =>
        pen =>
        {
            pen.Glow(0, -36, 56, colour.Alpha(.45f));
            // The upright middle crystal comes last so that it stands in front of the two leaning
            // ones.
            foreach (var (x, scale, turn) in new[] { (-13f, .62f, -26f), (14, .72f, 22), (0, 1, -3) })
            {
                using var place = pen.At(x, 3, scale, turn);
                pen.Fade("M-9 0L-14 -58L0 -78L14 -58L9 0Z", colour.Shade(.65f), colour);
                pen.Fill("M0 -78L14 -58L9 0H1Z", colour.Shade(-.5f).Alpha(.35f));
            }
        };

    public static void Windmill(Pen pen)
    {
        pen.Soft("M-20 0L-13 -62H13L20 0Z", Cream);
        pen.Soft("M-17 -60Q0 -92 17 -60Z", Red.Shade(.1f));
        pen.Fill(Bar(-24, 11, 26, 5), Wood);
        using var hub = pen.At(0, -62, turn: 24);
        // The sail is drawn upwards from the hub, the point it is repeated about. Its spar starts
        // at the hub but the cloth only 14 further out, and the dot drawn last covers the
        // crossing.
        pen.Around(4, () =>
        {
            pen.Fill(Box(0, -50, 12, 36, 1), White);
            pen.Line("M0 0V-50M0 -38H11M0 -26H11", Wood, 1.8f);
        });
        pen.Dot(0, 0, 3.5f, Wood);
    }

    public static Action<Pen> Cottage(SKColor roof) =>
        pen =>
        {
            // The chimney ends at -48 in mid-air, so it must come before the wall and the thick
            // roof line that cover its foot.
            pen.Fill(Box(14, -74, 10, 26), Wood.Shade(-.2f));
            pen.Soft("M-30 0V-38L0 -62L30 -38V0Z", Hex(0xF6DDB4));
            pen.Line("M-37 -34L0 -65L37 -34", roof, 11);
            pen.Fill(Box(-20, -28, 14, 30, 6), Wood);
            pen.Fill(Box(4, -32, 16, 15, 3), Yellow);
            pen.Line("M12 -32V-17M4 -24.5H20", Wood, 1.5f);
        };

    public static void Pyramid(Pen pen)
    {
        Figure whole = "M-100 4L0 -100L100 4Z";
        pen.Fade(whole, Hex(0xFFE0A0), Hex(0xF6C286));
        pen.Fade("M0 -100L100 4H30Z", Hex(0xDE9A62), Hex(0xEBB07A));
        using var inside = pen.Inside(whole);
        // Seven courses, from -84 to -12, all run the full width and are cut to the slopes by the
        // clip.
        for (int y = -84; y < 0; y += 12)
            pen.Line($"M-100 {y}H100", Hex(0xC07C4C).Alpha(.25f), .8f);
    }

    public static void Lighthouse(Pen pen)
    {
        Figure tower = "M-15 0L-9 -72H9L15 0Z";
        pen.Fill(tower, White);
        // The clip must end with this block, because the gallery line and the roof are wider than
        // the top of the tower.
        using (pen.Inside(tower))
        {
            pen.Line("M-20 -14L20 -22M-20 -44L20 -52", Red.Shade(.15f), 13);
            pen.Fill(Box(4, -80, 20, 80), Blue.Alpha(.15f));
        }
        pen.Fill(Bar(-86, 14, 14), Cream);
        pen.Line("M-12 -72H12", Navy.Shade(.3f), 3.5f);
        pen.Fill("M-12 -85L0 -98L12 -85Z", Red.Shade(.15f));
    }

    public static void Sailboat(Pen pen)
    {
        pen.Fill("M3 -92Q40 -56 42 -22H3Z", White);
        pen.Fill("M-3 -76L-32 -22H-3Z", Orange.Shade(.3f));
        pen.Fill("M-42 -17H46L32 2H-30Z", Red.Shade(.15f));
    }

    public static void Parasol(Pen pen)
    {
        using var leaning = pen.At(0, 0, turn: -10);
        pen.Line("M0 2V-96", White, 4);
        // The curve peaks halfway between -64 and its control point at -122, which is -93, so the
        // pole's end at -96 shows 3 above the canopy.
        pen.Soft("M-52 -64Q0 -122 52 -64Z", Red.Shade(.1f));
        pen.Fill("M-19 -64Q-14 -88 0 -93Q14 -88 19 -64Z", White);
    }

    public static void Snowman(Pen pen)
    {
        var snow = Hex(0xF2F8FF);
        // The arms start inside the body, about 22 from its centre with a radius of 26, so the
        // body has to be drawn over them.
        pen.Line("M-18 -36L-40 -52M18 -36L40 -50", Wood.Shade(-.2f), 3.5f);
        pen.Soft(Circle(0, -23, 26), snow);
        pen.Soft(Circle(0, -60, 18), snow);
        pen.Line("M-14 -46Q0 -40 14 -46M9 -44L13 -28", Red, 6);
        pen.Fill(Bar(-94, 22, 20, 3) + Bar(-78, 36, 5, 2.5f), Navy);
        pen.Fill(Circles((-6, -64, 2.2f), (6, -64, 2.2f), (0, -28, 2.4f), (0, -17, 2.4f)), Navy);
        pen.Fill("M-1 -61L15 -56L-1 -54Z", Orange);
    }

    public static void Pumpkin(Pen pen)
    {
        pen.Line("M0 -42Q0 -52 8 -55", Hex(0x4C8A34), 6);
        // The darker side lobes go under the lighter middle one, which keeps the ribs apart.
        // Together they hide the lower end of the stem.
        pen.Soft(Circles((-13, -21, 22), (13, -21, 22)), Orange.Shade(-.08f));
        pen.Soft(Oval(0, -22, 14, 23), Orange.Shade(.08f));
    }

    public static void Fence(Pen pen)
    {
        pen.Line("M-56 -34H56M-56 -15H56", Hex(0xE2CFA8), 6);
        // Posts stand at -42, -14, 14 and 42. The rails run on for 14, half a gap, so fences set
        // 112 apart keep the same spacing.
        for (int x = -42; x <= 42; x += 28)
            pen.Put(post => post.Soft("M-7 2V-44L0 -53L7 -44V2Z", Cream), x, 0);
    }

    public static Action<Pen> Cake(SKColor sponge, SKColor icing) =>
        pen =>
        {
            pen.Line("M0 -80V-98", Yellow.Shade(.3f), 4);
            pen.Fill("M0 -113Q7 -102 0 -101Q-7 -102 0 -113Z", Orange.Shade(.3f));
            // Layers go from top to bottom, each 36 high, so the next one covers the last 8 or 10
            // of the one above. The width is 14 for each drip: 42, 70 and 98.
            foreach (var (top, drips) in new[] { (-84f, 3), (-58, 5), (-30, 7) })
            {
                var layer = Bar(top, drips * 14, 36, 6);
                pen.Fade(layer, sponge, sponge.Shade(-.1f));
                using var inside = pen.Inside(layer);
                // This band is 8 deep to fill the notches between the drips, whose upper corners
                // are rounded by 7.
                pen.Fill(Bar(top, 120, 8), icing);
                for (int i = 0; i < drips; i++)
                    pen.Fill(Box((i - drips / 2f) * 14, top, 14, 15 + i % 2 * 5, 7), icing);
            }
        };
}
