/*
 * Puts a wheel button and an alternative free revive button into the classic offer. OnOpening
 * resets the free button, runs the base opening and then brings the wheel's button and the retry
 * button up to date. OfferFirstRevive chooses between no offer, the new free button and the base
 * class's offer, depending on the level and IsNewFreeStyle. The wheel's button follows the
 * available spins and is updated again after each spin.
 */
using Tumbrix.Gameplay.Modes.Bridge;
using Tumbrix.Meta.Wheel;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Revives.Screens;

/// <summary>A revive offer with a lucky wheel. From a certain level on, the wheel replaces the video.</summary>
[OnLayer(ScreenLayer.Panels, order: 70, LoadOnDemand = true)]
sealed class SecondChancePopupWithWheel : ClassicReviveScreen, IPreparedAtStart
{
    Button luckyWheelButton = null!;
    Button freeReviveNewStyleButton = null!;

    [Inject]
    readonly DestroyableFloorController? destroyableFloorController;

    public static bool IsPreparedAtStart =>
        !RemoteConfigs.GetItemOrDefault<UIConfig>().NewReviveFlowEnabled
        && RemoteConfigs.GetItemOrDefault<ReviveLuckyWheelConfig>().IsEnabled;

    protected override bool IsBridgeMode => base.IsBridgeMode || DefendsBridge;

    /// <summary>
    /// The controller is optional, and without one no level counts as a bridge level.
    /// </summary>
    bool DefendsBridge => RemoteConfigsManager.BridgeDefenceConfig.IsEnabled && destroyableFloorController?.IsBridgeLevel == true;
    bool IsNewFreeStyle =>
        LevelManager.CanReviveForFree && RemoteConfigsManager.FtueTutorialConfig is { IsEnabled: true, FreeReviveNewStyle: true };

    protected override Element Sketch() =>
        Offer(
            luckyWheelButton = BigPush(Video, "LUCKY_SPIN", "ui/wheel").Wide(ButtonWidth).OnTap(OpenWheel),
            freeReviveNewStyleButton = BigPush(Onward, "FREE_REVIVE", "ui/heart").Wide(ButtonWidth).Hidden().OnTap(ReviveForFree)
        );

    public override void Sample()
    {
        base.Sample();
        VideoButton.IsShown = false;
        luckyWheelButton.Priced(null, "2/3");
    }

    protected override void OnOpening()
    {
        // Hidden before the base call, so that an offer made during the base opening is not undone
        // here.
        freeReviveNewStyleButton.IsShown = false;
        base.OnOpening();
        RefreshWheel();
        var death = RemoteConfigsManager.CannonDeathEffectsConfig;
        // Written on every opening, so that the offset returns to 0 when the death effects are
        // disabled.
        RetryButton.Box.Position = new(0, death.IsEnabled ? death.RetryButtonOffsetY : 0);
        // Beside the new free button, retry is styled as a neutral choice instead of as quitting.
        RetryButton.Purpose = IsNewFreeStyle ? Neutral : Quit;
    }

    protected override void OfferFirstRevive()
    {
        // From the wheel's level on, there is no first offer at all, not even a free one. The
        // wheel's button is shown separately by RefreshWheel.
        if (ReviveDesk.IsWheelLevel)
            return;
        if (IsNewFreeStyle)
            freeReviveNewStyleButton.Arrive();
        else
            base.OfferFirstRevive();
    }

    protected override float SecondsBeforeRetry() =>
        IsNewFreeStyle ? RemoteConfigsManager.FtueTutorialConfig.RetryButtonDelay : base.SecondsBeforeRetry();

    protected override void RefreshDiamonds()
    {
        base.RefreshDiamonds();
        // The caption is set on each refresh because it depends on the mode: on a defended bridge
        // it states the percentage to restore.
        if (DefendsBridge)
            SpendDiamondsButton.Caption.Say("RESTORE_BRIDGE_HP", BridgePercent);
        else
            SpendDiamondsButton.Caption.Say("REVIVE");
    }

    protected override void RefreshWheel()
    {
        // Visibility depends on available spins alone. The price area shows attempts left over the
        // maximum, so two left of three reads "2/3".
        luckyWheelButton.IsShown = CanSpin;
        var wheel = ReviveLuckyWheelManager;
        luckyWheelButton.Priced(null, FormattableString.Invariant($"{wheel.SpinAttemptsLeft}/{wheel.SpinAttemptsMax}"));
    }

    void ReviveForFree() => ReviveDesk.Revive(ReviveMode.Free, 0);
}
