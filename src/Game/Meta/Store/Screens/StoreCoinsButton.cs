/*
 * Shows one coin pack, whose size decides the trade, the picture and the badge. Of sets the size,
 * and needs a sketched button because it changes the picture that Sketch creates. Refresh then
 * reads amount and badge from the config. AskToConfirm passes the current trade to the
 * confirmation popup, but does nothing unless the new economy is enabled.
 */
using Tumbrix.Ui.Shared;
using static Tumbrix.Meta.Store.Screens.ShopWindow;

namespace Tumbrix.Meta.Store.Screens;

/// <summary>Sells a pack of coins for diamonds.</summary>
sealed class StoreCoinsButton : DiamondTradeButton
{
    /// <summary>
    /// Indexed by the number behind StoreCoinsType, so the order must follow that enum: 1 gives
    /// "pack/coins-4".
    /// </summary>
    static readonly string[] PictureOfSize = ["pack/coins-2", "pack/coins-4", "pack/coins-5"];

    Label coinsCount = null!;
    Picture coinsImage = null!;
    Element bestValue = null!;

    StoreCoinsType size;

    protected override DiamondTrade Trade => RemoteConfigsManager.StoreCoinsConfig.PackOf(size);

    protected override Element Sketch() =>
        Pack("cyan", coinsCount = Heading(), coinsImage = Icon(PictureOfSize[0]).Sized(240, 210), PriceButton())
            .With(bestValue = BestValue());

    public StoreCoinsButton Of(StoreCoinsType packSize)
    {
        size = packSize;
        coinsImage.Sprite = PictureOfSize[(int)size];
        return this.Named($"{size}Coins");
    }

    protected override void Refresh()
    {
        base.Refresh();
        coinsCount.Text = Trade.Amount.ToLine();
        bestValue.IsShown = size == StoreCoinsType.Big && RemoteConfigsManager.StoreConfig.ShowCoinsBestValueBadge;
    }

    protected override void AskToConfirm()
    {
        if (RemoteConfigsManager.EconomyConfig.NewEconomyEnabled)
            UIManager.Open<StoreCoinsConfirmationPopup>(new StoreCoinsConfirmationPopupProperties(coinsImage.Sprite, size, Trade)).Forget();
    }
}
