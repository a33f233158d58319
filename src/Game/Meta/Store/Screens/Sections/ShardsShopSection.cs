/*
 * Builds the shelf of daily shards from a countdown, a free button and one pack button per value
 * of StoreShardsButtonType. Prepare draws the packs from the offers as they stand, while OnShow
 * can renew the offers first.
 */
using static Tumbrix.Meta.Store.Screens.ShopWindow;

namespace Tumbrix.Meta.Store.Screens.Sections;

/// <summary>The shards on offer today, and a countdown to the next day.</summary>
sealed class ShardsShopSection : ShopSectionView
{
    StoreFreeShardsButton freeShards = null!;
    StoreShardsButton[] packs = null!;

    [Inject]
    readonly DailyShardOffers dailyShardOffers = null!;

    public override ShopSection Section => ShopSection.Shards;
    public override bool IsOffered => dailyShardOffers.IsOpen;

    protected override Element Sketch() =>
        Shelf(
            "purple",
            "SHOP_DAILY_SHARDS",
            Insert<MidnightCountdown>(),
            freeShards = Insert<StoreFreeShardsButton>(),
            Grid(3, packs = [.. Enum.GetValues<StoreShardsButtonType>().Select(size => Insert<StoreShardsButton>().Of(size))]).Wide(Width)
        );

    public override void Prepare() => DrawPacks();

    public override void OnShow()
    {
        // Outdated offers are renewed before anything is drawn; the other way round, the buttons
        // would still show the old ones.
        if (dailyShardOffers.IsOutdated)
            dailyShardOffers.RefreshDailyOffers();
        freeShards.UpdateUI();
        DrawPacks();
    }

    void DrawPacks()
    {
        foreach (var pack in packs)
            pack.UpdateUI();
    }
}
