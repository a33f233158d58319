/*
 * Turns the economy config into a coin reward for a level and a schedule for paying it out.
 * DrawReward varies the base amount from GetLevelCoins at random, and Plan splits a given reward
 * over random points of the level. Both need a config row for the level and fall back to another
 * row if none fits.
 */
using Tumbrix.Meta.Economy;

namespace Tumbrix.Gameplay.Levels.Rewards;

/// <summary>Plans how many coins a level pays, and when they drop.</summary>
sealed class LevelCoins(EconomyConfig config)
{
    public float GetLevelCoins(int level)
    {
        var rows = config.LevelIncomeFrequencies;
        var row = rows.FirstOrDefault(row => row.MinLevel <= level && level <= row.MaxLevel) ?? rows.FirstOrDefault() ?? new();
        // Level 4 with exponents 0.5 and 2 grows by (4^0.5)^2 = 4; a start reward of 10 and a
        // total multiplier of 2 then give 28.
        var growth = MathF.Pow(MathF.Pow(level, row.LevelRewardMultiplier), row.IncreaseBaseMultiplier);
        return MathF.Round(row.TotalMultiplier * (row.StartLevelReward + growth));
    }

    public int DrawReward(int level)
    {
        var coins = GetLevelCoins(level);
        return (int)MathF.Round(coins + coins * Rng.Range(-config.LevelCoinsRewardSpread, config.LevelCoinsRewardSpread));
    }

    /// <summary>Spreads the reward over the level. Maps the number of smallest balls destroyed to the coins that drop then.</summary>
    public Dictionary<int, int> Plan(int level, LevelType type, int reward, int length)
    {
        var points = DrawPoints(FrequencyOf(level, type), length);
        Dictionary<int, int> plan = [];
        var paid = 0;
        foreach (var point in points)
        {
            // Rounding the running total instead of each share keeps the sum exact, as the last
            // point always reaches the full reward. Points 10, 20, 30 and reward 10 give totals 3,
            // 7, 10, so the drops are 3, 4, 3.
            var due = (int)Math.Round((double)point / points[^1] * reward);
            plan[point] = due - paid;
            paid = due;
        }
        return plan;
    }

    static List<int> DrawPoints(LevelCoinsFrequency frequency, int length)
    {
        List<int> points = [];
        for (var point = Step(); point < length; point += Step())
            points.Add(point);
        // Plan divides by the last point, so the list must not be empty and its last point must
        // not be 0.
        return points.Count > 0 ? points : [Math.Max(1, length - 1)];

        // A step of at least 1 makes the points strictly ascending and guarantees that the loop
        // ends.
        int Step() => Math.Max(1, Rng.Range(frequency.MinLevelCoinsFrequency, frequency.MaxLevelCoinsFrequency));
    }

    LevelCoinsFrequency FrequencyOf(int level, LevelType type)
    {
        // If the level type has its own table but no row in it fits the level, the first row of
        // the general table applies.
        var rows = config.LevelCoinsFrequenciesByLevelTypes.FirstOrDefault(pair => pair.Key == type)?.Value ?? config.LevelCoinsFrequencies;
        return rows.FirstOrDefault(row => row.MinLevel <= level && level <= row.MaxLevel)
            ?? config.LevelCoinsFrequencies.FirstOrDefault()
            ?? new();
    }
}
