using System.Text.Json;

namespace Tumbrix.Forge.Levels;

/// <summary>Writes the campaign as the game's configuration, a row or a wave a line.</summary>
static class LevelsWriter
{
    const int LevelsPerNovelty = 10;

    /// <summary>In smallest balls: how long drawn levels are at first, what each level adds, and where that ends.</summary>
    const float FirstCapacity = 33;
    const float CapacityPerLevel = 0.12f;
    const float LastCapacity = 39;

    public static string Write(string folder)
    {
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
        var level = 1;
        foreach (var waves in Campaign.Composed)
            yield return Row.Composed(level++, waves);

        Wave[] stock = [.. Campaign.Staples, .. Campaign.Known];
        foreach (var novelty in Campaign.Novelties)
        {
            stock = [.. stock, novelty];
            var capacity = FirstCapacity + CapacityPerLevel * (level - 1 - Campaign.Composed.Length);
            yield return Row.Composed(level, Campaign.Premiere(novelty));
            yield return new(level + 1, level + LevelsPerNovelty - 1, capacity, CapacityPerLevel, IsShuffled: true, stock);
            level += LevelsPerNovelty;
        }
        yield return new(level, int.MaxValue, LastCapacity, 0, IsShuffled: true, stock);
    }

    static string Lines(IEnumerable<object> entries) =>
        string.Join(",\n", entries.Select(entry => "    " + JsonSerializer.Serialize(entry)));

    sealed record Row(int From, int To, float Capacity, float Increment, bool IsShuffled, Wave[] Waves)
    {
        public static Row Composed(int level, Wave[] waves) =>
            new(level, level, waves.Sum(wave => wave.Capacity), 0, IsShuffled: false, waves);

        public object ToParams() =>
            new
            {
                MinLevel = From,
                MaxLevel = To,
                LevelPresetCapacity = Capacity,
                LevelPresetCapacityIncrement = Increment,
                RandomPreset = IsShuffled,
                LevelPresetsIDs = Waves.Select(wave => wave.Id),
                LevelParamID = "Default",
            };
    }
}
