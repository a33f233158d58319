using System.IO;
using System.Text.Json;

namespace Tumbrix.Engine.Drawing.Sprites;

/// <summary>Knows every sprite under content/Art: each sheet there is a PNG beside a JSON manifest of the same name.</summary>
static class Atlases
{
    static Dictionary<string, Sprite>? sprites;

    public static IEnumerable<string> Names => Sprites.Keys;

    static Dictionary<string, Sprite> Sprites => sprites ??= Read(Content.FullPath("Art"));

    public static Sprite? Find(string name)
    {
        var sprite = Sprites.GetValueOrDefault(name);
        if (Gpu.Current is not null && sprite?.Sheet is FileSheet sheet)
            sheet.Prepare();
        return sprite;
    }

    public static Sprite StandIn(string name)
    {
        Log.ErrorOnce($"There is no sprite named '{name}'.");
        return BuiltInSheet.StandIn(name);
    }

    public static Dictionary<string, Sprite> Read(string folder)
    {
        Dictionary<string, Sprite> found = [];
        string[] manifests = Directory.Exists(folder) ? Directory.GetFiles(folder, "*.json") : [];
        foreach (var manifest in manifests.Order(StringComparer.Ordinal))
        {
            try
            {
                foreach (var sprite in ReadManifest(manifest))
                    found[sprite.Name] = sprite;
            }
            catch (Exception exception)
            {
                Log.Error($"The list of sprites {manifest} can't be read: {exception.Message}");
            }
        }
        return found;
    }

    static IEnumerable<Sprite> ReadManifest(string file)
    {
        using var manifest = JsonDocument.Parse(File.ReadAllBytes(file));
        var scale = manifest.RootElement.GetProperty("scale").GetSingle();
        var sheet = FileSheet.Open(System.IO.Path.ChangeExtension(file, "png"));
        foreach (var entry in manifest.RootElement.GetProperty("sprites").EnumerateObject())
        {
            float Number(string key) => entry.Value.TryGetProperty(key, out var value) ? value.GetSingle() : 0;
            yield return new Sprite(
                entry.Name,
                sheet,
                new Rect(Number("x"), Number("y"), Number("w"), Number("h")),
                scale,
                Number("slice")
            );
        }
    }
}
