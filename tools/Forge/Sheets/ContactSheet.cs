/*
 * Renders a sheet at a scale of at most 2, lets Shelves arrange the sprites in rows, and draws
 * them into one PNG.
 */
namespace Tumbrix.Forge.Sheets;

/// <summary>A picture of a sheet's sprites with their names under them.</summary>
static class ContactSheet
{
    const int Width = 2000;
    const int Gap = 12;
    const int Caption = 20;

    public static void Write(Sheet sheet, string folder)
    {
        using var font = Lettering.Font(15);
        var sprites = (sheet with { Scale = Math.Min(sheet.Scale, 2) }).Render();
        var shelves = new Shelves(Width);
        // A cell is as wide as the wider of picture and caption, so long names don't overlap. All
        // cells are placed before the surface is created, because only then is its size known.
        var places = sprites.ConvertAll(sprite =>
            shelves.Place(Math.Max(sprite.Image.Width, (int)font.MeasureText(sprite.Shape.Name)) + Gap, sprite.Image.Height + Caption + Gap)
        );

        // Each cell already ends in a gap, so one more gap, together with the shift below, leaves
        // a margin on all four sides.
        using var surface = SKSurface.Create(new SKImageInfo(shelves.Width + Gap, shelves.Height + Gap));
        using var paint = Solid(White);
        surface.Canvas.Clear(Hex(0x5590D8));
        surface.Canvas.Translate(Gap, Gap);
        foreach (var ((shape, image), place) in sprites.Zip(places))
        {
            surface.Canvas.DrawImage(image, place.X, place.Y, SKSamplingOptions.Default);
            surface.Canvas.DrawText(shape.Name, place.X, place.Y + image.Height + Caption - 4, SKTextAlign.Left, font, paint);
            image.Dispose();
        }
        Directory.CreateDirectory(folder);
        surface.Save(Path.Combine(folder, sheet.Name + ".png"));
    }
}
