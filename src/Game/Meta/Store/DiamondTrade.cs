using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Store;

/// <summary>So many diamonds for so many coins or shards, and what both sides are booked under.</summary>
sealed record DiamondTrade(
    SuperNumber Price,
    SuperNumber Amount,
    ItemPlacement Placement,
    ItemSubPlacement SubPlacement = ItemSubPlacement.none
);
