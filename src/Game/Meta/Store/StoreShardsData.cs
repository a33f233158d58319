/*
 * Holds the counters and times behind the shard offers. StoreShardsForAdsController stocks the
 * free and video packs only while ShardsLastAdsTime, ShardsAdsAvailableCount and
 * ShardsLastUpdateOffer are all zero.
 */
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Store;

/// <summary>The day's shard offers in the store.</summary>
public sealed class StoreShardsData : ISavedRecord
{
    public int FreeAvailableCount;
    public int ShardsAdsAvailableCount;
    public int ShardsSmallAvailableCount;
    public int ShardsMediumAvailableCount;
    public int ShardsBigAvailableCount;

    [Moment]
    public long ShardsLastAdsTime;

    [Moment]
    public double ShardsLastUpdateOffer;
    public InventoryType ShardsSmallType;
    public InventoryType ShardsMediumType;
    public InventoryType ShardsBigType;
}
