namespace Tumbrix.Meta.Store;

/// <summary>How many videos for free coins are left, and when the current refill period began.</summary>
public sealed class StoreCoinsForAdsData : ISavedRecord
{
    public int CoinsAdsAvailableCount;

    [Moment]
    public long CoinsLastAdsTime;
}
