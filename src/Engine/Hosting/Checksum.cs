using System.Security.Cryptography;
using System.Text;
using System.Text.RegularExpressions;

namespace Tumbrix.Engine.Hosting;

/// <summary>Puts the checksum of a JSON object or list into it as its first entry, so that the text stays JSON.</summary>
static partial class Checksum
{
    public static string Add(string json)
    {
        string entry = json[0] == '{' ? $"\"checksum\": \"{Of(json)}\"" : $"\"checksum {Of(json)}\"";
        return $"{json[0]}\n  {entry}{(json.Length > "{}".Length ? "," : "")}{json[1..]}";
    }

    public static bool IsIn(string text) => Entry().IsMatch(text);

    /// <summary>The text that <see cref="Add"/> was given; null when it has no checksum, or another text's.</summary>
    public static string? Remove(string text)
    {
        if (Entry().Match(text) is not { Success: true } entry)
            return null;
        string json = text[0] + text[entry.Length..];
        return Of(json) == entry.Groups[1].Value ? json : null;
    }

    static string Of(string json) => Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(json)), 0, 8);

    [GeneratedRegex("""^[{\[]\n  "checksum(?:": "| )([^"]*)",?""")]
    private static partial Regex Entry();
}
