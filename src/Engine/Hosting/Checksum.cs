using System.Security.Cryptography;
using System.Text;
using System.Text.RegularExpressions;

namespace Tumbrix.Engine.Hosting;

/// <summary>Adds a checksum to a JSON object or list as its first entry, so that the text stays JSON.</summary>
static partial class Checksum
{
    /// <summary>The text in UTF-8 with its checksum, in two pieces so that a large text isn't copied.</summary>
    public static ReadOnlyMemory<byte>[] Add(ReadOnlyMemory<byte> json)
    {
        char opening = (char)json.Span[0];
        string entry = opening == '{' ? $"\"checksum\": \"{Of(json.Span)}\"" : $"\"checksum {Of(json.Span)}\"";
        return [Encoding.UTF8.GetBytes($"{opening}\n  {entry}{(json.Length > "{}".Length ? "," : "")}"), json[1..]];
    }

    public static bool IsIn(string text) => Entry().IsMatch(text);

    /// <summary>Returns the text without its checksum, or null when the checksum is missing or wrong.</summary>
    public static string? Remove(string text)
    {
        if (Entry().Match(text) is not { Success: true } entry)
            return null;
        string json = text[0] + text[entry.Length..];
        return Of(Encoding.UTF8.GetBytes(json)) == entry.Groups[1].Value ? json : null;
    }

    static string Of(ReadOnlySpan<byte> json) => Convert.ToHexStringLower(SHA256.HashData(json), 0, 8);

    [GeneratedRegex("""^[{\[]\n  "checksum(?:": "| )([^"]*)",?""")]
    private static partial Regex Entry();
}
