using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.PiggyRace;

/// <summary>How long the stages of a race are, and what the race pays.</summary>
sealed class PiggyRacePrizes(PiggyRaceConfig config, PiggyRaceCategory category)
{
    const float StepsAStage = 10;

    /// <summary>The factor on the bowl's diamonds.</summary>
    public float Multiplier => category == PiggyRaceCategory.LOCAL ? 1 : config.CompetitiveRewardModifier;

    public int GetPiggyCoinsForTier(int tierIndex) => Math.Max(1, AtOrLast(config.PiggyCoinsRequired, tierIndex));

    public int GetRewardForTier(int tierIndex) => (int)MathF.Ceiling(Multiplier * AtOrLast(config.DiamondRewards, tierIndex));

    /// <summary>The diamonds in the bowl: the racers add some for every stage that they pass.</summary>
    public int GetDiamondsRewardSum(PiggyRaceLeaderboardTable table, bool lastSeen) =>
        int.CreateSaturating(
            table.Members.Sum(member => Enumerable.Range(0, member.Rank(lastSeen).TierIndex).Sum(tier => (long)GetRewardForTier(tier)))
        );

    public float SharePercent(int place) => config.SharePercent.ElementAtOrDefault(place);

    /// <summary>Returns the cups, the diamonds and the extra prize for a place. A place beyond the lists gets nothing.</summary>
    public Currencies<SuperNumber> RewardFor(int place, int pool)
    {
        var reward = new Currencies<SuperNumber>();
        reward.Resources[InventoryType.Cup] = config.StarsReward.ElementAtOrDefault(place);
        reward.Resources[InventoryType.Diamond] = (int)(pool / 100f * SharePercent(place));
        foreach (var (type, amount) in config.OtherRewards.ElementAtOrDefault(place)?.ToSuperNumber().Resources.Take(1) ?? [])
            reward.Add(type, amount);
        return reward;
    }

    /// <summary>Whether a rival's progress is worth showing: a new stage, or at least a tenth of the current stage.</summary>
    public bool IsEnoughUpdateFromPreviousStars(int previousStars, int currentStars)
    {
        int step = GetMinPiggyCoinsStepForBotValue(previousStars, out int tier);
        return TierOf(currentStars) > tier || currentStars >= (long)previousStars + step;
    }

    public int GetMinPiggyCoinsStepForBotValue(int starsCount, out int tierIndex)
    {
        tierIndex = TierOf(starsCount);
        return (int)MathF.Ceiling(GetPiggyCoinsForTier(tierIndex) / StepsAStage);
    }

    static int AtOrLast(int[] values, int index) => values.Length == 0 ? 0 : values[Math.Min(index, values.Length - 1)];

    int TierOf(int coins) => PiggyRaceTables.GetPiggyRaceTierIndex(coins, GetPiggyCoinsForTier, out _);
}
