/*
 * Runs the revive offer from opening to the player's choice. OnOpening sets up the buttons through
 * RefreshDiamonds and then animates those that are shown. The revive button reports back through
 * OnCharged, which turns its state into a revive mode and passes the request to ReviveDesk, while
 * GoHome gives up through the same desk. Both record the pressed button in chosen, and OnClosing
 * reads it to decide which button stays while the others shrink.
 */
using Tumbrix.Ui.LevelFlow.Gauges;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Revives.Screens;

/// <summary>A revive offer without a panel around it. Its buttons arrive one by one. When one is chosen, the others shrink away.</summary>
[OnLayer(ScreenLayer.Panels, order: 70, LoadOnDemand = true)]
sealed class LevelRevivePopup : ReviveScreen, IPreparedAtStart
{
    Label cheer = null!;
    AttemptProgressView progress = null!;
    LevelReviveButton reviveButton = null!;
    Button luckyWheelButton = null!;
    DiamondPackOffer buyDiamondsButton = null!;
    Button homeButton = null!;

    /// <summary>
    /// Null from opening until a button of this screen settles the outcome. OnClosing then falls
    /// back to the wheel's button.
    /// </summary>
    Element? chosen;

    IEnumerable<Element> ShownButtons =>
        new Element[] { reviveButton, luckyWheelButton, buyDiamondsButton, homeButton }.Where(it => it.IsShown);

    /// <summary>
    /// SecondChancePopupController picks this screen by the same setting.
    /// </summary>
    public static bool IsPreparedAtStart => RemoteConfigs.GetItemOrDefault<UIConfig>().NewReviveFlowEnabled;

    protected override Element Sketch() =>
        AroundWreck(
            Column(
                    Shout("REVIVE_TITLE").Gold(false),
                    Heart(220).Pad(0, 16),
                    cheer = Heading(),
                    progress = Insert<AttemptProgressView>(),
                    Space(16),
                    reviveButton = Insert<LevelReviveButton>().Named("ReviveButton"),
                    luckyWheelButton = Push(Video, "LUCKY_SPIN", "ui/wheel").Wide(ButtonWidth).OnTap(OpenWheel),
                    buyDiamondsButton = Insert<DiamondPackOffer>().Named("BuyDiamondsButton")
                )
                .Wide(1000),
            homeButton = Push(Quit, "GIVE_UP", "ui/home").OnTap(GoHome)
        );

    public override void Sample()
    {
        progress.Sample();
        cheer.Say(progress.Cheer);
        reviveButton.Sample();
        SkillsAtRisk.Sample();
        buyDiamondsButton.Sample();
    }

    protected override void OnCreated() => reviveButton.OnCharged += OnCharged;

    protected override void OnOpening()
    {
        base.OnOpening();
        progress.Show();
        cheer.Say(progress.Cheer);
        // Clears the choice of the previous opening, which would otherwise be taken for the
        // current one in OnClosing.
        chosen = null;
        luckyWheelButton.IsShown = CanSpin;
        RefreshDiamonds();
        // Runs after visibility is settled, because turns are counted over shown buttons only and
        // a hidden one leaves no gap. The first button gets ArriveSeconds, the second
        // ArriveSeconds plus two staggers, the third plus four.
        foreach (var (turn, button) in ShownButtons.Index())
            button.Arrive(Motions.ArriveSeconds + 2 * Motions.Stagger * turn);
    }

    protected override void OnClosing()
    {
        base.OnClosing();
        // Neither OnCharged nor GoHome has run if this is still null, as when the revive was won
        // on the wheel.
        chosen ??= luckyWheelButton;
        foreach (var button in ShownButtons)
            _ = button == chosen ? button.Bump() : button.Scale(0, Motions.LeaveSeconds);
    }

    /// <summary>
    /// Diamonds are asked for on map levels and from the wheel's level on, and this test comes
    /// before the free revive, so a free revive is not offered there. With a cost of 50 and a
    /// balance of 30, the button is switched off and the pack appears if the store is ready. At a
    /// balance of 50 the button works and the pack is hidden.
    /// </summary>
    protected override void RefreshDiamonds()
    {
        bool costsDiamonds = ReviveDesk.IsMapLevel || ReviveDesk.IsWheelLevel;
        if (costsDiamonds)
            reviveButton.AskForDiamonds(ReviveDesk.Cost, ReviveDesk.CanAfford);
        else if (LevelManager.CanReviveForFree)
            reviveButton.SetState(RewardButtonState.Free, newPrice: null);
        else
            reviveButton.OfferVideo();
        reviveButton.Button.IsOff = costsDiamonds && !ReviveDesk.CanAfford;
        buyDiamondsButton.Rest();
        buyDiamondsButton
            .Hidden(!costsDiamonds || ReviveDesk.CanAfford || !buyDiamondsButton.IsOnSale)
            .Show(ReviveDesk.Cost, nameof(LevelRevivePopup), withBonus: false);
    }

    // After a spin that won a revive, the wheel's button stays, because it counts as the chosen button when the screen closes.
    protected override void RefreshWheel() => luckyWheelButton.IsShown = CanSpin || ReviveLuckyWheelManager.LastSpinReward.IsFreeRevive;

    void OnCharged(ChargeResult result)
    {
        // A free revive has no price, which the button reports as a failure to charge.
        bool isFree = reviveButton.State == RewardButtonState.Free;
        if (!isFree && !result.Success)
            return;
        // Set before the revive is requested, so that OnClosing finds the right button even if the
        // request closes the screen at once.
        chosen = reviveButton;
        if (isFree)
            ReviveDesk.Revive(ReviveMode.Free, 0);
        else if (reviveButton.IsRewardedVideoState)
            ReviveDesk.Revive(ReviveMode.RewardedVideo, 1);
        else
            ReviveDesk.Revive(ReviveMode.Diamonds, ReviveDesk.Cost);
    }

    void GoHome()
    {
        chosen = homeButton;
        ReviveDesk.GiveUp();
    }
}
