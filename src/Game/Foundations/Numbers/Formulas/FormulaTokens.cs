/*
 * Turns the text into tokens on demand for FormulaParser. Next skips white space, sets Current
 * from the first character and, for a number or a quoted text, also Literal. The shared position
 * points at the next character to read, and the scanning methods move it on. Unknown names and
 * unclosed texts throw FormatException, on which FormulaExpressionEvaluator turns to the general
 * evaluator.
 */
using System.Globalization;

namespace Tumbrix.Foundations.Numbers.Formulas;

/// <summary>
/// The comparisons must stay last, since FormulaParser.Priority treats EqualTo and whatever follows
/// it as comparisons.
/// </summary>
enum Token
{
    End,
    Literal,
    Iif,
    LeftParen,
    RightParen,
    Comma,
    Plus,
    Minus,
    Multiply,
    Divide,
    Modulo,
    EqualTo,
    NotEqual,
    LessThan,
    GreaterThan,
    LessOrEqual,
    GreaterOrEqual,
}

/// <summary>Cuts a formula into tokens, one at a time.</summary>
sealed class FormulaTokens(string text)
{
    static readonly CultureInfo Invariant = CultureInfo.InvariantCulture;

    int position;

    public Token Current { get; private set; }

    /// <summary>The last literal: a text, or a number as an int, long, decimal or double.</summary>
    public object Literal { get; private set; } = 0;

    char Ahead => position < text.Length ? text[position] : '\0';

    public void Next()
    {
        SkipWhite();
        var start = position;
        var first = Ahead;
        position++;
        Current = first switch
        {
            '\0' => Token.End,
            '(' => Token.LeftParen,
            ')' => Token.RightParen,
            ',' => Token.Comma,
            '+' => Token.Plus,
            '-' => Token.Minus,
            '*' => Token.Multiply,
            '/' => Token.Divide,
            '%' => Token.Modulo,
            '=' => Token.EqualTo,
            '<' when TakeAfterWhite('>') => Token.NotEqual,
            '<' => TakeAfterWhite('=') ? Token.LessOrEqual : Token.LessThan,
            '>' => TakeAfterWhite('=') ? Token.GreaterOrEqual : Token.GreaterThan,
            '\'' => Keep(ScanText(position)),
            >= '0' and <= '9' => Keep(ScanNumber(start)),
            _ => ScanName(start),
        };
    }

    Token Keep(object literal)
    {
        Literal = literal;
        return Token.Literal;
    }

    /// <summary>
    /// A doubled quote stands for one quote: in 'it''s' the loop passes the pair, stops at the last
    /// quote, and the text becomes it's.
    /// </summary>
    string ScanText(int start)
    {
        do
        {
            // IndexOf returns -1 when no quote is left, so a position of 0 marks failure.
            position = text.IndexOf('\'', position) + 1;
            if (position == 0)
                throw new FormatException("A text is not closed.");
        } while (Take("'"));
        return text[start..(position - 1)].Replace("''", "'");
    }

    object ScanNumber(int start)
    {
        Skip(char.IsAsciiDigit);
        var hasPoint = Take(".");
        Skip(char.IsAsciiDigit);
        var hasExponent = Take("eE");
        if (hasExponent)
            Take("+-");
        Skip(char.IsAsciiDigit);

        var digits = text.AsSpan(start..position);
        if (!hasExponent && hasPoint && decimal.TryParse(digits, Invariant, out var exact))
            return exact;
        // 2147483647 becomes an int and 2147483648 a long; a whole number beyond long falls
        // through to double. Without the cast to object, the conditional would widen the int to
        // long.
        if (!hasExponent && !hasPoint && long.TryParse(digits, Invariant, out var whole))
            return whole <= int.MaxValue ? (object)(int)whole : whole;
        return double.Parse(digits, Invariant);
    }

    Token ScanName(int start)
    {
        Skip(char.IsAsciiLetterOrDigit);
        var name = text[start..position];
        return name.Equals("IIF", StringComparison.OrdinalIgnoreCase) ? Token.Iif : throw new FormatException($"'{name}' is unknown.");
    }

    void SkipWhite() => Skip(character => character is ' ' or '\t' or '\n' or '\r');

    /// <summary>
    /// The test must refuse '\0', which Ahead returns past the end, or the loop would not stop
    /// there.
    /// </summary>
    void Skip(Func<char, bool> test)
    {
        while (test(Ahead))
            position++;
    }

    bool TakeAfterWhite(char wanted)
    {
        SkipWhite();
        return Take([wanted]);
    }

    bool Take(ReadOnlySpan<char> anyOf)
    {
        if (!anyOf.Contains(Ahead))
            return false;
        position++;
        return true;
    }
}
