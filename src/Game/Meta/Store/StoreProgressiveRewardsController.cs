using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.Rewards;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Store;

/// <summary>The shop's daily row of rewards, claimed one after the other for videos and rolled again on each local day.</summary>
public sealed class StoreProgressiveRewardsController
{
    internal const int SlotCount = 4;

    /// <summary>The index of the slot whose reward comes in a chest.</summary>
    internal const int ChestSlot = SlotCount - 1;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly TimeManager timeManager = null!;

    [Inject]
    readonly InventoryManager inventoryManager = null!;

    /// <summary>Raised when the rewards are rolled, and when one is claimed.</summary>
    public event Action? AvailabilityChanged;

    public bool IsUnlocked => Config.Enabled && playerDataManager.Get<LevelData>().Level >= Config.UnlockAtLevel;
    internal int ClaimedRewardsCount => Record.ClaimedRewardsCount;

    /// <summary>The day's rewards, in order. Slots without a reward are left out.</summary>
    internal IReadOnlyList<SavedProgressiveReward> CurrentRewards => Record.CurrentRewards;

    StoreProgressiveRewardsConfig Config => remoteConfigsManager.StoreProgressiveRewardsConfig;
    StoreProgressiveRewardsData Record => playerDataManager.Get<StoreProgressiveRewardsData>();

    /// <summary>Rolls the day's rewards if that has not been done yet.</summary>
    public void Init()
    {
        // Rewards rolled before the unlock would be too low. The device's clock could be wrong, so a server is asked for the time first.
        if (!IsUnlocked || !timeManager.IsCached)
            return;
        if (Record.CurrentRewards.Count == 0 && !timeManager.IsLaterDayThan(Record.LastRefreshTimestamp))
            Roll();
        CheckDailyReset();
    }

    /// <summary>Also true before the first rewards are rolled.</summary>
    public bool IsRewardAvailable() => Record.LastRefreshTimestamp == 0 || ClaimedRewardsCount < Math.Min(SlotCount, CurrentRewards.Count);

    internal void CheckDailyReset()
    {
        if (!timeManager.IsLaterDayThan(Record.LastRefreshTimestamp))
            return;
        Record.ClaimedRewardsCount = 0;
        Record.LastRefreshTimestamp = timeManager.DateTime.ToUnixTimestamp();
        Roll();
    }

    /// <summary>Grants the next reward and counts it as claimed, in one write. Returns null if no reward is left.</summary>
    internal Currencies<SuperNumber>? ClaimNextReward()
    {
        int index = ClaimedRewardsCount;
        if (index >= SlotCount || CurrentRewards.ElementAtOrDefault(index) is not { Rewards.Count: > 0 } slot)
            return null;
        var bundle = new Currencies<SuperNumber>();
        foreach (var item in slot.Rewards)
            bundle.Add(item.Type, item.Amount);
        using (playerDataManager.SaveTogether())
        using (inventoryManager.OnceForDate($"{ItemPlacement.progressive_rv} {timeManager.LocalDay:d} {index}"))
        {
            foreach (var (type, amount) in bundle.Resources)
                inventoryManager.Add(type, amount, ItemPlacement.progressive_rv, ItemSubPlacement.step1 + index);
            Record.ClaimedRewardsCount++;
            playerDataManager.Save<StoreProgressiveRewardsData>();
        }
        Guard.Raise(AvailabilityChanged);
        return bundle;
    }

    static IEnumerable<SavedProgressiveRewardItem> FirstThatApplies(
        Dictionary<string, SerializableKeyValuePair<InventoryType, string>> entries
    ) =>
        entries
            .Where(entry => entry.Key.Compute() >= 1)
            .Take(1)
            .Select(entry => new SavedProgressiveRewardItem { Type = entry.Value.Key, Amount = entry.Value.Value.Compute() });

    IEnumerable<SavedProgressiveRewardItem> RollChest() =>
        from entry in Config.Reward4
        where string.IsNullOrEmpty(entry.Key) || entry.Key.Compute() >= 1
        from reward in RewardUtils.CalculateRewardByValue([entry]).Resources
        select new SavedProgressiveRewardItem { Type = reward.Key, Amount = (double)reward.Value };

    void Roll()
    {
        IEnumerable<SavedProgressiveRewardItem>[] slots =
        [
            FirstThatApplies(Config.Reward1),
            FirstThatApplies(Config.Reward2),
            FirstThatApplies(Config.Reward3),
            RollChest(),
        ];
        Record.CurrentRewards =
        [
            .. slots.Select(items => new SavedProgressiveReward { Rewards = [.. items] }).Where(slot => slot.Rewards.Count > 0),
        ];
        playerDataManager.Save<StoreProgressiveRewardsData>();
        Guard.Raise(AvailabilityChanged);
    }
}
