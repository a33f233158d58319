namespace Tumbrix.Meta.Store;

/// <summary>Counts the videos that are left for the silver chest. The shop and the items' page share them.</summary>
public sealed class StoreChestForAdsController : RefillingVideoStock
{
    public override int AdsCount => RemoteConfigsManager.StoreChestConfig.AdsCount;

    protected override int AdsCooldown => RemoteConfigsManager.StoreChestConfig.AdsCooldown;
    protected override ASignal AvailabilityChanged => SignalHub.Get<StoreChestsForAdsAvailabilityChanged>();
    protected override ref int Left => ref Record.AdsAvailableCount;
    protected override ref long LastAdsTime => ref Record.LastAdsTime;

    StoreChestForAdsData Record => PlayerDataManager.Get<StoreChestForAdsData>();

    protected override void Save() => PlayerDataManager.Save<StoreChestForAdsData>();
}
