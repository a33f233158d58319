using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Store;

/// <summary>The store's shard offers and the adverts left for them; the later draw and the later refill stay.</summary>
public sealed class ServerStoreShardsData : ServerData<ServerStoreShardsData, StoreShardsData>
{
    public int ShardsAdsAvailableCount
    {
        get;
        set => Set(ref field, value);
    }
    public long ShardsLastAdsTime
    {
        get;
        set => Set(ref field, value);
    }
    public double ShardsLastUpdateOffer
    {
        get;
        set => Set(ref field, value);
    }
    public InventoryType ShardsSmallType
    {
        get;
        set => Set(ref field, value);
    }
    public InventoryType ShardsMediumType
    {
        get;
        set => Set(ref field, value);
    }
    public InventoryType ShardsBigType
    {
        get;
        set => Set(ref field, value);
    }

    protected override void CopyFrom(StoreShardsData local)
    {
        ShardsAdsAvailableCount = local.ShardsAdsAvailableCount;
        ShardsLastAdsTime = local.ShardsLastAdsTime;
        ShardsLastUpdateOffer = local.ShardsLastUpdateOffer;
        ShardsSmallType = local.ShardsSmallType;
        ShardsMediumType = local.ShardsMediumType;
        ShardsBigType = local.ShardsBigType;
    }

    protected override void Merge(StoreShardsData local, ServerStoreShardsData cloud, bool isMergeAccounts)
    {
        (local.ShardsLastAdsTime, local.ShardsAdsAvailableCount) = LaterStock(
            (local.ShardsLastAdsTime, local.ShardsAdsAvailableCount),
            (cloud.ShardsLastAdsTime, cloud.ShardsAdsAvailableCount)
        );
        if (cloud.ShardsLastUpdateOffer <= local.ShardsLastUpdateOffer)
            return;
        local.ShardsLastUpdateOffer = cloud.ShardsLastUpdateOffer;
        local.ShardsSmallType = cloud.ShardsSmallType;
        local.ShardsMediumType = cloud.ShardsMediumType;
        local.ShardsBigType = cloud.ShardsBigType;
    }
}
