/*
 * Runs the wheel from a paid spin to the prize and, if one was won, the revive. The button's
 * request leads to Spin, which gets the result from the manager and starts the wheel;
 * OnWheelStopped claims the prize, and GoOn closes the popup or offers the next spin. turningTo
 * marks a spin that is not yet claimed, and hasWonRevive keeps a won revive until RequestRevive
 * sends it. Closing at any point takes a shorter path through the same Claim and RequestRevive.
 */
using Tumbrix.Gameplay.Fx;
using Tumbrix.Meta.Revives;
using Tumbrix.Meta.Rewards.Screens.Teasers;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Nesting;

namespace Tumbrix.Meta.Wheel.Screens;

/// <summary>The wheel that may give a revive. If the popup closes during a spin, the player still gets the prize.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
public sealed class ReviveLuckyWheelPopup : CloseableScreen
{
    const float SecondsAfterStop = 1;

    Picture spinFx = null!;
    LuckyWheel luckyWheel = null!;
    Label reviveBanner = null!;
    LuckyWheelSpinButton spinButton = null!;

    [Inject]
    readonly ReviveLuckyWheelManager reviveLuckyWheelManager = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly GameStateManager gameStateManager = null!;

    [Inject]
    readonly BurstEffectManager burstEffectManager = null!;

    /// <summary>
    /// The slot of a spin that has been rolled but not claimed, otherwise null. Claim and
    /// OnWheelStopped need it to be set.
    /// </summary>
    int? turningTo;
    bool hasWonRevive;
    Tween afterStop;

    public ReviveLuckyWheelPopup() => RequiresInventoryAbove = true;

    internal bool CanClose => !luckyWheel.IsSpinning;
    public override Color BackgroundColor => Velvet;

    protected override Element Sketch() =>
        Stack(
            StageLight().Straddle(Anchor.Center, y: -110),
            Column(
                    Ribbon("yellow", Heading("LUCKY_SPIN")).Wide(760),
                    Text("WHEEL_HINT").Wide(960),
                    Space(40),
                    Stack(
                        spinFx = Rays(1500).Hidden(),
                        luckyWheel = Insert<LuckyWheel>(),
                        reviveBanner = Shout("REVIVE").Wide(1000).Straddle(Anchor.Center).Hidden()
                    ),
                    spinButton = Insert<LuckyWheelSpinButton>().Named("SpinButton"),
                    Closeable(Push(Neutral, "NO_THANKS").Named("Close"))
                )
                .Pad(0, 270, 0, 0)
        );

    public override void Sample()
    {
        luckyWheel.Sample();
        spinButton.Sample();
    }

    /// <summary>
    /// The subscription isn't removed on closing, so a spin that is paid for after the popup closed
    /// still reaches Spin.
    /// </summary>
    protected override void OnCreated() => spinButton.OnSpinRequested += Spin;

    protected override void OnOpening()
    {
        base.OnOpening();
        // Clears what an earlier visit left behind.
        hasWonRevive = false;
        reviveBanner.IsShown = false;
        SetCloseButtonsInteractable(true);
        spinButton.RefreshState();
        luckyWheel.SetSlots(reviveLuckyWheelManager.GetCurrentSlotRewards(), OpenPreview);
    }

    protected override void OnUpdate()
    {
        // A touch anywhere hurries the wheel, and has no effect if it isn't turning freely.
        if (Input.WentDown)
            luckyWheel.TrySkipAnimation();
    }

    protected override void OnClosing()
    {
        base.OnClosing();
        // Without this, a popup closed during the pause after a spin would still run GoOn.
        afterStop.Kill();
        spinFx.IsShown = false;
        // Null means that there was no spin or that OnWheelStopped has already claimed it.
        if (turningTo is null)
            return;
        // Stopping drops the wheel's callback. Otherwise OnWheelStopped could run after Claim has
        // cleared turningTo, and would fail on the null.
        luckyWheel.Stop();
        Claim();
    }

    /// <summary>
    /// The revive is requested only now, so it waits until the popup is gone, whichever way it was
    /// closed.
    /// </summary>
    protected override void OnClosed() => RequestRevive();

    protected override void CloseButtonClicked()
    {
        if (CanClose)
            base.CloseButtonClicked();
    }

    void Spin()
    {
        turningTo = reviveLuckyWheelManager.SpinWithResult();
        if (!IsVisible)
        {
            // The popup was closed while the video ran, but the player still gets the prize.
            Claim();
            // OnClosed has already run in this case, so nothing else would send the request.
            RequestRevive();
            return;
        }
        spinFx.FadeIn();
        // Closing by button is blocked until OnWheelStopped allows it again.
        SetCloseButtonsInteractable(false);
        luckyWheel.PlaySpin(turningTo.Value, OnWheelStopped);
    }

    /// <summary>
    /// Settles the debt and clears turningTo, so that a later OnClosing doesn't claim the same spin
    /// again.
    /// </summary>
    SlotReward Claim()
    {
        reviveLuckyWheelManager.ClaimRewardsFromSlot(turningTo!.Value, out var reward);
        turningTo = null;
        hasWonRevive = reward.IsFreeRevive;
        return reward;
    }

    void OnWheelStopped()
    {
        // The sector must be looked up before Claim, which sets turningTo to null.
        var sector = luckyWheel.GetSectorForSlot(turningTo!.Value);
        var reward = Claim();
        SetCloseButtonsInteractable(true);
        spinFx.FadeOut();
        AudioManager.PlaySound(hasWonRevive ? "NewRecord" : "Reward");
        // A slot with only a revive has no currency to send. With a revive, the currency is shown
        // as the extra prize, so the burst starts from that smaller icon.
        if (reward.Type != InventoryType.None)
            burstEffectManager.SendResourcesByTypeToInventory(
                reward.Type,
                sector.IconOf(isExtra: hasWonRevive).Box.WorldCenter,
                (double)reward.Amount
            );
        if (hasWonRevive)
            reviveBanner.Arrive();
        // The pause lets the player see the result. It runs on real time, and closing the popup
        // ends it early.
        afterStop = Tween.After(SecondsAfterStop, GoOn).OnRealTime().TiedTo(Object);
    }

    void GoOn()
    {
        // A won revive ends the visit even if spins are left. Closing leads to OnClosed, which
        // requests the revive.
        if (hasWonRevive || reviveLuckyWheelManager.SpinAttemptsLeft < 1)
            UI_Close();
        else
            spinButton.RefreshState();
    }

    void RequestRevive()
    {
        // The game may have left the second chance by now, for example while a video ran. The win
        // is then dropped without a request.
        if (hasWonRevive && gameStateManager.ActiveState == GameState.SecondChance)
            signalHub.Get<SecondChanceRequestedSignal>().Dispatch(ReviveMode.LuckyWheel, 1);
        // Cleared in either case, so one win can't request two revives.
        hasWonRevive = false;
    }

    void OpenPreview(int slot, bool isExtra)
    {
        // The icons move during a spin, so a preview anchored to one would lose its place.
        if (luckyWheel.IsSpinning)
            return;
        var reward = reviveLuckyWheelManager.GetRewardForSlot(slot);
        // On a revive slot, the main icon stands for the life and only the extra icon for the
        // currency. On other slots, the type is the currency itself.
        var type = reward.IsFreeRevive && !isExtra ? InventoryType.ExtraLife : reward.Type;
        var icon = luckyWheel.GetSectorForSlot(slot).IconOf(isExtra);
        var properties = new RewardsShardTeasingNestedPopupProperties(type, NestedPopupProperties.At(icon, this));
        UIManager.Open<RewardsDescriptionTeasingNestedPopup>(properties).Forget();
    }
}
