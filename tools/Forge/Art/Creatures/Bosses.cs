namespace Tumbrix.Forge.Art.Creatures;

/// <summary>The three bosses, in parts and whole. Each body is a ball of radius 110 with its face high up, to leave room for a number.</summary>
static class Bosses
{
    static readonly SKColor Jelly = Hex(0x26C8B8);

    [OnSheet("bosses", scale: 2)]
    public static IEnumerable<Shape> All() =>
        [
            Centred("boss/eight-body", 300, 300, BatBody),
            Centred("boss/eight-wing", 170, 170, BatWing),
            Centred("boss/eight", 480, 300, Bat),
            Centred("boss/float-body", 300, 300, OctopusBody),
            Centred("boss/float-tentacle", 70, 140, Tentacle),
            Centred("boss/float", 300, 400, Octopus),
            Centred("boss/roll-shell", 300, 300, SpikedShell),
            Centred("boss/roll-body", 300, 300, SpikedBody),
            Centred("boss/roll", 300, 300, Spiked),
        ];

    public static void Bat(Pen pen)
    {
        pen.Mirrored(() => pen.Put(BatWing, 152, -20));
        BatBody(pen);
    }

    public static void Octopus(Pen pen)
    {
        pen.Mirrored(() =>
        {
            pen.Put(Tentacle, 88, 112, turn: -22);
            pen.Put(Tentacle, 32, 130, turn: -4);
        });
        OctopusBody(pen);
    }

    public static void Spiked(Pen pen)
    {
        SpikedShell(pen);
        SpikedBody(pen);
    }

    static void Hide(Pen pen, SKColor colour, float radius = 110)
    {
        using var place = pen.At(0, 0, radius / 49);
        Balls.Sphere(pen, colour);
        pen.Gloss(Oval(0, -31, 25, 12), .5f);
    }

    static void BatBody(Pen pen)
    {
        pen.Mirrored(() =>
        {
            pen.Body("M40 -92Q80 -104 84 -142Q116 -96 82 -58Z", Cream, 5);
            pen.Body("M26 96L30 128L42 118L52 130L60 116L72 120L64 80Z", Yellow, 4);
        });
        Hide(pen, Purple);
        pen.Mirrored(() => pen.Fill(Circles((78, -22, 9), (86, 2, 5), (66, -48, 5)), Purple.Shade(-.35f)));
        Faces.Eye(pen, 0, -42, 38, Orange);
        pen.Body("M-50 -90L0 -82L50 -90L48 -68L0 -55L-48 -68Z", Purple.Shade(-.5f), 3.5f);
        Faces.Grin(pen, 20, .95f);
    }

    static void BatWing(Pen pen)
    {
        Figure wing = "M-74 4Q-50 -56 6 -70Q62 -50 78 18Q54 0 38 40Q16 16 -6 56Q-30 26 -70 46Z";
        pen.Body(wing, Hex(0xE0509C), 5);
        pen.Line("M6 -66Q34 -20 38 34M6 -66Q4 -10 -6 50", Hex(0x8A2A78), 5);
        pen.Rod("M-72 6Q-50 -56 6 -68Q60 -50 76 14", Purple, 9, 3.5f);
        pen.Body("M-2 -70L12 -81L15 -64Z", Cream, 2.5f);
    }

    static void OctopusBody(Pen pen)
    {
        Hide(pen, Jelly);
        pen.Mirrored(() => pen.Fill(Circles((62, -62, 11), (84, -30, 7), (80, 30, 9), (66, 52, 5)), Jelly.Shade(.45f)));
        using (pen.At(0, -100))
        {
            pen.Body(((Figure)"M-44 14L-54 -32L-24 -12L0 -42L24 -12L54 -32L44 14Q0 4 -44 14Z").Rounded(4), Yellow, 4.5f);
            pen.Lamp(0, -6, 8, Red);
        }
        Faces.Glare(pen, 38, -34, 25, Red, Jelly.Shade(-.55f));
        Faces.Grin(pen, 16, .72f);
    }

    static void Tentacle(Pen pen)
    {
        pen.Body("M-24 -62H22Q28 -24 10 4Q-2 28 12 38Q22 42 28 32Q32 62 2 62Q-32 56 -24 6Q-16 -26 -24 -62Z", Jelly.Shade(-.12f), 4.5f);
        pen.Fill(Circles((4, -28, 7), (-4, -4, 6.5f), (-10, 20, 5.5f), (-4, 43, 4.5f)), Hex(0xFFC4DC));
    }

    static void SpikedShell(Pen pen)
    {
        pen.Around(12, () => pen.Tube("M-19 -102L0 -143L19 -102Z", Silver, 4.5f));
        pen.Body(Circle(0, 0, 110), Hex(0x59628F), 5);
        pen.Around(12, () => pen.Rivet(0, -100, 5));
    }

    static void SpikedBody(Pen pen)
    {
        Hide(pen, Hex(0xF8502E), 92);
        Faces.Glare(pen, 33, -30, 22, Yellow, Navy);
        Faces.Grin(pen, 14, .85f);
    }
}
