using System.Text.Json;

namespace Tumbrix.Sdk.Texts;

/// <summary>Reads <c>content/Texts</c>: a file for each feature, in which a key has its text in every language.</summary>
static class TextFiles
{
    public static string[] Paths => Content.Files("Texts", "*.json");

    /// <summary>Returns the texts of one language by their keys. A damaged file doesn't affect the others.</summary>
    public static Dictionary<string, string> Read(string language)
    {
        Dictionary<string, string> texts = [];
        foreach (var path in Paths)
        {
            try
            {
                ReadInto(texts, path, language);
            }
            catch (Exception exception) when (exception is JsonException or InvalidOperationException)
            {
                Log.ErrorOnce($"[Localization] {path} can't be read: {exception.Message}");
            }
        }
        return texts;
    }

    static void ReadInto(Dictionary<string, string> texts, string path, string language)
    {
        using var file = JsonDocument.Parse(Content.ReadText(path) ?? "{}");
        foreach (var entry in file.RootElement.EnumerateObject())
            if (entry.Value.TryGetProperty(language, out var text) && text.GetString() is { } said)
                texts[entry.Name] = said;
    }
}
