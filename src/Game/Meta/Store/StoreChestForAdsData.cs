namespace Tumbrix.Meta.Store;

/// <summary>The store's chests for videos: how many are left, and since when.</summary>
public sealed class StoreChestForAdsData
{
    public int AdsAvailableCount;
    public long LastAdsTime;
}
