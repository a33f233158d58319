using Tumbrix.Meta.Advertising;
using Tumbrix.Meta.Purchases;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Store;

/// <summary>What the diamonds and tickets of a product bought in the shop are booked under.</summary>
static class ShopPlacements
{
    public static ItemPlacement Of(string productId, VuvarurConfig tickets) =>
        productId switch
        {
            ProductIds.SuperPackDiamondsId => ItemPlacement.diamond_small_pack_in_shop,
            ProductIds.GoldPackDiamondsId => ItemPlacement.diamond_medium_pack_in_shop,
            ProductIds.MegaPackDiamondsId => ItemPlacement.diamond_large_pack_in_shop,
            ProductIds.LargePackDiamondsId => ItemPlacement.diamond_mega_pack_in_shop,
            ProductIds.UltimatePackDiamondsId => ItemPlacement.diamond_ultimate_pack_in_shop,
            _ when Array.FindIndex(tickets.Packs(), pack => pack.Key == productId) is >= 0 and var rank => ItemPlacement.vuvarur_pack_small
                + rank,
            _ => ItemPlacement.none,
        };
}
