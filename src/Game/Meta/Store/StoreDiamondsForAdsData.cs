namespace Tumbrix.Meta.Store;

/// <summary>The store's diamonds for videos: how many packs are left, and since when.</summary>
public sealed class StoreDiamondsForAdsData
{
    public int AdsAvailableCount;
    public long LastAdsTime;
}
