namespace Tumbrix.Meta.Store;

/// <summary>The videos left for the store's free coins. A merge keeps the copy whose refill period began later.</summary>
sealed class ServerStoreCoinsForAdsData : ServerData<ServerStoreCoinsForAdsData, StoreCoinsForAdsData>
{
    public int CoinsAdsAvailableCount { get; set; }
    public long CoinsLastAdsTime { get; set; }

    protected override void Merge(StoreCoinsForAdsData local, ServerStoreCoinsForAdsData cloud, bool isMergeAccounts) =>
        (local.CoinsLastAdsTime, local.CoinsAdsAvailableCount) = LaterStock(
            (local.CoinsLastAdsTime, local.CoinsAdsAvailableCount),
            (cloud.CoinsLastAdsTime, cloud.CoinsAdsAvailableCount)
        );
}
