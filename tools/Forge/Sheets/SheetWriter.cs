namespace Tumbrix.Forge.Sheets;

/// <summary>Packs a sheet into a picture and writes it with the manifest that says where each sprite is.</summary>
static class SheetWriter
{
    // Wide enough for the smaller copies of a sheet that the renderer makes.
    const int Margin = 4;
    const int LargestSide = 4096;

    /// <summary>Returns a line that says what was written.</summary>
    public static string Write(Sheet sheet, string folder)
    {
        var sprites = sheet.Render().OrderByDescending(sprite => sprite.Image.Height).ToList();
        int area = sprites.Sum(sprite => sprite.Image.Width * sprite.Image.Height);
        var shelves = new Shelves(area > 6_000_000 ? LargestSide : LargestSide / 2);
        var rows = new SortedDictionary<string, string>(StringComparer.Ordinal);
        var places = sprites.ConvertAll(sprite => shelves.Place(sprite.Image.Width + 2 * Margin, sprite.Image.Height + 2 * Margin));
        if (shelves.Height > LargestSide)
            throw new InvalidOperationException($"The sheet {sheet.Name} is {shelves.Height} pixels high: split it.");

        using var surface = SKSurface.Create(new SKImageInfo(shelves.Width, shelves.Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        foreach (var ((shape, image), place) in sprites.Zip(places))
        {
            var region = SKRectI.Create(place.X + Margin, place.Y + Margin, image.Width, image.Height);
            DrawWithMargin(surface.Canvas, image, region);
            rows.Add(shape.Name, Row(shape, region, sheet.Scale));
            image.Dispose();
        }

        string path = Path.Combine(folder, sheet.Name);
        surface.Save(path + ".png");
        File.WriteAllText(
            path + ".json",
            $"{{\n  \"scale\": {sheet.Scale},\n  \"sprites\": {{\n{string.Join(",\n", rows.Values)}\n  }}\n}}\n"
        );
        return $"{sheet.Name}: {sprites.Count} sprites, {shelves.Width} x {shelves.Height}";
    }

    public static void Save(this SKSurface surface, string file)
    {
        using var image = surface.Snapshot();
        using var png = image.Encode(SKEncodedImageFormat.Png, 100);
        File.WriteAllBytes(file, png.ToArray());
    }

    // The edge pixels are repeated into the margin, so that tiled and stretched sprites show no seam when they are filtered.
    static void DrawWithMargin(SKCanvas canvas, SKImage image, SKRectI region)
    {
        using var shader = image.ToShader(
            SKShaderTileMode.Clamp,
            SKShaderTileMode.Clamp,
            SKMatrix.CreateTranslation(region.Left, region.Top)
        );
        using var paint = new SKPaint { Shader = shader };
        canvas.DrawRect(SKRectI.Inflate(region, Margin, Margin), paint);
    }

    static string Row(Shape shape, SKRectI region, int scale)
    {
        string slice = shape.Slice > 0 ? $", \"slice\": {MathF.Round(shape.Slice * shape.Zoom * scale)}" : "";
        return $"    \"{shape.Name}\": {{ \"x\": {region.Left}, \"y\": {region.Top}, \"w\": {region.Width}, \"h\": {region.Height}{slice} }}";
    }
}
