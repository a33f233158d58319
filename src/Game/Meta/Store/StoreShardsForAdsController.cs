namespace Tumbrix.Meta.Store;

/// <summary>The shop's free shards and the videos for more. They come back with the day's <see cref="DailyShardOffers"/>.</summary>
public sealed class StoreShardsForAdsController : VideoStock
{
    public override int AdsCount => RemoteConfigsManager.StoreShardsConfig.AdsCount;
    public override int AdsAvailableCount
    {
        get => Record.ShardsAdsAvailableCount;
        protected set => Record.ShardsAdsAvailableCount = value;
    }

    /// <summary>A pack waits that needs no video.</summary>
    public bool HasFreePack => FreePacks > 0;

    internal int FreePacks => Record.FreeAvailableCount;

    protected override ASignal AvailabilityChanged => SignalHub.Get<StoreShardsForAdsAvailabilityChanged>();
    protected override long LastAdsTime
    {
        get => Record.ShardsLastAdsTime;
        set => Record.ShardsLastAdsTime = value;
    }

    StoreShardsData Record => PlayerDataManager.Get<StoreShardsData>();

    internal void TakeFreePack()
    {
        Record.FreeAvailableCount--;
        Save();
        Announce();
    }

    protected override void Restock()
    {
        // A player who has seen a day's offers is no new one, whatever he has left of them.
        if (LastAdsTime != 0 || AdsAvailableCount != 0 || Record.ShardsLastUpdateOffer != 0)
            return;
        Record.FreeAvailableCount = RemoteConfigsManager.StoreShardsConfig.FreeCounts;
        AdsAvailableCount = AdsCount;
        Save();
    }

    protected override void Save() => PlayerDataManager.Save<StoreShardsData>();
}
