/*
 * Runs formulas through FormulaCache without any game services and pins down what valid, faulty
 * and absurdly nested ones give. Faulty ones yield 0 and log an error, which the tests collect
 * with TakeErrors.
 */
using System.Globalization;

namespace Tumbrix.Game.Tests.Numbers;

public sealed class FormulaTests : EngineTest
{
    /// <summary>
    /// Fills {big} with 100,000. As whole numbers {big}*{big} overflows, so it is written again as
    /// 100000E0*100000E0 and gives 1e10. The same product typed as plain digits has no such second
    /// form and counts as a fault.
    /// </summary>
    static double Compute(string formula) =>
        new FormulaCache().GetValue(formula, 100_000, (text, big, asDouble) => text.Replace("{big}", asDouble ? $"{big}E0" : $"{big}"));

    /// <summary>
    /// Multiplication binds tighter than the remainder: 7%2*3 is 7%6 = 1. A remainder by zero
    /// returns the left side, and a bare comparison or text gives 0.
    /// </summary>
    [Theory]
    [InlineData(" 1.25 ", 1.25)]
    [InlineData("", 0)]
    [InlineData("1/240", 0.00416666666666667)]
    [InlineData("(1+5*0.1)*(3+5)*1.605", 19.26)]
    [InlineData("IIF(0.1+0.2=0.3,1,0)", 1)]
    [InlineData("7/2", 3.5)]
    [InlineData("7%0", 7)]
    [InlineData("7%2*3", 1)]
    [InlineData("10-4-3", 3)]
    [InlineData("2--3*+2", 8)]
    [InlineData("3000000000+1", 3000000001)]
    [InlineData("1.5E+08*2", 3e8)]
    [InlineData("iif(11 > = 11, '1', '0')", 1)]
    [InlineData("IIF(3<>3,'1','0.5')", 0.5)]
    [InlineData("IIF(1<2 AND 2<3,4,5)", 4)]
    [InlineData("MAX(1, min(2.5,(3)), IIF(1=1,2,9))*2", 5)]
    [InlineData("{big}*{big}", 1e10)]
    [InlineData("6>5", 0)]
    [InlineData("'it''s'", 0)]
    public void A_formula_gives_the_same_on_a_machine_that_writes_commas(string formula, double value)
    {
        var culture = CultureInfo.CurrentCulture;
        // The invariant culture is read-only, so its separators can be changed only on a clone.
        var commas = (CultureInfo)CultureInfo.InvariantCulture.Clone();
        commas.NumberFormat.NumberDecimalSeparator = ",";
        commas.NumberFormat.NumberGroupSeparator = ".";
        CultureInfo.CurrentCulture = commas;
        var result = Compute(formula);
        CultureInfo.CurrentCulture = culture;

        Assert.Equal(value, result);
    }

    /// <summary>
    /// The last case shows that IIF works out both branches: the overflow counts although the
    /// condition picks 2.
    /// </summary>
    [Theory]
    [InlineData("1/0")]
    [InlineData("0/0")]
    [InlineData("1.5/0")]
    [InlineData("1E999")]
    [InlineData("{fp}+1")]
    [InlineData("(1+*0.1)")]
    [InlineData("max()")]
    [InlineData("'open")]
    [InlineData("100000*100000")]
    [InlineData("IIF(1=1,2,100000*100000)")]
    public void A_faulty_formula_is_logged_and_gives_zero(string formula)
    {
        Assert.Equal(0, Compute(formula));
        Assert.EndsWith(" " + formula, Assert.Single(TakeErrors()));
    }

    /// <summary>
    /// Sixty brackets must still work, while 50,000 brackets and 300 nested calls must each end in
    /// a logged error. A stack overflow can't be caught in .NET and would end the process.
    /// </summary>
    [Fact]
    public void Absurd_formulas_do_not_bring_the_game_down()
    {
        Assert.Equal(1, Compute(new string('(', 60) + "1" + new string(')', 60)));
        Assert.Equal(0, Compute(new string('(', 50_000) + "1" + new string(')', 50_000)));
        Assert.Equal(0, Compute(string.Concat(Enumerable.Repeat("min(", 300)) + "1" + new string(')', 300)));
        Assert.Equal(2, TakeErrors().Count);
    }
}
