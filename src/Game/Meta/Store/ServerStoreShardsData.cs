using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Store;

/// <summary>The store's shard offers and what is left of them. The later day stays; of the same day, whatever was used on either device is used.</summary>
sealed class ServerStoreShardsData : ServerData<ServerStoreShardsData, StoreShardsData>
{
    /// <summary>Clouds of the last version have none, and each day brings one.</summary>
    public int FreeAvailableCount { get; set; } = 1;
    public int ShardsAdsAvailableCount { get; set; }
    public int ShardsSmallAvailableCount { get; set; }
    public int ShardsMediumAvailableCount { get; set; }
    public int ShardsBigAvailableCount { get; set; }
    public long ShardsLastAdsTime { get; set; }
    public double ShardsLastUpdateOffer { get; set; }
    public InventoryType ShardsSmallType { get; set; }
    public InventoryType ShardsMediumType { get; set; }
    public InventoryType ShardsBigType { get; set; }

    protected override void Merge(StoreShardsData local, ServerStoreShardsData cloud, bool isMergeAccounts)
    {
        MergeVideos(local, cloud);
        if (cloud.ShardsLastUpdateOffer > local.ShardsLastUpdateOffer)
            TakeDay(local, cloud);
        else if (cloud.ShardsLastUpdateOffer == local.ShardsLastUpdateOffer)
            TakeUses(local, cloud);
    }

    static void MergeVideos(StoreShardsData local, ServerStoreShardsData cloud)
    {
        // A new day brings the video back without moving the time of the last one.
        if (cloud.ShardsLastAdsTime != local.ShardsLastAdsTime || cloud.ShardsLastUpdateOffer == local.ShardsLastUpdateOffer)
            (local.ShardsLastAdsTime, local.ShardsAdsAvailableCount) = LaterStock(
                (local.ShardsLastAdsTime, local.ShardsAdsAvailableCount),
                (cloud.ShardsLastAdsTime, cloud.ShardsAdsAvailableCount)
            );
        else if (cloud.ShardsLastUpdateOffer > local.ShardsLastUpdateOffer)
            local.ShardsAdsAvailableCount = cloud.ShardsAdsAvailableCount;
    }

    static void TakeDay(StoreShardsData local, ServerStoreShardsData cloud)
    {
        local.ShardsLastUpdateOffer = cloud.ShardsLastUpdateOffer;
        local.ShardsSmallType = cloud.ShardsSmallType;
        local.ShardsMediumType = cloud.ShardsMediumType;
        local.ShardsBigType = cloud.ShardsBigType;
        local.FreeAvailableCount = cloud.FreeAvailableCount;
        local.ShardsSmallAvailableCount = cloud.ShardsSmallAvailableCount;
        local.ShardsMediumAvailableCount = cloud.ShardsMediumAvailableCount;
        local.ShardsBigAvailableCount = cloud.ShardsBigAvailableCount;
    }

    static void TakeUses(StoreShardsData local, ServerStoreShardsData cloud)
    {
        local.FreeAvailableCount = Math.Min(local.FreeAvailableCount, cloud.FreeAvailableCount);
        local.ShardsSmallAvailableCount = Math.Min(local.ShardsSmallAvailableCount, cloud.ShardsSmallAvailableCount);
        local.ShardsMediumAvailableCount = Math.Min(local.ShardsMediumAvailableCount, cloud.ShardsMediumAvailableCount);
        local.ShardsBigAvailableCount = Math.Min(local.ShardsBigAvailableCount, cloud.ShardsBigAvailableCount);
    }
}
