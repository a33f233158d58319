/*
 * Builds a dictionary of sprites from JSON manifests and answers lookups by name from it. Read
 * goes through a folder's manifests, ReadManifest turns their entries into sprites backed by PNG
 * sheets, and a shared lazy value keeps the result for Find and Names. No PNG is opened here,
 * since the sizes come from the manifest.
 */
using System.IO;
using System.Text.Json;

namespace Tumbrix.Engine.Drawing.Sprites;

/// <summary>Finds the sprites of content/Art. Each JSON manifest there lists the pictures in the folder of the same name.</summary>
static class Atlases
{
    const int LargestSide = 4096;

    static readonly Lazy<Dictionary<string, Sprite>> sprites = Ahead.Shared(() => Read(Content.FullPath("Art")));

    public static IEnumerable<string> Names => sprites.Value.Keys;

    public static Sprite? Find(string name) => sprites.Value.GetValueOrDefault(name);

    public static Sprite StandIn(string name)
    {
        Log.ErrorOnce($"There is no sprite named '{name}'.");
        return BuiltInSheet.StandIn(name);
    }

    public static Dictionary<string, Sprite> Read(string folder)
    {
        Dictionary<string, Sprite> found = [];
        string[] manifests = Directory.Exists(folder) ? Directory.GetFiles(folder, "*.json") : [];
        // The fixed order decides which sprite wins when two manifests use the same name: the
        // later one replaces the earlier.
        foreach (var manifest in manifests.Order(StringComparer.Ordinal))
        {
            try
            {
                // Sprites arrive one by one, so those listed before a faulty entry are kept, and
                // the rest of that manifest is lost.
                foreach (var sprite in ReadManifest(manifest))
                    found[sprite.Name] = sprite;
            }
            catch (Exception exception)
            {
                Log.Error($"The list of sprites {manifest} can't be read: {exception.Message}");
            }
        }
        // Overlays are linked after all manifests are read, because the "-ink" sprite may come
        // from a later one.
        foreach (var sprite in found.Values)
            sprite.Overlay = found.GetValueOrDefault(sprite.Name + "-ink");
        return found;
    }

    static IEnumerable<Sprite> ReadManifest(string file)
    {
        using var manifest = JsonDocument.Parse(File.ReadAllBytes(file));
        var usualScale = manifest.RootElement.GetProperty("scale").GetSingle();
        var folder = System.IO.Path.ChangeExtension(file, null);
        foreach (var entry in manifest.RootElement.GetProperty("sprites").EnumerateObject())
        {
            var width = entry.Value.GetProperty("w").GetInt32();
            var height = entry.Value.GetProperty("h").GetInt32();
            // The sprite's PNG may hold only a part of the sprite, because wide empty margins are left out.
            int[] part = entry.Value.TryGetProperty("part", out var kept)
                ? [.. kept.EnumerateArray().Select(each => each.GetInt32())]
                : [0, 0, width, height];
            if (new[] { width, height, part[2], part[3] }.Any(side => side is <= 0 or > LargestSide))
                throw new InvalidDataException($"{entry.Name} has an impossible size");
            var slice = entry.Value.TryGetProperty("slice", out var border) ? border.GetSingle() : 0;
            var scale = entry.Value.TryGetProperty("scale", out var own) ? own.GetSingle() : usualScale;
            var sheet = new FileSheet($"{folder}/{entry.Name}.png", part[2], part[3]);
            // The rectangle is relative to the stored part. With a part of [10, 20, 100, 50] in a
            // 200 by 100 sprite it is (-10, -20, 200, 100), so the sprite keeps its full size.
            yield return new Sprite(entry.Name, sheet, new Rect(-part[0], -part[1], width, height), scale, slice);
        }
    }
}
