using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Store;

/// <summary>A price in diamonds, and the amount of coins or shards that the player gets for it.</summary>
sealed record DiamondTrade(
    SuperNumber Price,
    SuperNumber Amount,
    ItemPlacement Placement,
    ItemSubPlacement SubPlacement = ItemSubPlacement.none
);
