namespace Tumbrix.Forge.Drawing;

/// <summary>The colours that drawings have in common, and the ways to vary them.</summary>
static class Palette
{
    public static readonly SKColor Ink = Hex(0x1C2450);
    public static readonly SKColor White = SKColors.White;
    public static readonly SKColor Red = Hex(0xF2455A);
    public static readonly SKColor Orange = Hex(0xFF8A1F);
    public static readonly SKColor Yellow = Hex(0xFFC81E);
    public static readonly SKColor Green = Hex(0x4FC93A);
    public static readonly SKColor Cyan = Hex(0x22C4E8);
    public static readonly SKColor Blue = Hex(0x2F86F6);
    public static readonly SKColor Purple = Hex(0x9A55F0);
    public static readonly SKColor Pink = Hex(0xFF6FB5);
    public static readonly SKColor Grey = Hex(0x8A97B4);
    public static readonly SKColor Wood = Hex(0xB9692F);
    public static readonly SKColor Steel = Hex(0x7C8CB4);
    public static readonly SKColor Silver = Hex(0xC8D3EA);
    public static readonly SKColor Bronze = Hex(0xD9823F);
    public static readonly SKColor Navy = Hex(0x33407A);
    public static readonly SKColor Ice = Hex(0xA8E6FA);
    public static readonly SKColor Cream = Hex(0xFFF3C8);
    public static readonly SKColor Lime = Hex(0x8CF03C);

    /// <summary>The colours that appear in sprite names.</summary>
    public static readonly (string Name, SKColor Colour)[] Hues =
    [
        ("red", Red),
        ("orange", Orange),
        ("yellow", Yellow),
        ("green", Green),
        ("cyan", Cyan),
        ("blue", Blue),
        ("purple", Purple),
        ("pink", Pink),
        ("grey", Grey),
    ];

    public static SKColor Hex(uint rgb) => new(0xFF000000 | rgb);

    /// <summary>Returns a lighter colour for a positive amount, and a darker one for a negative amount.</summary>
    public static SKColor Shade(this SKColor colour, float amount) =>
        amount >= 0 ? Mix(colour, White, amount) : Mix(colour, Mix(ShadowOf(colour), colour, .25f), -amount);

    public static SKColor Alpha(this SKColor colour, float alpha) => colour.WithAlpha((byte)(alpha * 255));

    public static SKColor Mix(SKColor from, SKColor to, float share)
    {
        byte Between(byte a, byte b) => (byte)(a + (b - a) * share);
        return new(Between(from.Red, to.Red), Between(from.Green, to.Green), Between(from.Blue, to.Blue), Between(from.Alpha, to.Alpha));
    }

    // Gold shaded with blue turns olive, so golden colours darken towards rust.
    static SKColor ShadowOf(SKColor colour) => colour.Hue is > 20 and < 62 && colour.Red - colour.Blue > 60 ? Hex(0x8A2A10) : Ink;
}
