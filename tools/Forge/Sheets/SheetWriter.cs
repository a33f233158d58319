using System.Runtime.InteropServices;

namespace Tumbrix.Forge.Sheets;

/// <summary>Writes a sheet as a folder with one picture for each sprite, and a manifest that lists the sprites.</summary>
static class SheetWriter
{
    // The width and height of a picture are multiples of this, because the renderer halves pictures three times.
    const int Grid = 8;
    const int LargestSide = 4096;

    /// <summary>Empty margins are only cut off if they take up at least this share of a picture.</summary>
    const float LeastMargin = 0.2f;

    /// <summary>Returns a line that says what was written.</summary>
    public static string Write(Sheet sheet, string folder)
    {
        var sprites = sheet.Render().ConvertAll(sprite => (sprite.Shape, sprite.Image, Part: PartToKeep(sprite.Image)));
        var cut = sprites.Where(sprite => Edges.AreTouched(sprite.Shape, sprite.Image)).Select(sprite => sprite.Shape.Name).ToList();
        if (cut.Count > 0)
            throw new InvalidOperationException($"Ink touches the edge of {string.Join(", ", cut)}: leave a margin.");
        var rows = new SortedDictionary<string, string>(StringComparer.Ordinal);
        foreach (var (shape, image, part) in sprites)
        {
            if (Math.Max(image.Width, image.Height) > LargestSide)
                throw new InvalidOperationException($"The sprite {shape.Name} is larger than {LargestSide} pixels: split it.");
            rows.Add(shape.Name, Row(shape, image, part, sheet));
        }

        string path = Path.Combine(folder, sheet.Name);
        if (Directory.Exists(path))
            Directory.Delete(path, recursive: true);
        Parallel.ForEach(sprites, sprite => WritePicture(sprite.Image, sprite.Part, Path.Combine(path, sprite.Shape.Name + ".png")));
        File.WriteAllText(
            path + ".json",
            $"{{\n  \"scale\": {sheet.Scale},\n  \"sprites\": {{\n{string.Join(",\n", rows.Values)}\n  }}\n}}\n"
        );

        long bytes = sprites.Sum(sprite => 4L * sprite.Part.Width * sprite.Part.Height);
        sprites.ForEach(sprite => sprite.Image.Dispose());
        return $"{sheet.Name}: {sprites.Count} sprites, {bytes >> 20} MB when all are shown";
    }

    public static void Save(this SKSurface surface, string file)
    {
        using var image = surface.Snapshot();
        using var png = image.Encode(SKEncodedImageFormat.Png, 100);
        File.WriteAllBytes(file, png.ToArray());
    }

    // Repeated edge pixels fill the picture up to a multiple of the grid, so that tiled and stretched sprites show no seam.
    static void WritePicture(SKImage image, SKRectI part, string file)
    {
        using var surface = SKSurface.Create(new SKImageInfo(part.Width, part.Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var shader = image.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader };
        surface.Canvas.Translate(-part.Left, -part.Top);
        surface.Canvas.DrawPaint(paint);
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        surface.Save(file);
    }

    /// <summary>Returns the part inside the picture's empty margins, or the whole picture if the margins are small.</summary>
    static SKRectI PartToKeep(SKImage image)
    {
        using var bitmap = SKBitmap.FromImage(image);
        var whole = new SKRectI(0, 0, OnGrid(image.Width), OnGrid(image.Height));
        var rows = Enumerable.Range(0, image.Height).Select(y => InkInRow(bitmap, y)).Where(ink => ink.Width > 0);
        var part = rows.DefaultIfEmpty(whole).Aggregate(SKRectI.Union);
        // The renderer repeats the edge pixels beyond the edge, so a clear margin has to stay, even after halving.
        part = new(part.Left / Grid * Grid - Grid, part.Top / Grid * Grid - Grid, OnGrid(part.Right) + Grid, OnGrid(part.Bottom) + Grid);
        part.Intersect(whole);
        return part.Width * part.Height <= (1 - LeastMargin) * whole.Width * whole.Height ? part : whole;
    }

    static SKRectI InkInRow(SKBitmap bitmap, int y)
    {
        var row = MemoryMarshal.Cast<byte, uint>(bitmap.GetPixelSpan()).Slice(y * bitmap.Width, bitmap.Width);
        return new(Math.Max(row.IndexOfAnyExcept(0u), 0), y, row.LastIndexOfAnyExcept(0u) + 1, y + 1);
    }

    static int OnGrid(int length) => (length + Grid - 1) / Grid * Grid;

    static string Row(Shape shape, SKImage image, SKRectI part, Sheet sheet)
    {
        float scale = sheet.ScaleOf(shape);
        bool isReduced = scale != sheet.Scale;
        if (isReduced && new Vector2(image.Width, image.Height) != new Vector2(shape.Width, shape.Height) * (scale * shape.Zoom))
            throw new InvalidOperationException($"The sprite {shape.Name} would change its size at a scale of {scale}: take another.");
        string own = isReduced ? FormattableString.Invariant($", \"scale\": {scale}") : "";
        string slice = shape.Slice > 0 ? $", \"slice\": {MathF.Round(shape.Slice * shape.Zoom * scale)}" : "";
        bool isWhole = part.Width == OnGrid(image.Width) && part.Height == OnGrid(image.Height);
        string kept = isWhole ? "" : $", \"part\": [{part.Left}, {part.Top}, {part.Width}, {part.Height}]";
        return $"    \"{shape.Name}\": {{ \"w\": {image.Width}, \"h\": {image.Height}{own}{slice}{kept} }}";
    }
}
