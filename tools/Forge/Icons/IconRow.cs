namespace Tumbrix.Forge.Icons;

/// <summary>A line of icons.txt: which borrowed drawing a sprite shows, and how it is dressed.</summary>
sealed record IconRow(string Sheet, string Name, string Set, string Key, string Style, string Colour)
{
    public string SvgFile => Path.Combine(Folders.Icons, "Svg", Set, Key + ".svg");

    public static IEnumerable<IconRow> ReadAll()
    {
        string sheet = "";
        foreach (string line in File.ReadLines(Path.Combine(Folders.Icons, "icons.txt")))
        {
            switch (line.Split([' ', ':'], StringSplitOptions.RemoveEmptyEntries))
            {
                case [] or ["#", ..]:
                    break;
                case [['[', .. var heading, ']']]:
                    sheet = heading;
                    break;
                case [var name, "fe", var key]:
                    yield return new(sheet, name, "fluent-emoji", key, "sticker", "white");
                    break;
                case [var name, "gi", var key, var style, var colour]:
                    yield return new(sheet, name, "game-icons", key, style, colour);
                    break;
                default:
                    throw new FormatException($"icons.txt: cannot read \"{line}\"");
            }
        }
    }
}
