/*
 * Redeems trade rules whose shards no wanted item needs, at most once for each rule in a run.
 */
using Tumbrix.Autoplay;
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Trade;
using Tumbrix.Meta.Trade.Screens;

namespace Tumbrix.Player.Errands;

/// <summary>Trades the shards that the player has no use for.</summary>
sealed class TradeErrand(Wayfinder wayfinder) : Errand(wayfinder)
{
    public override void Run()
    {
        var trade = Get<TradeEventManager>();
        if (!Driver.Sees(nameof(TradeEventSideButton)))
            return;
        // The list is made once, before any trade.
        var wanted = TierErrand.Wanted.Select(entry => Get<TierDesk>().OfferFor(entry).Shards?.Type).ToList();
        // Where is lazy, so CanAfford sees the wallet as earlier trades in this loop left it.
        foreach (var rule in trade.Rules.Where(rule => !wanted.Contains(rule.From) && Wallet.CanAfford(rule.From, rule.QuantityFrom)))
        {
            Wayfinder.Open<TradeEventPopup>(nameof(TradeEventSideButton));
            Driver.Tap($"Trade{rule.From}");
            Driver.Tap("TradeEventSectionPopup/RedeemButton");
        }
    }
}
