using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Store;

/// <summary>A price in diamonds for an amount of coins or shards, and what both are booked under.</summary>
sealed record DiamondTrade(
    SuperNumber Price,
    SuperNumber Amount,
    ItemPlacement Placement,
    ItemSubPlacement SubPlacement = ItemSubPlacement.none
);
