using Tumbrix.Gameplay.Drops;
using Tumbrix.Gameplay.Drops.Rules;
using Tumbrix.Gameplay.Modes.Blocks;
using Tumbrix.Gameplay.Modes.Snake;

namespace Tumbrix.Gameplay.Levels.Rewards;

/// <summary>Plans which ball of a snake or of the falling blocks carries what.</summary>
public sealed class LevelRewardsCalculator
{
    [Inject]
    readonly FormulaCalculator formulaCalculator = null!;

    [Inject]
    readonly LevelDropCalculator levelDropCalculator = null!;

    public static bool IsNeeded() =>
        RemoteConfigs.GetItemOrDefault<SnakeConfig>().IsEnabled || RemoteConfigs.GetItemOrDefault<FallingBlocksConfig>().IsEnabled;

    /// <summary>The drops of each ball, in spawn order. The first never has any, the last no currency.</summary>
    public List<BaseLevelDrop>[] GetRewards(BaseLevelRewardConfig config, int level, int totalBalls)
    {
        List<BaseLevelDrop>[] rewards = [.. Enumerable.Range(0, Math.Max(0, totalBalls)).Select(_ => new List<BaseLevelDrop>())];
        Distribute(LevelDropType.Coin, GetTotalAmountForLevel(config.CoinsRewards, level), config, rewards);
        Distribute(LevelDropType.Diamond, GetTotalAmountForLevel(config.DiamondsRewards, level), config, rewards);

        var others = config.DropRules.Where(rule => !rule.Has(LevelDropType.Coin) && !rule.Has(LevelDropType.Diamond)).ToList();
        for (var ball = 1; ball < totalBalls; ball++)
            foreach (var rule in others)
                if (rule.Matches(ball) && Draw(rule, config) is { Amount: > 0 } drop)
                    rewards[ball].Add(drop);
        return rewards;
    }

    public float GetTotalAmountForLevel(SerializableKeyValuePair<string, FromToLevel>[] pairs, int level) =>
        (pairs.FirstOrDefault(pair => pair.Value.FromLevel <= level && level <= pair.Value.ToLevel) ?? pairs.LastOrDefault()) is { } chosen
            ? (float)formulaCalculator.GetValue(chosen.Key)
            : 0;

    /// <summary>Equal shares for the balls that the currency's rule picks; the first ones get what is left over.</summary>
    static void Distribute(LevelDropType currency, float amount, BaseLevelRewardConfig config, List<BaseLevelDrop>[] rewards)
    {
        if (config.DropRules.FirstOrDefault(rule => rule.Has(currency)) is not { } rule)
            return;
        var total = (int)MathF.Round(amount);
        var carriers = Enumerable.Range(1, Math.Max(0, rewards.Length - 2)).Where(rule.Matches).ToList();
        for (var i = 0; i < carriers.Count; i++)
            if (total / carriers.Count + (i < total % carriers.Count ? 1 : 0) is > 0 and var share)
                rewards[carriers[i]].Add(new(currency, share));
    }

    BaseLevelDrop? Draw(LevelDropSpawnRules rule, BaseLevelRewardConfig config)
    {
        if (levelDropCalculator.GetWeightedRandomDrop(rule.LevelDrops) is { Type: not LevelDropType.None } drop)
            return drop;
        var fallback = levelDropCalculator.GetWeightedRandomDrop(config.NextDropRules);
        if (fallback == null)
            Log.Error("Something went wrong!");
        return fallback;
    }
}
