using Tumbrix.Autoplay;
using Tumbrix.Meta.Store.Screens;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Player.Errands;

/// <summary>Opens the shop's silver chest with the keys that the player has.</summary>
sealed class KeyErrand(Wayfinder wayfinder) : Errand(wayfinder)
{
    static bool HasKey() => Wallet.CanAfford(InventoryType.KeyChestSilver, 1);

    public override void Run()
    {
        if (!HasKey())
            return;
        Wayfinder.Open<StorePanel>("ShopTab");
        TakeWhile(HasKey, "ChestsShopSection/StoreChestButtonFree");
    }
}
