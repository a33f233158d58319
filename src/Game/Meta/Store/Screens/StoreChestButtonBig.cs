/*
 * Supplies the gold key, the gold chest and the configured big chest price; StoreChestButtonBase
 * does the choosing, charging and opening.
 */
using Tumbrix.Meta.Chests;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Store.Screens;

/// <summary>The button of the gold chest.</summary>
sealed class StoreChestButtonBig : StoreChestButtonBase
{
    protected override InventoryType KeyType => InventoryType.KeyChestGold;
    protected override ChestType ChestType => ChestType.ShopChestGold;
    protected override int DiamondPrice => RemoteConfigsManager.StoreChestConfig.BigChestDiamondPrice;
}
