/*
 * Draws the barrels that CannonLooks assigns to its weapons, from back to front, so that later
 * parts hide the joints of earlier ones. Each weapon method starts with Ornaments and adds parts
 * by livery.Tier. Cannon, Shotgun, Boomerang and Saw end with livery.Over, which can draw on top
 * of everything else. Boomerangs and Blade are separate loads, which CannonLooks moves into place
 * and draws before the barrel. SideGun and Drum draw only the right side and rely on being called
 * inside Mirrored.
 */
namespace Tumbrix.Forge.Art.Cannons;

/// <summary>
/// The upper half of each weapon, pointing up: the muzzle near y = -46, the breech at y = 58. Higher tiers add muzzles, side guns and
/// ornaments.
/// </summary>
static class Barrels
{
    public static void Cannon(Pen pen, Livery livery)
    {
        Ornaments(pen, livery);
        if (livery.Tier >= 3)
            pen.Mirrored(() => SideGun(pen, livery));
        pen.Tube("M-20 -22H20L28 36Q28 58 0 58Q-28 58 -28 36Z", livery.Metal);
        if (livery.Tier >= 2)
            pen.Lamp(0, 2, 6, livery.Light);
        pen.Tube(Bar(15, 58, 12, 5), livery.Trim);
        if (livery.Tier == 1)
            Muzzle(pen, livery, 52);
        else
            Mouths(pen, livery, count: livery.Tier >= 4 ? 4 : 3);
        livery.Over?.Invoke(pen);
    }

    public static void Shotgun(Pen pen, Livery livery)
    {
        Ornaments(pen, livery);
        if (livery.Tier >= 3)
            pen.Mirrored(() => Drum(pen, livery));
        // The middle horn is listed last so that it lies in front of the outer two. The numbers
        // also set place and tilt: -1.5 gives x = -18 and a turn of -9.
        float[] horns = livery.Tier switch
        {
            1 => [0],
            <= 3 => [-1, 1],
            _ => [-1.5f, 1.5f, 0],
        };
        foreach (float side in horns)
            Horn(pen, livery, side, flare: livery.Tier == 1 ? 26 : 17);
        pen.Tube(Bar(4, 58, 54, 14), Wood);
        pen.Tube(Bar(0, 62, 11, 5), livery.Trim);
        if (livery.Tier >= 2)
            pen.Lamp(0, 20, 5, livery.Light);
        livery.Over?.Invoke(pen);
    }

    public static void Boomerang(Pen pen, Livery livery)
    {
        Ornaments(pen, livery);
        float reach =
            livery.Tier == 1 ? 30
            : livery.Tier == 2 ? 40
            : 50;
        var arms = livery.Tier == 1 ? Wood : livery.Metal;
        // The string comes before the arms so that they cover its ends.
        pen.Line($"M{-reach} -28L0 4L{reach} -28", Ink, 3);
        pen.Mirrored(() =>
        {
            pen.Body($"M8 26Q{reach + 4} 14 {reach + 6} -34H{reach - 6}Q{reach - 10} 0 8 6Z", arms);
            pen.Lamp(reach, -34, 6.5f, livery.Tier >= 2 ? livery.Light : livery.Trim);
        });
        pen.Tube(Bar(-14, livery.Tier >= 3 ? 36 : 26, 72, 9), arms);
        pen.Tube(Bar(15, 44, 11, 5), livery.Trim);
        livery.Over?.Invoke(pen);
    }

    /// <summary>The boomerangs that lie on the sling, centred on the origin.</summary>
    public static void Boomerangs(Pen pen, Livery livery)
    {
        // Integer division gives 1, 1, 2, 2 and 3 boomerangs for tiers 1 to 5.
        int count = (livery.Tier + 1) / 2;
        // Counts down so that the lowest one is drawn last, in front: three lie at y = -13, 0 and
        // 13.
        for (int i = count - 1; i >= 0; i--)
            pen.Put(shot => Shots.Boomerang(shot, Shots.ColourOf(livery.Tier), livery.Tier >= 4), 0, (i - (count - 1) / 2f) * -13, .85f);
    }

    public static void Saw(Pen pen, Livery livery)
    {
        Ornaments(pen, livery);
        if (livery.Tier >= 3)
            pen.Mirrored(() => pen.Put(blade => Shots.Saw(blade, livery.Tier), 36, -8, .7f));
        float half = livery.Tier == 1 ? 29 : 37;
        // The notch between x = -16 and 16 leaves room for the separate blade, which CannonLooks
        // draws behind this housing.
        pen.Tube(((Figure)$"M{-half} -14H-16L-10 -2H10L16 -14H{half}L27 58H-27Z").Rounded(6), livery.Metal);
        var band = Bar(12, 2 * half - 6, 13, 3);
        pen.Body(band, Yellow, 2.5f);
        // The stripes run from y = 28 to 8, past the band's 12 to 25, and the clip trims them.
        using (pen.Inside(band))
            pen.Line("M-32 28L-20 8M-16 28L-4 8M0 28L12 8M16 28L28 8", Ink, 5.5f);
        if (livery.Tier >= 2)
            pen.Mirrored(() => pen.Lamp(25, -2, 4, livery.Light));
        livery.Over?.Invoke(pen);
    }

    /// <summary>The blade that sticks out of the housing, centred on the origin.</summary>
    public static void Blade(Pen pen, Livery livery) => pen.Put(blade => Shots.Saw(blade, livery.Tier), 0, 0, .8f + livery.Tier * .07f);

    public static void Laser(Pen pen, Livery livery)
    {
        // The tier alone picks this colour, not livery.Light, so the crystal, glow and rings match
        // under any livery.
        var light =
            livery.Tier <= 2 ? Pink
            : livery.Tier <= 4 ? Cyan
            : Purple;
        Ornaments(pen, livery);
        if (livery.Tier >= 4)
            pen.Mirrored(() => pen.Tube("M48 -14L54 0L52 26H44L42 0Z", light, 2.5f));
        if (livery.Tier >= 2)
            pen.Mirrored(() => pen.Body($"M12 0L{24 + 3 * livery.Tier} -12L24 -50L16 -24L8 -20Z", Silver));
        pen.Glow(0, -38, 24, light);
        pen.Tube("M0 -52L9 -36L6 -14H-6L-9 -36Z", light, 2.5f);
        pen.Tube("M-14 -18H14L27 36Q27 58 0 58Q-27 58 -27 36Z", livery.Metal);
        // The rings widen downwards with the housing: 38, 47 and 56 at y = -14, 1 and 16.
        for (int i = 0; i < 3; i++)
            pen.Tube(Bar(-14 + i * 15, 38 + i * 9, 7, 3.5f), light.Shade(.2f), 2.4f);
    }

    public static void Bfg(Pen pen, Livery livery)
    {
        Ornaments(pen, livery);
        if (livery.Tier >= 2)
            pen.Mirrored(() => pen.Rod("M26 -26Q50 0 28 30", Lime, 6));
        // The extra shift moves the side gun further out, because this tube is 84 wide and the
        // Cannon's only 56.
        if (livery.Tier >= 3)
            pen.Mirrored(() => pen.Put(gun => SideGun(gun, livery), 8, -8));
        pen.Tube(Bar(-26, 62, 84, 18), livery.Metal);
        Muzzle(pen, livery, 74);
        pen.Body(Circle(0, 8, 19), livery.Trim, 2.5f);
        pen.Lamp(0, 8, 13, Lime);
        pen.Glow(0, 8, 26, Lime.Alpha(.5f));
    }

    static void Muzzle(Pen pen, Livery livery, float width)
    {
        pen.Tube(Bar(-47, width, 25, 8), livery.Metal.Shade(.08f));
        // Leaves 7 of metal at each side: a width of 52 gives an opening 38 wide, 74 gives one of
        // 60.
        pen.Fill(Oval(0, -41.5f, width / 2 - 7, 4), Ink);
        pen.Tube(Bar(-24, width - 4, 8, 4), livery.Trim);
    }

    static void Mouths(Pen pen, Livery livery, int count)
    {
        for (int i = 0; i < count; i++)
        {
            float x = (i - (count - 1) / 2f) * 18;
            // Outer mouths start lower: with four, the inner pair starts at -48.2 and the outer at
            // -44.6. The height of -20 - top still ends them all at y = -20, where the trim band
            // covers them.
            float top = -50 + Math.Abs(x) / 5;
            pen.Tube(Box(x - 8, top, 16, -20 - top, 5), livery.Metal.Shade(.08f), 2.5f);
            pen.Fill(Oval(x, top + 4.5f, 5, 2.4f), Ink);
        }
        pen.Tube(Bar(-26, count * 18 + 6, 11, 5), livery.Trim);
    }

    static void SideGun(Pen pen, Livery livery)
    {
        using var place = pen.At(30, 22, turn: 25);
        pen.Tube(Bar(-38, 18, 48, 3), livery.Metal, 2.5f);
        pen.Tube(Bar(-45, 24, 12, 4), livery.Trim, 2.5f);
        pen.Fill(Oval(0, -41.5f, 7, 2), Ink);
    }

    static void Horn(Pen pen, Livery livery, float side, float flare)
    {
        using var place = pen.At(side * 12, 20, turn: side * 6);
        pen.Tube($"M-11 0Q-11 -40 {-flare} -58H{flare}Q11 -40 11 0Z", livery.Metal);
        pen.Tube(Bar(-67, 2 * flare + 4, 12, 5), livery.Trim);
        pen.Fill(Oval(0, -63, flare - 4, 2.6f), Ink);
    }

    static void Drum(Pen pen, Livery livery)
    {
        pen.Body(Circle(38, 8, 17), livery.Paint, 2.5f);
        // Moves the origin to the centre of the drum, since Around turns about the origin.
        using var place = pen.At(38, 8);
        pen.Around(6, () => pen.Lamp(0, -10, 2.6f, Yellow));
    }

    static void Ornaments(Pen pen, Livery livery)
    {
        // A livery's own drawing replaces the tier's ornaments entirely. Without one, tiers below
        // 4 get none.
        if (livery.Behind is { } own)
            own(pen);
        else if (livery.Tier >= 5)
            pen.Mirrored(() => pen.Body("M16 44Q52 46 60 22L53 23Q62 12 60 0L54 3Q62 -10 59 -26Q44 0 16 8Z", livery.Trim, 2.5f));
        else if (livery.Tier == 4)
            pen.Mirrored(() => pen.Body("M18 46L52 34L60 8L18 20Z", livery.Paint, 2.5f));
    }
}
