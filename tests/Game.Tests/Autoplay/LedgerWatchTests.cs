using Tumbrix.Desktop.Autoplay;
using Tumbrix.Game.Tests.Wallet;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Game.Tests.Autoplay;

/// <summary>The ledger that long runs rely on does notice what it is there for.</summary>
public sealed class LedgerWatchTests : GameTest
{
    readonly Ledger ledger = new();

    public LedgerWatchTests()
    {
        Game.Start();
        Game.Get<PlayerDataManager>().HardSaveAllData();
        ledger.Close();
        ledger.Listen();
    }

    [Fact]
    public void A_balance_that_moves_unannounced_is_found_although_an_announced_change_follows()
    {
        Game.Get<PlayerDataManager>().Get<InventorySuperData>().Set(InventoryType.Diamond, 7);
        Game.Get<InventoryManager>().Add(InventoryType.Diamond, 1, ItemPlacement.game);
        Assert.Contains("7 Diamond", Assert.Throws<DriverException>(ledger.Check).Message);
    }

    [Fact]
    public void A_second_chest_for_one_level_is_found()
    {
        Game.Get<InventoryManager>().Add(InventoryType.Diamond, 5, ItemPlacement.boss_chest);
        ledger.Check();
        Game.Get<InventoryManager>().Add(InventoryType.Diamond, 5, ItemPlacement.boss_chest);
        Assert.Contains("boss_chest", Assert.Throws<DriverException>(ledger.Check).Message);
    }

    [Fact]
    public void A_kill_that_costs_what_an_earlier_start_had_found_is_a_fault()
    {
        var records = Game.Get<PlayerDataManager>();
        Game.Give(5, InventoryType.Diamond);
        records.HardSaveAllData();
        ledger.Listen();

        records.Get<InventorySuperData>().Set(InventoryType.Diamond, 0);
        RecordStorage.Write(records.Get<InventorySuperData>(), withBackup: true);
        ledger.ExpectKill();
        ledger.Listen();
        Assert.Contains("0 Diamond", Assert.Throws<DriverException>(ledger.Check).Message);
    }
}
