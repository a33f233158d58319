/*
 * Works out the hit points of a level's balls, preset by preset, and hands out the ball ids of the
 * current preset. The first ball gets the level number; the others are drawn at random below a
 * maximum that grows with the capacity of the presets before them. The configuration chooses how
 * that maximum is found: by adding growth from preset to preset, or by interpolating between two
 * caps. The fields carry the running state between balls, so one calculation must finish before
 * the next starts.
 */
using Tumbrix.Gameplay.Levels.Tuning;

namespace Tumbrix.Gameplay.Levels;

/// <summary>Calculates the hit points of the balls in a level's presets.</summary>
public sealed class BallCalculator
{
    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly PlayerStatsManager playerStatsManager = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly LevelDifficultyManager levelDifficultyManager = null!;

    /// <summary>
    /// The capacity of the presets before the current one, counted from the first ball.
    /// </summary>
    float capacitySpent;
    /// <summary>
    /// The capacity up to which maxBallValuePrevious already includes the growth.
    /// </summary>
    float capacityPrevious;
    /// <summary>
    /// The maximum before any growth; each step of growth is a fraction of it.
    /// </summary>
    float maxBallValueFirst;
    float maxBallValuePrevious;
    float maxCapacity;

    /// <summary>Returns, for each preset, the hit points of its balls and the configured positions.</summary>
    internal (Queue<int>[] Values, Queue<Cell>[] Positions) GetPresetsBallValuesPositions(
        int level,
        List<LevelPresetModel> presets,
        float perksMultiplier,
        float finalCapacityGrowthDivider
    )
    {
        capacitySpent = capacityPrevious = maxBallValueFirst = maxBallValuePrevious = 0;
        maxCapacity = presets.Sum(preset => preset.Config.Capacity);
        var values = new Queue<int>[presets.Count];
        var positions = new Queue<Cell>[presets.Count];
        var isFirst = true;
        for (var i = 0; i < presets.Count; i++)
        {
            var preset = presets[i].Config;
            var count = preset.BallTypes.Sum(entry => entry.BallCount);
            // Each entry has one position but can stand for several balls: entries with counts of
            // 2 and 3 give five values and two positions.
            positions[i] = new(preset.BallTypes.Take(count).Select(entry => new Cell(entry.PositionX, entry.PositionY)));
            values[i] = [];
            // The flag outlives a preset, so if the first preset has no balls, the level begins
            // with the first ball of a later one.
            for (var ball = 0; ball < count; ball++, isFirst = false)
                values[i]
                    .Enqueue(
                        isFirst
                            ? BeginLevel(level)
                            : DrawValue(level, preset, ball == count - 1, perksMultiplier, finalCapacityGrowthDivider)
                    );
            capacitySpent += preset.Capacity;
        }
        return (values, positions);
    }

    /// <summary>
    /// Returns 0 if there is no current preset or no id is left.
    /// </summary>
    public int DequeueRandomBallId() => BallIds is [_, ..] ids ? Take(ids[Rng.Range(0, ids.Count)]) : 0;

    public int DequeueFirstBallId() => BallIds is [var first, ..] ? Take(first) : 0;

    List<int>? BallIds => levelManager.CurrentLevelPreset?.BallIds;

    int Take(int id)
    {
        // Changes the preset's own list, so an id isn't handed out again unless it is listed more
        // than once.
        BallIds?.Remove(id);
        return id;
    }

    /// <summary>Prepares the calculation for a level, and returns the hit points of the first ball: the level number.</summary>
    int BeginLevel(int level)
    {
        var strength = remoteConfigsManager.LevelDifficultyConfig.Enabled
            ? remoteConfigsManager.GameCoreConfig.CannonStartFireSpeed + 2f * levelDifficultyManager.GetUpgradesForDifficultyOnLevel(level)
            : playerStatsManager.GetPlayerAttackAndFireSpeed();
        strength = Math.Max(strength, 2);
        var core = remoteConfigsManager.BallCoreConfig;
        capacitySpent = capacityPrevious = 0;
        // Strength counts twice: with a base of 10, a multiplier of 3 and the lowest strength of
        // 2, this is (10 + 3 * 2) * 2 = 32.
        maxBallValueFirst = maxBallValuePrevious = (core.InitialPlayerPowerBase + core.DpsPlayerMultiplier * strength) * strength;
        return level;
    }

    int DrawValue(int level, LevelPreset preset, bool isLastOfPreset, float perkMultiplier, float divider)
    {
        var isReworked = remoteConfigsManager.BallValueCalculationConfig.IsEnabled;
        var max = isReworked
            ? GetMaxBallValueReworked(level, divider)
            : maxBallValuePrevious + Growth(capacityPrevious, capacitySpent, divider);
        // Both fields must move together, or the next preset would count growth twice or miss
        // some.
        if (isLastOfPreset)
        {
            maxBallValuePrevious = max;
            capacityPrevious = capacitySpent;
        }
        var value = isReworked ? GetBallValueReworked(level, level, max * perkMultiplier) : Rng.Range(level, max * perkMultiplier);
        // Cuts off the fraction and never goes below the level: at level 10, a drawn 25 becomes 12
        // with a multiplier of 0.5, and 10 with 0.3.
        return Math.Max(level, (int)(value * preset.BallValueMultiplier));
    }

    /// <summary>Returns how much the highest possible hit points grow between two capacities.</summary>
    float Growth(float from, float to, float divider)
    {
        var core = remoteConfigsManager.BallCoreConfig;
        var step = maxBallValueFirst / divider;
        var sum = 0f;
        // Starts one above the old capacity, which is already counted. From 0 to 3 with a
        // threshold of 3, units 1 and 2 grow linearly, and unit 3 adds three steps times the other
        // multiplier.
        for (var unit = from + 1.0; unit <= to; unit++)
            sum +=
                unit < core.SetNonLinearThreshold
                    ? step * core.LinearGrowthMultiplier
                    : step * (float)unit * core.NonLinearGrowthMultiplier;
        return sum;
    }

    float GetMaxBallValueReworked(int level, float divider)
    {
        var (first, last) = remoteConfigsManager.BallValueCalculationConfig.GetCapRatioForLevel(level, levelManager.GetLevelType(level));
        // With 10 of 40 capacity spent, the maximum lies a quarter of the way between the two
        // caps.
        return Mathf.Lerp(At(first), At(last), Mathf.InverseLerp(0, maxCapacity, capacitySpent));

        float At(float ratio) => maxBallValueFirst + Growth(0, MathF.Round(ratio * maxCapacity), divider);
    }

    float GetBallValueReworked(int level, float min, float max)
    {
        var (low, high) = remoteConfigsManager.BallValueCalculationConfig.GetBallRatioForLevel(level, levelManager.GetLevelType(level));
        // Narrows the range: between 10 and 110, ratios of 0.2 and 0.6 draw from 30 to 70.
        return Rng.Range(Mathf.Lerp(min, max, low), Mathf.Lerp(min, max, high));
    }
}
