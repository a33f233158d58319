namespace Tumbrix.Foundations.Save;

/// <summary>
/// Limits the numbers in a field of a saved record, or in a record that is a dictionary. A record with a number outside the bounds
/// counts as damaged. In a configuration, the attribute limits the number that a remote item may set. Fields without the attribute
/// have the bounds in <see cref="Impossible"/> and <see cref="UnusableConfig"/>.
/// </summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Class)]
public sealed class WithinAttribute(double least, double most = double.MaxValue) : Attribute
{
    internal bool Holds(double number) => number >= least && number <= most;
}
