/*
 * Builds a popup with two buttons and reports the choice to analytics and to the callback in its
 * properties. Both buttons end in Answer, which also closes the popup. AdsExplainingController
 * keeps the reported answer and acts on it only when the popup is no longer visible.
 */
using Tumbrix.Meta.Rewards;
using Tumbrix.Meta.Store;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Navigation;

namespace Tumbrix.Meta.Advertising.Screens;

/// <summary>Says why there are adverts, and lets the player choose between the adverts and the shop.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
sealed class AdsExplainingPopup : CloseableScreen<AdsExplainingPopup.AdsExplainingPopupProperties>
{
    [Inject]
    readonly InventoryAboveController inventoryAboveController = null!;

    [Inject]
    readonly AnalyticsManager analyticsManager = null!;

    protected override Element Sketch() =>
        Stack(
            Closeable(
                Panel(
                    "ADS_EXPLAINING_TITLE",
                    Icon("offer/adverts").Sized(680, 380),
                    Text("ADS_EXPLAINING_TEXT"),
                    BigPush(Onward, "ADS_EXPLAINING_PLAY").Wide(760).OnTap(PlayWithAdsClicked),
                    Push(Neutral, "ADS_EXPLAINING_SHOP", "ui/no-ads").Wide(760).OnTap(ExploreShopClicked)
                )
            )
        );

    void PlayWithAdsClicked() => Answer(isFineWithAds: true);

    void ExploreShopClicked()
    {
        // The shop can't be opened from here while the inventory is above or the navigation bar is
        // hidden. The tap is then ignored, and the popup stays open without an answer.
        if (inventoryAboveController.IsInventoryAbove || !UIManager.IsVisible<NavBarPanel>())
            return;
        UIManager.GoToShop(ShopSection.None, nameof(AdsExplainingPopup));
        Answer(isFineWithAds: false);
    }

    void Answer(bool isFineWithAds)
    {
        analyticsManager.AdsExplainingPopupShowed(isFineWithAds);
        // Called before closing, because the controller reads the stored answer as soon as the
        // popup has vanished.
        Properties?.IsUserFineWithAds?.Invoke(isFineWithAds);
        UI_Close();
    }

    /// <summary>The callback for the answer. Closing the popup without an answer doesn't call it.</summary>
    public sealed class AdsExplainingPopupProperties(Action<bool>? isUserFineWithAds) : GameScreenProperties
    {
        public Action<bool>? IsUserFineWithAds => isUserFineWithAds;
    }
}
