namespace Tumbrix.Meta.Store;

/// <summary>The adverts left for the store's free coins; the later refill stays.</summary>
sealed class ServerStoreCoinsForAdsData : ServerData<ServerStoreCoinsForAdsData, StoreCoinsForAdsData>
{
    public int CoinsAdsAvailableCount
    {
        get;
        set => Set(ref field, value);
    }
    public long CoinsLastAdsTime
    {
        get;
        set => Set(ref field, value);
    }

    protected override void CopyFrom(StoreCoinsForAdsData local)
    {
        CoinsAdsAvailableCount = local.CoinsAdsAvailableCount;
        CoinsLastAdsTime = local.CoinsLastAdsTime;
    }

    protected override void Merge(StoreCoinsForAdsData local, ServerStoreCoinsForAdsData cloud, bool isMergeAccounts) =>
        (local.CoinsLastAdsTime, local.CoinsAdsAvailableCount) = LaterStock(
            (local.CoinsLastAdsTime, local.CoinsAdsAvailableCount),
            (cloud.CoinsLastAdsTime, cloud.CoinsAdsAvailableCount)
        );
}
