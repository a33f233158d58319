/*
 * Builds a banner that sells the removal of adverts, with a tappable teaser above it that opens an
 * explanation. Prepare and OnShow both read the config to decide whether the teaser is visible and
 * which product the banner sells.
 */
using Tumbrix.Meta.Advertising.Screens;
using Tumbrix.Meta.Purchases;
using Tumbrix.Ui.Shared;
using static Tumbrix.Meta.Store.Screens.ShopWindow;

namespace Tumbrix.Meta.Store.Screens.Sections;

/// <summary>Offers to remove the adverts. If configured, a line above the offer says that any purchase removes them.</summary>
sealed class NoAdsShopSection : ShopSectionView
{
    Button teaser = null!;
    Element offer = null!;
    IAPButtonVisual buy = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly PurchaseManager purchaseManager = null!;

    [Inject]
    readonly IUiManager uiManager = null!;

    public override ShopSection Section => ShopSection.NoAds;
    /// <summary>
    /// Both conditions must hold, so a running premium period hides the section even when the
    /// product could still be bought.
    /// </summary>
    public override bool IsOffered => purchaseManager.CanBuyNoAds && !TamsekKelto.HasPremiumPeriod();

    protected override Element Sketch() =>
        Column(
            teaser = Tappable(Card("dark", Icon("ui/no-ads", 90), Text("SHOP_NO_ADS_TEASER").Grow(), Icon("ui/question", 64)).Wide(Width))
                .OnTap(OnTeaserClicked),
            offer = Banner(
                "red",
                Icon("ui/no-ads").Sized(240, 180),
                Column(Strong("PRODUCT_NO_ADS"), Note("SHOP_NO_ADS_TEXT").Outlined().Align(Anchor.Left)),
                buy = ProductButton()
            )
        );

    public override void Prepare() => OnShow();

    public override void OnShow()
    {
        var config = remoteConfigsManager.PurchaseConfig;
        teaser.IsShown = remoteConfigsManager.AdsConfig.EnableShopTeaserNoAdsAfterPurchase;
        // The config picks the product, so it is bound again at each showing. NoAdsIndex must
        // point to an existing entry of NoAdsBundles.
        buy.Init(config.NoAdsBundles[config.NoAdsIndex]);
    }

    /// <summary>
    /// Two other section values lead to places inside this section: Ads to the banner and
    /// NoAdsAnyPurchaseTeasing to the teaser. Any other value, NoAds included, gives null.
    /// </summary>
    public override Element? TargetOf(ShopSection section) =>
        section switch
        {
            ShopSection.Ads => offer,
            ShopSection.NoAdsAnyPurchaseTeasing => teaser,
            _ => null,
        };

    void OnTeaserClicked() => uiManager.Open<AdsExplainingShopPopup>().Forget();
}
