/*
 * Lists the trade rules, one row each, and opens TradeEventSectionPopup for a rule that the player
 * can afford. It makes no trade itself. It keeps no balance either: the rows read the inventory
 * when they are filled, so calling Refresh is enough to bring them up to date.
 */
using Tumbrix.Meta.Leaderboards;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Toasts;

namespace Tumbrix.Meta.Trade.Screens;

/// <summary>Lists the trades that are on offer.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
public sealed class TradeEventPopup : CloseableScreen
{
    Countdown timer = null!;
    Scroll scrollRect = null!;
    Repeat<TradeEventInventoryItem> items = null!;

    [Inject]
    readonly TradeEventManager tradeEventManager = null!;

    [Inject]
    readonly InventoryManager inventoryManager = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly AnalyticsManager analyticsManager = null!;

    protected override Element Sketch() =>
        Stack(
            Closeable(
                Panel(
                        "TRADE_EVENT_TITLE",
                        Row(Icon("trade/swap", 170), Text("TRADE_EVENT_DESCRIPTION").Align(Anchor.Left).Grow()).FullWidth(),
                        timer = Countdown().Hidden(),
                        Well(scrollRect = Scroll(items = Repeat<TradeEventInventoryItem>().Gaps(12).FullWidth()).High(1068)).Pad(12, 6)
                    )
                    .Ribboned("cyan")
                    .Gaps(20)
            )
        );

    public override void Sample() => Refresh();

    protected override void OnOpening()
    {
        base.OnOpening();
        WhileOpen.Add(signalHub.Get<InventoryChangedSignal>(), OnInventoryChanged);
        // A permanent event has no end to count down to, so its timer stays hidden.
        timer.Hidden(tradeEventManager.Config.Permanent).BindTimer(tradeEventManager.EventEndTimer);
        Refresh();
        // Only opening returns the list to the top. A refresh after an inventory change leaves the
        // player's scroll position alone.
        scrollRect.Scroller.Offset = 0;
        analyticsManager.OnTradeHubOpened();
    }

    /// <summary>
    /// Sets the callback and the rule on every fill, so a row keeps nothing from a rule it showed
    /// before.
    /// </summary>
    void Refresh() => items.Fill(tradeEventManager.Rules, (row, rule) =>
        {
            row.SetOnClick(OnRuleChosen);
            row.SetTradeRule(rule, this);
        });

    void OnRuleChosen(TradeRule rule)
    {
        // Needed because the button of a trade that is too expensive can still be tapped.
        if (inventoryManager.CanAfford(rule.From, rule.QuantityFrom))
        {
            UIManager.Open<TradeEventSectionPopup>(new TradeEventSectionProperties(rule)).Forget();
            return;
        }
        HapticsController.PlayDeny();
        TinyMessageUtils.ShowTinyMessage(UIManager, Localization.GetTranslation("NOT_ENOUGH_CURRENCY"));
    }

    void OnInventoryChanged(InventoryType type, SuperNumber before, SuperNumber after)
    {
        // Rows show balances only of what is given away, so a change to any other currency needs
        // no refresh.
        if (tradeEventManager.Rules.Any(rule => rule.From == type))
            Refresh();
    }
}
