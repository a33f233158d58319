namespace Tumbrix.Meta.Advertising.Screens;

/// <summary>The game's offer above the banner.</summary>
sealed class BannerNoAdsStrip : BannerBackground
{
    [Inject]
    readonly BannerNoAdsController bannerNoAdsController = null!;

    protected override Button CloseButton() => Push(Onward, "PRODUCT_NO_ADS", "ui/no-ads");

    protected override void HandleCloseButtonClick() => bannerNoAdsController.PurchaseNoAds();
}
