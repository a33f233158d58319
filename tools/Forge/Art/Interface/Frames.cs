namespace Tumbrix.Forge.Art.Interface;

/// <summary>Frames that say how rare a thing is, and the prize wheel.</summary>
static class Frames
{
    static readonly (string Name, SKColor Colour)[] Rarities =
    [
        ("common", Grey),
        ("uncommon", Green),
        ("rare", Purple),
        ("epic", Pink),
        ("legendary", Yellow),
        ("mythic", Red),
        ("snake", Orange),
        ("blocks", Cyan),
    ];

    [OnSheet("ui", scale: 1)]
    public static IEnumerable<Shape> All() =>
        [
            .. Rarities.Select(rarity =>
                Centred($"frame/{rarity.Name}", 120, 120, pen => Frame(pen, rarity.Colour)) with
                {
                    Slice = 36,
                    Zoom = 1.5f,
                }
            ),
            Centred("frame/avatar", 120, 120, AvatarFrame),
            Centred("ui/wheel", 400, 400, Wheel),
            Centred("ui/wheel-rim", 400, 400, WheelRim),
            Centred("ui/wheel-pointer", 60, 80, Pointer),
        ];

    static void Frame(Pen pen, SKColor colour)
    {
        var inner = Bar(-46, 92, 92, 13);
        pen.Body(Bar(-55, 110, 110, 21), colour);
        pen.Line(inner, colour.Shade(-.7f), 4);
        pen.Fade(inner, colour.Shade(-.35f), colour.Shade(.4f));
        pen.Rim(inner, Ink.Alpha(.2f), 4);
        pen.Around(4, () => pen.Lamp(-45.5f, -45.5f, 4.5f, colour.Shade(.4f)));
    }

    static void AvatarFrame(Pen pen)
    {
        pen.Body(Circle(0, 0, 55), White, 3.5f);
        pen.Fade(Circle(0, 0, 47), Ice, Blue.Shade(.2f));
    }

    static void Wheel(Pen pen)
    {
        SKColor[] colours = [Red, Orange, Yellow, Green, Cyan, Blue, Purple, Pink];
        using (pen.Inside(Circle(0, 0, 180)))
        {
            for (int i = 0; i < colours.Length; i++)
            {
                using var turned = pen.At(0, 0, turn: i * 45);
                pen.Fade("M0 0L-83 -200H83Z", colours[i], colours[i].Shade(.5f));
            }
            pen.Around(8, () => pen.Line("M0 0L83 -200", White, 3));
        }
    }

    static void WheelRim(Pen pen)
    {
        pen.Body(Circle(0, 0, 195) - Circle(0, 0, 174), Yellow);
        pen.Around(16, () => pen.Lamp(0, -184.5f, 5, Cream));
        pen.Body(Circle(0, 0, 32), Yellow);
        pen.Lamp(0, 0, 16, Red);
    }

    static void Pointer(Pen pen)
    {
        pen.Body("M0 35L-21 -4A23 23 0 1 1 21 -4Z", Red);
        pen.Lamp(0, -13, 7, Yellow);
    }
}
