namespace Tumbrix.Meta.Store;

/// <summary>A stock of videos in the store: how many are left, and when the current refill period began.</summary>
public abstract class StoreAdsData : ISavedRecord
{
    public int AdsAvailableCount;

    [Moment]
    public long LastAdsTime;
}

public sealed class StoreChestForAdsData : StoreAdsData;

public sealed class StoreDiamondsForAdsData : StoreAdsData;
