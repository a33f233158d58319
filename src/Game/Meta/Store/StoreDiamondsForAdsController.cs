/*
 * Supplies the inherited video counting with the diamond settings, the diamond record and the
 * signal to dispatch. Because Left and LastAdsTime are references into that record, writing to
 * them alters it directly; only Save then stores the change.
 */
namespace Tumbrix.Meta.Store;

/// <summary>The videos for the shop's free diamonds.</summary>
public sealed class StoreDiamondsForAdsController : RefillingVideoStock
{
    public override int AdsCount => RemoteConfigsManager.StoreDiamondsForAdsConfig.AdsCount;

    protected override int AdsCooldown => RemoteConfigsManager.StoreDiamondsForAdsConfig.AdsCooldown;
    protected override ASignal AvailabilityChanged => SignalHub.Get<StoreDiamondsForAdsAvailabilityChanged>();
    protected override ref int Left => ref Record.AdsAvailableCount;
    protected override ref long LastAdsTime => ref Record.LastAdsTime;

    StoreDiamondsForAdsData Record => PlayerDataManager.Get<StoreDiamondsForAdsData>();

    protected override void Save() => PlayerDataManager.Save<StoreDiamondsForAdsData>();
}
