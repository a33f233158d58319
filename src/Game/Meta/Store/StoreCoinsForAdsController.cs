namespace Tumbrix.Meta.Store;

/// <summary>The videos for the shop's free coins.</summary>
public sealed class StoreCoinsForAdsController : RefillingVideoStock
{
    public override int AdsCount => remoteConfigs.StoreCoinsConfig.AdsCount;
    public override int AdsAvailableCount
    {
        get => Record.CoinsAdsAvailableCount;
        protected set => Record.CoinsAdsAvailableCount = value;
    }

    protected override int AdsCooldown => remoteConfigs.StoreCoinsConfig.AdsCooldown;
    protected override ASignal AvailabilityChanged => signalHub.Get<StoreCoinsForAdsAvailabilityChanged>();
    protected override long LastAdsTime
    {
        get => Record.CoinsLastAdsTime;
        set => Record.CoinsLastAdsTime = value;
    }

    StoreCoinsForAdsData Record => playerDataManager.Get<StoreCoinsForAdsData>();

    protected override void Save() => playerDataManager.Save<StoreCoinsForAdsData>();
}
