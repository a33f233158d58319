/*
 * Sells a march slot, with one button for a free slot and another for a price in diamonds.
 * OnOpening reads the current price and passes it to Show, which picks the button that fits. Both
 * buttons run the same Buy, which hands the stored price and the caller's action to the purchase,
 * reports it and closes the popup.
 */
using Tumbrix.Meta.MapEvent.Presenting;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.MapEvent.Screens.Refills;

/// <summary>Sells one more march slot; the first may be a gift.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
sealed class MapExtraMarchPopup : CloseableScreen<ScreenWithCallbackProperties>
{
    Button freeButton = null!;
    Button buyForDiamondsButton = null!;

    [Inject]
    readonly AnalyticsManager analyticsManager = null!;

    [Inject]
    readonly RunningMap runningMap = null!;

    [Inject]
    readonly MapPurchases mapPurchases = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    /// <summary>
    /// Fixed by Show at opening. The shown price, the payment and the analytics event all use this
    /// value, so they agree even if the price in MapPurchases changes meanwhile.
    /// </summary>
    int price;

    public MapExtraMarchPopup() => RequiresInventoryAbove = true;

    protected override Element Sketch() =>
        Stack(
            Closeable(
                Panel(
                        "MAP_EXTRA_MARCH",
                        Stack(Rays(), Icon("map/marcher", 280), Title("+1").Pin(Anchor.Bottom)).Pad(0, 20, 0, 90),
                        Text("MAP_EXTRA_MARCH_INFO").Wide(700),
                        freeButton = BigPush(Onward, "FREE", "ui/gift").OnTap(Buy),
                        buyForDiamondsButton = BigPush(Onward, "MAP_HIRE").PriceBeside().OnTap(Buy)
                    )
                    .Dark()
            )
        );

    public override void Sample() => Show(100);

    protected override void OnOpening()
    {
        base.OnOpening();
        AudioManager.PlaySound("MapExtraMarch");
        Show(mapPurchases.ExtraMarchPrice);
        // Diamonds may be gained or spent while the popup is open, so each inventory change checks
        // again whether the price can be afforded. The price itself stays.
        WhileOpen.Add(signalHub.Get<InventoryChangedSignal>(), (_, _, _) => ShowPrice());
    }

    void Show(int diamonds)
    {
        price = diamonds;
        // At most one button is visible: 0 shows the free one, 100 the one for diamonds.
        freeButton.IsShown = price == 0;
        buyForDiamondsButton.IsShown = price > 0;
        ShowPrice();
        freeButton.IsInteractable = buyForDiamondsButton.IsInteractable = true;
    }

    void ShowPrice() => buyForDiamondsButton.Priced("currency/diamond", price, mapPurchases.CanAfford(price));

    void Buy()
    {
        // A refused purchase leaves the popup open and the buttons active, so the player can try
        // again.
        if (!mapPurchases.TryBuyMarchSlot(price, Properties!.Action))
            return;
        // Keeps a second tap from buying another slot while the popup closes. Show makes the
        // buttons active again at the next opening.
        freeButton.IsInteractable = buyForDiamondsButton.IsInteractable = false;
        analyticsManager.MapEventMarchSlotAdded(runningMap.State, price);
        UI_Close();
    }
}
