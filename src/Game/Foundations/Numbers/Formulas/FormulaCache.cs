using System.Globalization;

namespace Tumbrix.Foundations.Numbers.Formulas;

/// <summary>Computes formulas and remembers the results. A faulty formula gives 0.</summary>
public sealed class FormulaCache
{
    readonly Dictionary<string, double> cachedResults = [];

    /// <summary>
    /// Fills in the placeholders of a formula. With <c>asDouble</c>, the numbers are written as doubles, because whole numbers can
    /// overflow.
    /// </summary>
    public delegate string Substitution<in TContext>(string formula, TContext context, bool asDouble);

    public double GetValue<TContext>(string? formula, TContext context, Substitution<TContext> substitute)
    {
        if (string.IsNullOrWhiteSpace(formula))
            return 0;
        if (TryRead(formula, out var value) && double.IsFinite(value))
            return value;
        var text = substitute(formula, context, asDouble: false);
        if (cachedResults.TryGetValue(text, out value))
            return value;

        try
        {
            if (!TryRead(Evaluate(text, formula, context, substitute), out value))
                return 0;
            return cachedResults[text] = double.IsFinite(value)
                ? value
                : throw new NotFiniteNumberException("The result is not a finite number.");
        }
        catch (Exception exception)
        {
            Log.Error($"{exception.Message} {formula}");
            return 0;
        }
    }

    /// <summary>Returns the result as text. A double is rounded to 15 digits.</summary>
    static string? Evaluate<TContext>(string text, string formula, TContext context, Substitution<TContext> substitute)
    {
        object result;
        try
        {
            result = FormulaExpressionEvaluator.Compute(text);
        }
        catch (OverflowException)
        {
            result = FormulaExpressionEvaluator.Compute(substitute(formula, context, asDouble: true));
        }
        return result is double number ? NumberText.Of(number) : Convert.ToString(result, CultureInfo.InvariantCulture);
    }

    static bool TryRead(string? text, out double value) => double.TryParse(text, CultureInfo.InvariantCulture, out value);
}
