/*
 * Parses icons.txt lazily into rows, each carrying the sheet of the last heading above it. A
 * malformed line throws only when the enumeration reaches it, after the earlier rows have been
 * handed out.
 */
namespace Tumbrix.Forge.Icons;

/// <summary>A line of icons.txt: which borrowed drawing a sprite shows.</summary>
sealed record IconRow(string Sheet, string Name, string Key)
{
    public string SvgFile => Path.Combine(Folders.Icons, "Svg", Key + ".svg");

    public static IEnumerable<IconRow> ReadAll()
    {
        string sheet = "";
        foreach (string line in File.ReadLines(Path.Combine(Folders.Icons, "icons.txt")))
        {
            switch (line.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            {
                // The # must stand as a word of its own to mark a comment.
                case [] or ["#", ..]:
                    break;
                // A single word in brackets, so [abc] sets the sheet to abc.
                case [['[', .. var heading, ']']]:
                    sheet = heading;
                    break;
                case [var name, var key]:
                    yield return new(sheet, name, key);
                    break;
                default:
                    throw new FormatException($"icons.txt: cannot read \"{line}\"");
            }
        }
    }
}
