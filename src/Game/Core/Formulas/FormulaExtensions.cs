using Tumbrix.Meta.Items;

namespace Tumbrix.Core.Formulas;

/// <summary>The way to the one <see cref="FormulaCalculator"/>.</summary>
public static class FormulaExtensions
{
    static FormulaCalculator Calculator =>
        FormulaCalculator.Instance ?? throw new InvalidOperationException("A formula is computed before FormulaCalculator.Init.");

    public static double Compute(this string? expression) => Calculator.GetValue(expression);

    /// <summary>For a formula with "{fs}", the item's upgrade level.</summary>
    public static double ComputeForItem(this string? expression, AItemConfig? itemConfig) => Calculator.GetValue(expression, itemConfig);
}
