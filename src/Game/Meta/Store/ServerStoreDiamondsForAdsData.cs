/*
 * Holds the cloud's copy of the diamond videos, which CopyFrom takes from the local record; Merge
 * changes the local record and leaves the cloud's copy alone.
 */
namespace Tumbrix.Meta.Store;

/// <summary>The adverts left for the store's free diamonds; the later refill stays.</summary>
sealed class ServerStoreDiamondsForAdsData : ServerData<ServerStoreDiamondsForAdsData, StoreDiamondsForAdsData>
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

    protected override void CopyFrom(StoreDiamondsForAdsData local)
    {
        AdsAvailableCount = local.AdsAvailableCount;
        LastAdsTime = local.LastAdsTime;
    }

    /// <summary>
    /// The time comes first in each pair, and both values are assigned together, in the same order.
    /// </summary>
    protected override void Merge(StoreDiamondsForAdsData local, ServerStoreDiamondsForAdsData cloud, bool isMergeAccounts) =>
        (local.LastAdsTime, local.AdsAvailableCount) = LaterStock(
            (local.LastAdsTime, local.AdsAvailableCount),
            (cloud.LastAdsTime, cloud.AdsAvailableCount)
        );
}
