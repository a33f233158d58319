/*
 * Supplies the video button it derives from with the details of free diamonds: the stock that
 * limits the videos, the reward, the placements and the card's layout. The reward amount is read
 * from the config at each access, so a changed config needs no new button.
 */
using Tumbrix.Meta.Advertising;
using Tumbrix.Meta.Wallet;
using static Tumbrix.Meta.Store.Screens.ShopWindow;

namespace Tumbrix.Meta.Store.Screens;

/// <summary>The shop's button that gives diamonds for a video or a ticket.</summary>
sealed class FreeDiamondsButton : StoreVideoButton
{
    /// <summary>
    /// Sets the size of the effect alone. The reward is Amount, so a configured 50 still bursts as
    /// 30.
    /// </summary>
    const int DiamondsInBurst = 30;

    [Inject]
    readonly StoreDiamondsForAdsController storeDiamondsForAdsController = null!;

    public FreeDiamondsButton() => RvTag = RewardedVideoTag.FreeDiamonds;

    protected override VideoStock Stock => storeDiamondsForAdsController;
    protected override InventoryType Currency => InventoryType.Diamond;
    protected override SuperNumber Amount => RemoteConfigsManager.DiamondsPacksConfig.FreePackAmount;
    protected override ItemPlacement VideoPlacement => ItemPlacement.free_diamonds;
    protected override (ItemPlacement, ItemSubPlacement) Booking => (ItemPlacement.ads_rewarded, ItemSubPlacement.none);

    protected override Element Sketch() =>
        Pack("green", AmountText = Heading(), Goods = Icon(DiamondIcon).Sized(240, 210), Refill = Insert<RefillNote>(), FreePush(280));

    protected override void Celebrate()
    {
        BurstEffectManager.DoBurstEffect(new(0, 3), DiamondsInBurst, InventoryType.Diamond);
        base.Celebrate();
    }
}
