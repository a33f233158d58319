/*
 * Looks up the key of each row in icons.json and wraps the icon's body in an svg element, written
 * to the path where the row expects its drawing. The target folder must exist, and an unknown key
 * stops the import with the earlier files already written.
 */
using System.Text.Json;

namespace Tumbrix.Forge.Icons;

/// <summary>Copies the drawings that icons.txt names out of the npm icon set, one SVG file each.</summary>
static class IconImporter
{
    public static void Import(string iconifyFolder)
    {
        using var json = JsonDocument.Parse(File.ReadAllBytes(Path.Combine(iconifyFolder, "fluent-emoji", "icons.json")));
        foreach (var row in IconRow.ReadAll())
            File.WriteAllText(row.SvgFile, Svg(json.RootElement, row));
    }

    static string Svg(JsonElement set, IconRow row)
    {
        if (!set.GetProperty("icons").TryGetProperty(row.Key, out var icon))
            throw new KeyNotFoundException($"The set has no icon {row.Key}.");

        // An icon's own size wins over the size given for the whole set, which is read only when
        // the icon has none.
        int Side(string name) => (icon.TryGetProperty(name, out var own) ? own : set.GetProperty(name)).GetInt32();
        var (width, height) = (Side("width"), Side("height"));
        return $"""
            <svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="{width}" height="{height}" viewBox="0 0 {width} {height}">{icon.GetProperty(
                    "body"
                ).GetString()}</svg>

            """;
    }
}
