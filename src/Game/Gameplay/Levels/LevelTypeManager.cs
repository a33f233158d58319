/*
 * Resolves a level number to a type through the configured order rules, then a type to its config
 * and growth divider. ParametersOf combines these for LevelManager, which may pass a type other
 * than the one that the rules give.
 */
using Tumbrix.Gameplay.Levels.Tuning;

namespace Tumbrix.Gameplay.Levels;

/// <summary>Tells which type a level has, and gives the rules of each type.</summary>
sealed class LevelTypeManager
{
    const float DefaultGrowthDivider = 10.5f;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    public LevelType TypeOf(int level)
    {
        // The last set reached is used alone: with sets from 1 and 50, level 60 never looks at the
        // first. The sets must therefore ascend by FromLevel.
        var rules = remoteConfigsManager.LevelsOrderConfig.LevelOrderRules.LastOrDefault(set => set.FromLevel <= level)?.Rules ?? [];
        // A rule for a switched-off type is passed over, so a later rule can still claim the level
        // before it falls back to Default.
        return rules.FirstOrDefault(rule => rule.Matches(level) && IsOn(rule.LevelType))?.LevelType ?? LevelType.Default;
    }

    public LevelParametersConfig ConfigOf(LevelType type)
    {
        if (remoteConfigsManager.LevelTypeConfig.Find(type) is { } config)
            return config;
        Log.ErrorOnce($"{nameof(LevelTypeConfig)} has no entry for {type}.");
        return new();
    }

    public LevelParameters ParametersOf(int level, LevelType type) => new(type, ConfigOf(type), GrowthDividerOf(level, type));

    /// <summary>
    /// If the last rule reached has no positive divider, the default applies, not an earlier rule.
    /// </summary>
    public float GrowthDividerOf(int level, LevelType type) =>
        ConfigOf(type).FinalCapacityGrowthDividers.LastOrDefault(rule => rule.FromLevel <= level)
            is { FinalCapacityGrowthDivider: > 0 } rule
            ? rule.FinalCapacityGrowthDivider
            : DefaultGrowthDivider;

    /// <summary>
    /// Searches downwards, starting with the given level itself, and returns that level if no
    /// ordinary one is found.
    /// </summary>
    public int LastOrdinaryLevel(int from)
    {
        for (var level = from; level >= 0; level--)
            if (TypeOf(level) == LevelType.Default)
                return level;
        return from;
    }

    bool IsOn(LevelType type) =>
        type switch
        {
            LevelType.DestroyableFloor => remoteConfigsManager.DestroyableFloorConfig.IsEnabled,
            LevelType.Snake => remoteConfigsManager.SnakeConfig.IsEnabled,
            LevelType.FallingBlocks => remoteConfigsManager.FallingBlocksConfig.IsEnabled,
            _ => true,
        };
}
