namespace Tumbrix.Meta.Advertising.Screens;

/// <summary>The banner's close button. A tap starts the purchase that ends the adverts.</summary>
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
