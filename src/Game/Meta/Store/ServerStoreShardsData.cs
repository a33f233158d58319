/*
 * Keeps the cloud's copy of the shard offers and merges it into the local record. Merge treats
 * three things apart: the time of the videos, the counts, which depend on the shop's day, and the
 * drawn offers, which depend on the exact time of the draw.
 */
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Store;

/// <summary>The store's shard offers. A merge keeps the counts of the later day, or the lower counts if both days are the same.</summary>
sealed class ServerStoreShardsData : ServerData<ServerStoreShardsData, StoreShardsData>
{
    /// <summary>The default is for older cloud saves, which lack this count.</summary>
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
        KeepLarger(ref local.ShardsLastAdsTime, cloud.ShardsLastAdsTime);
        // Compares local days, not hours: a cloud draw at 00:10 is a day ahead of a local one at
        // 23:50. If the cloud's day is earlier, the local counts stay. This must be worked out
        // before TakeOffers overwrites the local time.
        var daysAhead = ShopDay.Of(cloud.ShardsLastUpdateOffer).CompareTo(ShopDay.Of(local.ShardsLastUpdateOffer));
        if (daysAhead > 0)
            TakeStock(local, cloud);
        else if (daysAhead == 0)
            TakeUses(local, cloud);
        // Uses the exact time, so on the same day a later cloud draw brings its shard types while
        // the counts are still the lower ones.
        if (cloud.ShardsLastUpdateOffer > local.ShardsLastUpdateOffer)
            TakeOffers(local, cloud);
    }

    /// <summary>
    /// Copies the counts even where they are higher, because a later day has its own stock: local 0
    /// and cloud 1 give 1.
    /// </summary>
    static void TakeStock(StoreShardsData local, ServerStoreShardsData cloud)
    {
        local.FreeAvailableCount = cloud.FreeAvailableCount;
        local.ShardsAdsAvailableCount = cloud.ShardsAdsAvailableCount;
        local.ShardsSmallAvailableCount = cloud.ShardsSmallAvailableCount;
        local.ShardsMediumAvailableCount = cloud.ShardsMediumAvailableCount;
        local.ShardsBigAvailableCount = cloud.ShardsBigAvailableCount;
    }

    /// <summary>
    /// Counts fall with use, so the lower one knows of more uses: local 1 and cloud 0 give 0, and a
    /// sold offer stays sold.
    /// </summary>
    static void TakeUses(StoreShardsData local, ServerStoreShardsData cloud)
    {
        local.FreeAvailableCount = Math.Min(local.FreeAvailableCount, cloud.FreeAvailableCount);
        local.ShardsAdsAvailableCount = Math.Min(local.ShardsAdsAvailableCount, cloud.ShardsAdsAvailableCount);
        local.ShardsSmallAvailableCount = Math.Min(local.ShardsSmallAvailableCount, cloud.ShardsSmallAvailableCount);
        local.ShardsMediumAvailableCount = Math.Min(local.ShardsMediumAvailableCount, cloud.ShardsMediumAvailableCount);
        local.ShardsBigAvailableCount = Math.Min(local.ShardsBigAvailableCount, cloud.ShardsBigAvailableCount);
    }

    /// <summary>
    /// The time and the three types belong to one draw and must move together.
    /// </summary>
    static void TakeOffers(StoreShardsData local, ServerStoreShardsData cloud)
    {
        local.ShardsLastUpdateOffer = cloud.ShardsLastUpdateOffer;
        local.ShardsSmallType = cloud.ShardsSmallType;
        local.ShardsMediumType = cloud.ShardsMediumType;
        local.ShardsBigType = cloud.ShardsBigType;
    }
}
