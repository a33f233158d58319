namespace Tumbrix.Meta.Advertising.Screens;

/// <summary>The strip above the banner, with a close button. The button starts the purchase that ends the adverts.</summary>
sealed class BannerNoAdsBackground : BannerBackground
{
    [Inject]
    readonly BannerNoAdsController bannerNoAdsController = null!;

    protected override void HandleCloseButtonClick()
    {
        bannerNoAdsController.PurchaseNoAds();
        TrackCloseBannerClick();
        TrackCloseBannerPurchase();
    }
}
