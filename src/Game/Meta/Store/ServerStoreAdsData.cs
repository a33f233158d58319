namespace Tumbrix.Meta.Store;

/// <summary>How many videos are left for one of the store's free rewards. A merge keeps the copy whose refill period began later.</summary>
abstract class ServerStoreAdsData<TSelf, TRecord> : ServerData<TSelf, TRecord>
    where TSelf : ServerStoreAdsData<TSelf, TRecord>
    where TRecord : StoreAdsData, new()
{
    public int AdsAvailableCount { get; set; }

    public long LastAdsTime { get; set; }

    protected override void Merge(TRecord local, TSelf cloud, bool isMergeAccounts) =>
        (local.LastAdsTime, local.AdsAvailableCount) = LaterStock(
            (local.LastAdsTime, local.AdsAvailableCount),
            (cloud.LastAdsTime, cloud.AdsAvailableCount)
        );
}

sealed class ServerStoreChestForAdsData : ServerStoreAdsData<ServerStoreChestForAdsData, StoreChestForAdsData>;

sealed class ServerStoreDiamondsForAdsData : ServerStoreAdsData<ServerStoreDiamondsForAdsData, StoreDiamondsForAdsData>;
