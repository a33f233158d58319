namespace Tumbrix.Engine.Scenes;

/// <summary>Marks a static class in which <see cref="Assets"/> looks for templates and data objects.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class TemplatesAttribute : Attribute;

/// <summary>
/// Sets the address of the asset that a static method makes. <c>T Recipe(SceneObject root)</c> makes a <see cref="Template{T}"/>, and
/// <c>T Data()</c> makes a data object.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class AddressAttribute(string address) : Attribute
{
    public string Address { get; } = address;
}

/// <summary>Marks a method <c>static Template? Find(string name)</c> that returns the templates of a folder by their names.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class ShelfAttribute(string folder) : Attribute
{
    public string Folder { get; } = folder;
}

/// <summary>A public field of a component that its recipe must fill.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class GivenAttribute : Attribute;
