/*
 * Looks up the configured difficulty row for a level and grows its starting upgrades linearly with
 * the distance from the row's first level. LevelManager uses the result as the player's assumed
 * strength when it creates a level's model.
 */
using Tumbrix.Gameplay.Levels.Tuning;

namespace Tumbrix.Gameplay.Levels;

/// <summary>Tells how many upgrades the player is assumed to have at a level.</summary>
public sealed class LevelDifficultyManager
{
    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    /// <summary>
    /// Both ends of a row's range are inclusive, and the first matching row wins. A gap in the rows
    /// is logged and answered with the first row, or with a default one if there are none.
    /// </summary>
    internal LevelDifficultyFrequency GetCurrentLevelDifficulty(int level)
    {
        var rows = remoteConfigsManager.LevelDifficultyConfig.LevelDifficultyFrequencies;
        if (rows.FirstOrDefault(row => row.MinLevel <= level && level <= row.MaxLevel) is { } found)
            return found;
        Log.Error("Don't have difficulty for this level");
        return rows.FirstOrDefault() ?? new();
    }

    internal int GetUpgradesForDifficultyOnLevel(int level)
    {
        if (!remoteConfigsManager.LevelDifficultyConfig.Enabled)
            return 0;
        var row = GetCurrentLevelDifficulty(level);
        // The cast drops the fraction: a start of 3 and an increase of 0.5 from level 10 give 3 +
        // 0.5 * 5 = 5.5 at level 15, so 5.
        return (int)(row.StartUpgradesDifficulty + row.UpgradesIncreaseEachLevel * (level - row.MinLevel));
    }

    public int GetUpgradesForCurrentDifficulty() => GetUpgradesForDifficultyOnLevel(levelManager.LevelNumber);
}
