/*
 * Makes the overlay shapes for the elements: square auras drawn around the origin and one long,
 * flat lightning strip. The auras for fire and frost are faint or empty in the middle and strong
 * near the edge. Each look is built from stacked layers, so the order of the pen calls decides
 * what stays visible.
 */
namespace Tumbrix.Forge.Art.Perks;

/// <summary>Draws fire, frost and lightning. The effects around a ball leave the ball's number readable.</summary>
static class ElementLooks
{
    [OnSheet("elements", scale: 2)]
    public static IEnumerable<Shape> All() =>
        [
            Aura("element/fire", pen => Fire(pen, Red, Yellow)),
            Aura("element/wildfire", pen => Fire(pen, Purple, Orange)),
            Aura("element/ice", pen => Frost(pen, Cyan, 0)),
            Aura("element/deep-ice", pen => Frost(pen, Hex(0x7A8CFF), 8)),
            Aura("element/shock", Shock),
            new("element/bolt", 160, 48, Bolt),
        ];

    static Shape Aura(string name, Action<Pen> draw) => Centred(name, 160, 160, draw) with { Zoom = 1.25f };

    static void Fire(Pen pen, SKColor outer, SKColor inner)
    {
        // The half outline starts at x = -1, just past the centre line, so the two halves overlap
        // there.
        var blaze = (
            (Figure)
                "M-1 -77Q6 -62 17 -57Q26 -60 29 -71Q41 -58 42 -43Q51 -44 55 -54Q64 -34 57 -17Q62 -18 66 -23Q68 8 52 28A59 59 0 0 1 -1 57Z"
        ).Symmetric();
        var hole = Circle(0, 0, 45);
        // The line follows the uncut flame, so the hole gets no dark edge.
        pen.Line(blaze, outer.Shade(-.55f), 3);
        pen.Fade(blaze - hole, outer, Mix(outer, inner, .5f));
        // Scaled by .88, the cut of 51 becomes about 45 and so matches the outer hole.
        using (pen.At(0, 1, .88f))
            pen.Fade(blaze - Circle(0, -1, 51), inner, inner.Shade(.4f));
        // Clear out to .75 of 45, about 34, then rising to a 70% glow at the rim.
        pen.Fill(hole, Radial(0, 0, 45, [inner.Alpha(0), inner.Alpha(0), inner.Alpha(.7f)], [0, .75f, 1]));
    }

    static void Frost(Pen pen, SKColor colour, int spikes)
    {
        var block = ((Figure)"M-30 -55L18 -59L50 -38L59 4L46 45L6 59L-38 51L-58 18L-55 -26Z").Rounded(3);
        // With 0 spikes the block stays plain; with 8 the star's points reach 74, beyond the
        // block.
        var outline = spikes == 0 ? block : block + Star(spikes, 74, 46);
        pen.Fill(outline, Radial(0, 0, 60, [White.Alpha(.12f), Ice.Alpha(.3f), Ice.Alpha(.92f), colour.Shade(.45f)], [0, .62f, .8f, 1]));
        // Each facet line starts at a corner of the block, so the two paths must be changed
        // together.
        pen.Line("M-30 -55L-23 -40M18 -59L14 -44M50 -38L37 -28M59 4L46 3M46 45L34 32M6 59L5 46M-38 51L-28 37M-58 18L-44 13", White, 2);
        pen.Rim(outline, White.Alpha(.9f), 5);
        pen.Line(outline, colour.Shade(-.6f), 3);
        pen.Twinkle(-40, -36, 13);
        pen.Twinkle(42, 32, 8);
    }

    static void Shock(Pen pen)
    {
        var arcs = Star(11, 68, 52, .7f);
        using (pen.Blurred(4))
            pen.Line(arcs, Purple, 10);
        // These strokes share one path and get thinner, so each leaves a border of the one below.
        pen.Line(arcs, Purple.Shade(-.3f), 7.5f);
        pen.Line(arcs, Yellow, 4.5f);
        pen.Line(arcs, White, 1.8f);
    }

    static void Bolt(Pen pen)
    {
        // This shape is not centred: x runs from 6 to 154 of 160, which leaves room for half the
        // widest stroke.
        Figure arc = "M6 24L26 10L40 36L66 11L80 32L104 12L118 38L138 15L154 24";
        pen.Line(arc, Purple.Shade(-.3f), 11);
        pen.Line(arc, Yellow, 7);
        pen.Line(arc, White, 3);
    }
}
