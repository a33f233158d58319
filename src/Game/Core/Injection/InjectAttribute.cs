namespace Tumbrix.Core.Injection;

/// <summary>
/// Marks a field that the container fills. A nullable field is optional and stays null where nothing is bound;
/// an array collects every object of its element type.
/// </summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class InjectAttribute(string? id = null) : Attribute
{
    public string? Id { get; } = id;
}
