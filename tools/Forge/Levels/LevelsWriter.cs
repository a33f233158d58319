/*
 * Generates two JSON files: one with the level rows and all presets, one with the rows of the
 * falling blocks. Rows lists the map's battle, the composed levels, the novelty levels and the
 * later stages in turn. Write then collects the distinct waves of these rows, so that each ID a
 * row names has its preset in the file.
 */
using System.Text.Json;

namespace Tumbrix.Forge.Levels;

/// <summary>Writes the campaign as configuration files of the game.</summary>
static class LevelsWriter
{
    const int LevelsPerNovelty = 10;

    /// <summary>
    /// The length of ordinary levels with random waves, counted in balls of the smallest size. The length grows by
    /// <see cref="CapacityPerLevel"/> with each level, up to level <see cref="LastGrowth"/>.
    /// </summary>
    const float FirstCapacity = 33;
    const float CapacityPerLevel = 0.5f;
    /// <summary>
    /// Growth is switched off per row, by the row's first level, so a stage in Rhythm has to start
    /// right after this level.
    /// </summary>
    const int LastGrowth = 300;

    /// <summary>The map's battles are equally long at every level.</summary>
    const float BattleCapacity = 36;
    const string Battle = "Map";

    /// <summary>How much fuller and faster the waves of later levels are.</summary>
    static readonly (int From, int Balls, float Pace)[] Rhythm =
    [
        (51, 1, 1f),
        (61, 3, 1.1f),
        (101, 3, 1.3f),
        (151, 7, 1.7f),
        (201, 9, 2.2f),
        (251, 12, 2.6f),
        (301, 11, 2.9f),
        (401, 12, 3.2f),
    ];

    public static string Write(string folder)
    {
        // The list serves both the rows and the presets. Distinct compares waves by value, so
        // Family.Early, built anew at each use, is written once.
        List<Row> rows = [.. Rows()];
        var waves = rows.SelectMany(row => row.Waves).Distinct().Concat(Flocks.All);
        var file = Path.Combine(folder, "LevelsPresetsConfig.json");
        File.WriteAllText(
            file,
            $$"""
            {
              "Version": "4.7.0.0",
              "LevelParams": [
            {{Lines(rows.Select(row => row.ToParams()))}}
              ],
              "LevelsPresets": [
            {{Lines(waves.Select(wave => wave.ToPreset()).Concat(Formations.Presets))}}
              ]
            }

            """
        );
        return file;
    }

    /// <summary>
    /// The rows name presets that Write puts into the other file, so both files must come from the
    /// same Patterns.
    /// </summary>
    public static string WriteBlocks(string folder)
    {
        var file = Path.Combine(folder, "FallingBlocksLevelPresetsConfig.json");
        File.WriteAllText(
            file,
            $$"""
            {
              "Version": "4.7.0.0",
              "LevelParams": [
            {{Lines(Formations.BlockRows)}}
              ]
            }

            """
        );
        return file;
    }

    static IEnumerable<Row> Rows()
    {
        Wave[] stock = [.. Campaign.Staples, .. Campaign.Known];
        yield return new(0, 0, BattleCapacity, 0, IsShuffled: true, stock) { Id = Battle };

        var level = 1;
        foreach (var waves in Campaign.Composed)
            yield return Row.Composed(level++, waves);
        foreach (var novelty in Campaign.Novelties)
        {
            // Rows already returned keep their own array, because the stock is replaced and not
            // changed.
            stock = [.. stock, novelty];
            yield return Row.Composed(level, Campaign.Premiere(novelty));
            yield return Drawn(level + 1, level + LevelsPerNovelty - 1, stock);
            level += LevelsPerNovelty;
        }
        // The novelties end at level 100, so a stage must start at 101 to leave no gap. Each row
        // ends before the next stage (101 to 150), and the last has no end.
        foreach (var (from, _, _) in Rhythm.Where(stage => stage.From >= level))
            yield return Drawn(from, Rhythm.Select(stage => stage.From - 1).FirstOrDefault(last => last > from, int.MaxValue), stock);
    }

    static Row Drawn(int from, int to, Wave[] stock) =>
        new(from, to, CapacityAt(from), from > LastGrowth ? 0 : CapacityPerLevel, IsShuffled: true, InRhythm(from, stock));

    /// <summary>
    /// Takes the last stage that has begun: level 72 gets 3 balls and pace 1.1 from stage 61.
    /// Before the first stage the default tuple has From 0, and the stock stays as it is.
    /// </summary>
    static Wave[] InRhythm(int level, Wave[] stock) =>
        Rhythm.LastOrDefault(stage => stage.From <= level) is (> 0, var balls, var pace)
            ? [.. stock.Select(wave => wave.Fuller(balls).Faster(pace))]
            : stock;

    /// <summary>
    /// Level 51 gives 33, level 101 gives 58, and from level 300 on it stays at 157.5.
    /// </summary>
    static float CapacityAt(int level) => FirstCapacity + CapacityPerLevel * (Math.Min(level, LastGrowth) - 1 - Campaign.Composed.Length);

    /// <summary>
    /// Entries are typed as object, so the serializer writes the properties of their runtime type.
    /// </summary>
    static string Lines(IEnumerable<object> entries) =>
        string.Join(",\n", entries.Select(entry => "    " + JsonSerializer.Serialize(entry)));

    sealed record Row(int From, int To, float Capacity, float Increment, bool IsShuffled, Wave[] Waves)
    {
        public string Id { get; init; } = "Default";

        /// <summary>
        /// The level is as long as its waves together: level 1 has 3 + 4 + 3 + 4 = 14.
        /// </summary>
        public static Row Composed(int level, Wave[] waves) =>
            new(level, level, waves.Sum(wave => wave.Capacity), 0, IsShuffled: false, waves);

        /// <summary>
        /// The property names become the JSON keys, so renaming one changes the file format.
        /// </summary>
        public object ToParams() =>
            new
            {
                MinLevel = From,
                MaxLevel = To,
                LevelPresetCapacity = Capacity,
                LevelPresetCapacityIncrement = Increment,
                RandomPreset = IsShuffled,
                LevelPresetsIDs = Waves.Select(wave => wave.Id),
                LevelParamID = Id,
            };
    }
}
