namespace Tumbrix.Meta.Advertising.Screens;

/// <summary>The strip above the banner, with a button to buy the removal of adverts.</summary>
sealed class BannerNoAdsStrip : BannerBackground
{
    [Inject]
    readonly BannerNoAdsController bannerNoAdsController = null!;

    protected override Button CloseButton() => Push(Onward, "PRODUCT_NO_ADS", "ui/no-ads");

    protected override void HandleCloseButtonClick() => bannerNoAdsController.PurchaseNoAds();
}
