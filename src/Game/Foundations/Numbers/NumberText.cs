using System.Globalization;

namespace Tumbrix.Foundations.Numbers;

/// <summary>Writes numbers the same way on every machine, with a decimal point and without group separators.</summary>
public static class NumberText
{
    const int Letters = 26;

    static readonly string[] BaseNotations = ["", "K", "M", "B", "T"];

    public static string Of(long value) => value.ToString(CultureInfo.InvariantCulture);

    public static string Of(float value) => Of(value, "G7");

    // Adding 0 turns a negative zero, which would be written as "-0", into a positive zero.
    public static string Of(double value, string format = "G15") => (value + 0.0).ToString(format, CultureInfo.InvariantCulture);

    /// <summary>Shortens a number to one decimal: "1000", "1.1k", "1.2m".</summary>
    public static string ToSimpleK(this long val) => Compact(val, "0.0");

    /// <summary>Like <see cref="ToSimpleK(long)"/>, but makes no string. A buffer of 24 characters is enough for any number.</summary>
    public static ReadOnlySpan<char> ToSimpleK(this long val, Span<char> into) => Compact(val, "0.0", into);

    /// <summary>Shortens a number to two decimals: "1000", "1.05k", "1.23m".</summary>
    public static string ToLongK(this long val) => Compact(val, "0.00");

    /// <summary>The letters that stand for a power of 1000, such as "K" or "M".</summary>
    internal static string Suffix(int exponent)
    {
        if (exponent < BaseNotations.Length)
            return BaseNotations[Math.Max(exponent, 0)];
        var k = exponent - BaseNotations.Length;
        var pair = $"{Letter(k / Letters % Letters)}{Letter(k % Letters)}";
        return k < Letters * Letters ? pair : Letter(k / (Letters * Letters) - 1) + pair;
    }

    static char Letter(int index) => (char)('a' + index);

    static string Compact(long value, string format) => new(Compact(value, format, stackalloc char[24]));

    static ReadOnlySpan<char> Compact(long value, string format, Span<char> into)
    {
        int length;
        if (value <= 1000)
        {
            value.TryFormat(into, out length, provider: CultureInfo.InvariantCulture);
            return into[..length];
        }
        var scaled = value / 1000m;
        var range = 0;
        for (; scaled > 1000; range++)
            scaled /= 1000;
        scaled.TryFormat(into, out length, format, CultureInfo.InvariantCulture);
        into[length] = "kmbtqQ"[range];
        return into[..(length + 1)];
    }
}
