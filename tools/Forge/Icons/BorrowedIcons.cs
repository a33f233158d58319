/*
 * Turns the rows of one sheet into icons, each drawn from its SVG file. The file is rastered once
 * at a large size, stamped in a flat colour around a circle to form an outline, then stamped in
 * its own colours on top. Rastering happens inside the callback given to Icon, not while the rows
 * are read.
 */
using Svg.Skia;

namespace Tumbrix.Forge.Icons;

/// <summary>Dresses the drawings of icons.txt so that they look as if they came from the same hand as the rest.</summary>
static class BorrowedIcons
{
    public static IEnumerable<Shape> Of(string sheet) =>
        IconRow.ReadAll().Where(row => row.Sheet == sheet).Select(row => Icon(row.Name, pen => Draw(pen, row)));

    static void Draw(Pen pen, IconRow row)
    {
        using var image = Raster(row.SvgFile);
        Outline(pen, image, 61, 2.5f, Ink);
        Stamp(pen, image, 61, null);
    }

    static void Outline(Pen pen, SKImage image, float size, float width, SKColor colour)
    {
        // The 24 shifted copies merge into one outline. Positive Y offsets are stretched, so 2.5
        // becomes 3.375 and that side gets a thicker edge.
        for (int angle = 0; angle < 360; angle += 15)
        {
            var offset = Polar(angle, width);
            using var place = pen.At(offset.X, offset.Y > 0 ? offset.Y * 1.35f : offset.Y);
            Stamp(pen, image, size, colour);
        }
    }

    static void Stamp(Pen pen, SKImage image, float size, SKColor? flat)
    {
        // SrcIn keeps the image's alpha but replaces its colours, which leaves a silhouette.
        using var paint = new SKPaint
        {
            ColorFilter = flat is { } colour ? SKColorFilter.CreateBlendMode(colour, SKBlendMode.SrcIn) : null,
        };
        var sampling = new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear);
        pen.Canvas.DrawImage(image, SKRect.Create(-size / 2, -size / 2, size, size), sampling, paint);
    }

    // Drawn much larger than it is used: the filters inside the files leave hard edges.
    static SKImage Raster(string file)
    {
        const int side = 640;
        using var svg = new SKSvg();
        var picture = svg.Load(file) ?? throw new InvalidDataException($"{file} is not a drawing.");
        var bounds = picture.CullRect;
        using var surface = SKSurface.Create(new SKImageInfo(side, side, SKColorType.Rgba8888, SKAlphaType.Premul));
        // Skia applies these to the drawing in reverse order: centre to the origin, longer side to
        // 640, then to the middle. Bounds of 32 by 16 fill 640 by 320.
        surface.Canvas.Translate(side / 2f, side / 2f);
        surface.Canvas.Scale(side / Math.Max(bounds.Width, bounds.Height));
        surface.Canvas.Translate(-bounds.MidX, -bounds.MidY);
        surface.Canvas.DrawPicture(picture);
        return surface.Snapshot();
    }
}
