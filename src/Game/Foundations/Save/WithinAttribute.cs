namespace Tumbrix.Foundations.Save;

/// <summary>
/// The bounds of a stored number, or of the numbers in a stored list or map. On a record that is a map itself, these are the bounds of its
/// values. A record with a number outside them counts as damaged. <see cref="Impossible"/> has the bounds of fields without this attribute.
/// On a field of a configuration, these are the bounds of what a remote item may set. <see cref="UnusableConfig"/> has the bounds of other
/// fields.
/// </summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Class)]
public sealed class WithinAttribute(double least, double most = double.MaxValue) : Attribute
{
    internal bool Holds(double number) => number >= least && number <= most;
}
