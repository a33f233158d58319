using Tumbrix.Gameplay.Levels.Tuning;

namespace Tumbrix.Gameplay.Levels;

/// <summary>What the configurations say about a level: its presets, and estimates of the damage and the kills in it.</summary>
sealed class LevelCatalogue(RemoteConfigsManager configs)
{
    /// <summary>The row that a level is built from.</summary>
    public LevelParams? RowOf(int level, LevelParameters parameters) =>
        RowsOf(parameters.LevelType)
            .LastOrDefault(row => parameters.UseCustomPreset ? row.LevelParamID == parameters.CustomPresetID : Holds(row, level));

    /// <summary>The row that the estimates use, whatever the level's type.</summary>
    public LevelParams? OrdinaryRowOf(int level) =>
        RowsOf(LevelType.Default).FirstOrDefault(row => Holds(row, level)) ?? RowsOf(LevelType.Default).LastOrDefault();

    /// <summary>The presets of a level, in the order of play and still without ball values.</summary>
    public List<LevelPresetModel> PickPresets(int level, LevelParameters parameters)
    {
        if (RowOf(level, parameters) is not { } row)
            return [];
        var candidates = PresetsOf(row);
        if (candidates.Sum(preset => preset.Capacity) <= 0)
        {
            Log.Error("Don't have Capacity in presets");
            return [];
        }
        if (row.RandomPreset)
            candidates.Shuffle();

        List<LevelPresetModel> picked = [];
        var filled = 0f;
        do
        {
            var preset = candidates[picked.Count % candidates.Count];
            picked.Add(new(preset));
            filled += preset.Capacity;
        } while (filled < row.GetCapacity(level) && (row.RandomPreset || picked.Count < candidates.Count));
        return picked;
    }

    public double EstimateDamage(int level) =>
        OrdinaryRowOf(level) is { } row ? configs.LevelMaxDamageMathConfig.GetMaxDamage(level, row.GetCapacity(level)) : 0;

    public double EstimateKills(int level)
    {
        if (OrdinaryRowOf(level) is not { } row)
            return 0;
        var presets = PresetsOf(row);
        double kills = presets.SelectMany(preset => preset.BallTypes).Sum(entry => KillsOf(entry.BallId) * entry.BallCount);
        double capacity = presets.Sum(preset => preset.Capacity);
        return capacity > 0 ? Math.Ceiling(row.GetCapacity(level) * kills / capacity) : 0;
    }

    /// <summary>Counts a ball and all the balls that it splits into. A dragon counts like the largest ball.</summary>
    static int KillsOf(int ballId) => ballId is >= 0 and <= 3 ? (2 << ballId) - 1 : 15;

    static bool Holds(LevelParams row, int level) => row.MinLevel <= level && level <= row.MaxLevel;

    LevelParams[] RowsOf(LevelType type) =>
        type switch
        {
            LevelType.FallingBlocks => configs.FallingBlocksLevelPresetsConfig.LevelParams,
            LevelType.Dragon => configs.DragonLevelPresetsConfig.LevelParams,
            LevelType.Snake => configs.SnakeLevelPresetsConfig.LevelParams,
            _ => configs.LevelsPresetsConfig.LevelParams,
        };

    List<LevelPreset> PresetsOf(LevelParams row) =>
        [
            .. row
                .LevelPresetsIDs.Select(id => configs.LevelsPresetsConfig.LevelsPresets.FirstOrDefault(preset => preset.PresetID == id))
                .OfType<LevelPreset>(),
        ];
}
