namespace Tumbrix.Meta.Store;

/// <summary>The videos for the shop's free diamonds.</summary>
public sealed class StoreDiamondsForAdsController : RefillingVideoStock
{
    public override int AdsCount => RemoteConfigsManager.StoreDiamondsForAdsConfig.AdsCount;
    public override int AdsAvailableCount
    {
        get => Record.AdsAvailableCount;
        protected set => Record.AdsAvailableCount = value;
    }

    protected override int AdsCooldown => RemoteConfigsManager.StoreDiamondsForAdsConfig.AdsCooldown;
    protected override ASignal AvailabilityChanged => SignalHub.Get<StoreDiamondsForAdsAvailabilityChanged>();
    protected override long LastAdsTime
    {
        get => Record.LastAdsTime;
        set => Record.LastAdsTime = value;
    }

    StoreDiamondsForAdsData Record => PlayerDataManager.Get<StoreDiamondsForAdsData>();

    protected override void Save() => PlayerDataManager.Save<StoreDiamondsForAdsData>();
}
