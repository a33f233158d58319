namespace Tumbrix.Meta.Store;

/// <summary>The store's ladder of rewards; the later ladder stays, and of the same one the further step.</summary>
sealed class ServerStoreProgressiveRewardsData : ServerData<ServerStoreProgressiveRewardsData, StoreProgressiveRewardsData>
{
    public int ClaimedRewardsCount { get; set; }
    public double LastRefreshTimestamp { get; set; }
    public List<SavedProgressiveReward> CurrentRewards { get; set; } = [];

    protected override void Merge(StoreProgressiveRewardsData local, ServerStoreProgressiveRewardsData cloud, bool isMergeAccounts)
    {
        if (cloud.LastRefreshTimestamp > local.LastRefreshTimestamp)
            local.CurrentRewards = cloud.CurrentRewards;
        (local.LastRefreshTimestamp, local.ClaimedRewardsCount) = Further(
            (local.LastRefreshTimestamp, local.ClaimedRewardsCount),
            (cloud.LastRefreshTimestamp, cloud.ClaimedRewardsCount)
        );
    }
}
