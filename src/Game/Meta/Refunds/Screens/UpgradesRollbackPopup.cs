/*
 * Describes a coin gift to the gift popup it derives from: the texts, the amount and the payment.
 * The amount comes from the properties, and Grant adds the same Gift to the inventory.
 */
using Tumbrix.Meta.Rewards.Screens;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Refunds.Screens;

/// <summary>Refunds coins for power levels above a new limit.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
[Unused("refunds show the RefundPopup")]
sealed class UpgradesRollbackPopup : GiftPopup<UpgradesRollbackPopupProperties>
{
    /// <summary>
    /// Falls back to the default amount while there are no properties, so reading it doesn't throw.
    /// </summary>
    protected override (InventoryType Type, SuperNumber Amount) Gift => (InventoryType.Coin, Properties?.RewardCoins ?? default);

    protected override Element Sketch() => Offer("UPGRADES_ROLLBACK_TITLE", "UPGRADES_ROLLBACK_DESCRIPTION");

    protected override void Grant() => InventoryManager.Add(Gift.Type, Gift.Amount, ItemPlacement.item_upgrade_refund);
}

sealed class UpgradesRollbackPopupProperties(SuperNumber rewardCoins) : GameScreenProperties
{
    internal SuperNumber RewardCoins => rewardCoins;
}
