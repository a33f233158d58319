using System.Text.RegularExpressions;

namespace Tumbrix.Foundations.Utils;

/// <summary>Converts identifiers from one way of writing them to another.</summary>
public static class TextExtensions
{
    /// <summary>"tURRET" gives "Turret".</summary>
    internal static string CapitalizeName(this string str) => str == "" ? "" : str[..1].ToUpperInvariant() + str[1..].ToLowerInvariant();

    /// <summary>"PerkName" gives "PERK_NAME".</summary>
    public static string ToUpperUnderscore(this string input) => Regex.Replace(input, "([a-z])([A-Z])", "$1_$2").ToUpperInvariant();

    /// <summary>"PurchaseComplete" gives "purchase_complete".</summary>
    public static string ToSnakeCase(this string input) =>
        string.IsNullOrEmpty(input) ? input : Regex.Replace(input, "(?<!^)([A-Z])", "_$1").ToLowerInvariant();
}
