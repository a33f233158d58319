namespace Tumbrix.Meta.Store;

/// <summary>The videos for the shop's free coins.</summary>
public sealed class StoreCoinsForAdsController : RefillingVideoStock
{
    public override int AdsCount => RemoteConfigsManager.StoreCoinsConfig.AdsCount;
    public override int AdsAvailableCount
    {
        get => Record.CoinsAdsAvailableCount;
        protected set => Record.CoinsAdsAvailableCount = value;
    }

    protected override int AdsCooldown => RemoteConfigsManager.StoreCoinsConfig.AdsCooldown;
    protected override ASignal AvailabilityChanged => SignalHub.Get<StoreCoinsForAdsAvailabilityChanged>();
    protected override long LastAdsTime
    {
        get => Record.CoinsLastAdsTime;
        set => Record.CoinsLastAdsTime = value;
    }

    StoreCoinsForAdsData Record => PlayerDataManager.Get<StoreCoinsForAdsData>();

    protected override void Save() => PlayerDataManager.Save<StoreCoinsForAdsData>();
}
