namespace Tumbrix.Forge.Art.Interface;

/// <summary>The frames of items and prizes: one for each rarity, and two in other colours.</summary>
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
        ];

    /// <summary>Draws a frame: a bright rim around a niche for the item.</summary>
    static void Frame(Pen pen, SKColor colour)
    {
        var niche = Bar(-49, 98, 98, 15);
        pen.Body(Bar(-55, 110, 110, 21), colour.Shade(.3f));
        pen.Line(niche, colour.Shade(-.7f), 2.5f);
        pen.Fill(niche, Radial(0, -2, 66, [colour.Shade(.8f), colour.Shade(.5f), colour, colour.Shade(-.4f)], [0, .25f, .66f, 1]));
        pen.Rim(niche, Ink.Alpha(.18f), 3);
    }
}
