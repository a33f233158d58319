using Tumbrix.Meta.Wallet;

namespace Tumbrix.Game.Tests.Wallet;

/// <summary>The wallet of a test's game in plain numbers.</summary>
static class Purse
{
    public static void Give(this TestGame game, double amount, InventoryType type = InventoryType.Coin) =>
        game.Get<InventoryManager>().Add(type, amount, ItemPlacement.game);

    public static long Balance(this TestGame game, InventoryType type = InventoryType.Coin) => (long)game.Get<InventoryManager>().Get(type);
}
