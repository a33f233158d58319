/*
 * Pins down SuperNumber, which keeps a number as a mantissa (Value) and a count of thousands
 * (NotationInt), so 1e12 is 1 with exponent 4. Plain doubles enter through the implicit conversion
 * in N, and the tests then check texts, arithmetic, order, equality, casts and the saved JSON. The
 * last test covers the ToSimpleK and ToLongK extensions of long, which round where SuperNumber
 * cuts. The tests share no state.
 */
namespace Tumbrix.Game.Tests.Numbers;

public sealed class SuperNumberTests : EngineTest
{
    static SuperNumber N(double value) => value;

    /// <summary>
    /// Cutting goes towards minus infinity, so -2.5 becomes -3. The double nearest to 1.15 lies
    /// just below it, which is why 1150 shows 1.14K. Infinity and NaN show as 0.
    /// </summary>
    [Theory]
    [InlineData(0.5, "0")]
    [InlineData(-2.5, "-3")]
    [InlineData(999.999, "999")]
    [InlineData(1000, "1K")]
    [InlineData(1150, "1.14K")]
    [InlineData(2070, "2.06K")]
    [InlineData(-2500, "-2.5K")]
    [InlineData(1234567, "1.23M")]
    [InlineData(2.5e16, "25aa")]
    [InlineData(double.PositiveInfinity, "0")]
    [InlineData(double.NaN, "0")]
    public void The_text_is_cut_and_never_rounded_up(double value, string text) => Assert.Equal(text, N(value).ToLine());

    /// <summary>
    /// Exponents 1 to 4 have their own signs and letters start at 5 with aa. So 30 is 5 + 25, az,
    /// and 681 is 5 + 26 * 26, the first with three letters.
    /// </summary>
    [Theory]
    [InlineData(30, "az")]
    [InlineData(31, "ba")]
    [InlineData(680, "zz")]
    [InlineData(681, "aaa")]
    [InlineData(1357, "baa")]
    public void Large_exponents_get_letters(int exponent, string letters) =>
        Assert.Equal("1.50" + letters, new SuperNumber(1.5, exponent).ToLineFormat("0.00"));

    /// <summary>
    /// An addend four exponents smaller is dropped, while one three smaller still counts. A zero
    /// result gets exponent 0, and division by zero returns the dividend: 7000 / 0 stays 7 with
    /// exponent 1.
    /// </summary>
    [Theory]
    [InlineData(5, '+', 1e12, 1, 4)]
    [InlineData(5, '+', 1e9, 1.000000005, 3)]
    [InlineData(1000, '-', 500, 500, 0)]
    [InlineData(1e9, '-', 1, 0.999999999, 3)]
    [InlineData(3, '-', 1e12, -1, 4)]
    [InlineData(1e12, '-', 1e12, 0, 0)]
    [InlineData(2e3, '*', 3e6, 6, 3)]
    [InlineData(600, '*', -5, -3, 1)]
    [InlineData(1500, '/', 3, 500, 0)]
    [InlineData(1e12, '/', 2, 500, 3)]
    [InlineData(2, '/', 1e12, 0, 0)]
    [InlineData(7000, '/', 0, 7, 1)]
    public void Arithmetic_ends_in_the_normal_form(double a, char operation, double b, double mantissa, int exponent)
    {
        var result = operation switch
        {
            '+' => N(a) + N(b),
            '-' => N(a) - N(b),
            '*' => N(a) * N(b),
            _ => N(a) / N(b),
        };

        // Rounding to 12 digits hides binary noise but would still show a 5e-12 that had not been
        // dropped.
        Assert.Equal((mantissa, exponent), (Math.Round(result.Value, 12), result.NotationInt));
    }

    [Fact]
    public void Numbers_are_ordered_like_their_plain_values()
    {
        double[] rising = [-5e15, -3e12, -2000, -5, 0, 0.5, 999, 2000, 1e9, 2e9, 1e30];

        foreach (var (a, b) in rising.SelectMany(a => rising.Select(b => (a, b))))
            Assert.Equal((a.CompareTo(b), a >= b, a == b), (N(a).CompareTo(N(b)), N(a) >= b, N(a) == N(b)));
        Assert.Equal(
            (N(1e30), N(-5e15), default),
            (SuperNumber.Max([.. rising.Select(N)]), SuperNumber.Min([.. rising.Select(N)]), SuperNumber.Max())
        );
    }

    /// <summary>
    /// The operator accepts mantissas 1.000001 and 1 as equal but not 1.00002 and 1. Equals
    /// compares exactly.
    /// </summary>
    [Fact]
    public void Only_the_operator_has_a_tolerance()
    {
        Assert.True(N(1_000_001) == N(1e6));
        Assert.True(N(1_000_020) != N(1e6));
        Assert.False(N(1_000_001).Equals(N(1e6)));
    }

    [Theory]
    [InlineData(2.5, 2)]
    [InlineData(3.5, 4)]
    [InlineData(1e30, int.MaxValue)]
    [InlineData(-1e30, int.MinValue)]
    public void Whole_numbers_round_to_even_and_stop_at_their_limits(double value, int whole) => Assert.Equal(whole, (int)N(value));

    [Fact]
    public void A_number_of_the_older_format_counts_with_its_exponent()
    {
        var old = SaveJson.Read<SuperNumber>("""{"Value":1.5,"Notation":2,"notationInt":0}""");

        // Adding moves the old Notation into notationInt: 1.5 million plus 1 million is saved as
        // 2.5 with notationInt 2.
        Assert.Equal("""{"Value":2.5,"Notation":0,"notationInt":2}""", SaveJson.Write(old + 1_000_000));
        Assert.Equal(1, SuperNumber.AnalyticsDecimalAbs(old));
        Assert.Equal(2_100_000_000, SuperNumber.AnalyticsDecimalAbs(N(-1e12)));
    }

    /// <summary>
    /// A unit begins above its power of a thousand, not at it: 1000 stays plain and 1,000,000 is
    /// still 1000.0k.
    /// </summary>
    [Theory]
    [InlineData(-5000, "-5000", "-5000")]
    [InlineData(1000, "1000", "1000")]
    [InlineData(1050, "1.1k", "1.05k")]
    [InlineData(1_000_000, "1000.0k", "1000.00k")]
    [InlineData(1_234_567, "1.2m", "1.23m")]
    [InlineData(1_000_000_000_000_000_001, "1.0Q", "1.00Q")]
    public void Compact_texts_round_half_up(long value, string simple, string longer) =>
        Assert.Equal((simple, longer), (value.ToSimpleK(), value.ToLongK()));
}
