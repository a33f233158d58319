using Tumbrix.Meta.Items;

namespace Tumbrix.Core.Formulas;

/// <summary>Lets every class compute a formula without having the <see cref="FormulaCalculator"/> injected.</summary>
public static class FormulaExtensions
{
    static FormulaCalculator Calculator =>
        FormulaCalculator.Instance ?? throw new InvalidOperationException("A formula is computed before FormulaCalculator.Init.");

    public static double Compute(this string? expression) => Calculator.GetValue(expression);

    /// <summary>Computes a formula in which "{fs}" stands for the item's upgrade level.</summary>
    public static double ComputeForItem(this string? expression, AItemConfig? itemConfig) => Calculator.GetValue(expression, itemConfig);
}
