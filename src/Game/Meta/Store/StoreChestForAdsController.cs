namespace Tumbrix.Meta.Store;

/// <summary>The videos for the silver chest, in the shop and above the items alike.</summary>
public sealed class StoreChestForAdsController : RefillingVideoStock
{
    public override int AdsCount => remoteConfigs.StoreChestConfig.AdsCount;
    public override int AdsAvailableCount
    {
        get => Record.AdsAvailableCount;
        protected set => Record.AdsAvailableCount = value;
    }

    protected override int AdsCooldown => remoteConfigs.StoreChestConfig.AdsCooldown;
    protected override ASignal AvailabilityChanged => signalHub.Get<StoreChestsForAdsAvailabilityChanged>();
    protected override long LastAdsTime
    {
        get => Record.LastAdsTime;
        set => Record.LastAdsTime = value;
    }

    StoreChestForAdsData Record => playerDataManager.Get<StoreChestForAdsData>();

    protected override void Save() => playerDataManager.Save<StoreChestForAdsData>();
}
