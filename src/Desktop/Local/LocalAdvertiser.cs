/*
 * Answers from the settings which kinds of advert are on offer, and opens overlays for them. Show
 * and SetBanner don't check the settings themselves.
 */
namespace Tumbrix.Desktop.Local;

/// <summary>Shows sponsor cards in place of adverts.</summary>
sealed class LocalAdvertiser(LocalSettings settings) : IAdvertiser
{
    SponsorBanner? banner;

    public bool Offers(AdKind kind) =>
        kind switch
        {
            AdKind.Rewarded => settings.RewardedVideos,
            AdKind.Interstitial => settings.Interstitials,
            _ => settings.Banners,
        };

    public void Show(AdKind kind, Action<bool> onClosed) => Overlay.Open<SponsorCard>(onClosed).Show(kind);

    public void SetBanner(bool isShown)
    {
        // The old banner goes first, so two calls with true in a row leave one banner, not two;
        // false with none open does nothing.
        banner?.Close(false);
        banner = isShown ? Overlay.Open<SponsorBanner>() : null;
    }
}

/// <summary>Stands in for a banner advert along the bottom edge.</summary>
sealed class SponsorBanner : Overlay
{
    protected override Element Sketch() =>
        Stack(
            Card("dark", Icon("cannon/wheel", 80), Strong("SPONSOR_WHEELS_NAME"), Space(), Note("SPONSOR_TITLE"))
                .Wide(1080)
                .Solid()
                .Pin(Anchor.Bottom)
        );
}
