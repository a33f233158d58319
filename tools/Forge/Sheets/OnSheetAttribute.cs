namespace Tumbrix.Forge.Sheets;

/// <summary>Puts the shapes that a static method lists on a feature's sheet, at this many pixels for each sprite pixel.</summary>
[AttributeUsage(AttributeTargets.Method)]
sealed class OnSheetAttribute(string name, int scale) : Attribute
{
    public string Name => name;
    public int Scale => scale;
}
