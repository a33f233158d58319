/*
 * Builds a list of drops for each ball of a snake or falling-blocks level. GetRewards first gets
 * the coin and diamond totals from level formulas and lets Distribute divide them among the
 * matching balls. It then goes through the remaining rules, and Draw picks a random drop for each
 * ball that a rule matches. All steps add to the same array, whose index is the ball's place in
 * the spawn order, so one ball can carry several drops.
 */
using Tumbrix.Gameplay.Drops;
using Tumbrix.Gameplay.Drops.Rules;
using Tumbrix.Gameplay.Modes.Blocks;
using Tumbrix.Gameplay.Modes.Snake;

namespace Tumbrix.Gameplay.Levels.Rewards;

/// <summary>Plans which drops the balls of a snake or the falling blocks carry.</summary>
public sealed class LevelRewardsCalculator
{
    [Inject]
    readonly FormulaCalculator formulaCalculator = null!;

    [Inject]
    readonly LevelDropCalculator levelDropCalculator = null!;

    /// <summary>
    /// Static because it serves as the condition of this class's binding, which is checked without
    /// an instance; it therefore reads the configs directly instead of through injection.
    /// </summary>
    internal static bool IsNeeded() =>
        RemoteConfigs.GetItemOrDefault<SnakeConfig>().IsEnabled || RemoteConfigs.GetItemOrDefault<FallingBlocksConfig>().IsEnabled;

    /// <summary>The drops of each ball, in spawn order. The first ball has none.</summary>
    public List<BaseLevelDrop>[] GetRewards(BaseLevelRewardConfig config, int level, int totalBalls)
    {
        // A total of zero or less gives an empty array, for which the steps below do nothing.
        List<BaseLevelDrop>[] rewards = [.. Enumerable.Range(0, Math.Max(0, totalBalls)).Select(_ => new List<BaseLevelDrop>())];
        Distribute(LevelDropType.Coin, GetTotalAmountForLevel(config.CoinsRewards, level), config, rewards);
        Distribute(LevelDropType.Diamond, GetTotalAmountForLevel(config.DiamondsRewards, level), config, rewards);

        // A rule that lists coins or diamonds only decides where those go. Anything else it lists
        // is not drawn.
        var others = config.DropRules.Where(rule => !rule.Has(LevelDropType.Coin) && !rule.Has(LevelDropType.Diamond)).ToList();
        for (var ball = 1; ball < totalBalls; ball++)
            foreach (var rule in others)
                if (rule.Matches(ball) && Draw(rule, config) is { Amount: > 0 } drop)
                    rewards[ball].Add(drop);
        return rewards;
    }

    /// <summary>
    /// The last row also serves levels that lie below or between the ranges. An empty table gives
    /// 0, and Distribute then adds nothing.
    /// </summary>
    internal float GetTotalAmountForLevel(SerializableKeyValuePair<string, FromToLevel>[] pairs, int level) =>
        (pairs.FirstOrDefault(pair => pair.Value.FromLevel <= level && level <= pair.Value.ToLevel) ?? pairs.LastOrDefault()) is { } chosen
            ? (float)formulaCalculator.GetValue(chosen.Key)
            : 0;

    /// <summary>Returns positions that are spread evenly over the balls.</summary>
    internal static List<int> GetUniformDistributionPositions(int totalAmount, int ballCount) =>
        totalAmount == 1
            ? [ballCount / 2]
            : [.. Enumerable.Range(0, totalAmount).Select(k => Mathf.RoundToInt((k + 0.5f) * ballCount / totalAmount - 0.5f))];

    /// <summary>Divides the amount among the balls that can carry it. The first balls get the remainder of coins or diamonds.</summary>
    internal static void Distribute(LevelDropType type, float amount, BaseLevelRewardConfig config, List<BaseLevelDrop>[] rewards)
    {
        var isCurrency = type is LevelDropType.Coin or LevelDropType.Diamond;
        var rule = config.DropRules.FirstOrDefault(rule => rule.Has(type));
        // Ball 0 never carries anything, and coins and diamonds also skip the last ball. With 10
        // balls and a rule for every fourth ball from 0, the carriers are balls 4 and 8.
        var carriers = Enumerable
            .Range(1, Math.Max(0, rewards.Length - 1))
            .Where(ball => !isCurrency || (ball < rewards.Length - 1 && rule?.Matches(ball) == true))
            .ToList();
        if (carriers.Count == 0)
            return;
        // 7 coins for the 2 carriers 4 and 8 give 3 each and 1 left over, so ball 4 gets 4 and
        // ball 8 gets 3.
        var (each, rest) = Math.DivRem(Math.Max(0, Mathf.RoundToInt(amount)), carriers.Count);
        // These are indexes into the carriers, not ball numbers. With 2 left over for 10 carriers,
        // a currency favours indexes 0 and 1, while other types favour 2 and 7.
        var favoured = isCurrency ? [.. Enumerable.Range(0, rest)] : GetUniformDistributionPositions(rest, carriers.Count);
        for (var i = 0; i < carriers.Count; i++)
            if (each + (favoured.Contains(i) ? 1 : 0) is > 0 and var share)
                rewards[carriers[i]].Add(new(type, share));
    }

    BaseLevelDrop? Draw(LevelDropSpawnRules rule, BaseLevelRewardConfig config)
    {
        // No drop and a drop of type None both count as an empty pick and lead to the fallback.
        // That one is returned as it is, possibly null, and GetRewards skips it unless its amount
        // is above 0.
        if (levelDropCalculator.GetWeightedRandomDrop(rule.LevelDrops) is { Type: not LevelDropType.None } drop)
            return drop;
        var fallback = levelDropCalculator.GetWeightedRandomDrop(config.NextDropRules);
        if (fallback == null)
            Log.Error("Something went wrong!");
        return fallback;
    }
}
