/*
 * Checks which counters the HUD shows in each menu tab and level phase, and how a single counter
 * keeps up with the wallet. The tests of the rules call HudRules directly and need no running
 * game. The others start one, give items through it and read the active panels, a view or the text
 * on screen. Settings that a test changes are made before the start or restart that is to use
 * them.
 */
using Tumbrix.Game.Tests.Wallet;
using Tumbrix.Gameplay.Drops;
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.LevelFlow.Gauges;
using Tumbrix.Ui.LevelFlow.Hud;
using Tumbrix.Ui.LevelFlow.Hud.Counters;
using Tumbrix.Ui.LevelFlow.Loot;
using Tumbrix.Ui.Shared;
using static Tumbrix.Ui.LevelFlow.Hud.InventoryHudType;

namespace Tumbrix.Game.Tests.Hud;

public sealed class CounterTests : HudTest
{
    /// <summary>
    /// The three currencies that most expectations below share, kept as flags so that a test can
    /// add to them.
    /// </summary>
    const InventoryHudType Wallet = Coin | Diamond | Vuvarur;

    static readonly HudRules Plain = new() { Drops = [LevelDropType.Coin, LevelDropType.PiggyCoin] };
    /// <summary>
    /// Switches on the optional counters on top of Plain, so a difference between the two results
    /// comes from these switches.
    /// </summary>
    static readonly HudRules Rich = Plain with { HasExtraLives = true, HasKeys = true, HasPiggyCoins = true, HasLevelCurrencies = true };
    static readonly HudRules MapBattle = new() { IsMapLevel = true, Drops = [LevelDropType.MapMetal] };

    InventoryHudPanelNew Panel => Ui.GetScreen<InventoryHudPanelNew>()!;

    [Fact]
    public void A_developer_sees_the_trusted_time_and_the_numbers_behind_a_level()
    {
        Game.ChangePlatform = platform => platform with { ShowsLevelNumbers = true, ShowsTrustedTime = true };
        Game.Restart().Play();
        Driver.Wait(1);
        Assert.True(Driver.Sees(TrustedTime.ToString(TrustedTime.Timestamp, "yyyy-MM-dd HH:mm:ss")));
        Assert.Contains(Scene.All<Text>(), text => text.Value.Contains("Balls count: ", StringComparison.Ordinal));
    }

    [Fact]
    public void Each_tab_has_its_counters()
    {
        Assert.Equal(Wallet | InventoryHudType.Settings, Plain.InMenu(new BattleUIState()));
        Assert.Equal(Wallet, Plain.InMenu(new ShopUIState()));
        Assert.Equal(Wallet | ExtraLife | KeyChestFree | KeyChestPremium, Rich.InMenu(new ShopUIState()));
        Assert.Equal(Wallet | ExtraLife, Rich.InMenu(new ItemsUIState()));
        // The map tab puts its own resources in the place of coins and also leaves out the extra
        // lives and keys that Rich allows elsewhere.
        Assert.Equal(MapMetal | MapEnergy | MapArmyPower | Diamond | Vuvarur, Rich.InMenu(new MapUIState()));
        Assert.Equal(None, Rich.InMenu(new LeagueUIState()));
    }

    [Fact]
    public void Each_phase_of_a_level_has_its_counters()
    {
        const InventoryHudType Running = LevelScore | Pause;
        Assert.Equal(Wallet, Plain.InLevel(new StartUIState()));
        // With the intro enabled the coins drop out of the wallet, while the other two currencies
        // stay.
        Assert.Equal(Diamond | Vuvarur, Plain.InLevel(new StartUIState { IntroEnabled = true }));
        Assert.Equal(MapMetal | Vuvarur, MapBattle.InLevel(new StartUIState()));
        Assert.Equal(Running | Coin | Diamond, Plain.InLevel(new InProgressUIState()));
        // With level currencies the running level shows what was collected in it instead of the
        // wallet's coins and diamonds.
        Assert.Equal(Running | InventoryHudType.LevelCoins | LevelDiamonds | PiggyCoin, Rich.InLevel(new InProgressUIState()));
        Assert.Equal(Running | MapMetal, MapBattle.InLevel(new InProgressUIState()));
        Assert.Equal(Diamond | Vuvarur | LevelScore | ExtraLife, Rich.InLevel(new SecondChanceUIState()));
        Assert.Equal(Wallet, Rich.InLevel(new FinishUIState()));
        // The extra life depends on the outcome: with the same rules it is missing after a loss
        // and present after a win.
        Assert.Equal(Wallet | ExtraLife, Rich.InLevel(new FinishUIState { IsWin = true }));
        Assert.Equal(MapMetal | Diamond | Vuvarur, MapBattle.InLevel(new FinishUIState()));
    }

    [Fact]
    public void Saved_sets_come_back_last_first_and_an_extra_restore_changes_nothing()
    {
        StartAtLevel(2);
        // Each round saves the current set and then replaces it. The saved sets are therefore the
        // menu's own and then Diamond, while ShardSpectral is shown but never saved.
        foreach (var set in new[] { Diamond, ShardSpectral })
        {
            Hud.SavePanelsState();
            Hud.ShowPanels(set);
        }

        // The first restore brings back Diamond and the second the menu's set. The third finds
        // nothing saved and must leave the panels as they are.
        foreach (var expected in new[] { Diamond, Wallet | InventoryHudType.Settings, Wallet | InventoryHudType.Settings })
        {
            Hud.RestorePanelState();
            Assert.Equal(expected, Hud.GetActivePanels());
        }
    }

    [Fact]
    public void A_counter_counts_to_the_new_amount_and_catches_up_after_being_hidden()
    {
        StartAtLevel(2);
        Game.Give(12_480);
        Driver.Expect("12.48K");

        Hud.ShowPanels(None);
        // Given while the counter is hidden, so it must not count on from 12,480 as if nothing had
        // happened: 12,480 + 1,000 has to show as 13.48K within 12 steps.
        Game.Give(1_000);
        Hud.ShowPanels(Coin);
        Driver.Step(12);

        Assert.True(Driver.Sees("13.48K"));
    }

    [Fact]
    public void A_ticket_shows_its_counter_in_the_middle_of_a_level()
    {
        Game.Start().Play();
        // Fixes the starting point: the ticket counter is not part of the set, so its later
        // presence comes from the gift.
        Assert.Equal(Coin | Diamond | LevelScore | Pause, Hud.GetActivePanels());

        Game.Give(1, InventoryType.Vuvarur);

        Assert.True(Hud.GetActivePanels().HasFlag(Vuvarur));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_temporary_show_ends_unless_the_counter_is_asked_for_meanwhile(bool isAskedFor)
    {
        StartAtLevel(2);
        var lives = Panel[ExtraLife];

        // The temporary show lasts more than 2.5 s and less than 3.5 s. A normal Show in between
        // must cancel the pending hide, or the counter would vanish although it was asked for.
        lives.TempShow();
        Driver.Wait(2.5f);
        Assert.True(lives.IsShown);
        if (isAskedFor)
            lives.Show(immediate: false);
        Driver.Wait(1);

        Assert.Equal(isAskedFor, lives.IsShown);
    }

    [Fact]
    public void Loot_counts_only_once_it_is_claimed()
    {
        Game.With<LevelLootConfig>(loot => loot.IsEnabled = true).Start().Play();
        var coins = (CurrencyWithIconInventoryView)Panel[Coin];
        // The level's 30 coins count as unclaimed loot, so of the 100 in the wallet the counter
        // shows 100 - 30 = 70.
        Game.Give(30, InventoryType.LevelCoins);
        Game.Give(100);
        Assert.Equal(70, (long)coins.CurrentValue);

        // The flag has to be set before the request, because the counter works out its amount from
        // it when it is told to update.
        Game.Get<GameUIStates>().Gameplay.Finish.IsLootClaimed = true;
        Game.Signal<HudForceUpdateRequest>().Dispatch(InventoryType.Coin);

        Assert.Equal(100, (long)coins.CurrentValue);
    }

    [Theory]
    [InlineData(99_999, "99999")]
    [InlineData(100_000, "100K")]
    public void Cups_keep_their_digits_up_to_a_hundred_thousand(int cups, string text)
    {
        Game.Start().Give(cups, InventoryType.Cup);

        // The view is made after the cups were given, so it must read the amount by itself and
        // cannot rely on a change signal.
        Made<CupsInventoryView>();

        Driver.Expect(text);
    }

    [Fact]
    public void The_ultimates_gauge_is_hidden_until_one_is_equipped()
    {
        var gauges = Game.Start().Play().Get<ItemsChargePanelController>();
        gauges.Open();
        Assert.False(gauges.Views[ChargeType.Ultimate].IsShown);

        var items = Game.Get<ItemsManager>();
        items.EquipItem(items.AddUltimateItem(1000));
        // Leaving and re-entering play gives the panel the chance to take up the item equipped in
        // the middle of the level.
        Enter(GameState.Paused);
        Enter(GameState.Playing);

        Assert.True(gauges.Views[ChargeType.Ultimate].Object.IsActiveInTree);
    }
}
