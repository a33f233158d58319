using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Store;

/// <summary>The store's ladder of rewards for videos.</summary>
public sealed class StoreProgressiveRewardsData : ISavedRecord
{
    public int ClaimedRewardsCount;

    [Moment]
    public double LastRefreshTimestamp;
    public List<SavedProgressiveReward> CurrentRewards = [];
}

/// <summary>What one rung of the ladder gives.</summary>
public sealed class SavedProgressiveReward
{
    public List<SavedProgressiveRewardItem> Rewards = [];
}

/// <summary>One currency of a rung.</summary>
public sealed class SavedProgressiveRewardItem
{
    public InventoryType Type;
    public double Amount;
}
