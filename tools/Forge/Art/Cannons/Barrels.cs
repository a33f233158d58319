namespace Tumbrix.Forge.Art.Cannons;

/// <summary>The upper half of each weapon, pointing up: the muzzle near y = -46, the breech at y = 56.</summary>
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
        Muzzle(pen, livery, 52);
    }

    public static void Shotgun(Pen pen, Livery livery)
    {
        Ornaments(pen, livery);
        pen.Mirrored(() =>
        {
            pen.Tube("M1 30V-40H33Q22 -20 22 30Z", livery.Metal);
            pen.Tube(Box(.5f, -48, 36, 12, 5), livery.Trim);
            pen.Fill(Oval(18.5f, -44, 13, 2.6f), Ink);
        });
        pen.Tube(Bar(4, 58, 54, 14), Wood);
        pen.Tube(Bar(0, 62, 11, 5), livery.Trim);
        if (livery.Tier >= 2)
            pen.Lamp(0, 20, 5, livery.Light);
        if (livery.Tier >= 3)
            pen.Tube(Bar(-22, 54, 7, 3), livery.Paint, 2.5f);
    }

    public static void Boomerang(Pen pen, Livery livery)
    {
        Ornaments(pen, livery);
        pen.Line("M-40 -28L0 10L40 -28", Ink, 3);
        pen.Mirrored(() =>
        {
            pen.Body("M8 26Q44 14 46 -34L34 -34Q30 0 8 6Z", livery.Metal);
            pen.Lamp(40, -34, 6.5f, livery.Tier >= 2 ? livery.Light : livery.Trim);
        });
        pen.Tube(Bar(-20, 28, 78, 9), livery.Metal);
        pen.Tube(Bar(15, 40, 11, 5), livery.Trim);
        pen.Put(shot => Shots.Boomerang(shot, livery.Tier >= 3 ? Red : Yellow, livery.Tier >= 4), 0, -28, .9f);
    }

    public static void Saw(Pen pen, Livery livery)
    {
        Ornaments(pen, livery);
        pen.Put(blade => Shots.Saw(blade, livery.Paint), 0, -20, 1 + livery.Tier * .04f);
        var housing = ((Figure)"M-37 -14H-16L-10 -2H10L16 -14H37L28 58H-28Z").Rounded(6);
        pen.Tube(housing, livery.Metal);
        var band = Bar(12, 66, 13, 3);
        pen.Body(band, Yellow, 2.5f);
        using (pen.Inside(band))
            pen.Line("M-32 28L-20 8M-16 28L-4 8M0 28L12 8M16 28L28 8", Ink, 5.5f);
        if (livery.Tier >= 2)
            pen.Mirrored(() => pen.Lamp(25, -2, 4, livery.Light));
    }

    public static void Laser(Pen pen, Livery livery)
    {
        Ornaments(pen, livery);
        pen.Mirrored(() => pen.Body("M12 0L30 -12L24 -50L16 -24L8 -20Z", Silver));
        pen.Glow(0, -38, 24, Pink);
        pen.Tube("M0 -52L9 -36L6 -14H-6L-9 -36Z", Pink, 2.5f);
        pen.Tube("M-14 -18H14L27 36Q27 58 0 58Q-27 58 -27 36Z", livery.Metal);
        for (int i = 0; i < 3; i++)
            pen.Tube(Bar(-14 + i * 15, 38 + i * 9, 7, 3.5f), Pink.Shade(.2f), 2.4f);
    }

    public static void Bfg(Pen pen, Livery livery)
    {
        Ornaments(pen, livery);
        pen.Mirrored(() => pen.Rod("M26 -26Q50 0 28 30", Lime, 6));
        pen.Tube(Bar(-26, 62, 84, 18), livery.Metal);
        Muzzle(pen, livery, 74);
        pen.Body(Circle(0, 8, 19), livery.Trim, 2.5f);
        pen.Lamp(0, 8, 13, Lime);
        pen.Glow(0, 8, 26, Lime.Alpha(.5f));
    }

    static void Muzzle(Pen pen, Livery livery, float width)
    {
        pen.Tube(Bar(-47, width, 25, 8), livery.Metal.Shade(.08f));
        pen.Fill(Oval(0, -41.5f, width / 2 - 7, 4), Ink);
        pen.Tube(Bar(-24, width - 4, 8, 4), livery.Trim);
    }

    static void SideGun(Pen pen, Livery livery)
    {
        using var place = pen.At(27, 22, turn: 22);
        pen.Tube(Bar(-36, 15, 46, 3), livery.Metal, 2.5f);
        pen.Tube(Bar(-42, 20, 10, 3), livery.Trim, 2.5f);
    }

    static void Ornaments(Pen pen, Livery livery)
    {
        if (livery.Tier >= 5)
            pen.Mirrored(() => pen.Body("M16 40Q50 40 58 14L50 16Q60 2 59 -14Q44 4 16 8Z", livery.Trim, 2.5f));
        else if (livery.Tier == 4)
            pen.Mirrored(() => pen.Body("M18 42L48 30L54 6L18 18Z", livery.Paint, 2.5f));
    }
}
