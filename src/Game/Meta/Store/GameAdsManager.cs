namespace Tumbrix.Meta.Store;

/// <summary>Decides when an advert is shown.</summary>
[NotYet("None is shown.")]
public sealed class GameAdsManager
{
    public void Refresh() { }

    /// <summary>Calls back with whether one was shown.</summary>
    public void TryShowInterstitialVideo(Action<bool> onComplete) => onComplete(false);
}
