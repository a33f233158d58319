/*
 * Holds the cloud's copy of the chest videos: CopyFrom fills it from the local record, and Merge
 * writes its result into the local record.
 */
namespace Tumbrix.Meta.Store;

/// <summary>The adverts left for the store's free chests; the later refill stays.</summary>
sealed class ServerStoreChestForAdsData : ServerData<ServerStoreChestForAdsData, StoreChestForAdsData>
{
    public int AdsAvailableCount
    {
        get;
        set => Set(ref field, value);
    }
    public long LastAdsTime
    {
        get;
        set => Set(ref field, value);
    }

    protected override void CopyFrom(StoreChestForAdsData local)
    {
        AdsAvailableCount = local.AdsAvailableCount;
        LastAdsTime = local.LastAdsTime;
    }

    /// <summary>
    /// Time and count travel as one pair, so that a count stays with its own refill period.
    /// </summary>
    protected override void Merge(StoreChestForAdsData local, ServerStoreChestForAdsData cloud, bool isMergeAccounts) =>
        (local.LastAdsTime, local.AdsAvailableCount) = LaterStock(
            (local.LastAdsTime, local.AdsAvailableCount),
            (cloud.LastAdsTime, cloud.AdsAvailableCount)
        );
}
