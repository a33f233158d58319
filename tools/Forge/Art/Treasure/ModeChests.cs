namespace Tumbrix.Forge.Art.Treasure;

/// <summary>The dragons' hoard: scales, wings and a crest, with an eye for a lock.</summary>
sealed class DragonChest() : ChestDesign("dragon", Hex(0xF0632E), Yellow)
{
    protected override Figure LidOutline => "M-46 0Q-56 -60 0 -66Q56 -60 46 0Z";

    public override void Lid(Pen pen)
    {
        pen.Mirrored(() => pen.Body(((Figure)"M12 -38L32 -58L36 -26Z").Rounded(2), Cream, 2.4f));
        pen.Body(((Figure)"M-12 -38L0 -66L12 -38Z").Rounded(2), Cream, 2.4f);
        Scaly(pen, "M-48 0Q-50 -44 0 -45Q50 -44 48 0Z", -38);
        pen.Gloss(Oval(0, -35, 24, 6), .5f);
    }

    public override void Box(Pen pen)
    {
        pen.Mirrored(() =>
        {
            pen.Body("M40 8Q50 -14 64 -19Q73 0 71 24Q64 16 61 32Q54 24 44 38Z", Hex(0xB0284E), 2.6f);
            pen.Line("M64 -16L61 28M64 -16L48 32", Hex(0x6A1840), 1.6f);
        });
        Scaly(pen, ((Figure)"M-47 0H47L43 48H-43Z").Rounded(8), 8);
        pen.Mirrored(() =>
        {
            foreach (float x in new[] { 24f, 33, 42 })
                pen.Body($"M{x - 5} 43Q{x} 38 {x + 5} 43L{x + 1} 55Z", Cream, 2);
        });
        Rail(pen, 104);
        pen.Body("M-22 8Q0 -16 22 8Q0 32 -22 8Z", Hex(0xB8F04A));
        pen.Fill(Oval(0, 8, 3.5f, 10), Ink);
        pen.Dot(-7, 4, 2.4f, White);
    }

    public override void Loot(Pen pen) => Heap(pen, Currencies.Coin);

    void Scaly(Pen pen, Figure body, int top)
    {
        pen.Body(body, Boards);
        using var inside = pen.Inside(body);
        for (int row = 0; row < 4; row++)
        for (int x = -56 + row % 2 * 8; x < 50; x += 16)
            pen.Line($"M{x} {top + row * 10}q8 13 16 0", Boards.Shade(-.55f).Alpha(.55f), 1.7f);
    }
}

/// <summary>A round basket that a snake looks out of.</summary>
sealed class SnakeChest() : ChestDesign("snake", Hex(0xE8B45A), Hex(0x46C040))
{
    protected override Figure LidOutline => Oval(0, -31, 50, 32);

    public override void Lid(Pen pen)
    {
        Woven(pen, "M-50 0Q-46 -30 0 -32Q46 -30 50 0Z");
        pen.Rod("M44 -8Q62 -30 38 -38Q16 -42 -6 -46", Bands, 13, 2.6f);
        pen.Line("M-34 -47H-45L-51 -52M-45 -47L-51 -43", Red, 2.4f);
        pen.Body("M-37 -48Q-30 -64 -10 -64Q8 -60 4 -46Q-4 -36 -22 -39Q-36 -40 -37 -48Z", Bands, 2.6f);
        pen.Body(Circle(-15, -55, 6), Yellow, 1.8f);
        pen.Fill(Oval(-16, -55, 1.8f, 4.5f), Ink);
    }

    public override void Box(Pen pen)
    {
        Woven(pen, "M-48 0H48Q68 28 40 53H-40Q-68 28 -48 0Z");
        pen.Rod("M-58 18Q-20 46 54 26Q66 18 64 4", Bands, 12, 2.6f);
        foreach (var (x, y) in new[] { (-40, 28), (-18, 33), (4, 34), (26, 32), (48, 28) })
            pen.Fill($"M{x - 6} {y}l6 -4l6 4l-6 4Z", Yellow);
        pen.Body(Bar(-4, 108, 11, 5), Boards.Shade(-.25f));
    }

    public override void Loot(Pen pen) => Crystals(pen, Green, Yellow, Cyan);

    void Woven(Pen pen, Figure body)
    {
        pen.Body(body, Boards.Shade(-.4f));
        using var inside = pen.Inside(body);
        for (int row = -4; row < 6; row++)
        for (int x = -68 + (row & 1) * 9; x < 60; x += 18)
            pen.Fade(Figure.Box(x, row * 9, 16, 7.5f, 3), Boards.Shade(.3f), Boards);
    }
}

/// <summary>Stacked from the jelly blocks themselves.</summary>
sealed class BlocksChest() : ChestDesign("blocks", Cyan, Purple)
{
    protected override Figure LidOutline => ((Figure)"M-52 0V-40H-26V-64H26V-40H52V0Z").Rounded(8);

    public override void Lid(Pen pen)
    {
        Jelly(pen, -24, -56, 48, 28, Pink);
        Jelly(pen, -54, -30, 54, 30, Orange);
        Jelly(pen, 0, -30, 54, 30, Green);
    }

    public override void Box(Pen pen)
    {
        Jelly(pen, -55, 0, 38, 53, Cyan);
        Jelly(pen, 17, 0, 38, 53, Cyan);
        Jelly(pen, -19, 0, 38, 53, Purple);
        Rail(pen, 118);
        pen.Body(Bar(-8, 28, 30, 7), Yellow);
        pen.Fill(Circle(0, 4, 4.5f) + Bar(4, 4, 12, 2), Ink);
    }

    public override void Loot(Pen pen) => Crystals(pen, Cyan, Orange, Pink, Green);

    static void Jelly(Pen pen, float x, float y, float width, float height, SKColor colour)
    {
        pen.Body(Figure.Box(x, y, width, height, 9), colour);
        pen.Gloss(Figure.Box(x + 6, y + 5, width - 12, 9, 4), .7f);
    }
}

/// <summary>A piece of the bridge: battlements above, and lava under its arch.</summary>
sealed class BridgeChest() : ChestDesign("bridge", Hex(0xB4AECC), Hex(0x6E6C96))
{
    protected override Figure LidOutline => ((Figure)"M-54 0V-62H-30V-50H-12V-62H12V-50H30V-62H54V0Z").Rounded(4);

    public override void Lid(Pen pen)
    {
        Planks(pen, ((Figure)"M-57 0V-48H-32V-34H-13V-48H13V-34H32V-48H57V0Z").Rounded(4), -22);
        pen.Line("M-22 -33V-22M22 -33V-22M-40 -21V-4M0 -21V-4M40 -21V-4", Bands, 1.8f);
    }

    public override void Box(Pen pen)
    {
        Planks(pen, Bar(0, 108, 54, 5), 22, 38);
        pen.Mirrored(() => pen.Line("M36 6V22M43 23V38M36 39V52", Bands, 1.8f));
        Figure arch = "M-25 53V38Q-25 15 0 15Q25 15 25 38V53Z";
        pen.Line(arch, Ink, 5);
        pen.Fade(arch, Hex(0x7A1E3A), Orange);
        pen.Fade("M-25 53V42Q-12 34 0 41Q12 47 25 39V53Z", Cream, Yellow, Orange);
        Rail(pen, 122);
        pen.Body(((Figure)"M-12 -8H12L8 18H-8Z").Rounded(3), Yellow);
    }

    public override void Loot(Pen pen) => Crystals(pen, Orange, Yellow, Red);
}
