/*
 * Draws the gorge, the lava and its small sprites for the bridge sheet, where All pairs each
 * drawing method with a sprite name and size. Surface and Deep paint the glowing flow and then
 * call Crusted, which scatters middles, asks Floe for the cell around each and paints it as a
 * plate. The random shapes come from seeded dice, so the order and number of draws decide the
 * picture.
 */
namespace Tumbrix.Forge.Art.Themes;

/// <summary>The gorge under the stone bridge, and the lava in it.</summary>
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
        // Bank goes on with these same dice, so a change to the number of spires also reshapes the
        // bank.
        var dice = new Dice(9);
        // The farther row has the higher tops and comes first, so that the nearer, darker row
        // stands in front of it.
        foreach (var (top, colour) in new[] { (120f, Hex(0x7A2A3C)), (165, Hex(0x58203A)) })
        {
            for (float x = -20; x < Theme.Width; x += dice.Between(70, 150))
            {
                float peak = top + dice.Between(-30, 30);
                Figure spire = $"M{x - 46} 320L{x - 16} {peak + 22}L{x} {peak}L{x + 18} {peak + 34}L{x + 48} 320Z";
                pen.Fade(spire.Rounded(8), colour, Mix(colour, Molten, .6f));
            }
        }
        Bank(pen, dice);
    }

    /// <summary>The rock at the top of the gorge. It is seen once the bridge in front of it has fallen.</summary>
    static void Bank(Pen pen, Dice dice)
    {
        // The outline starts and ends outside the sprite, at y -20, which keeps its upper edge and
        // upper corners out of sight.
        List<SKPoint> edge = [new(-20, -20)];
        for (float x = -20; x < Theme.Width + 60; x += dice.Between(34, 66))
            edge.Add(new(x, dice.Between(44, 84)));
        edge.Add(new(Theme.Width + 60, -20));
        var rock = Polygon(edge).Rounded(12);
        pen.Fade(rock, Hex(0x6E5878), Hex(0x52304A), Hex(0x3A2238));
        pen.Rim(rock, Molten.Alpha(.5f), -6);
        using var inside = pen.Inside(rock);
        pen.Fill(Box(0, 0, Theme.Width, 14), Hex(0x8A7496));
        for (float x = 20; x < Theme.Width; x += dice.Between(70, 130))
            pen.Line($"M{x} {dice.Between(22, 30)}l{dice.Between(14, 26)} 5l7 14", Hex(0x2C1C38).Alpha(.6f), 4);
    }

    static void Surface(Pen pen)
    {
        var body = Polygon([
            .. Enumerable.Range(0, 241).Select(i => new SKPoint(i * 5, 16 + 5 * MathF.Sin(i * .21f) + 3 * MathF.Sin(i * .47f))),
            new(Width, 200),
            new(0, 200),
        ]);
        // The blurred glow lies under the body, so only its outer half is left showing above the
        // surface.
        using (pen.Blurred(5))
            pen.Line(body, Hot.Alpha(.7f), 8);
        pen.Fade(body, Hex(0xFFC832), Hex(0xFF7A1E), Hex(0xFF6A1E), Hex(0xFF6A1E));
        pen.Rim(body, Hot, 9);
        Crusted(pen, seed: 2, columns: 11, rows: 3, top: 36, bottom: 132, Hex(0xE2481E), Hex(0x7E2030));
    }

    /// <summary>The deep lava tiles sideways, and its upper edge blends into the surface.</summary>
    static void Deep(Pen pen)
    {
        var flow = Hex(0xFF6A1E);
        // The strip fades in from the same colour at zero alpha and meets the next box in that
        // colour at y 12, so no joint shows.
        pen.Fill(Box(0, 0, Width, 12), Down(0, 12, flow.Alpha(0), flow));
        pen.Fill(Box(0, 12, Width, 508), Down(12, 520, flow, Hex(0xF04A22), Hex(0xC82C2C)));
        Crusted(pen, seed: 5, columns: 7, rows: 7, top: 6, bottom: 520, Crust, Hex(0x34162C));
    }

    /// <summary>Floes of cooled crust that fit together, with the heat showing in the seams. They tile sideways.</summary>
    static void Crusted(Pen pen, int seed, int columns, int rows, float top, float bottom, SKColor far, SKColor near)
    {
        var dice = new Dice(seed);
        // Middles and floes are worked out in cells and scaled only when drawn. For the surface a
        // cell is about 109 by 32.
        var cell = new SKPoint(Width / columns, (bottom - top) / rows);
        // Odd rows are shifted by half a cell. With 11 columns, number 12 is column 1 of row 1, so
        // its x lies between 1.14 and 1.86. ToList is needed because the dice would roll new
        // middles each time the query ran, and the copies below would no longer match.
        var own = Enumerable
            .Range(0, columns * rows)
            .Select(i => new SKPoint(
                i % columns + i / columns % 2 * .5f + dice.Between(-.36f, .36f),
                i / columns + dice.Between(.15f, .85f)
            ))
            .ToList();
        // Copies one full width to the left and right give the floes at the edges the same
        // neighbours on both sides, which is what makes the pattern tile.
        List<SKPoint> middles = [.. from turn in new[] { -columns, 0, columns } from middle in own select middle + new SKPoint(turn, 0)];
        foreach (var middle in middles)
        {
            var corners = Floe(middle, middles, rows).Select(corner => new SKPoint(corner.X * cell.X, top + corner.Y * cell.Y));
            var floe = Polygon([.. corners]).Rounded(9);
            var colour = Mix(far, near, middle.Y / rows);
            using (pen.Blurred(4))
                pen.Line(floe, Hex(0xFFD23C).Alpha(.8f), 9);
            pen.Fade(floe, colour.Shade(.06f), colour.Shade(-.22f));
            using var inside = pen.Inside(floe);
            using var soft = pen.Blurred(4);
            pen.Line(floe, Hex(0xFF4A1E).Alpha(.85f), 7);
        }
    }

    /// <summary>The area that is nearer to this middle than to any other, without the seam.</summary>
    static List<SKPoint> Floe(SKPoint middle, List<SKPoint> middles, int rows)
    {
        // Each floe draws back by this much, so the gap between two is .11 of a cell.
        const float Seam = .055f;
        // The box closes floes that have no neighbour on one side, such as the outermost copies.
        // Each neighbour then cuts a piece off it.
        List<SKPoint> corners =
        [
            new(middle.X - 2, Seam),
            new(middle.X + 2, Seam),
            new(middle.X + 2, rows - Seam),
            new(middle.X - 2, rows - Seam),
        ];
        // The middle itself is left out, as its distance of zero would be a divisor below.
        foreach (var other in middles.Where(other => other != middle))
        {
            var way = other - middle;
            // Signed distance past the halfway line to the other middle, moved in by the seam.
            // Zero or less is kept.
            float Beyond(SKPoint point) =>
                ((point.X - middle.X) * way.X + (point.Y - middle.Y) * way.Y) / way.Length - way.Length / 2 + Seam;
            List<SKPoint> kept = [];
            foreach (var (from, to) in corners.Zip([.. corners.Skip(1), .. corners.Take(1)]))
            {
                if (Beyond(from) <= 0)
                    kept.Add(from);
                // Adds the point where an edge crosses the line: distances -1 and 3 give a share
                // of .25. Edges wholly on one side give a share outside 0 to 1, and parallel ones
                // give infinity or NaN, which the pattern also rejects.
                if (Beyond(from) / (Beyond(from) - Beyond(to)) is > 0 and < 1 and var share)
                    kept.Add(new(from.X + (to.X - from.X) * share, from.Y + (to.Y - from.Y) * share));
            }
            corners = kept;
        }
        return corners;
    }

    static void Bubble(Pen pen)
    {
        // The bright centre is 10 off the middle, so the far rim is 35 away and gets the last
        // colour, which is reached at 34.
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
