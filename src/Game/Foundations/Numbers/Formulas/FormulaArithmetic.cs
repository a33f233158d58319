/*
 * Calculates the unary minus and the binary operators for FormulaParser on boxed numbers. The
 * public Apply ranks both operands by NumericType, adjusts the rank for division, and hands them
 * to the generic Apply, which converts both to that one type before it calculates. Comparisons
 * give a bool, the other operators a number.
 */
using System.Globalization;

namespace Tumbrix.Foundations.Numbers.Formulas;

/// <summary>
/// The operators of formulas. They work in the wider type of their operands, but a division of whole numbers gives a double.
/// </summary>
static class FormulaArithmetic
{
    /// <summary>
    /// Members stand in widening order, because Apply takes the larger one: an int with a decimal
    /// is calculated as decimal, a decimal with a double as double.
    /// </summary>
    enum NumericType
    {
        Int32,
        Int64,
        Decimal,
        Double,
    }

    public static object Negate(object value) =>
        value switch
        {
            int number => (object)-number,
            long number => -number,
            decimal number => -number,
            _ => -(double)value,
        };

    public static object Apply(Token operation, object left, object right)
    {
        var type = (NumericType)Math.Max((int)TypeOf(left), (int)TypeOf(right));
        // So 7 / 2 gives 3.5, and a whole number divided by 0 gives no exception here, whereas a
        // decimal division by 0 throws.
        if (operation == Token.Divide && type != NumericType.Decimal)
            type = NumericType.Double;
        if (operation == Token.Modulo && type > NumericType.Int64)
            throw new ArithmeticException("Only whole numbers have a remainder.");
        return type switch
        {
            NumericType.Int32 => Apply<int>(operation, left, right),
            NumericType.Int64 => Apply<long>(operation, left, right),
            NumericType.Decimal => Apply<decimal>(operation, left, right),
            _ => Apply<double>(operation, left, right),
        };
    }

    static object Apply<T>(Token operation, object left, object right)
        where T : INumber<T>
    {
        var (a, b) = (As<T>(left), As<T>(right));
        // An int or long that leaves its range throws OverflowException, on which FormulaCache
        // retries with doubles. A remainder by 0 returns the left operand, and one by -1 is
        // answered directly because int.MinValue % -1 would throw.
        return operation switch
        {
            Token.Plus => checked(a + b),
            Token.Minus => checked(a - b),
            Token.Multiply => checked(a * b),
            Token.Divide => a / b,
            Token.Modulo when T.IsZero(b) => a,
            Token.Modulo => b == -T.One ? T.Zero : a % b,
            Token.EqualTo => a.CompareTo(b) == 0,
            Token.NotEqual => a.CompareTo(b) != 0,
            Token.LessThan => a.CompareTo(b) < 0,
            Token.GreaterThan => a.CompareTo(b) > 0,
            Token.LessOrEqual => a.CompareTo(b) <= 0,
            _ => a.CompareTo(b) >= 0,
        };
    }

    static T As<T>(object number) => (T)Convert.ChangeType(number, typeof(T), CultureInfo.InvariantCulture);

    static NumericType TypeOf(object value) =>
        value switch
        {
            int => NumericType.Int32,
            long => NumericType.Int64,
            decimal => NumericType.Decimal,
            double => NumericType.Double,
            _ => throw new ArithmeticException($"'{value}' is not a number."),
        };
}
