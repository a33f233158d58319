namespace Tumbrix.Meta.Store;

/// <summary>The videos for the silver chest, in the shop and above the items alike.</summary>
public sealed class StoreChestForAdsController : RefillingVideoStock
{
    public override int AdsCount => RemoteConfigsManager.StoreChestConfig.AdsCount;
    public override int AdsAvailableCount
    {
        get => Record.AdsAvailableCount;
        protected set => Record.AdsAvailableCount = value;
    }

    protected override int AdsCooldown => RemoteConfigsManager.StoreChestConfig.AdsCooldown;
    protected override ASignal AvailabilityChanged => SignalHub.Get<StoreChestsForAdsAvailabilityChanged>();
    protected override long LastAdsTime
    {
        get => Record.LastAdsTime;
        set => Record.LastAdsTime = value;
    }

    StoreChestForAdsData Record => PlayerDataManager.Get<StoreChestForAdsData>();

    protected override void Save() => PlayerDataManager.Save<StoreChestForAdsData>();
}
