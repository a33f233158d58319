namespace Tumbrix.Ui.Kit;

/// <summary>
/// The colours of the interface. Green stands for going on, red for stopping. Blue is neutral, yellow is special, purple is rare, and grey
/// is locked.
/// </summary>
public static class Tints
{
    public static readonly Color White = Color.White;
    public static readonly Color Green = Color.Hex(0x7CE04A);
    public static readonly Color Blue = Color.Hex(0x6CC4FF);
    public static readonly Color Yellow = Color.Hex(0xFFD84A);
    public static readonly Color Orange = Color.Hex(0xFF9D3B);
    public static readonly Color Red = Color.Hex(0xFF5A68);
    public static readonly Color Purple = Color.Hex(0xC48BFF);
    public static readonly Color Grey = Color.Hex(0xB4BED0);
    public static readonly Color Navy = Color.Hex(0x25346E);

    internal static readonly Color Mist = Color.Hex(0xDCE6F5);
    internal static readonly Color Slate = Color.Hex(0x475994);
    internal static readonly Color Velvet = Color.Hex(0x2C1C78);
    internal static readonly Color Rust = Color.Hex(0xD96200);
    internal static readonly Color Salmon = Color.Hex(0xFF9A9A);
    internal static readonly Color Dusk = Color.Hex(0x101830).WithAlpha(0.72f);
}
