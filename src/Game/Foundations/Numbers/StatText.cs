using System.Globalization;

namespace Tumbrix.Foundations.Numbers;

/// <summary>Writes the value of an item's stat. Small values get more decimals.</summary>
public static class StatText
{
    public static string Of(double value) =>
        value >= 1000
            ? SuperNumber.ConvertToSuperNumber(value).ToLine()
            : Math.Round(value, value < 0.1 ? 2 : 1).ToString(CultureInfo.InvariantCulture);

    /// <summary>Rounds both values, and returns their difference.</summary>
    public static float Gain(float now, float next)
    {
        int digits = now < 1 ? 2 : 1;
        return (float)(Math.Round(next, digits) - Math.Round(now, digits));
    }
}
