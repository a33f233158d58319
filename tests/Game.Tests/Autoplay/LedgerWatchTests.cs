/*
 * Makes faulty and harmless changes to the player's balance and looks at whether Ledger.Check
 * throws. The constructor saves the data and then has the ledger close and listen, so each test
 * begins from a settled state. After a restart or a kill the ledger has to listen again before it
 * can check.
 */
using Tumbrix.Autoplay;
using Tumbrix.Game.Tests.Wallet;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Game.Tests.Autoplay;

/// <summary>Checks that the ledger, which long runs rely on, finds the faults that it is meant to find.</summary>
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
        // Writing to the record goes around InventoryManager, so nothing announces these 7
        // diamonds. The Add that follows is announced and must not hide them.
        Game.Get<PlayerDataManager>().Get<InventorySuperData>().Set(InventoryType.Diamond, 7);
        Game.Get<InventoryManager>().Add(InventoryType.Diamond, 1, ItemPlacement.game);
        Assert.Contains("7 Diamond", Assert.Throws<DriverException>(ledger.Check).Message);
    }

    [Fact]
    public void A_second_chest_for_one_level_is_found()
    {
        Game.Get<InventoryManager>().Add(InventoryType.Diamond, 5, ItemPlacement.boss_chest);
        // The first chest must pass, so that the exception below can only come from the second.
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
        // From here on the ledger has seen a start that found 5 diamonds in the save.
        ledger.Listen();

        records.Get<InventorySuperData>().Set(InventoryType.Diamond, 0);
        // The backup is overwritten too, so that the 5 diamonds can't come back from it.
        // ExpectKill announces a kill, but even a kill may not take away what an earlier start had
        // already found.
        RecordStorage.Write(records.Get<InventorySuperData>(), withBackup: true);
        ledger.ExpectKill();
        ledger.Listen();
        Assert.Contains("0 Diamond", Assert.Throws<DriverException>(ledger.Check).Message);
    }

    /// <summary>
    /// The second payout is no fault if the clock had been ahead, because the game then lets the player claim the same thing again.
    /// </summary>
    [Theory]
    [InlineData(0, true)]
    [InlineData(2, false)]
    public void A_second_payout_for_one_day_is_found_unless_the_clock_had_been_ahead(int daysAhead, bool isFault)
    {
        Game.Get<InventoryManager>().Add(InventoryType.Diamond, 5, ItemPlacement.subscripton);
        ledger.Check();
        // With 2 days, the clock goes back by two and forward again, so the second payout falls on
        // the day of the first, which had then been ahead. With 0, the same two restarts leave the
        // clock alone and the second payout is a fault.
        Sleep(-daysAhead);
        Sleep(daysAhead);
        Game.Get<InventoryManager>().Add(InventoryType.Diamond, 5, ItemPlacement.subscripton);
        // Record.Exception gives null when nothing is thrown, and the type test is then false.
        Assert.Equal(isFault, Record.Exception(ledger.Check) is DriverException);
    }

    /// <summary>
    /// Restarts the game with its clock moved by the given days, backwards if negative. The check
    /// at the end makes sure that the restart alone is no fault.
    /// </summary>
    void Sleep(int days)
    {
        Game.Restart(after: TimeSpan.FromDays(days));
        ledger.Listen();
        ledger.Check();
    }
}
