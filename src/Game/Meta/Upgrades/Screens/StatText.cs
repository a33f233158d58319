using System.Globalization;

namespace Tumbrix.Meta.Upgrades.Screens;

/// <summary>Writes an item's stat with as many decimals as its size deserves.</summary>
public static class StatText
{
    public static string Of(double value) =>
        value >= 1000
            ? SuperNumber.ConvertToSuperNumber(value).ToLine()
            : Math.Round(value, value < 0.1 ? 2 : 1).ToString(CultureInfo.InvariantCulture);
}
