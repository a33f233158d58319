using System.Text.Json;

namespace Tumbrix.Forge.Icons;

/// <summary>Copies the drawings that icons.txt names out of the npm icon sets, one SVG file each.</summary>
static class IconImporter
{
    public static void Import(string iconifyFolder)
    {
        foreach (var rows in IconRow.ReadAll().GroupBy(row => row.Set))
        {
            using var json = JsonDocument.Parse(File.ReadAllBytes(Path.Combine(iconifyFolder, rows.Key, "icons.json")));
            foreach (var row in rows)
            {
                Directory.CreateDirectory(Path.GetDirectoryName(row.SvgFile)!);
                File.WriteAllText(row.SvgFile, Svg(json.RootElement, row));
            }
        }
    }

    static string Svg(JsonElement set, IconRow row)
    {
        if (!set.GetProperty("icons").TryGetProperty(row.Key, out var icon))
            throw new KeyNotFoundException($"{row.Set} has no icon {row.Key}.");

        int Side(string name) => (icon.TryGetProperty(name, out var own) ? own : set.GetProperty(name)).GetInt32();
        var (width, height) = (Side("width"), Side("height"));
        return $"""
            <svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="{width}" height="{height}" viewBox="0 0 {width} {height}">{icon.GetProperty(
                    "body"
                ).GetString()}</svg>

            """;
    }
}
