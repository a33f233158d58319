namespace Tumbrix.Meta.Store;

/// <summary>Counts the shop's free shard packs and those for a video. <see cref="DailyShardOffers"/> restocks both.</summary>
public sealed class StoreShardsForAdsController : VideoStock
{
    public override int AdsCount => RemoteConfigsManager.StoreShardsConfig.AdsCount;

    /// <summary>Whether a pack is left that needs no video.</summary>
    public bool HasFreePack => FreePacks > 0;

    internal int FreePacks => Record.FreeAvailableCount;

    protected override ASignal AvailabilityChanged => SignalHub.Get<StoreShardsForAdsAvailabilityChanged>();
    protected override ref int Left => ref Record.ShardsAdsAvailableCount;
    protected override ref long LastAdsTime => ref Record.ShardsLastAdsTime;

    StoreShardsData Record => PlayerDataManager.Get<StoreShardsData>();

    internal void TakeFreePack()
    {
        Record.FreeAvailableCount--;
        Save();
        Announce();
    }

    protected override void Restock()
    {
        // Only a new player gets this first stock.
        if (LastAdsTime != 0 || AdsAvailableCount != 0 || Record.ShardsLastUpdateOffer != 0)
            return;
        Record.FreeAvailableCount = RemoteConfigsManager.StoreShardsConfig.FreeCounts;
        Left = AdsCount;
        Save();
    }

    protected override void Save() => PlayerDataManager.Save<StoreShardsData>();
}
