namespace Tumbrix.Meta.Store;

/// <summary>Decides when an advert is shown.</summary>
[NotYet("None is shown.")]
public sealed class GameAdsManager
{
    public void Refresh() { }

    /// <summary>Calls back with whether one was shown.</summary>
    public void TryShowInterstitialVideo(Action<bool> onComplete) => onComplete(false);

    /// <summary>Calls back with whether the reward is due, and whether a ticket paid for it.</summary>
    public void TryShowRewardedVideo(Action<bool, bool> onComplete, RewardedVideoTag rvTag, ItemPlacement ruraduPlacement) =>
        onComplete(false, false);
}
