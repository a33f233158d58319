/*
 * Calculates by recursive descent: Binary takes operators by priority, Unary takes one operand,
 * and brackets or IIF lead back to Binary through ExpressionUpTo. Evaluate reads the first token;
 * after that, each method starts at the current token and leaves the first one it did not use to
 * its caller. An instance serves one Evaluate call, since its tokens only move forward.
 */
namespace Tumbrix.Foundations.Numbers.Formulas;

/// <summary>Reads and calculates a formula in one pass. Both branches of an IIF are calculated.</summary>
sealed class FormulaParser(string text)
{
    const int DeepestNesting = 51;
    const int Comparison = 1;

    readonly FormulaTokens tokens = new(text);
    int depth;

    public object Evaluate()
    {
        tokens.Next();
        return ExpressionUpTo(Token.End);
    }

    // The remainder has a lower priority than multiplication: 7 % 2 * 3 is 7 % 6. Shipped formulas may rely on this order.
    static int Priority(Token token) =>
        token switch
        {
            Token.Multiply or Token.Divide => 4,
            Token.Modulo => 3,
            Token.Plus or Token.Minus => 2,
            >= Token.EqualTo => Comparison,
            _ => 0,
        };

    object ExpressionUpTo(Token closing)
    {
        var value = Binary(Comparison);
        Expect(closing);
        return value;
    }

    /// <summary>
    /// The right operand is read one priority higher, so equal operators group from the left: in 8
    /// - 3 - 2 it stops at the second minus, giving 5 - 2 = 3.
    /// </summary>
    object Binary(int minPriority)
    {
        var left = Unary();
        while (tokens.Current is var operation && Priority(operation) >= minPriority)
        {
            tokens.Next();
            left = FormulaArithmetic.Apply(operation, left, Binary(Priority(operation) + 1));
        }
        return left;
    }

    object Unary()
    {
        if (++depth > DeepestNesting)
            throw new FormatException("The formula is nested too deeply.");
        // Token and literal are copied before Next, which may replace both.
        var token = tokens.Current;
        var literal = tokens.Literal;
        tokens.Next();
        // A sign binds only to the value right after it. The plus multiplies by 1, so that a text
        // or a boolean is refused instead of passing through.
        var value = token switch
        {
            Token.Literal => literal,
            Token.Plus => FormulaArithmetic.Apply(Token.Multiply, 1, Unary()),
            Token.Minus => FormulaArithmetic.Negate(Unary()),
            Token.LeftParen => ExpressionUpTo(Token.RightParen),
            Token.Iif => Choice(),
            _ => throw new FormatException($"{token} stands where a value belongs."),
        };
        depth--;
        return value;
    }

    object Choice()
    {
        Expect(Token.LeftParen);
        var condition = ExpressionUpTo(Token.Comma);
        var whenTrue = ExpressionUpTo(Token.Comma);
        var whenFalse = ExpressionUpTo(Token.RightParen);
        // A condition that is no boolean throws InvalidCastException, which sends the formula to
        // the general evaluator.
        return (bool)condition ? whenTrue : whenFalse;
    }

    void Expect(Token token)
    {
        if (tokens.Current != token)
            throw new FormatException($"{tokens.Current} stands where {token} belongs.");
        tokens.Next();
    }
}
