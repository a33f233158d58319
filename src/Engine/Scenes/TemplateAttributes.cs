namespace Tumbrix.Engine.Scenes;

/// <summary>Marks a static class in which <see cref="Assets"/> looks for templates and data objects.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class TemplatesAttribute : Attribute;

/// <summary>
/// The address of what a static method makes: <c>T Recipe(SceneObject root)</c> gives a <see cref="Template{T}"/>, <c>T Data()</c> a data
/// object.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class AddressAttribute(string address) : Attribute
{
    public string Address { get; } = address;
}

/// <summary>
/// For templates that are made from data: <c>static Template? Find(string name)</c> answers addresses such as "Folder/name".
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class ShelfAttribute(string folder) : Attribute
{
    public string Folder { get; } = folder;
}

/// <summary>A public field of a component that its recipe must fill.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class GivenAttribute : Attribute;
