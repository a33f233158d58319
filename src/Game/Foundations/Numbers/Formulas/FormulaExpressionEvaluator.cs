using System.Data;
using System.Globalization;
using System.Text.RegularExpressions;

namespace Tumbrix.Foundations.Numbers.Formulas;

/// <summary>
/// Works out a formula without placeholders: + - * / %, comparisons, IIF(condition, a, b), min(...) and max(...).
/// What the quick <see cref="FormulaParser"/> refuses goes to the general evaluator of .NET, which also knows AND, OR and NOT.
/// </summary>
static class FormulaExpressionEvaluator
{
    const int DeepestMinMax = 256;
    const int MostMinMaxCalls = 17;

    /// <summary>Returns the formula's result: a number, a text or a boolean.</summary>
    /// <exception cref="OverflowException">A whole or decimal number left its range.</exception>
    public static object Compute(string expression) => ComputeArithmetic(ExpandMinMax(expression, 0));

    static object ComputeArithmetic(string expression)
    {
        try
        {
            return new FormulaParser(expression).Evaluate();
        }
        catch (Exception refusal) when (refusal is FormatException or InvalidCastException or ArithmeticException and not OverflowException)
        {
            return ComputeLegacy(expression);
        }
    }

    static object ComputeLegacy(string expression)
    {
        using var table = new DataTable { Locale = CultureInfo.InvariantCulture };
        return table.Compute(expression, null);
    }

    /// <summary>Replaces calls of min and max with their results.</summary>
    static string ExpandMinMax(string text, int nesting)
    {
        if (nesting > DeepestMinMax)
            throw new FormatException($"min()/max() nested deeper than {DeepestMinMax} levels");
        if (!text.Contains("min(", StringComparison.OrdinalIgnoreCase) && !text.Contains("max(", StringComparison.OrdinalIgnoreCase))
            return text;

        for (var calls = 0; calls < MostMinMaxCalls; calls++)
        {
            var call = Regex.Match(
                text,
                @"\b(?:(?<min>min)|max)\((?<arguments>(?>[^()]+|(?<open>\()|(?<-open>\)))*(?(open)(?!)))\)",
                RegexOptions.IgnoreCase | RegexOptions.CultureInvariant
            );
            if (!call.Success)
                return text;
            var values = SplitTopLevelArguments(call.Groups["arguments"].Value)
                .Select(argument => Convert.ToDouble(ComputeArithmetic(ExpandMinMax(argument, nesting + 1)), CultureInfo.InvariantCulture));
            var result = call.Groups["min"].Success ? values.Min() : values.Max();
            text = text[..call.Index] + NumberText.Of(result) + text[(call.Index + call.Length)..];
        }
        Log.Error($"ProcessMinMaxFunctions exceeded {MostMinMaxCalls - 1} iterations for expression: {text}");
        return text;
    }

    static IEnumerable<string> SplitTopLevelArguments(string text)
    {
        var start = 0;
        var depth = 0;
        for (var i = 0; i <= text.Length; i++)
        {
            if (i == text.Length || (text[i] == ',' && depth == 0))
            {
                if (i > start)
                    yield return text[start..i].Trim();
                start = i + 1;
            }
            else if (text[i] is '(' or ')')
                depth += text[i] == '(' ? 1 : -1;
        }
    }
}
