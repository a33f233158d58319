using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Rewards;

using RewardEntry = SerializableKeyValuePair<string, CurrenciesReward[]>;
using TypeWeight = SerializableKeyValuePair<InventoryType, SerializableKeyValuePair<float, string>>;

/// <summary>Rolls tables of rewards, such as those of chests, and tells what they can contain.</summary>
public static class RewardUtils
{
    const double ConditionTolerance = 0.1f;

    /// <summary>Rolls every entry whose condition holds.</summary>
    public static Currencies<SuperNumber> CalculateRewardByValue(IEnumerable<RewardEntry> table)
    {
        var bundle = new Currencies<SuperNumber>();
        foreach (var reward in table.Where(Applies).SelectMany(entry => entry.Value))
        {
            List<TypeWeight> pool = [.. reward.TypeWeights];
            for (int slots = CalculateSlotsCount(reward.UniqueQuantityWeights); slots > 0 && GetSlotValue(pool) is { } pick; slots--)
            {
                var amount = SuperNumber.ConvertToSuperNumber(AmountOf(pick));
                bundle.Add(pick.Key, amount);
                if (reward.ShouldBeUnique)
                    pool.Remove(pick);
            }
        }
        return bundle;
    }

    /// <summary>Picks a number of slots at random. The weight of a number is the number itself, and the keys are ignored.</summary>
    internal static int CalculateSlotsCount(IReadOnlyList<SerializableKeyValuePair<float, int>> uniqueQuantityWeights) =>
        Draw(uniqueQuantityWeights, entry => entry.Value)?.Value ?? 0;

    /// <summary>Picks one entry at random. Returns null if no entry has a weight.</summary>
    internal static TypeWeight? GetSlotValue(IReadOnlyList<TypeWeight> typeWeights) => Draw(typeWeights, entry => entry.Value.Key);

    /// <summary>Picks one currency at random, with its amount per minute.</summary>
    internal static Currencies<SuperNumber>? CalculateSlotRewards(IReadOnlyList<TypeWeight> typeWeights) =>
        GetSlotValue(typeWeights) is { } pick ? new() { Resources = { [pick.Key] = new(AmountOf(pick), 0) } } : null;

    /// <summary>The minutes after which the table's smallest amount per minute adds up to 1, or 0 if that amount is 0.</summary>
    internal static float CalculateMaxRewardTime(IEnumerable<RewardEntry> table)
    {
        float minutes = 1 / GetAllRewardsTypes(table).Select(entry => (float)AmountOf(entry)).DefaultIfEmpty().Min();
        if (!float.IsFinite(minutes) || minutes <= 0)
            return 0;

        // Because of rounding errors, "1/240" gives 239.99998 instead of 240.
        float whole = MathF.Round(minutes);
        return Mathf.Approximately(minutes, whole) ? whole : minutes;
    }

    /// <summary>The currencies of all entries, whatever their conditions say.</summary>
    internal static List<TypeWeight> GetAllRewardsTypes(IEnumerable<RewardEntry> table) =>
        [.. table.SelectMany(entry => entry.Value).SelectMany(reward => reward.TypeWeights)];

    /// <summary>Rolls the number of slots for each reward and adds them up. Ignores the entries' conditions.</summary>
    internal static int GetAllSlotsCount(IEnumerable<RewardEntry> table) =>
        table.SelectMany(entry => entry.Value).Sum(reward => CalculateSlotsCount(reward.UniqueQuantityWeights));

    public static RewardChance[] GetRewardsChances(IEnumerable<RewardEntry> table) =>
        [
            .. from reward in ShownRewards(table)
            let total = reward.TypeWeights.Sum(entry => entry.Value.Key)
            from entry in reward.TypeWeights
            select new RewardChance(entry.Key, total > 0 ? entry.Value.Key / total : 0),
        ];

    /// <summary>If no entry applies, Min is <see cref="int.MaxValue"/> and Max is <see cref="int.MinValue"/>.</summary>
    public static (int Min, int Max) GetMinMaxShardsCount(IEnumerable<RewardEntry> table)
    {
        var (min, max) = (int.MaxValue, int.MinValue);
        foreach (var reward in ShownRewards(table))
        foreach (var slots in reward.UniqueQuantityWeights)
        {
            int count = (int)(AmountOf(reward.TypeWeights[0]) * slots.Value);
            (min, max) = (Math.Min(min, count), Math.Max(max, count));
        }
        return (min, max);
    }

    /// <summary>The popups describe only the first reward of each entry.</summary>
    static IEnumerable<CurrenciesReward> ShownRewards(IEnumerable<RewardEntry> table) =>
        table.Where(Applies).SelectMany(entry => entry.Value.Take(1)).Where(reward => reward.TypeWeights.Length > 0);

    static bool Applies(RewardEntry entry) => string.IsNullOrEmpty(entry.Key) || Math.Abs(entry.Key.Compute() - 1) < ConditionTolerance;

    static double AmountOf(TypeWeight entry) => entry.Value.Value.Compute();

    static T? Draw<T>(IReadOnlyList<T> entries, Func<T, float> weightOf)
        where T : class => entries.Select(weightOf).ToArray().GetWeightedRandomIndex() is >= 0 and var index ? entries[index] : null;
}
