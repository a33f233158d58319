/*
 * Runs the once-a-second loop that both earnings popups share. OnOpening starts it, each pass
 * calls the subclass's UpdateTimer, and OnClosing stops it. After a successful claim the subclass
 * calls ShowClaim, which restarts the loop with a pause.
 */
using Tumbrix.Gameplay.Fx;
using Tumbrix.Meta.Rewards.Screens;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Idle.Screens;

/// <summary>A popup that lists earnings and updates the list every second. Claimed currencies fly to their counters.</summary>
public abstract class EarningsPopup : CloseableScreen
{
    const float PauseAfterClaim = 0.5f;

    [Inject]
    protected readonly IdleRewardManager IdleRewardManager = null!;

    [Inject]
    protected readonly RemoteConfigsManager RemoteConfigsManager = null!;

    [Inject]
    readonly BurstEffectManager burstEffectManager = null!;

    Routine? timer;

    protected EarningsPopup() => RequiresInventoryAbove = true;

    /// <summary>
    /// The subclass must set this in Sketch, since Sample, ShowClaim and OnClosed use it.
    /// </summary>
    protected RewardRow Rewards { get; set; } = null!;

    public override void Sample()
    {
        UpdateTimer();
        Rewards.Sample();
    }

    protected abstract void UpdateTimer();

    protected override void OnOpening()
    {
        base.OnOpening();
        AudioManager.PlaySound("DialogOpen");
        StartTimer(delay: 0);
    }

    protected override void OnClosing()
    {
        base.OnClosing();
        timer?.Stop();
    }

    /// <summary>
    /// Cleared only once closed, so the list stays visible while the popup closes.
    /// </summary>
    protected override void OnClosed() => Rewards.Clear();

    /// <summary>Keeps the claimed list on screen for a moment, while its currencies fly to their counters.</summary>
    protected void ShowClaim()
    {
        AudioManager.PlaySound("Reward");
        burstEffectManager.AnimateResourcesToHud(Rewards.Widgets);
        StartTimer(PauseAfterClaim);
    }

    void StartTimer(float delay)
    {
        // Without this, a claim would leave the old loop running, and it could replace the claimed
        // list during the pause.
        timer?.Stop();
        timer = Start(Tick(delay));
    }

    IEnumerator<Wait> Tick(float delay)
    {
        if (delay > 0)
            yield return Wait.RealSeconds(delay);
        while (true)
        {
            UpdateTimer();
            yield return Constants.WaitOneSecond;
        }
    }
}
