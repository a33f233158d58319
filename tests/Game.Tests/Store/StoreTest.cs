using Tumbrix.Game.Tests.Advertising;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Store.Screens;
using Tumbrix.Meta.Upgrades;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Queueing;

namespace Tumbrix.Game.Tests.Store;

/// <summary>The real game in the menu. By default, the whole shop is open, and no popup opens by itself.</summary>
public abstract class StoreTest : GameTest
{
    /// <summary>The level that opens the daily gifts. All other sections of the shop open earlier.</summary>
    protected const int ShopLevel = 42;

    private protected readonly FakeAdvertiser advertiser = new();
    private protected readonly SentEvents events = [];

    protected bool HoldsPopups { get; set; } = true;
    protected StorePanel Store => Ui.GetScreen<StorePanel>()!;
    protected ItemsManager Items => Game.Get<ItemsManager>();
    protected UpgradeManager Upgrades => Game.Get<UpgradeManager>();

    /// <summary>Starts the game at the given level. Tests must change configurations before this call.</summary>
    protected void Begin(int level = ShopLevel)
    {
        Game.ChangePlatform = platform => platform with { Advertiser = advertiser, Analytics = events };
        var stats = new StatData();
        stats.Set(StatType.GamesPlayed, level - 1);
        Game.Before(() => RecordStorage.Write(stats, withBackup: false));
        Game.Before(() => RecordStorage.Write(new LevelData { Level = level }, withBackup: false));
        Settle(Game.Start());
    }

    protected void Restart(bool crash = false, TimeSpan after = default) => Settle(Game.Restart(crash, after));

    /// <param name="name">The name of the item in the store's grid, such as "Weapon2".</param>
    protected ItemEntry Entry(string name) => new(Items.GetItemsConfigs().Single(row => $"{row.Type}{row.Id}" == name).Config, Items);

    protected ItemEntry Own(string name, int tier = 1, int power = 0)
    {
        var entry = Entry(name);
        (entry.Item ?? Items.AddItemToInventory(entry.Kind, entry.Id, null))!.Data.Level = tier;
        Game.Get<PlayerDataManager>().Save<ItemsData>();
        Upgrades.SetUpgrade(entry.UpgradeType, power, silent: true);
        return entry;
    }

    protected void Tap(params string[] targets) => Array.ForEach(targets, Driver.Tap);

    /// <summary>The value of the key in each sent event with this name, in order.</summary>
    protected string[] Reported(string name, string key) =>
        [.. events.Where(sent => sent.Name == name).Select(sent => $"{sent.Context.GetValueOrDefault(key)}")];

    void Settle(TestGame started)
    {
        started.Get<PopupQueueManager>().HoldWhile(() => HoldsPopups);
        Driver.Until(() => Game.Get<TimeManager>().IsCached);
        ClosePopups();
    }
}
