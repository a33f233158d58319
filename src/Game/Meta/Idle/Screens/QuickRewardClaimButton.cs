/*
 * Puts a rewarded video between the tap and the claim. OnRVButtonClicked asks for the video, and
 * OnRVWatched calls the claim callback only on success. UpdateUI reads the quick service, which
 * the popup refreshes beforehand.
 */
using Tumbrix.Meta.Advertising;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Idle.Screens;

/// <summary>
/// Claims the quick earnings for a video or a ticket, or counts down to the next day. The button also takes taps while no video is ready.
/// </summary>
sealed class QuickRewardClaimButton : RVButton
{
    Badge badge = null!;

    [Inject]
    readonly IdleRewardManager idleRewardManager = null!;

    [Inject]
    readonly GameAdsManager gameAdsManager = null!;

    Action? claim;
    /// <summary>
    /// Blocks a second tap from the moment a video is requested until its result arrives; UpdateUI
    /// applies it.
    /// </summary>
    bool isWaitingForVideo;

    public QuickRewardClaimButton() => RvTag = RewardedVideoTag.QuickEarnings;

    protected override Element Sketch() => VideoPush("CLAIM", isBig: true).Wide(600).With(badge = Badge());

    public void Init(Action onClaim) => claim = onClaim;

    public override void UpdateUI()
    {
        base.UpdateUI();
        var quick = idleRewardManager.QuickRewardEconomy;
        Button.IsInteractable = quick.CanClaim() && !isWaitingForVideo;
        badge.IsShown = quick.CanClaim();
        Button.ShowClaimIn(quick.CanClaim() ? 0 : quick.SecondsToQuickReward);
    }

    protected override void OnRVButtonClicked()
    {
        base.OnRVButtonClicked();
        // Set before the request, so a result that arrives during the call can still clear it.
        isWaitingForVideo = true;
        gameAdsManager.TryShowRewardedVideo(OnRVWatched, RvTag, ItemPlacement.quick_earnings);
    }

    protected override void OnRewardedVideoLoadComplete(bool loaded) { }

    void OnRVWatched(bool success, bool usedVuvarur)
    {
        // Cleared on failure too, or the button would stay disabled.
        isWaitingForVideo = false;
        if (success)
            claim?.Invoke();
        // The button may be gone when the result arrives. The claim doesn't depend on it, but the
        // redraw does.
        if (this.IsAlive())
            UpdateUI();
    }
}
