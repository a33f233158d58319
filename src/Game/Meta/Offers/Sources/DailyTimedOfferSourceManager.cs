/*
 * Starts the daily currency pack when the level, the weekday and the free room allow it, and
 * answers questions about its contents from the remote config.
 */
using Tumbrix.Meta.Purchases;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Offers.Sources;

/// <summary>Offers a pack of currencies once a day, on the configured weekdays.</summary>
sealed class DailyTimedOfferSourceManager : TimedOfferSourceManagerBase
{
    /// <summary>
    /// There is a single daily pack, so the methods below ignore the id they are given.
    /// </summary>
    const int OfferId = 0;

    public override bool IsEnabled => Config.Enabled;

    protected override TimedOfferType Type => TimedOfferType.Daily;
    protected override List<TimedOfferTrigger> Triggers => Config.Triggers;

    DailyTimedOffersConfig Config => RemoteConfigsManager.DailyTimedOffersConfig;

    public override Currencies<SuperNumber> GetOfferRewards(int id) => Bundle(Config.Rewards, Config.CoinRewardFormula);

    public override string GetProductId(int id) => ProductIds.TimedOfferDailyId;

    public override string GetOfferName(int id) => "Daily_Offer";

    public override int GetOfferValue(int id) => Config.OfferValue;

    public override void TryShowOffers()
    {
        // A pack shown earlier today blocks another start until the next day. The minimum level is
        // inclusive: with 20, a player at level 20 qualifies.
        if (!WasShownToday(OfferId) && HasRoom && Level >= Config.MinLevelToShow && IsOneOf(Config.Days))
            StartOffer(OfferId, Config.DurationHours);
    }
}
