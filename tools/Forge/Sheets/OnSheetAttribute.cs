namespace Tumbrix.Forge.Sheets;

/// <summary>Puts the shapes that a static method returns on the sprite sheet with the given name.</summary>
[AttributeUsage(AttributeTargets.Method)]
sealed class OnSheetAttribute(string name, int scale) : Attribute
{
    public string Name => name;
    public int Scale => scale;
}
