/*
 * Draws the parts a cannon stands on, each around its own origin, so that CannonLooks can output
 * them singly or place them in a portrait. Carriage and Wheel follow the tier and colours of the
 * livery, while the wooden wheel and the track parts have fixed colours. LinkedTrack joins Track,
 * Link and Roller for weapons with a track.
 */
namespace Tumbrix.Forge.Art.Cannons;

/// <summary>The lower half of a cannon: carriage, wheels and caterpillar track.</summary>
static class Chassis
{
    static readonly SKColor Tyre = Hex(0x46517E);

    public static void Carriage(Pen pen, Livery livery)
    {
        if (livery.Tier >= 4)
            pen.Mirrored(() => pen.Body("M36 -20L57 -26L50 -2Z", livery.Trim, 2.5f));
        Figure hull = "M-36 -22Q0 -30 36 -22Q44 -20 47 -11L57 12Q60 26 46 26H-46Q-60 26 -57 12L-47 -11Q-44 -20 -36 -22Z";
        pen.Body(hull, livery.Paint);
        if (livery.Tier >= 2)
        {
            // The stripes run past the hull, from y = -30 to 30, and need the clip. It ends with
            // this block, so the band and crest are drawn without it.
            using var inside = pen.Inside(hull);
            pen.Mirrored(() => pen.Fill("M20 -30H28L34 30H26Z", White.Alpha(.7f)));
        }
        pen.Gloss(Bar(-19, 62, 8, 4), .6f);
        pen.Body(Bar(5, 90, 11, 5.5f), livery.Trim, 2.5f);
        if (livery.Tier < 3)
        {
            pen.Rivet(0, 10.5f);
            return;
        }
        pen.Body("M0 -12L13 -6Q13 12 0 20Q-13 12 -13 -6Z", livery.Trim, 2.5f);
        pen.Lamp(0, 2, 5, livery.Light);
    }

    public static void Wheel(Pen pen, Livery livery)
    {
        // The disc of 23 fills the star's valleys at 21.5, so the teeth stand out by only 3.5.
        pen.Body(livery.Tier >= 3 ? Star(12, 26.5f, 21.5f).Rounded(2.5f) + Circle(0, 0, 23) : Circle(0, 0, 24.5f), Tyre, 2.6f);
        pen.Body(Circle(0, 0, 15.5f), livery.Tier >= 5 ? livery.Metal : Silver, 2.2f);
        pen.Around(livery.Tier >= 2 ? 5 : 6, () => pen.Line("M0 0V-12", livery.Tier >= 2 ? livery.Paint : Steel, 4));
        pen.Lamp(0, 0, 5.5f, livery.Tier >= 4 ? livery.Light : Yellow);
    }

    public static void WoodenWheel(Pen pen)
    {
        // Spokes reach 19, so the ring drawn next, with an inner radius of 18, covers their ends.
        pen.Around(8, () => pen.Rod("M0 0V-19", Wood.Shade(.25f), 3, 1.5f));
        pen.Body(Circle(0, 0, 25) - Circle(0, 0, 18), Wood, 2.2f);
        pen.Lamp(0, 0, 5.5f, Steel);
    }

    public static void Track(Pen pen)
    {
        pen.Body(Bar(-21, 138, 42, 21), Tyre);
        pen.Fill(Bar(-14, 124, 28, 14), Ink);
        foreach (float x in new[] { -48f, -16, 16, 48 })
            pen.Put(Roller, x, 0, .85f);
    }

    /// <summary>The track with its links, as the game puts it together.</summary>
    public static void LinkedTrack(Pen pen)
    {
        Track(pen);
        foreach (int side in new[] { -1, 1 })
        {
            // Five links, 20 apart, line each straight side. Three more at each end sit 21 from
            // the centre of the curve, turned by 90 to follow it, which makes 16 in all.
            for (int i = -2; i <= 2; i++)
                pen.Put(Link, 20 * i, 21 * side);
            foreach (int turn in new[] { -60, 0, 60 })
                using (pen.At(48 * side, 0, turn: turn))
                    pen.Put(Link, 21 * side, 0, turn: 90);
            pen.Put(Roller, 48 * side, 0);
        }
    }

    public static void Roller(Pen pen)
    {
        pen.Body(Circle(0, 0, 15), Silver, 2);
        pen.Around(4, () => pen.Dot(0, -9, 2.4f, Navy));
        pen.Lamp(0, 0, 3.5f, Yellow);
    }

    public static void Link(Pen pen) => pen.Body(Bar(-3.5f, 12, 7, 2), Steel, 1.6f);
}
