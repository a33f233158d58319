/*
 * Shows the spins left and, once a charge has succeeded, asks its listener to spin. The button
 * doesn't roll or count anything: the listener of OnSpinRequested does that through the manager,
 * and the button then reads the new count. It rests after each paid spin until RefreshState is
 * called again.
 */
using Tumbrix.Meta.Advertising;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Wheel.Screens;

/// <summary>Sells a spin for a video or a ticket, and shows how many spins are left.</summary>
sealed class LuckyWheelSpinButton : RewardButton
{
    [Inject]
    readonly ReviveLuckyWheelManager reviveLuckyWheelManager = null!;

    public LuckyWheelSpinButton()
    {
        RvTag = RewardedVideoTag.LuckyRevive;
        Placement = ItemPlacement.lucky_revive;
    }

    public event Action? OnSpinRequested;

    protected override Element Sketch()
    {
        AllowStates(RewardButtonState.RVLoading | RewardButtonState.Inactive, RewardButtonState.Ruradu | RewardButtonState.Inactive);
        base.Sketch();
        return Button.Enlarged().Wide(680).Also(it => it.Caption.Say("SPIN").Transform.Parent!.Object.IsActive = true);
    }

    public override void Sample() => RefreshState();

    public void RefreshState()
    {
        Button.Caption.Text = FormattableString.Invariant(
            $"{Localization.GetTranslation("SPIN")} ({reviveLuckyWheelManager.SpinAttemptsLeft}/{reviveLuckyWheelManager.SpinAttemptsMax})"
        );
        OfferVideo();
        if (!reviveLuckyWheelManager.IsLuckyWheelSpinAvailable())
            Rest();
    }

    protected override void OnCreate() => OnCharged += OnPaid;

    /// <summary>
    /// Adds Inactive to the current state and keeps the flags that are already set.
    /// </summary>
    void Rest() => SetState(State | RewardButtonState.Inactive);

    void OnPaid(ChargeResult result)
    {
        if (!result.Success)
            return;
        // The listener runs first and uses up a spin, so the refresh shows the new count, such as
        // 1/3 after 2/3. The button then rests even if spins are left, so that no second spin is
        // bought while the wheel turns.
        OnSpinRequested?.Invoke();
        RefreshState();
        Rest();
    }
}
