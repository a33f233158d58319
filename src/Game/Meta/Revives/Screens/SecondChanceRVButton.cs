/*
 * Offers a revive for a video or for free, within a daily quota and sometimes against the clock.
 * Offer checks the quota, sets the caption and may start the countdown. A click either revives at
 * once or hides the button and plays a video, whose result reaches OnVideoOver. Each offer that
 * fails, through an unearned reward or an expired timer, ends in Withdrawn, so the owner can react
 * to both in the same way.
 */
using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.Advertising;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Revives.Screens;

/// <summary>The button for a revive that costs a video, a ticket or nothing. It may have a time limit.</summary>
sealed class SecondChanceRVButton : RVButton
{
    const float TimerSeconds = 5;

    Bar timer = null!;
    Label descriptionText = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly GameAdsManager gameAdsManager = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly ReviveDesk reviveDesk = null!;

    [Inject]
    readonly VideoReviveQuota videoReviveQuota = null!;

    /// <summary>
    /// Kept so that OnDisable can stop it.
    /// </summary>
    Tween countdown;

    public SecondChanceRVButton() => RvTag = RewardedVideoTag.Retry;

    /// <summary>Raised when the button has disappeared without a revive, because the video wasn't watched or the time ran out.</summary>
    public event Action? Withdrawn;

    protected override Element Sketch() =>
        Column(
                VideoPush("REVIVE", isBig: true).Wide(ReviveScreen.ButtonWidth),
                timer = Bar().Sized(ReviveScreen.ButtonWidth - 80, 32).Hidden(),
                descriptionText = Note().Hidden()
            )
            .Gaps(10);

    /// <summary>Shows the button, unless today's videos are used up.</summary>
    public void Offer()
    {
        // Must come before the limit is read, or the first offer of a new day would be judged by
        // the previous day's count.
        videoReviveQuota.TryBeginNewDay();
        IsShown = !videoReviveQuota.IsDailyLimitReached;
        if (!IsShown)
            return;
        // Sets the free state first, because the caption below depends on IsFree.
        SetFreeReward(levelManager.CanReviveForFree);
        Button.Caption.Say(IsFree ? "FREE_REVIVE" : "REVIVE");
        Button.Pulse();
        ShowQuota();
        // The time limit applies only if it is configured and perks are disabled.
        timer.IsShown = remoteConfigsManager.ProgressiveReviveConfig.IsRVTimerEnabled && !remoteConfigsManager.PerksConfig.Enabled;
        if (timer.IsShown)
            RunDown();
    }

    public override void Sample()
    {
        timer.Hidden(false).Value = 0.6f;
        descriptionText.Hidden(false).Say("REMAINING_TODAY", 2, 3);
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        // The day can change while the button is on screen. The text is then rewritten, but only
        // in the frame in which the new day begins.
        if (videoReviveQuota.TryBeginNewDay())
            ShowQuota();
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        // Stops a countdown that is still running, so that it can't raise Withdrawn once the
        // button is disabled.
        countdown.Kill();
        Button.Rest();
    }

    protected override void OnRVButtonClicked()
    {
        base.OnRVButtonClicked();
        // A free revive returns before any video is requested, and it is not counted against the
        // quota.
        if (IsFree)
        {
            reviveDesk.Revive(ReviveMode.Free, 0);
            return;
        }
        // Hidden before the video starts. From here on, OnVideoOver decides between a revive and
        // Withdrawn.
        IsShown = false;
        gameAdsManager.TryShowRewardedVideo((isEarned, _) => OnVideoOver(isEarned), RvTag, ItemPlacement.second_chance);
    }

    void ShowQuota() =>
        descriptionText.Hidden(!videoReviveQuota.IsLimited).Say("REMAINING_TODAY", videoReviveQuota.Left, videoReviveQuota.Limit);

    void RunDown()
    {
        timer.Value = 1;
        // The full bar waits for two arrival times and then empties evenly, so after 2.5 of the 5
        // seconds it stands at one half. Withdrawn is raised only after the leaving animation has
        // finished.
        countdown = timer
            .SlideTo(0, TimerSeconds)
            .Ease(Ease.Linear)
            .Delay(2 * Motions.ArriveSeconds)
            .OnComplete(() => this.Leave(() => Guard.Raise(Withdrawn)));
    }

    void OnVideoOver(bool isEarned)
    {
        if (!isEarned)
        {
            Guard.Raise(Withdrawn);
            return;
        }
        // Only an earned video uses up one of the day's revives. It is counted before the revive
        // is requested.
        videoReviveQuota.CountRevive();
        reviveDesk.Revive(ReviveMode.RewardedVideo, 1);
    }
}
