using Newtonsoft.Json;

namespace Tumbrix.Foundations.Numbers;

/// <summary>An amount that may not fit into a long: <see cref="Value"/> times a power of 1000, shown as "1.23M" or "25aa".</summary>
public struct SuperNumber : IComparable<SuperNumber>, IEquatable<SuperNumber>
{
    const double Tolerance = 0.00001;
    const double LargestAnalyticsAmount = 2_100_000_000;

    /// <summary>If the exponents of two numbers differ by more than this, their sum ignores the number with the smaller exponent.</summary>
    const int WidestGap = 3;

    public double Value;

    /// <summary>Holds the exponent in saves of the older format, and <c>none</c> otherwise.</summary>
    public Notation Notation;

    [JsonProperty]
    int notationInt;

    /// <summary>Takes mantissa and exponent as they are; <see cref="ConvertToSuperNumber"/> normalises.</summary>
    public SuperNumber(double value, int notationInt)
    {
        Value = value;
        this.notationInt = notationInt;
    }

    [JsonIgnore]
    public int NotationInt
    {
        get => CorrectIntNotation();
        set => notationInt = value;
    }

    /// <summary>Converts an exponent of the older format, and returns the exponent.</summary>
    internal int CorrectIntNotation()
    {
        if (Notation != Notation.none)
        {
            notationInt = (int)Notation;
            Notation = Notation.none;
        }
        return notationInt;
    }

    public static SuperNumber ConvertToSuperNumber(double value) => Normalised(value, 0);

    public static void ConvertToSuperNumberNonAlloc(double value, out double outputValue, out int outputNotation)
    {
        var number = Normalised(value, 0);
        outputValue = number.Value;
        outputNotation = number.notationInt;
    }

    /// <summary>The same amount with a mantissa below 1000; zero if the amount is not finite.</summary>
    public static SuperNumber CorrectNotation(SuperNumber a) => Normalised(a.Value, a.NotationInt);

    /// <summary>Removes a small rounding error. Otherwise, 1001 - 1 could be too little for a price of 1000.</summary>
    public readonly SuperNumber Settled()
    {
        var exact = (double)this;
        var whole = Math.Round(exact);
        return Math.Abs(whole) <= int.MaxValue && Math.Abs(exact - whole) < Tolerance ? ConvertToSuperNumber(whole) : this;
    }

    internal static double Pow1000(int exponent) => Math.Pow(1000, exponent);

    public static SuperNumber operator +(SuperNumber a, SuperNumber b)
    {
        if (Math.Abs(a.NotationInt - b.NotationInt) > WidestGap)
            return a.NotationInt > b.NotationInt ? a : b;
        var (left, right) = Aligned(a, b);
        return Normalised(left + right, Math.Max(a.NotationInt, b.NotationInt));
    }

    public static SuperNumber operator -(SuperNumber a) => new(0 - a.Value, a.NotationInt);

    public static SuperNumber operator -(SuperNumber a, SuperNumber b) => a + -b;

    public static SuperNumber operator *(SuperNumber a, SuperNumber b) => Normalised(a.Value * b.Value, a.NotationInt + b.NotationInt);

    /// <summary>A division by zero is reported and returns the dividend.</summary>
    public static SuperNumber operator /(SuperNumber a, SuperNumber b)
    {
        if (b.Value == 0)
        {
            TamsekKelto.LogException(new DivideByZeroException("Division by zero!"));
            return a;
        }

        var gap = a.NotationInt - b.NotationInt;
        if (Math.Abs(gap) > WidestGap)
            return gap > 0 ? Normalised(a.Value / b.Value, gap) : default;
        var (left, right) = Aligned(a, b);
        return Normalised(left / right, 0);
    }

    public static SuperNumber operator ++(SuperNumber a) => a + 1;

    public static bool operator >(SuperNumber a, SuperNumber b) => Lead(a, b) > 0;

    public static bool operator >=(SuperNumber a, SuperNumber b) => Lead(a, b) >= 0;

    public static bool operator <(SuperNumber a, SuperNumber b) => Lead(a, b) < 0;

    public static bool operator <=(SuperNumber a, SuperNumber b) => Lead(a, b) <= 0;

    /// <summary>Allows for a small difference; <see cref="Equals(SuperNumber)"/> is exact.</summary>
    public static bool operator ==(SuperNumber a, SuperNumber b) => Math.Abs(Lead(a, b)) < Tolerance;

    public static bool operator !=(SuperNumber a, SuperNumber b) => Math.Abs(Lead(a, b)) > Tolerance;

    public static implicit operator SuperNumber(double value) => ConvertToSuperNumber(value);

    public static explicit operator double(SuperNumber a) => a.Value * Pow1000(a.NotationInt);

    public static explicit operator float(SuperNumber a) => (float)(double)a;

    public static explicit operator long(SuperNumber a) => long.CreateSaturating(Math.Round((double)a));

    public static explicit operator int(SuperNumber a) => int.CreateSaturating(Math.Round((double)a));

    /// <summary>Returns two plain numbers that compare like <paramref name="a"/> and <paramref name="b"/>.</summary>
    internal static double GetCompareValuePair(SuperNumber a, SuperNumber b, out double second) =>
        GetCompareValuePair(a.Value, b.Value, a.NotationInt, b.NotationInt, out second);

    internal static double GetCompareValuePair(double a, double b, int notationA, int notationB, out double second)
    {
        if (Math.Abs(notationA - notationB) < WidestGap)
        {
            (var first, second) = Aligned(new(a, notationA), new(b, notationB));
            return first;
        }

        var isGreater = (a < 0) != (b < 0) ? b < 0 : (notationA > notationB) == (a >= 0);
        second = isGreater ? 0 : 1;
        return 1 - second;
    }

    public static SuperNumber Max(params SuperNumber[] values) => values.Length == 0 ? default : values.Aggregate((a, b) => b > a ? b : a);

    public static SuperNumber Min(params SuperNumber[] values) => values.Length == 0 ? default : values.Aggregate((a, b) => b < a ? b : a);

    public static SuperNumber Abs(SuperNumber a) => new(Math.Abs(a.Value), a.NotationInt);

    public static SuperNumber Lerp(SuperNumber a, SuperNumber b, float t) => a + (b - a) * t;

    /// <summary>The amount as analytics events carry it: whole, without a sign, and capped.</summary>
    public static double AnalyticsDecimalAbs(SuperNumber s) =>
        Math.Min(LargestAnalyticsAmount, Math.Floor(Math.Floor(Math.Abs(s.Value) * Pow1000(s.notationInt) * 100) / 100));

    /// <summary>The text that players see. Digits are cut off, not rounded, so that the text doesn't promise more than there is.</summary>
    public string ToLine() =>
        NotationInt == 0 ? ToLineFormat("0") : NumberText.Of(Math.Truncate(Value * 100) / 100) + NumberText.Suffix(NotationInt);

    public string ToLineFormat(string format) =>
        NumberText.Of(NotationInt == 0 ? Math.Floor(Value) : Value, format) + NumberText.Suffix(NotationInt);

    /// <summary>The letters that stand for a power of 1000: "K", "M", "B", "T", then "aa", "ab" and so on.</summary>
    public static string IntToLine(int notation) => NumberText.Suffix(notation);

    public readonly int CompareTo(SuperNumber other) =>
        this < other ? -1
        : this > other ? 1
        : 0;

    public readonly bool Equals(SuperNumber other) =>
        Value.Equals(other.Value) && Notation == other.Notation && notationInt == other.notationInt;

    public override readonly bool Equals(object? obj) => obj is SuperNumber other && Equals(other);

    public override readonly int GetHashCode() => HashCode.Combine(Value, Notation, notationInt);

    public override string ToString() => ToLine();

    static double Lead(SuperNumber a, SuperNumber b) => GetCompareValuePair(a, b, out var second) - second;

    static (double Left, double Right) Aligned(SuperNumber a, SuperNumber b)
    {
        var gap = a.NotationInt - b.NotationInt;
        return gap >= 0 ? (a.Value, b.Value / Pow1000(gap)) : (a.Value / Pow1000(-gap), b.Value);
    }

    static SuperNumber Normalised(double value, int exponent)
    {
        if (value == 0 || !double.IsFinite(value))
            return default;
        for (; Math.Abs(value) >= 1000; exponent++)
            value /= 1000;
        for (; Math.Abs(value) <= 0.999999 && exponent > 0; exponent--)
            value *= 1000;
        return new(value, exponent);
    }
}
