/*
 * Shows one refund and pays it through the action in its properties. Opening fills the panel and
 * switches off the plus icons of the inventory bar, and closing switches them on again. A claim
 * starts a flight of icons for each visible amount, then runs the action. The popup closes when a
 * flight lands, or at once if none has started.
 */
using Tumbrix.Gameplay.Fx;
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Rewards.Screens;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Refunds.Screens;

/// <summary>Tells what a change of the game has taken away, and pays it back when the player claims it.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
sealed class RefundPopup : CloseableScreen<RefundPopupProperties>
{
    /// <summary>
    /// Limits only the number given to the flight effect, not the payment: a refund of 600 coins
    /// sends 100 into flight.
    /// </summary>
    const double MostInFlight = 100;

    Panel panel = null!;
    Label descriptionText = null!;
    RewardWidgetBig coinsArea = null!;
    RewardWidgetBig diamondsArea = null!;
    Label infoText = null!;
    Button claimButton = null!;

    [Inject]
    readonly BurstEffectManager burstEffectManager = null!;

    [Inject]
    readonly AnalyticsManager analyticsManager = null!;

    public RefundPopup() => RequiresInventoryAbove = true;

    protected override Element Sketch() =>
        Stack(
            panel = Panel(
                "",
                descriptionText = Text(),
                Well(Row(coinsArea = Insert<RewardWidgetBig>(), diamondsArea = Insert<RewardWidgetBig>())),
                infoText = Note(),
                claimButton = BigPush(Onward, "CLAIM").OnTap(Claim)
            )
        );

    public override void Sample() =>
        Show(new(600, 0, "REFUND_SKINS_TITLE", "REFUND_SKINS_DESCRIPTION", "REFUND_SKINS_INFO", "", () => { }));

    protected override void OnOpening()
    {
        // A claim leaves the button disabled, and the same screen can show the next refund, so
        // each opening has to enable it.
        claimButton.IsInteractable = true;
        base.OnOpening();
        InventoryHudController.SetPlusIconsEnabled(false);
        analyticsManager.SendRefundPopupShowEvent(Properties!.AnalyticsPopupName);
        Show(Properties);
    }

    protected override void OnClosing()
    {
        InventoryHudController.SetPlusIconsEnabled(true);
        base.OnClosing();
    }

    void Show(RefundPopupProperties refund)
    {
        panel.Title.Say(refund.Title);
        descriptionText.Say(refund.Description);
        infoText.Say(refund.Info);
        coinsArea.Hidden(refund.CoinsCount <= 0).SetReward(InventoryType.Coin, refund.CoinsCount, this);
        diamondsArea.Hidden(refund.DiamondsCount <= 0).SetReward(InventoryType.Diamond, refund.DiamondsCount, this);
    }

    void Claim()
    {
        var refund = Properties!;
        // Disabled before anything else, so a second tap can't start the claim again while the
        // icons fly.
        claimButton.IsInteractable = false;
        // The single | runs both calls. With ||, the diamonds would stay put whenever the coins
        // fly.
        bool isFlying = Fly(coinsArea, TryClose) | Fly(diamondsArea, TryClose);
        refund.OnComplete();
        if (!isFlying)
            TryClose();

        // The second flight of rewards may land when the popup already shows the next refund.
        void TryClose()
        {
            if (Properties == refund && IsVisible)
                UI_Close();
        }
    }

    /// <summary>
    /// False if the area is hidden or the effect manager returns null, in which case the caller
    /// closes the popup itself. Fractions are cut off: 37.8 becomes 37.
    /// </summary>
    bool Fly(RewardWidgetBig area, Action landed) =>
        area.IsShown
        && burstEffectManager.SendResourcesByTypeToInventory(
            area.CurrentInventoryType,
            area.ResourceTransform.Position,
            Math.Truncate(Math.Min((double)area.CurrentRewardCount, MostInFlight)),
            landed
        )
            is not null;
}
