/*
 * Sets up the shared video button for coins. It names the stock of videos, the currency, the
 * amount and the placements under which the reward is booked, and sketches the banner; the base
 * class handles the click.
 */
using Tumbrix.Meta.Advertising;
using Tumbrix.Meta.Wallet;
using static Tumbrix.Meta.Store.Screens.ShopWindow;

namespace Tumbrix.Meta.Store.Screens;

/// <summary>The shop's button that gives coins for watching a video.</summary>
sealed class StoreFreeCoinsButton : StoreVideoButton
{
    [Inject]
    readonly StoreCoinsForAdsController storeCoinsForAdsController = null!;

    public StoreFreeCoinsButton() => RvTag = RewardedVideoTag.StoreFreeCoins;

    protected override VideoStock Stock => storeCoinsForAdsController;
    protected override InventoryType Currency => InventoryType.Coin;
    /// <summary>
    /// Computed anew at each read, so the amount follows the formula in the config and is not fixed
    /// when the button is made.
    /// </summary>
    protected override SuperNumber Amount => RemoteConfigsManager.StoreCoinsConfig.FreeCoinsPackDiamondFormula.Compute();
    protected override ItemPlacement VideoPlacement => ItemPlacement.store_rv_coins_pack;
    protected override (ItemPlacement, ItemSubPlacement) Booking =>
        (ItemPlacement.store_rv_coins_pack, ItemSubPlacement.store_rv_coins_pack);

    /// <summary>
    /// Goods, AmountText and Refill are inherited, and have to be assigned here for the base class
    /// to fill them.
    /// </summary>
    protected override Element Sketch() =>
        Banner(
            "green",
            Goods = Icon("pack/coins-1").Sized(190, 166),
            Column(AmountText = Heading(), Refill = Insert<RefillNote>().AlignedLeft()),
            FreePush(330)
        );
}
