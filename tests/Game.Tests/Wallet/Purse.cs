using Tumbrix.Meta.Wallet;

namespace Tumbrix.Game.Tests.Wallet;

/// <summary>The wallet of a test's game in plain numbers.</summary>
static class Purse
{
    public static void Give(this TestGame game, double amount, InventoryType type = InventoryType.Coin) =>
        game.Get<InventoryManager>().Add(type, amount, ItemPlacement.game);

    public static long Balance(this TestGame game, InventoryType type = InventoryType.Coin) => (long)game.Get<InventoryManager>().Get(type);

    public static Dictionary<InventoryType, long> Wallet(this TestGame game) =>
        InventoryManager.AllInventoryTypes.ToDictionary(type => type, game.Balance);

    /// <summary>What the wallet has gained or lost. Unchanged balances are left out.</summary>
    public static Dictionary<InventoryType, long> ChangesSince(this TestGame game, Dictionary<InventoryType, long> before) =>
        game.Wallet().Where(now => now.Value != before[now.Key]).ToDictionary(now => now.Key, now => now.Value - before[now.Key]);

    public static long Shards(this TestGame game) => game.Wallet().Where(held => held.Key.IsAnyShard()).Sum(held => held.Value);

    public static long OnDisk(InventoryType type = InventoryType.Coin) =>
        (long)((InventorySuperData)RecordStorage.Read(typeof(InventorySuperData))).Get(type);

    /// <summary>From now on, saves the game whenever the balance of the currency changes, and lists what is then on disk.</summary>
    public static List<T> WrittenWhilePaying<T>(this TestGame game, InventoryType currency, Func<T> readDisk)
    {
        List<T> written = [];
        game.Signal<InventoryChangedSignal>()
            .AddListener(
                (type, _, _) =>
                {
                    if (type != currency)
                        return;
                    game.Get<PlayerDataManager>().HardSaveAllData();
                    written.Add(readDisk());
                }
            );
        return written;
    }
}
