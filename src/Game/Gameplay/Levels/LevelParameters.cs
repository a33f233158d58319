/*
 * Joins a level's type and growth divider with the settings of that type. Most properties read
 * straight through to the shared config object, so they follow any change to it, while the drop
 * types are this level's own list.
 */
using Tumbrix.Gameplay.Drops;

namespace Tumbrix.Gameplay.Levels;

/// <summary>The rules of one generated level.</summary>
public sealed class LevelParameters(LevelType levelType, LevelParametersConfig config, float finalCapacityGrowthDivider)
{
    public LevelType LevelType => levelType;
    internal float FinalCapacityGrowthDivider => finalCapacityGrowthDivider;
    /// <summary>
    /// Copied on creation, so adding or removing entries for one level leaves the config's array as
    /// it was.
    /// </summary>
    public List<LevelDropType> DropTypes { get; } = [.. config.DropTypes];
    public bool ShowFinalBallWarning => config.ShowFinalBallWarning;
    public bool CanApplyShieldBooster => config.CanApplyShieldBooster;
    public bool UseHighScore => config.UseHighScore;
    public bool UseMissiles => config.UseMissiles;
    public bool UseAbilities => config.UseAbilities;
    public bool UseUltimates => config.UseUltimates;
    public bool UseDrones => config.UseDrones;
    public bool UsePerks => config.UsePerks;
    /// <summary>
    /// When true, LevelCatalogue.RowOf looks for the row with CustomPresetID and ignores the rows'
    /// level ranges.
    /// </summary>
    internal bool UseCustomPreset => config.UseCustomPreset;
    internal string? CustomPresetID => config.CustomPresetID;
    public float FreezeDuration => config.FreezeDuration;
    public float SpawnDelayFrom => config.SpawnDelayFrom;
    public float SpawnDelayTo => config.SpawnDelayTo;
    public bool IsHardLevel => config.IsHardLevel;
}
