using System.Globalization;

namespace Tumbrix.Meta.Skins;

/// <summary>A skin's bonus as it is shown: an icon, a name such as "Damage" and a value such as "+3%".</summary>
public sealed record SkinBonusInfo(Sprite? Icon, string Name, string Value)
{
    /// <param name="fraction">0.1 is shown as 10.</param>
    internal static SkinBonusInfo Of(Sprite? icon, string name, string format, float fraction) =>
        new(icon, name, Localization.WithPercent(string.Format(CultureInfo.InvariantCulture, format, MathF.Round(fraction * 100, 2))));

    /// <summary>Splits a perk's description such as "damage +{0}%": the part with the number is the value, the rest the name.</summary>
    internal static SkinBonusInfo OfDescription(Sprite? icon, string description, float fraction)
    {
        // Turkish writes the percent sign before the number: "+%{0}".
        var number = System.Text.RegularExpressions.Regex.Match(description, @"[+\-]?%?\{0\}\s?[%％]?");
        string name = description.Remove(number.Index, number.Length).Replace("  ", " ").Trim();
        return Of(
            icon,
            name.Length == 0 ? name : char.ToUpperInvariant(name[0]) + name[1..],
            number.Success ? number.Value.Trim() : "+{0}%",
            fraction
        );
    }
}
