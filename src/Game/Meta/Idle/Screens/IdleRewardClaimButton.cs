/*
 * Mirrors the idle service's state on one button and hands taps to the callback given to Init.
 */
namespace Tumbrix.Meta.Idle.Screens;

/// <summary>Claims the idle earnings, or counts down until they can be claimed.</summary>
sealed class IdleRewardClaimButton : View
{
    Button button = null!;
    Badge badge = null!;

    [Inject]
    readonly IdleRewardManager idleRewardManager = null!;

    Func<bool>? claim;

    protected override Element Sketch() =>
        button = BigPush(Onward, "CLAIM", "ui/stopwatch").AtLeast(0, 160).Wide(450).With(badge = Badge().Hidden()).OnTap(OnClaim);

    /// <param name="onClaim">Returns whether anything was claimed.</param>
    public void Init(Func<bool> onClaim) => claim = onClaim;

    /// <summary>
    /// Doesn't measure the time itself, so the popup must refresh the service first.
    /// </summary>
    public void Refresh()
    {
        var idle = idleRewardManager.IdleRewardEconomy;
        button.Icon.IsShown = idle.SecondsToClaimIdle > 0;
        button.ShowClaimIn(idle.SecondsToClaimIdle);
        // Also needs coins in the reward, so the button can read CLAIM and still be disabled.
        button.IsInteractable = idle.CanClaim();
        badge.IsShown = idle.IsMaxIdleReward;
    }

    void OnClaim()
    {
        // Shows the countdown at once after a claim, not at the next tick.
        if (claim?.Invoke() == true)
            Refresh();
    }
}
