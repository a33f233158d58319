namespace Tumbrix.Meta.Store;

/// <summary>The shop's daily row of rewards. A merge keeps the later row, and within one day the higher number of claims.</summary>
sealed class ServerStoreProgressiveRewardsData : ServerData<ServerStoreProgressiveRewardsData, StoreProgressiveRewardsData>
{
    public int ClaimedRewardsCount { get; set; }
    public double LastRefreshTimestamp { get; set; }
    public List<SavedProgressiveReward> CurrentRewards { get; set; } = [];

    protected override void Merge(StoreProgressiveRewardsData local, ServerStoreProgressiveRewardsData cloud, bool isMergeAccounts)
    {
        (_, local.ClaimedRewardsCount) = Further(
            (ShopDay.Of(local.LastRefreshTimestamp), local.ClaimedRewardsCount),
            (ShopDay.Of(cloud.LastRefreshTimestamp), cloud.ClaimedRewardsCount)
        );
        if (cloud.LastRefreshTimestamp > local.LastRefreshTimestamp)
            (local.LastRefreshTimestamp, local.CurrentRewards) = (cloud.LastRefreshTimestamp, cloud.CurrentRewards);
    }
}
