namespace Tumbrix.Foundations.Save;

/// <summary>
/// The numbers that a stored field can hold, or each entry of its list or map; on a record that is a map, its values. A record with any
/// other number counts as damaged. <see cref="Impossible"/> has the bounds of fields without this attribute. On a field of a configuration:
/// the numbers that a remote item may set. <see cref="UnusableConfig"/> has the bounds for other fields.
/// </summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Class)]
public sealed class WithinAttribute(double least, double most = double.MaxValue) : Attribute
{
    internal bool Holds(double number) => number >= least && number <= most;
}
