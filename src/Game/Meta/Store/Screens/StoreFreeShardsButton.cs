/*
 * Gives shards in two ways with one button. While a free pack is left, IsGift is true and a click
 * grants it directly; after that, the click goes to the base class, which asks for a video or a
 * ticket. The kind and number of shards come from the config, and UpdateUI looks up the picture
 * and name that fit.
 */
using Tumbrix.Meta.Advertising;
using Tumbrix.Meta.Wallet;
using static Tumbrix.Meta.Store.Screens.ShopWindow;

namespace Tumbrix.Meta.Store.Screens;

/// <summary>Offers the day's free shards, and then more shards for a video.</summary>
sealed class StoreFreeShardsButton : StoreVideoButton
{
    Label shardName = null!;

    [Inject]
    readonly StoreShardsForAdsController storeShardsForAdsController = null!;

    [Inject]
    readonly InventoryTypeCollection inventoryTypeCollection = null!;

    [Inject]
    readonly TimeManager timeManager = null!;

    public StoreFreeShardsButton() => RvTag = RewardedVideoTag.StoreFreeShards;

    protected override VideoStock Stock => storeShardsForAdsController;
    protected override InventoryType Currency => RemoteConfigsManager.StoreShardsConfig.FreeShardsID;
    protected override SuperNumber Amount => RemoteConfigsManager.StoreShardsConfig.FreeShardsCount.Compute();
    protected override ItemPlacement VideoPlacement => ItemPlacement.store_free_shards_pack;
    protected override (ItemPlacement, ItemSubPlacement) Booking => (ItemPlacement.store_rv_shards_pack, ItemSubPlacement.none);
    protected override bool IsGift => storeShardsForAdsController.HasFreePack;

    protected override Element Sketch() =>
        Banner(
            "cyan",
            Goods = Icon("shard/cannon").Sized(190, 166),
            Column(AmountText = Heading(), shardName = Small(), Refill = Insert<RefillNote>().AlignedLeft()),
            FreePush(330)
        );

    public override void UpdateUI()
    {
        base.UpdateUI();
        var shard = inventoryTypeCollection.GetInfo(Currency);
        // If the collection doesn't know the configured shard, a general picture and an empty name
        // are shown.
        Goods.Sprite = shard?.Sprite ?? "currency/shard";
        shardName.Say(shard?.TranslationKey ?? "");
        // Sent at every update of the button, not only when a pack was taken.
        SignalHub.Get<FreeShopShardsRefreshed>().Dispatch();
    }

    protected override void OnRVButtonClicked()
    {
        if (!IsGift)
        {
            base.OnRVButtonClicked();
            return;
        }
        // The key joins the local day and the number of free packs, read before the pack is taken.
        // A repeated click with the same count meets the same key, while a different count or a
        // new day gives a new one.
        using var once = InventoryManager.OnceForDate($"free shards {timeManager.LocalDay:d} {storeShardsForAdsController.FreePacks}");
        // The gift is booked under its own placement, and not under the one in Booking.
        Grant(storeShardsForAdsController.TakeFreePack, ItemPlacement.store_free_shards_pack, ItemSubPlacement.none);
        // The next shards cost a video or a ticket, and a double click must not pay for them.
        DoubleClick.IgnoreSecond();
    }
}
