using System.Runtime.InteropServices;

namespace Tumbrix.Engine.Drawing.Lettering;

/// <summary>Arranges the letters of a text in lines. All lengths are in em.</summary>
sealed class TextLayout
{
    public const float LineHeight = 1.2f;

    /// <summary>The height of capital letters, which stand in the middle of the line.</summary>
    public const float CapHeight = 0.7f;
    public const float IconHeight = 1.1f;

    /// <summary>How much a bold letter grows on every side.</summary>
    public const float Boldness = 0.015f;

    /// <summary>Allows for rounding errors, so that a text fits into the width that was measured for it.</summary>
    const float Slack = 1e-3f;

    const int BalanceSteps = 6;

    const string NeverStartALine = "、。，．・：；！？）」』ー〜～…%％.,!?)ぁぃぅぇぉゃゅょっァィゥェォャュョッ";
    const string NeverEndALine = "（「『(";

    readonly List<Letter> letters = [];
    readonly List<float> lineWidths = [];

    public Span<Letter> Letters => CollectionsMarshal.AsSpan(letters);

    /// <summary>The width of the widest line, and the height of all lines together.</summary>
    public Vector2 Size { get; private set; }

    /// <summary>Whether a word was too long for a line of its own.</summary>
    public bool HasSplitWord { get; private set; }

    public float WidthOf(int line) => lineWidths[line];

    public void Read(ReadOnlySpan<char> text, bool isRich, IReadOnlyList<Sprite> icons)
    {
        new Markup(text, icons, letters).Read(isRich);
        var face = Fonts.FaceFor(Letters);
        Glyph? next = null;
        for (var i = letters.Count - 1; i >= 0; i--)
        {
            ref var letter = ref Letters[i];
            letter.Glyph = letter.NeedsGlyph ? face?.Find(letter.Code) ?? Fonts.GlyphOf(letter.Code) : null;
            if (letter.Glyph is { } glyph)
                letter.Advance = glyph.Advance + glyph.KerningTo(next) + (letter.IsBold ? 2 * Boldness : 0);
            else if (letter.Icon is { } icon)
                letter.Advance = IconHeight * icon.Size.X / icon.Size.Y;
            next = letter.Glyph;
        }
    }

    public void BreakLines(float width)
    {
        lineWidths.Clear();
        HasSplitWord = false;
        var widest = 0f;
        for (var start = 0; start < letters.Count; )
        {
            var end = EndOfLine(start, width + Slack);
            widest = MathF.Max(widest, SetLine(Letters[start..end]));
            start = end;
        }
        Size = new Vector2(widest, Math.Max(1, lineWidths.Count) * LineHeight);
    }

    /// <summary>
    /// Evens out the lengths of the lines without adding a line. Chinese and Japanese texts stay as they are, because shorter lines would
    /// split more of their words.
    /// </summary>
    public void Balance()
    {
        var lines = lineWidths.Count;
        if (lines < 2 || HasSplitWord || letters.Exists(letter => letter.IsIdeographic))
            return;
        var enough = Size.X;
        var tooLittle = enough / lines;
        for (var step = 0; step < BalanceSteps; step++)
        {
            var middle = (enough + tooLittle) / 2;
            BreakLines(middle);
            (enough, tooLittle) = lineWidths.Count == lines && !HasSplitWord ? (middle, tooLittle) : (enough, middle);
        }
        BreakLines(enough);
    }

    /// <summary>Whether the lines fit without a split word. The empty space above and below them may stick out.</summary>
    public bool Fits(Vector2 room) => !HasSplitWord && Size.X <= room.X + Slack && Size.Y - (LineHeight - 1) <= room.Y + Slack;

    static bool MayBreak(in Letter before, in Letter after) =>
        after.Code != ' '
        && !(before.IsKatakana && after.IsKatakana)
        && (
            before.Code == ' '
            || (before.IsIdeographic || after.IsIdeographic || before.Code == '-' && char.IsLetter((char)after.Code))
                && !NeverStartALine.Contains((char)after.Code)
                && !NeverEndALine.Contains((char)before.Code)
        );

    int EndOfLine(int start, float width)
    {
        var all = Letters;
        var x = 0f;
        var lastBreak = start;
        var breakBefore = start;
        for (var i = start; i < all.Length; i++)
        {
            if (all[i].Code == '\n')
                return i + 1;
            if (i > start && MayBreak(all[i - 1], all[i]))
            {
                breakBefore = lastBreak;
                lastBreak = i;
            }
            x += all[i].Advance;
            if (x <= width || all[i].Code == ' ' || i == start)
                continue;
            HasSplitWord |= lastBreak == start;
            if (lastBreak == start)
                return i;
            return breakBefore > start && EndsOnOneIdeograph(all[lastBreak..]) ? breakBefore : lastBreak;
        }
        return all.Length;
    }

    /// <summary>Whether the paragraph's last line would hold only one ideograph, apart from characters that never start a line.</summary>
    static bool EndsOnOneIdeograph(ReadOnlySpan<Letter> rest)
    {
        if (!rest[0].IsIdeographic)
            return false;
        foreach (ref readonly var letter in rest[1..])
        {
            if (letter.Code == '\n')
                return true;
            if (!letter.IsBlank && !NeverStartALine.Contains((char)letter.Code))
                return false;
        }
        return true;
    }

    float SetLine(Span<Letter> line)
    {
        var x = 0f;
        var width = 0f;
        foreach (ref var letter in line)
        {
            letter.X = x;
            letter.Line = lineWidths.Count;
            x += letter.Advance;
            width = letter.IsBlank ? width : x;
        }
        lineWidths.Add(width);
        return width;
    }
}
