using Tumbrix.Meta.Advertising;
using Tumbrix.Meta.Purchases;

namespace Tumbrix.Meta.Store;

/// <summary>The events of purchases, offers and adverts.</summary>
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

        public void OnGracePeriodOver() => analytics.Send("grace_period_over");

        public void AdsExplainingPopupShowed(bool isAdsChosen) =>
            analytics.SendWithLevel("ads_explaining_popup_showed", new() { ["ads_chosen"] = isAdsChosen });

        public void EndlessRewardsClaimed(Dictionary<string, object> context) => analytics.SendWithLevel("endless_treasure", context);

        public void OnDailyOfferPopupOpened() => analytics.SendOffer("daily_offer_impression", "currency");

        public void OnDailyOfferPopupPurchased() => analytics.SendOffer("daily_offer_purchased", "currency");

        public void OnStarterPackOfferPopupOpened() => analytics.SendOffer("starter_pack_offer_impression", "starter_pack");

        public void OnStarterPackOfferPopupPurchased() => analytics.SendOffer("starter_pack_offer_purchased", "starter_pack");

        void SendOffer(string name, string offerType) =>
            analytics.Send(name, new() { ["player_level"] = analytics.Level, ["offer_type"] = offerType });
    }
}
