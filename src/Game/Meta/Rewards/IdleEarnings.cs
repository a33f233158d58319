using Tumbrix.Meta.Idle;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Rewards;

/// <summary>
/// Works out the idle and the quick earnings. Coins are calculated again each time; other items are rolled once and kept.
/// </summary>
sealed class IdleEarnings(RemoteConfigsManager remoteConfigsManager, PlayerDataManager playerDataManager)
{
    IdleRewardConfig Config => remoteConfigsManager.IdleRewardConfig;
    RewardData Record => playerDataManager.Get<RewardData>();

    public SuperNumber CoinsPerMinute()
    {
        if (RewardUtils.CalculateRewardByValue(Config.IdleCoinRewards).Resources.TryGetValue(InventoryType.Coin, out var rate))
            return rate;
        Log.Error("You don't have Inventory Type coins in Idle Config!");
        return default;
    }

    /// <summary>Returns coins for all minutes. Other items are drawn at random, only for minutes that no earlier draw has used.</summary>
    public Currencies<SuperNumber> GetIdleRewards(float minutesPassed)
    {
        var bundle = Record.IdleSavedReward;
        bundle.Resources.Remove(InventoryType.Coin);
        AddCoins(bundle, minutesPassed);

        // If the clock was put back, minutesPassed can be smaller than the minutes that earlier draws have covered.
        float minutes = MathF.Max(0, minutesPassed - Record.IdleOtherSavedMinutes) + Record.UnusedIdleOtherSavedMinutes;
        if (AddOtherRewards(bundle, minutes) is { } unusedMinutes)
        {
            Record.UnusedIdleOtherSavedMinutes = unusedMinutes;
            Record.IdleOtherSavedMinutes = MathF.Max(Record.IdleOtherSavedMinutes, minutesPassed);
        }
        playerDataManager.Save<RewardData>();
        return bundle;
    }

    public Currencies<SuperNumber> GetQuickRewards(float minutesPassed)
    {
        var bundle = Record.QuickSavedReward;
        if (bundle.Resources.Count > 0)
        {
            var coins = (CoinsPerMinute() * minutesPassed).Settled();
            bundle.Resources[InventoryType.Coin] = coins >= 1 ? coins : default;
            return bundle;
        }

        AddCoins(bundle, minutesPassed);
        AddOtherRewards(bundle, minutesPassed);
        playerDataManager.Save<RewardData>();
        return bundle;
    }

    // Without Settled(), a rounding error could leave an amount slightly below 1, which isn't paid.
    static void AddIfWhole(Currencies<SuperNumber> bundle, Currencies<SuperNumber> perMinute, float minutes)
    {
        foreach (var (type, rate) in perMinute.Resources)
            if ((rate * minutes).Settled() is var amount && amount >= 1)
                bundle.Add(type, amount);
    }

    void AddCoins(Currencies<SuperNumber> bundle, float minutes) =>
        AddIfWhole(bundle, RewardUtils.CalculateRewardByValue(Config.IdleCoinRewards), minutes);

    /// <summary>Returns the minutes that were too few for another roll, or null when the table pays nothing.</summary>
    float? AddOtherRewards(Currencies<SuperNumber> bundle, float minutes)
    {
        var table = Config.IdleOtherRewards;
        float minutesPerRoll = RewardUtils.CalculateMaxRewardTime(table);
        if (minutesPerRoll == 0)
            return null;

        var types = RewardUtils.GetAllRewardsTypes(table);
        int rolls = (int)(minutes / minutesPerRoll);
        for (int roll = 0; roll < rolls; roll++)
        for (int slots = RewardUtils.GetAllSlotsCount(table); slots > 0; slots--)
            if (RewardUtils.CalculateSlotRewards(types) is { } pick)
                AddIfWhole(bundle, pick, minutesPerRoll);
        return minutes - minutesPerRoll * rolls;
    }
}
