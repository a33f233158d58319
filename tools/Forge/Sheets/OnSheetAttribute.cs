namespace Tumbrix.Forge.Sheets;

/// <summary>Names the sprite sheet for the shapes that a static method returns.</summary>
[AttributeUsage(AttributeTargets.Method)]
sealed class OnSheetAttribute(string name, int scale) : Attribute
{
    public string Name => name;
    public int Scale => scale;
}
