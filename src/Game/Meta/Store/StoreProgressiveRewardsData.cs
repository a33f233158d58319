using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Store;

/// <summary>The shop's daily row of rewards for videos.</summary>
public sealed class StoreProgressiveRewardsData : ISavedRecord
{
    public int ClaimedRewardsCount;

    [Moment]
    public double LastRefreshTimestamp;
    public List<SavedProgressiveReward> CurrentRewards = [];
}

/// <summary>One reward of the shop's daily row. It can hold several currencies.</summary>
public sealed class SavedProgressiveReward
{
    public List<SavedProgressiveRewardItem> Rewards = [];
}

public sealed class SavedProgressiveRewardItem
{
    public InventoryType Type;
    public double Amount;
}
