namespace Tumbrix.Engine.Drawing.Lettering;

/// <summary>One character or inline sprite of a text, with what the markup says about it and its place in the layout.</summary>
struct Letter
{
    public int Code;

    /// <summary>The letter's place in the text as it was given, markup included.</summary>
    public int Source;

    public Color? Color;
    public bool IsBold;

    /// <summary>The range of the text that holds the name of the letter's link; empty outside links.</summary>
    public Range Link;

    public Sprite? Icon;
    public Glyph? Glyph;

    /// <summary>The distance to the next letter in em, kerning included.</summary>
    public float Advance;

    /// <summary>The letter's distance from the start of its line, in em.</summary>
    public float X;
    public int Line;

    public readonly bool IsBlank => Code is ' ' or '\n' or '\u00A0';
    public readonly bool NeedsGlyph => Icon is null && Code != '\n';

    /// <summary>Whether the letter is Japanese or Chinese. Texts in these languages have no spaces between the words.</summary>
    public readonly bool IsIdeographic => Code is >= 0x3000 and < 0xAC00 or >= 0xFF00 and <= 0xFFEF;

    /// <summary>
    /// Whether the letter belongs to a Japanese loan word, which reads badly when it is split. The middle dot separates two such words.
    /// </summary>
    public readonly bool IsKatakana => Code is >= 0x30A1 and <= 0x30FF and not '・';
}
