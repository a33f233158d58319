namespace Tumbrix.Meta.Store;

/// <summary>The store's coins for videos: how many packs are left, and when the current refill period began.</summary>
public sealed class StoreCoinsForAdsData : ISavedRecord
{
    public int CoinsAdsAvailableCount;

    [Moment]
    public long CoinsLastAdsTime;
}
