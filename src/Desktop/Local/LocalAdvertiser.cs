namespace Tumbrix.Desktop.Local;

/// <summary>Shows sponsor cards in place of adverts.</summary>
sealed class LocalAdvertiser(LocalSettings settings) : IAdvertiser
{
    public bool Offers(AdKind kind) =>
        kind switch
        {
            AdKind.Rewarded => settings.RewardedVideos,
            AdKind.Interstitial => settings.Interstitials,
            _ => settings.Banners,
        };

    public void Show(AdKind kind, Action<bool> onClosed) => Tween.After(5, () => onClosed(true)).OnRealTime();

    public void SetBanner(bool isShown) { }
}
