namespace Tumbrix.Core;

/// <summary>
/// Marks a quiet class: something that others already call but that isn't built. It gives the true answers of a game without the
/// feature. Whoever builds it takes over the file and removes the mark.
/// </summary>
[AttributeUsage(AttributeTargets.Class | AttributeTargets.Interface, Inherited = false)]
public sealed class NotYetAttribute(string reason) : Attribute
{
    public string Reason { get; } = reason;
}
