/*
 * Scans a text once from left to right and appends its letters to the caller's list. The pen is a
 * template that holds the current position, colour, boldness and link, and each letter is a copy
 * of it. Tags change the pen or add a letter themselves; when Obey refuses one, its opening
 * bracket is read as an ordinary character and scanning goes on right behind it.
 */
using System.Globalization;
using System.Text;

namespace Tumbrix.Engine.Drawing.Lettering;

/// <summary>Reads a text into letters. What only looks like a tag is shown as it was typed.</summary>
ref struct Markup(ReadOnlySpan<char> text, IReadOnlyList<Sprite> icons, List<Letter> letters)
{
    static readonly Dictionary<string, Color>.AlternateLookup<ReadOnlySpan<char>> namedColors = new Dictionary<string, Color>
    {
        ["white"] = Color.White,
        ["black"] = Color.Black,
        ["grey"] = Color.Grey,
        ["red"] = Color.Hex(0xFF4D5E),
        ["green"] = Color.Hex(0x5BE049),
        ["blue"] = Color.Hex(0x4DA6FF),
        ["yellow"] = Color.Hex(0xFFDA3A),
        ["orange"] = Color.Hex(0xFF9A2E),
        ["purple"] = Color.Hex(0xB06BFF),
    }.GetAlternateLookup<ReadOnlySpan<char>>();

    /// <summary>
    /// Shared by all readers, so Read empties it first: an unclosed colour tag would otherwise
    /// leave its entry for the next text.
    /// </summary>
    static readonly Stack<Color?> outerColors = [];

    readonly ReadOnlySpan<char> text = text;
    Letter pen;

    public void Read(bool isRich)
    {
        letters.Clear();
        outerColors.Clear();
        while (pen.Source < text.Length)
        {
            var rest = text[pen.Source..];
            var tagEnd = isRich && rest[0] == '<' ? rest.IndexOf('>') : -1;
            if (tagEnd > 0 && Obey(rest[1..tagEnd]))
            {
                pen.Source += tagEnd + 1;
                continue;
            }
            // A surrogate pair gives one letter but moves the pen by two, so Source counts UTF-16
            // units.
            Rune.DecodeFromUtf16(rest, out var rune, out var length);
            if (Shown(rune) is { } code)
                letters.Add(pen with { Code = code });
            pen.Source += length;
        }
    }

    /// <summary>
    /// Null drops the character. The order matters: line breaks and no-break spaces must be caught
    /// before the white space test turns them into plain spaces, and tabs must reach that test
    /// before the one for control characters.
    /// </summary>
    static int? Shown(Rune rune) =>
        rune.Value is '\n' or '\u00A0' ? rune.Value
        : rune.Value == '\r' || Rune.GetUnicodeCategory(rune) == UnicodeCategory.Format ? null
        : Rune.IsWhiteSpace(rune) ? ' '
        : Rune.IsControl(rune) ? null
        : rune.Value;

    bool Obey(ReadOnlySpan<char> tag)
    {
        var equals = tag.IndexOf('=');
        var value = equals < 0 ? [] : tag[(equals + 1)..].Trim('"');
        switch (equals < 0 ? tag : tag[..equals])
        {
            case "b" or "/b":
                pen.IsBold = tag[0] == 'b';
                return true;
            case "br":
                letters.Add(pen with { Code = '\n' });
                return true;
            case "color" when namedColors.TryGetValue(value, out var color) || Color.TryParse(value, out color):
                outerColors.Push(pen.Color);
                pen.Color = color;
                return true;
            case "/color":
                // On an empty stack this sets the colour to null, so a surplus closing tag is
                // harmless.
                outerColors.TryPop(out pen.Color);
                return true;
            case "link" when equals > 0:
                // With the tag link=ab at 10, equals is 4 and the range is 16..18, just the name.
                // Quotes stay inside it, and Text.LinkAt trims them.
                pen.Link = (pen.Source + equals + 2)..(pen.Source + tag.Length + 1);
                return true;
            case "/link":
                pen.Link = default;
                return true;
            case "sprite" or "sprite index" or "sprite name" when equals > 0:
                letters.Add(pen with { Code = '\uFFFC', Icon = IconOf(value) });
                return true;
            default:
                return false;
        }
    }

    /// <summary>
    /// NumberStyles.None accepts digits only, so the index can't be negative. A number beyond the
    /// list is looked up as a name.
    /// </summary>
    readonly Sprite IconOf(ReadOnlySpan<char> value) =>
        int.TryParse(value, NumberStyles.None, CultureInfo.InvariantCulture, out var index) && index < icons.Count
            ? icons[index]
            : Sprite.Named(value.ToString());
}
