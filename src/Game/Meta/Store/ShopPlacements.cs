/*
 * Maps a product ID to its analytics tag, with fixed IDs for diamonds and the config's packs for
 * tickets.
 */
using Tumbrix.Meta.Advertising;
using Tumbrix.Meta.Purchases;
using Tumbrix.Meta.Wallet;
using static Tumbrix.Meta.Wallet.ItemPlacement;

namespace Tumbrix.Meta.Store;

/// <summary>The analytics tags for the shop's packs of diamonds and tickets.</summary>
static class ShopPlacements
{
    /// <summary>
    /// A ticket pack's index is added to vuvarur_pack_small, so the enum's values must follow the
    /// order of Packs(). An unknown ID gives none.
    /// </summary>
    public static ItemPlacement Of(string productId, VuvarurConfig tickets) =>
        productId switch
        {
            ProductIds.SuperPackDiamondsId => diamond_small_pack_in_shop,
            ProductIds.GoldPackDiamondsId => diamond_medium_pack_in_shop,
            ProductIds.MegaPackDiamondsId => diamond_large_pack_in_shop,
            ProductIds.LargePackDiamondsId => diamond_mega_pack_in_shop,
            ProductIds.UltimatePackDiamondsId => diamond_ultimate_pack_in_shop,
            _ when Array.FindIndex(tickets.Packs(), pack => pack.Key == productId) is >= 0 and var rank => vuvarur_pack_small + rank,
            _ => none,
        };
}
