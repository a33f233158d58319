namespace Tumbrix.Meta.Advertising;

/// <summary>The offer beside the banner to buy the end of adverts.</summary>
[NotYet("Nothing is offered.")]
public sealed class BannerNoAdsController
{
    /// <summary>Called by the loader just before the menu, not by the installer.</summary>
    public void Init() { }

    public void TemporaryHideBanner() { }

    public void CancelTemporaryHideBanner() { }
}
