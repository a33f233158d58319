using System.Text.RegularExpressions;

namespace Tumbrix.Foundations.Utils;

/// <summary>Makes text from outside safe and short enough for the log.</summary>
public static partial class Excerpt
{
    const int Longest = 200;

    /// <summary>One short line, without terminal escapes and without anything that looks like a token or a device's id.</summary>
    public static string Of(string text)
    {
        // The first cut is generous, because a token that was cut short would no longer be recognised.
        var line = Secret().Replace(text[..Math.Min(text.Length, 10 * Longest)], "[hidden]");
        line = Unprintable().Replace(line, found => $"\\u{(int)found.Value[0]:x4}");
        return line.Length > Longest ? $"{line[..Longest]}..." : line;
    }

    [GeneratedRegex(@"(?:eyJ|(?=[\w.+/=-]*\d))[\w.+/=-]{24,}")]
    private static partial Regex Secret();

    [GeneratedRegex(@"[\p{Cc}\p{Cf}\p{Zl}\p{Zp}]")]
    private static partial Regex Unprintable();
}
