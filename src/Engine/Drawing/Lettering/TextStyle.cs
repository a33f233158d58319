namespace Tumbrix.Engine.Drawing.Lettering;

/// <summary>
/// The look of letters: a fill whose colour changes from top to bottom, an outline, and the outline once more below as a drop shadow.
/// </summary>
/// <param name="Weight">How far the outline reaches out, as a share of the text's size; at most 0.15.</param>
/// <param name="Drop">How far the drop shadow lies below, as a share of the text's size.</param>
public sealed record TextStyle(Color Top, Color Bottom, Color Outline, float Weight = 0.085f, float Drop = 0.055f)
{
    /// <summary>Without an outline or a shadow.</summary>
    public static readonly TextStyle Plain = new(Color.White, Color.White, Color.Clear, 0, 0);

    /// <summary>White with a dark outline: readable on any picture.</summary>
    public static readonly TextStyle Outlined = new(Color.White, Color.Hex(0xDDE8FF), Color.Hex(0x1B2150));

    public static readonly TextStyle Gold = new(Color.Hex(0xFFF6A8), Color.Hex(0xFFAE12), Color.Hex(0x5A2408));
}
