/*
 * Fills the shared confirmation popup with a pack of coins. StoreCoinsButton passes picture, size
 * and trade in the properties, so the popup offers the trade that the button had when it asked.
 * The size only picks the title here; spending, granting and closing are left to
 * StoreConfirmationPopup.
 */
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Store.Screens;

/// <summary>Asks the player to confirm the purchase of a pack of coins.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
sealed class StoreCoinsConfirmationPopup : StoreConfirmationPopup<StoreCoinsConfirmationPopupProperties>
{
    protected override float AutoCloseSeconds => 1;

    public override void Sample() => Show(new("pack/coins-4", StoreCoinsType.Medium, new(1500, 6300, ItemPlacement.none)));

    protected override void Show(StoreCoinsConfirmationPopupProperties pack) =>
        Offer(LocalizationKeys.STORE_COINS_HEADERS[pack.Pack], pack.CurrencySprite, InventoryType.Coin, pack.Trade);
}

sealed class StoreCoinsConfirmationPopupProperties(string currencySprite, StoreCoinsType pack, DiamondTrade trade) : GameScreenProperties
{
    internal string CurrencySprite => currencySprite;
    internal StoreCoinsType Pack => pack;
    internal DiamondTrade Trade => trade;
}
