namespace Tumbrix.Forge.Levels;

/// <summary>The presets of snakes and falling blocks. Their balls never wait for room on the field.</summary>
static class Formations
{
    const int AnyCrowd = 1000;
    const float PartToughness = 1;
    const float BlockToughness = 0.72f;

    /// <summary>
    /// The blocks as they are seen, the top row first. o is a block of one cell. W, T and B are the lower left
    /// cells of a wide, a tall and a big block, and + marks the other cells of these blocks.
    /// </summary>
    static readonly (string Id, string Rows)[] Patterns =
    [
        ("Steps", "....oo ..oo.. oo...."),
        ("Pillars", ".+..+. .T..T. ..oo.."),
        ("Bricks", "W+..W+ .W+W+. ..oo.."),
        ("Arrow", "o....o .o..o. ..oo.."),
        ("Cup", "+....+ T.oo.T .W+W+."),
        ("Boulders", "++..++ B+..B+ ..oo.."),
        ("Chequers", "o.o.o. .o.o.o o.o.o."),
        ("Face", ".+..+. .T..T. o....o .W+W+."),
        ("Tower", "..oo.. .o++o. ..B+.. .oW+o."),
        ("Slope", "oo.... .ooo.. ...ooo"),
        ("Gate", "W+oo.. +..... T...++ o...B+"),
        ("Comb", "oW+W+o +.+..+ T.T..T"),
        ("Diamond", "..oo.. .o..o. o.W+.o .o..o. ..oo.."),
        ("Wall", "W+W+W+ oW+W+o"),
        ("Keep", "o.oo.o ++++++ B+B+B+"),
        ("Rain", ".+..o. .T+..+ o.T..T ...o.."),
    ];

    /// <summary>How many blocks a level has at least, and which patterns it uses. A row applies until the level of the next row.</summary>
    static readonly (int From, int Blocks, Range Patterns)[] Stages =
    [
        (1, 56, ..6),
        (40, 60, 2..9),
        (60, 62, 5..12),
        (80, 64, 8..15),
        (100, 66, 3..),
    ];

    public static IEnumerable<object> Presets =>
        Patterns
            .Select(pattern => Preset(IdOf(pattern), [.. BlocksOf(pattern.Rows)], BlockToughness))
            .Prepend(Preset("Sn1_x1", [(0, 0, 0)], PartToughness));

    public static IEnumerable<object> BlockRows =>
        Stages.Select(
            (stage, i) =>
                new
                {
                    MinLevel = stage.From,
                    MaxLevel = i + 1 < Stages.Length ? Stages[i + 1].From - 1 : int.MaxValue,
                    LevelPresetCapacity = stage.Blocks,
                    LevelPresetCapacityIncrement = 0,
                    RandomPreset = true,
                    LevelPresetsIDs = Patterns[stage.Patterns].Select(IdOf),
                    LevelParamID = "Default",
                }
        );

    static string IdOf((string Id, string Rows) pattern) => "Blocks" + pattern.Id;

    static IEnumerable<(int Id, int X, int Y)> BlocksOf(string rows) =>
        from row in Enumerable.Reverse(rows.Split(' ')).Index()
        from cell in row.Item.Index()
        let kind = "oWTB".IndexOf(cell.Item)
        where kind >= 0
        select (6 + kind, cell.Index, row.Index);

    static object Preset(string id, (int Id, int X, int Y)[] balls, float toughness) =>
        new Wave(id, "", Pause: 0, AnyCrowd, AnyCrowd, toughness)
        {
            Capacity = balls.Length,
            Prize = false,
            Places = balls,
        }.ToPreset();
}
