namespace Tumbrix.Core.Injection;

/// <summary>An object in the container with its type, and with an id if the type alone is ambiguous.</summary>
public sealed class ContainerRegistry(Type type, object instance, string? id = null)
{
    public ContainerRegistry(object instance, string? id = null)
        : this(instance.GetType(), instance, id) { }

    public Type Type { get; } = type;
    public object Object { get; } = instance;
    public string? Id { get; } = string.IsNullOrEmpty(id) ? null : id;

    /// <summary>The types by which the object is found: its own and its interfaces, but no base class.</summary>
    internal IEnumerable<Type> Keys => Type.GetInterfaces().Prepend(Type);
}
