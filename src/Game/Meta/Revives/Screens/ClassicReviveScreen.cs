/*
 * Builds the revive panel and decides which ways to pay are visible. Derived screens lay it out
 * through Offer and can override the bonus, the first offer and the delay. Each opening hides the
 * payment buttons, offers a life, then the first-revive option, and turns to diamonds only if no
 * life is offered. Payments and giving up go through ReviveDesk. The button for giving up arrives
 * late, but a tap beside the panel or a withdrawn video ends the wait.
 */
using Tumbrix.Gameplay.Cannon;
using Tumbrix.Meta.Store;
using Tumbrix.Meta.Store.Screens;
using Tumbrix.Ui.LevelFlow.Gauges;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Revives.Screens;

/// <summary>The offer of a revive as a panel with a button for each way to pay.</summary>
abstract class ClassicReviveScreen : ReviveScreen
{
    protected const float RetryDelay = 1.5f;

    Label cheer = null!;
    AttemptProgressView progress = null!;
    ReviveBonusView bonus = null!;
    Button spendLifeButton = null!;
    DiamondPackOffer buyDiamondsButton = null!;

    [Inject]
    readonly SecondChancePopupController secondChancePopupController = null!;

    [Inject]
    readonly CannonManager cannonManager = null!;

    /// <summary>
    /// Kept so that the wait for the button that gives up can be cut short.
    /// </summary>
    Tween retryArrival;

    protected SecondChanceRVButton VideoButton { get; private set; } = null!;
    protected Button SpendDiamondsButton { get; private set; } = null!;
    protected Button RetryButton { get; private set; } = null!;

    /// <summary>Whether the button that spends a life describes the revive as a repair of the bridge.</summary>
    protected virtual bool IsBridgeMode => cannonManager.GetMainCannon() is { CannonModel.IsHit: false };
    protected virtual bool ShowsBonus => true;
    /// <summary>
    /// The config holds a fraction: 0.5 becomes 50. The cast drops any decimals.
    /// </summary>
    protected int BridgePercent => (int)(RemoteConfigsManager.DestroyableFloorConfig.RestoreFloorHpOnRevive * 100);

    /// <summary>
    /// Reads what the buttons show at this moment, so it is only right after the life and the video
    /// have been offered.
    /// </summary>
    bool HasOtherWay => VideoButton.IsShown || spendLifeButton.IsShown;

    public override void Sample()
    {
        progress.Sample();
        SkillsAtRisk.Sample();
        cheer.Say(progress.Cheer);
        bonus.IsShown = false;
        spendLifeButton.IsShown = false;
        buyDiamondsButton.IsShown = false;
        SpendDiamondsButton.Priced("currency/diamond", "25");
    }

    /// <summary>Lays out the whole screen, with the given parts above the buttons.</summary>
    protected Element Offer(params ReadOnlySpan<Element> extras) =>
        AroundWreck(
            Panel("REVIVE_TITLE", Row(Heart(120), cheer = Heading()), progress = Insert<AttemptProgressView>())
                .With(bonus = Insert<ReviveBonusView>())
                .With(extras)
                .With(
                    spendLifeButton = BigPush(Onward, "EXTRA_LIFE").Wide(ButtonWidth).OnTap(() => ReviveDesk.SpendLife()),
                    VideoButton = Insert<SecondChanceRVButton>().Named("VideoButton"),
                    SpendDiamondsButton = Push(Onward, "REVIVE").PriceBeside().Sized(ButtonWidth, 144).OnTap(SpendDiamonds),
                    buyDiamondsButton = Insert<DiamondPackOffer>().Named("BuyDiamondsButton")
                )
                .Gaps(24)
                .Ribboned("red")
                .Wide(860),
            Stack(RetryButton = Push(Quit, "GIVE_UP").Straddle(Anchor.Center).OnTap(() => ReviveDesk.GiveUp())).Sized(ButtonWidth, 124),
            tapBeside: () => retryArrival.Complete()
        );

    /// <summary>
    /// Subscribed here and not in OnOpening, which would add the handler again at every opening.
    /// </summary>
    protected override void OnCreated() => VideoButton.Withdrawn += OnVideoWithdrawn;

    protected override void OnOpening()
    {
        base.OnOpening();
        progress.Show();
        cheer.Say(progress.Cheer);
        bonus.IsShown = false;
        // A free revive brings no bonus.
        if (ShowsBonus && !LevelManager.CanReviveForFree)
            bonus.Show(this);
        // Clears what an earlier opening left behind. RefreshDiamonds is skipped while a life is
        // offered, so the diamond buttons would otherwise keep their old state.
        VideoButton.IsShown = false;
        SpendDiamondsButton.IsShown = false;
        buyDiamondsButton.IsShown = false;
        OfferLife();
        if (!ReviveDesk.IsNextTime)
            OfferFirstRevive();
        // Has to follow both offers: the life decides whether diamonds are shown, and the diamond
        // pack also depends on the video button.
        if (!spendLifeButton.IsShown)
            RefreshDiamonds();
        retryArrival = RetryButton.Arrive(SecondsBeforeRetry());
    }

    protected virtual void OfferFirstRevive() => VideoButton.Offer();

    /// <summary>
    /// In seconds: 0 if ReviveDesk.IsNextTime is true, otherwise 1.5.
    /// </summary>
    protected virtual float SecondsBeforeRetry() => ReviveDesk.IsNextTime ? 0 : RetryDelay;

    protected override void RefreshDiamonds()
    {
        // Shown even if the player has too few diamonds, as the tap then leads to the shop. A
        // level with a free revive hides it.
        SpendDiamondsButton.IsShown = !LevelManager.IsLevelWithFreeRevive;
        SpendDiamondsButton.Priced("currency/diamond", NumberText.Of(ReviveDesk.Cost), ReviveDesk.CanAfford);
        // The pack is a last resort. With a cost of 50 and 30 diamonds, it appears if neither a
        // video nor a life is offered; with a video, only the plain diamond button does. That
        // button's visibility is read here, so it must be set first.
        buyDiamondsButton.IsShown = buyDiamondsButton.IsOnSale && SpendDiamondsButton.IsShown && !ReviveDesk.CanAfford && !HasOtherWay;
        buyDiamondsButton.Show(ReviveDesk.Cost, secondChancePopupController.TypeName);
    }

    void OfferLife()
    {
        // A life is offered only while IsNextTime is false and at least one is left.
        spendLifeButton.IsShown = !ReviveDesk.IsNextTime && ReviveDesk.Lives > 0;
        spendLifeButton.Priced("currency/life", FormattableString.Invariant($"x{ReviveDesk.Lives}"));
        if (IsBridgeMode)
            spendLifeButton.Caption.Say("RESTORE_BRIDGE_HP", BridgePercent);
        else
            spendLifeButton.Caption.Say("EXTRA_LIFE");
    }

    void OnVideoWithdrawn()
    {
        // Without the video, the player gets the button for giving up at once, and the diamond
        // buttons are worked out again because HasOtherWay may have changed.
        retryArrival.Complete();
        if (!spendLifeButton.IsShown)
            RefreshDiamonds();
    }

    void SpendDiamonds()
    {
        // If the payment fails, the button signals the refusal and the shop opens at its diamonds.
        // The offer isn't closed here.
        if (ReviveDesk.TrySpendDiamonds())
            return;
        SpendDiamondsButton.Deny();
        var shop = new ShopInGamePopupProperties(ShopSection.Diamonds, instant: true, secondChancePopupController.TypeName);
        UIManager.Open<ShopInGamePopup>(shop).Forget();
    }
}
