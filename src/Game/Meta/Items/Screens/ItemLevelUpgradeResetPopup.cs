/*
 * Shows the refund and runs the caller's OnConfirm when the player agrees. The caller passes the
 * amount, the factor and the callback as properties; OnOpening draws them, and OnConfirmClicked
 * runs the callback and closes the popup after a delay. The popup itself resets nothing.
 */
using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Items.Screens;

/// <summary>Asks the player to confirm the reset of an item's power level, and shows how many coins come back.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
sealed class ItemLevelUpgradeResetPopup : CloseableScreen<ItemLevelUpgradeResetPopupProperties>
{
    /// <summary>
    /// In seconds. It keeps the popup up for a moment, because the coins fly out of its picture.
    /// </summary>
    const float CloseDelay = 1;

    Picture coins = null!;
    Label refund = null!;
    Label description = null!;
    Button confirm = null!;

    public ItemLevelUpgradeResetPopup() => RequiresInventoryAbove = true;

    public Transform FlyCoinsTransform => coins.Transform;

    protected override Element Sketch() =>
        Stack(
            Closeable(
                Panel(
                    "RESET_UPGRADES_TITLE",
                    description = Text(),
                    Well(Row(coins = Icon("pack/coins-3").Sized(220, 192), refund = Title().Gold())),
                    confirm = BigPush(Quit, "RESET_UPGRADES_CONFIRM").OnTap(OnConfirmClicked)
                )
            )
        );

    public override void Sample() => Show(new() { RefundAmount = 48_200, RefundFactor = 0.8f });

    protected override void OnOpening()
    {
        base.OnOpening();
        Show(Properties!);
    }

    void Show(ItemLevelUpgradeResetPopupProperties reset)
    {
        // A confirmation turns the button off, so it has to be turned on again if the same popup
        // is opened once more.
        confirm.IsInteractable = true;
        refund.Text = "+" + reset.RefundAmount.ToLine();

        // Calculated with floats, 0.53 would become 52 percent.
        description.Say("RESET_UPGRADES_MESSAGE", (int)((decimal)reset.RefundFactor * 100));
    }

    void OnConfirmClicked()
    {
        // Turned off first: the popup stays open during the delay, and a second tap would run the
        // callback again.
        confirm.IsInteractable = false;
        Properties?.OnConfirm?.Invoke();
        CloseIn(CloseDelay);
    }
}

sealed class ItemLevelUpgradeResetPopupProperties : GameScreenProperties
{
    public SuperNumber RefundAmount { get; init; }

    /// <summary>The share of the coins that comes back.</summary>
    public float RefundFactor { get; init; }
    public Action? OnConfirm { get; init; }
}
