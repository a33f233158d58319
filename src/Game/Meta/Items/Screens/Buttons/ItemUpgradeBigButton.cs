/*
 * A large upgrade button that also shows the price, which SetPrice fills in through the inventory
 * and the currency's icon.
 */
using Tumbrix.Meta.Store.Screens;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Items.Screens.Buttons;

sealed class ItemUpgradeBigButton : ItemUpgradeButton
{
    [Inject]
    readonly InventoryManager inventoryManager = null!;

    [Inject]
    readonly InventoryTypeCollection inventoryTypeCollection = null!;

    protected override Element Sketch() =>
        Button = Push(Onward, "UPGRADE", "currency/star")
            .Priced(ShopWindow.DiamondIcon, "0")
            .Also(it => it.Caption.InPoints(52))
            .Sized(580, 170)
            .With(AvailableBadge = Badge().Hidden());

    public override void SetPrice(InventoryType inventoryType, SuperNumber price)
    {
        // A price the player can't afford is still shown, only drawn differently. A price of zero
        // or less hides the price line, leaving just the caption.
        bool isAffordable = inventoryManager.CanAfford(inventoryType, price);
        Button.Price.Hidden(!(price > 0)).Show(inventoryTypeCollection.GetInfo(inventoryType)?.Sprite, price.ToLine(), isAffordable);
    }
}
