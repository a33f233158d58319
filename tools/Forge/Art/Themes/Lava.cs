namespace Tumbrix.Forge.Art.Themes;

/// <summary>The gorge under the stone bridge, and what boils in it.</summary>
static class Lava
{
    const float Width = 1200;
    static readonly SKColor Hot = Hex(0xFFF08A);
    static readonly SKColor Molten = Hex(0xFFA01E);
    static readonly SKColor Crust = Hex(0x7A1E30);

    [OnSheet("bridge", scale: 2)]
    public static IEnumerable<Shape> All() =>
        [
            new("bridge/gorge", Theme.Width, 320, Gorge) { Zoom = .5f },
            new("bridge/lava", Width, 200, Surface) { Zoom = .6f },
            new("bridge/lava-deep", Width, 520, Deep) { Zoom = .5f },
            Centred("bridge/lava-bubble", 56, 56, Bubble),
            Centred("bridge/lava-rock", 90, 56, Rock),
        ];

    static void Gorge(Pen pen)
    {
        pen.Fade(Box(0, 0, Theme.Width, 320), Hex(0x2C1C38), Hex(0x4A1E3C), Hex(0xB83A34), Molten);
        var dice = new Dice(9);
        foreach (var (top, colour) in new[] { (120f, Hex(0x7A2A3C)), (165, Hex(0x58203A)) })
        {
            for (float x = -20; x < Theme.Width; x += dice.Between(70, 150))
            {
                float peak = top + dice.Between(-30, 30);
                Figure spire = $"M{x - 46} 320L{x - 16} {peak + 22}L{x} {peak}L{x + 18} {peak + 34}L{x + 48} 320Z";
                pen.Fade(spire.Rounded(8), colour, Mix(colour, Molten, .6f));
            }
        }
    }

    static void Surface(Pen pen)
    {
        var body = Polygon([
            .. Enumerable.Range(0, 241).Select(i => new SKPoint(i * 5, 16 + 5 * MathF.Sin(i * .21f) + 3 * MathF.Sin(i * .47f))),
            new(Width, 200),
            new(0, 200),
        ]);
        using (pen.Blurred(5))
            pen.Line(body, Hot.Alpha(.7f), 8);
        pen.Fade(body, Hex(0xFFD23C), Molten, Hex(0xFF7A1E));
        pen.Rim(body, Hot, 11);
        var dice = new Dice(2);
        for (int row = 0; row < 3; row++)
        for (float x = dice.Between(10, 60); x < Width; x += dice.Between(130, 190))
            Plate(pen, dice, x, 54 + row * 40, 34 + row * 12, 9 + row * 3.5f, Mix(Hex(0xF2641E), Crust, row * .2f));
    }

    /// <summary>It tiles sideways, and fades in over the lower edge of the surface.</summary>
    static void Deep(Pen pen)
    {
        var flow = Hex(0xFF7A1E);
        pen.Fill(Box(0, 0, Width, 40), Down(0, 40, flow.Alpha(0), flow));
        pen.Fill(Box(0, 40, Width, 480), Down(40, 520, flow, Hex(0xF04A22), Hex(0xB82430)));
        for (int row = 0; row < 7; row++)
        for (int column = -1; column <= 6; column++)
        {
            var dice = new Dice(row * 6 + (column + 6) % 6);
            float x = column * 200 + row % 2 * 100 + dice.Between(-14, 14);
            Plate(pen, dice, x, 62 + row * 68, 76 + row * 2, 22 + row * 1.2f, Mix(Hex(0xC23A26), Hex(0x4A1830), row / 6f));
        }
    }

    /// <summary>A floe of cooled crust with the heat showing around it.</summary>
    static void Plate(Pen pen, Dice dice, float x, float y, float radiusX, float radiusY, SKColor colour)
    {
        var corners = Enumerable.Range(0, 7).Select(i => Polar(i * 360f / 7 + dice.Between(-14, 14), dice.Between(.85f, 1.2f)));
        var plate = Polygon([.. corners.Select(corner => new SKPoint(x + corner.X * radiusX, y + corner.Y * radiusY))]).Rounded(10);
        pen.Line(plate, Hex(0xFFD23C).Alpha(.3f), 14);
        pen.Line(plate, Hot.Alpha(.75f), 4);
        pen.Fade(plate, colour.Shade(.06f), colour.Shade(-.2f));
    }

    static void Bubble(Pen pen)
    {
        pen.Fill(Circle(0, 0, 25), Radial(-6, -8, 34, [Hot, Hex(0xFFD23C), Hex(0xFF7A1E)]));
        pen.Line(Circle(0, 0, 25), Hot, 3);
        pen.Line("M-15 -6A16 16 0 0 1 -5 -16", White, 4);
    }

    static void Rock(Pen pen)
    {
        var rock = ((Figure)"M-42 22L-30 -8L-8 -24L18 -16L30 0L42 22Z").Rounded(7);
        pen.Fade(rock, Hex(0x5A3450), Crust, Molten);
        pen.Rim(rock, Hex(0x8A5470), 5);
    }
}
