/*
 * Ties the inherited counting of videos to the coin settings and the coin record. Left and
 * LastAdsTime are handed out by reference, so an assignment to them changes the record in place,
 * and Save must follow to store it.
 */
namespace Tumbrix.Meta.Store;

/// <summary>The videos for the shop's free coins.</summary>
public sealed class StoreCoinsForAdsController : RefillingVideoStock
{
    public override int AdsCount => RemoteConfigsManager.StoreCoinsConfig.AdsCount;

    protected override int AdsCooldown => RemoteConfigsManager.StoreCoinsConfig.AdsCooldown;
    protected override ASignal AvailabilityChanged => SignalHub.Get<StoreCoinsForAdsAvailabilityChanged>();
    protected override ref int Left => ref Record.CoinsAdsAvailableCount;
    protected override ref long LastAdsTime => ref Record.CoinsLastAdsTime;

    StoreCoinsForAdsData Record => PlayerDataManager.Get<StoreCoinsForAdsData>();

    protected override void Save() => PlayerDataManager.Save<StoreCoinsForAdsData>();
}
