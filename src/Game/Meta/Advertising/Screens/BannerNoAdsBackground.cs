namespace Tumbrix.Meta.Advertising.Screens;

/// <summary>The banner's own close button, which offers the end of adverts.</summary>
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
