/*
 * Adds the store's events to AnalyticsManager as extension methods, some of which read the saved
 * records for their values. The seconds left of the grace period stop at zero: 150 seconds played
 * of 120 give 0, not -30.
 */
using Tumbrix.Meta.Advertising;
using Tumbrix.Meta.Purchases;

namespace Tumbrix.Meta.Store;

/// <summary>Reports purchases, offers and adverts to analytics.</summary>
public static class StoreAnalytics
{
    extension(AnalyticsManager analytics)
    {
        public void SendPurchaseCountEvent() =>
            analytics.Send("purchased_count", new() { ["count"] = analytics.Record<PurchaseData>().ChargedProducts.Count });

        /// <param name="gracePeriod">The seconds of play that a new player has without interstitials.</param>
        public void OnGracePeriodTick(float gracePeriod) =>
            analytics.Send(
                "grace_period",
                new()
                {
                    ["grace_period"] = gracePeriod,
                    ["seconds_left"] = Math.Max(0, gracePeriod - analytics.Record<AdsData>().TimeWithoutInters),
                }
            );

        // Nothing here prevents a repeat, so the caller decides when and how often it is sent.
        public void OnGracePeriodOver() => analytics.Send("grace_period_over");

        public void AdsExplainingPopupShowed(bool isAdsChosen) =>
            analytics.SendWithLevel("ads_explaining_popup_showed", new() { ["ads_chosen"] = isAdsChosen });

        // The context is passed on as it is, so the caller chooses the parameter names.
        public void EndlessRewardsClaimed(Dictionary<string, object> context) => analytics.SendWithLevel("endless_treasure", context);
    }
}
