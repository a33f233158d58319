/*
 * Checks that two running games on one account end up with the same money and goods, in whatever
 * order they act, lose their connection or crash. The actions live in three tables of named
 * delegates, which the tests run by name or as a whole through DoAll and AddGains. A typical test
 * restarts a computer so that it meets the cloud save, acts, waits half a second for the result to
 * be stored, and restarts the other one to compare. Setting line.KeepsSave to false makes them
 * play apart, and restarts after it is true again bring the results together. The tables run from
 * top to bottom, and some entries need an earlier one.
 */
using System.IO;
using Tumbrix.Autoplay;
using Tumbrix.Game.Tests.Wallet;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.Chests;
using Tumbrix.Meta.Idle;
using Tumbrix.Meta.Items;
using Tumbrix.Meta.MapEvent;
using Tumbrix.Meta.MapEvent.Presenting;
using Tumbrix.Meta.Offers.Endless;
using Tumbrix.Meta.PiggyRace;
using Tumbrix.Meta.Purchases;
using Tumbrix.Meta.Refunds;
using Tumbrix.Meta.Skins;
using Tumbrix.Meta.Skins.Screens;
using Tumbrix.Meta.Store;
using Tumbrix.Meta.Store.Screens;
using Tumbrix.Meta.Subscription;
using Tumbrix.Meta.Upgrades;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Settings;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Game.Tests.Backend;

/// <summary>
/// The real game on two computers with one account. The money has to match the goods, even if a disk or the connection fails.
/// </summary>
public sealed class OneAccountTests : TwoComputersTest
{
    /// <summary>Actions that count only once for an account, even if both computers do them while they play apart.</summary>
    static readonly Dictionary<string, Action<TestGame>> deeds = new()
    {
        ["power"] = game => game.Get<UpgradeManager>().Upgrade(Power),
        ["power given back"] = game => game.Get<UpgradeManager>().ResetUpgrade(Power, 0.8f),
        ["tier"] = game => Assert.True(game.Get<TierDesk>().TryBuy(Cannon(game))),
        ["quest"] = game => Quests(game).ClaimQuest(Quests(game).ActiveQuestTrackers[0]),
        ["quests' chest"] = game => Open(game, ChestType.DailyQuestChest),
        ["idle earnings"] = game =>
        {
            game.Get<IdleRewardManager>().TryOpenPopup();
            Assert.True(game.Get<IdleRewardManager>().ClaimIdleReward());
        },
        ["quick earnings"] = game => Assert.True(game.Get<IdleRewardManager>().QuickRewardEconomy.TryClaim()),
        ["store's gift"] = game =>
        {
            game.Get<StoreProgressiveRewardsController>().Init();
            Assert.NotNull(game.Get<StoreProgressiveRewardsController>().ClaimNextReward());
        },
        ["free shards"] = game =>
        {
            // Offers that are still current are left alone, so the deed does not renew a pack that
            // was already taken on this day.
            if (game.Get<DailyShardOffers>().IsOutdated)
                game.Get<DailyShardOffers>().RefreshDailyOffers();
            Show<StoreFreeShardsButton>().Button.Tap();
        },
        ["ladder"] = game =>
        {
            var ladder = Ladder(game);
            // Claims step after step until the current slot is a paid one or there is none left,
            // because a null slot fails the pattern too. The purchase of the ladder's paid step
            // relies on this: it buys whatever slot the loop stopped at.
            while (ladder.CurrentSlot is { UnlockMode: not EnslessIapSlotUnlockMode.Paid } step)
                ladder.ClaimReward(step);
        },
        ["subscription's gift"] = game =>
        {
            // The flag is set directly in the record, so the gift can be claimed without a
            // checkout.
            game.Record<SubscriptionData>().SubscriptionActive = true;
            Assert.True(game.Get<SubscriptionManager>().ClaimNewRewards());
        },
        ["skin"] = game =>
        {
            var sheet = Show<ItemSkinSection>();
            sheet.Show(Cannon(game));
            // The first press picks the skin by the button that bears its id, and the second buys
            // the skin that is picked.
            Press(game, Skin);
            Press(game, "ItemSkinSection/Purchase");
            sheet.Vanish();
        },
        ["free chest"] = game => Open(game, ChestType.DailyChest),
        ["league's chest"] = game => Open(game, ChestType.LeagueChest),
        ["race"] = game =>
        {
            var race = game.Get<DiContainer>().Make<PiggyRaceLedger>();
            // Both computers pay out under the same race id, so the ledger has to recognise the
            // second payment as the same race. A different id on each would make them two races.
            race.Data.RaceId = 7;
            race.Pay(new() { Resources = { [InventoryType.Diamond] = 11 } }, place: 0, pool: 11);
        },
        ["signing up"] = game =>
        {
            game.Driver.Wait(1);
            game.Get<IUiManager>().Open<SignUpRewardPopup>().Forget();
            game.Driver.Tap("SignUpRewardPopup/ClaimButton");
        },
        ["map's march"] = game =>
        {
            game.Get<MapPurchases>().ShowUnlockMarchSlot();
            game.Driver.Tap("MapExtraMarchPopup/FreeButton");
            OpenPopups.Close();
        },
        ["castle"] = game => game.Get<MapPurchases>().UpgradeLocalPlayer(),
        ["map's missions"] = game => Assert.True(game.Get<MapPurchases>().TryRefreshMissions()),
        ["map's free energy"] = game => game.Get<MapEnergyManager>().ClaimQuickRefill(),
    };

    /// <summary>Deeds that can be done again on a later date.</summary>
    static readonly string[] dated =
    [
        "quest",
        "quests' chest",
        "quick earnings",
        "store's gift",
        "free shards",
        "ladder",
        "subscription's gift",
    ];

    /// <summary>Actions that count every time, on both computers.</summary>
    static readonly Dictionary<string, Action<TestGame>> habits = new()
    {
        ["level"] = game =>
        {
            game.Play();
            game.Give(50);
            game.Get<LevelManager>().CompleteLevel();
            // Goes back to waiting so that the next action of the table does not start in the
            // middle of a level.
            game.Get<GameStateManager>().ChangeGameState(GameState.Waiting);
        },
        ["boss chest"] = game => Open(game, ChestType.BossChest),
        ["tournament's chest"] = game => Open(game, ChestType.TournamentChest),
        ["shard pack"] = game =>
        {
            Show<StoreShardsButton>().Of(StoreShardsButtonType.Small).UpdateUI();
            Press(game, "SmallShards/Buy");
            Press(game, "StoreShardsConfirmationPopup/Confirm");
        },
        ["trade"] = game =>
            game.Get<InventoryManager>()
                .TrySpend(InventoryType.Diamond, 30, ItemPlacement.trade_hub, () => game.Give(3, InventoryType.ExtraLife)),
    };

    /// <summary>Purchases with real money. They count every time, on both computers.</summary>
    static readonly Dictionary<string, Action<TestGame>> purchases = new()
    {
        ["diamond pack"] = game => Buy(game, ProductIds.SuperPackDiamondsId),
        ["ladder's paid step"] = game => Buy(game, Ladder(game).CurrentSlot!.IapId),
    };

    /// <summary>
    /// The save gets through here, so each computer works on what the other has left. The estate is
    /// taken after every single action, which shows a loss or a double payment at the action that
    /// caused it and not at the end of the tables.
    /// </summary>
    [Fact]
    public void Computers_that_take_turns_have_one_purse_and_one_set_of_goods()
    {
        var running = home;
        foreach (var (name, act) in deeds.Concat(habits).Concat(purchases))
        {
            Restart(running);
            act(running);
            running.Driver.Wait(0.5f);
            // Taken before the other computer starts, so it holds what this one believes it has
            // and nothing that a later merge could add.
            var left = Estate(running);
            running = running == home ? away : home;
            Restart(running);
            // The name is in the compared pair so that a failure tells which action broke the
            // match.
            Assert.Equal((name, left), (name, Estate(running)));
        }
    }

    /// <summary>
    /// The expected wallet is the common start plus the net gains of home's deeds and of both
    /// computers' habits and purchases. The 11 diamonds of the race, for example, enter the sum
    /// once although both computers are paid them while apart.
    /// </summary>
    [Fact]
    public void Computers_that_play_apart_earn_all_their_levels_and_do_once_what_is_done_once()
    {
        var expected = home.Restart().Wallet();
        // Has to come before the restarts in the loop. With the save still in reach, away would
        // load home's deeds and the two would no longer play apart.
        line.KeepsSave = false;
        foreach (var computer in (TestGame[])[home, away])
        {
            Restart(computer);
            // Deeds count only once for the account, so their gains are expected only from the home computer.
            if (computer == home)
                AddGains(expected, home, deeds);
            else
                DoAll(away, deeds);
            AddGains(expected, computer, habits);
            AddGains(expected, computer, purchases);
        }
        line.KeepsSave = true;

        // Home brings its share to the cloud first, then away merges its own with it. Away is
        // therefore the first to hold both, and home needs another restart below before it can be
        // compared.
        Restart(home);
        Restart(away);
        Assert.Equal(Listed(expected), Listed(away.Wallet()));
        var estate = Estate(away);
        Restart(home);
        Assert.Equal(estate, Estate(home));
    }

    /// <summary>
    /// The four cases cross who reaches the cloud first with whether the buyer has also given the
    /// power back. In each of them the power must end at zero, with one refund and without a charge
    /// for the levels that the other bought.
    /// </summary>
    [Theory]
    [InlineData(true, false)]
    [InlineData(false, false)]
    [InlineData(true, true)]
    [InlineData(false, true)]
    public void Power_that_one_buys_while_the_other_gives_it_back_costs_nothing(bool buyerComesFirst, bool buyerGivesItBack)
    {
        Restart(home);
        deeds["power"](home);
        // Away has to load the level that home bought before the line is cut. It then buys two
        // more, so the two disagree about how many levels there are to give back.
        Restart(away);
        line.KeepsSave = false;
        deeds["power"](away);
        deeds["power"](away);
        if (buyerGivesItBack)
            deeds["power given back"](away);
        var expected = away.Wallet();
        Restart(home);
        deeds["power given back"](home);
        // The expected wallet is away's in the case (true, true), where away has given back its
        // three levels and comes first. In the other three cases it is home's, which gave back the
        // one level it knew of.
        if (!(buyerComesFirst && buyerGivesItBack))
            expected = home.Wallet();
        line.KeepsSave = true;

        Restart(buyerComesFirst ? away : home);
        foreach (var computer in (TestGame[])[home, away])
        {
            Restart(computer);
            Assert.Equal((0, Listed(expected)), (computer.Record<UpgradeData>().Get(Power), Listed(computer.Wallet())));
        }
    }

    /// <summary>
    /// Both buy the same upgrade while apart, away in single steps and home in one step of eight
    /// levels more. With 2 the calls ask for 2 and 10 levels, with 250 for 250 and 258. The merged
    /// account must have home's level and home's wallet, so the steps of away may not be charged on
    /// top.
    /// </summary>
    [Theory]
    [InlineData(false, 2)]
    [InlineData(true, 2)]
    [InlineData(false, 250)]
    [InlineData(true, 250)]
    public void Power_that_both_buy_in_different_steps_costs_what_the_higher_level_costs(bool theHigherComesFirst, int levels)
    {
        Restart(home);
        home.Give(1_000_000_000);
        home.Driver.Wait(0.5f);
        line.KeepsSave = false;
        Restart(away);
        BuyPower(away, levels);
        Restart(home);
        // The price is asked for the same number of levels that is bought, since
        // UpgradeSeveralTimes takes both as arguments.
        home.Get<UpgradeManager>()
            .UpgradeSeveralTimes(Power, levels + 8, home.Get<UpgradeManager>().GetNextUpgradePrice(Power, levels + 8));
        var expected = (home.Record<UpgradeData>().Get(Power), Listed(home.Wallet()));
        line.KeepsSave = true;

        Restart(theHigherComesFirst ? home : away);
        // Home is visited a second time to show that its level and money still hold after away has
        // merged.
        foreach (var computer in (TestGame[])[home, away, home])
        {
            Restart(computer);
            Assert.Equal(expected, (computer.Record<UpgradeData>().Get(Power), Listed(computer.Wallet())));
        }
    }

    /// <summary>
    /// The many levels put a lot of spending between the gifts and the merge. The gifts must still
    /// be recognised as the same ones, while the net change from the levels is kept in full.
    /// </summary>
    [Fact]
    public void Gifts_are_given_once_however_many_levels_of_power_were_bought_since()
    {
        string[] gifts = ["quest", "store's gift", "free shards", "signing up"];
        line.KeepsSave = false;
        Restart(home);
        Array.ForEach(gifts, gift => deeds[gift](home));
        var expected = home.Wallet();
        Restart(away);
        // Away takes the same gifts, but they are left out of the expected wallet, because
        // AddGains measures from the wallet after them.
        Array.ForEach(gifts, gift => deeds[gift](away));
        AddGains(
            expected,
            away,
            new()
            {
                ["levels"] = game =>
                {
                    game.Give(1_000_000_000);
                    BuyPower(game, levels: 250);
                },
            }
        );
        line.KeepsSave = true;

        Restart(home);
        Restart(away);
        Assert.Equal(Listed(expected), Listed(away.Wallet()));
    }

    /// <summary>
    /// Home joined the map in the constructor and away has loaded that state. Once home has
    /// finished the event, away must not come to the finished state, from which it could collect
    /// the prize again.
    /// </summary>
    [Fact]
    public void The_prize_of_a_map_that_both_play_is_paid_once()
    {
        // Moves the clock on by five days so that the map's event can end.
        Restart(home, after: TimeSpan.FromDays(5));
        home.Driver.Until(() => home.Get<MapEventManager>().State == EventState.Finished, seconds: 10);
        home.Get<MapEventManager>().FinishEvent(onFinish: null);
        home.Driver.Wait(1);

        Restart(away);
        away.Driver.Wait(3);
        Assert.NotEqual(EventState.Finished, away.Get<MapEventManager>().State);
    }

    [Fact]
    public void The_prize_of_a_race_is_offered_on_one_of_them_though_the_call_that_ends_it_failed()
    {
        Restart(home);
        var race = home.Get<ServerPiggyRaceManager>();
        home.Driver.Until(() => race.State == PiggyRaceEventState.EventRunningWithoutPlayer, seconds: 20);
        race.TryJoinEvent(PiggyRaceCategory.LOCAL);
        home.Driver.Until(() => race.State == PiggyRaceEventState.PlayerInEvent, seconds: 30);
        // Away must know of the race before it ends. Otherwise the last assertion would hold just
        // because away had never joined.
        Restart(away);
        away.Driver.Until(() => away.Get<ServerPiggyRaceManager>().State == PiggyRaceEventState.PlayerInEvent, seconds: 20);

        // Home can claim its reward, but the server is not told that the race is over. What keeps
        // away from offering the prize must therefore come from the shared save.
        line.EndsRaces = false;
        Restart(home, after: TimeSpan.FromDays(3));
        // The manager is fetched anew because the restart has replaced the game that the old one
        // belonged to.
        race = home.Get<ServerPiggyRaceManager>();
        home.Driver.Until(() => race.IsOver, seconds: 20);
        race.ClaimEventReward();
        home.Driver.Wait(0.5f);
        Restart(away);
        // Gives away as long to find a finished race as home was given above, so that the
        // assertion does not pass merely because it came too early.
        away.Driver.Wait(20);
        Assert.False(away.Get<ServerPiggyRaceManager>().IsOver);
    }

    /// <summary>
    /// Here the save gets through between the two payments. Away already knows that the race was
    /// paid when it calls the same deed, so its wallet must stay as home's was.
    /// </summary>
    [Fact]
    public void What_one_has_been_paid_for_and_the_other_knows_of_is_not_paid_again()
    {
        Restart(home);
        deeds["race"](home);
        home.Driver.Wait(0.5f);
        var expected = Listed(home.Wallet());
        Restart(away);
        deeds["race"](away);
        Assert.Equal(expected, Listed(away.Wallet()));
    }

    /// <summary>
    /// Home takes the gifts of a day two weeks ahead. Away then starts at the true date and later
    /// reaches that day itself, where it must be paid although the account has gifts of that date
    /// on record.
    /// </summary>
    [Fact]
    public void A_gift_is_paid_though_the_other_has_taken_one_of_its_date_with_a_clock_that_was_ahead()
    {
        var ahead = TimeSpan.FromDays(14);
        Restart(home, after: ahead);
        AssertPaid(dated, home);
        // The clock is common to both computers, so the negative step takes back what home's
        // restart added.
        Restart(away, after: -ahead);
        Restart(away, after: ahead);
        AssertPaid(dated, away);
        var expected = Listed(away.Wallet());
        Restart(home);
        Assert.Equal(expected, Listed(home.Wallet()));
    }

    /// <summary>
    /// The same local date can come to two computers at different times, and both are to be paid.
    /// Unlike in the test of one player's day, the save is in reach here, so away knows what home
    /// has taken.
    /// </summary>
    [Fact]
    public void A_gift_is_paid_though_the_other_has_taken_one_of_its_date_farther_east()
    {
        string[] gifts = ["store's gift", "free shards", "subscription's gift"];
        // The zone is also common to both, so each computer sets its own through Before rather
        // than once for the whole test.
        foreach (var (computer, hours) in ((TestGame, int)[])[(home, 9), (away, -8)])
            computer.Before(() => Clock.Zone = TimeZoneInfo.CreateCustomTimeZone("Abroad", TimeSpan.FromHours(hours), null, null));
        // The clock goes to 23:00 UTC on the next day, which is 08:00 of the day after at nine
        // hours east. Ten hours later it is 09:00 UTC, or 01:00 at eight hours west, on the same
        // local date as home had.
        Restart(home, after: Clock.Utc.Date.AddHours(47) - Clock.Utc);
        AssertPaid(gifts, home);
        Restart(away, after: TimeSpan.FromHours(10));
        AssertPaid(gifts, away);
    }

    /// <summary>
    /// Each computer buys, gives back and is refunded in turn. The pass on away repeats what home
    /// was already paid for, so it shows that a debt which arises anew is not mistaken for the old
    /// one.
    /// </summary>
    [Fact]
    public void What_falls_due_again_is_paid_again_on_the_other()
    {
        const string Claim = "RefundPopup/ClaimButton";
        var (limit, isSkinRetired) = (100, false);
        foreach (var computer in (TestGame[])[home, away])
        {
            // The lambdas capture the variables and not their present values. Changing limit or
            // isSkinRetired therefore takes effect when the configuration is applied again at a
            // restart.
            computer.With<ItemUpgradeConfig>(config => config.MaxUpgradeLevel = limit);
            computer.With<ItemSkinsConfig>(config => config.Find(Skin)!.Deprecated = isSkinRetired);
        }

        foreach (var computer in (TestGame[])[home, away])
        {
            (limit, isSkinRetired) = (100, false);
            Restart(computer);
            // A negative gain means that the skin was really paid for, also on away after home's
            // refund.
            Assert.InRange(Gain(InventoryType.Diamond, () => deeds["skin"](computer)), int.MinValue, -1);
            computer.Get<UpgradeManager>().SetUpgrade(Power, 10, silent: true);
            Assert.InRange(Gain(InventoryType.Coin, () => deeds["power given back"](computer)), 1, int.MaxValue);
            computer.Get<UpgradeManager>().SetUpgrade(Power, 10, silent: true);

            (limit, isSkinRetired) = (5, true);
            // Calls the game's own Restart, because the helper of the base class holds back queued
            // popups and the refund popup has to appear here. Level 10 is now above the limit of
            // 5, which is what makes coins due.
            computer.Restart();
            Assert.InRange(Gain(InventoryType.Coin, () => computer.Driver.Tap(Claim)), 1, int.MaxValue);
            computer.Driver.Wait(3);
            if (computer == home)
                Assert.InRange(Gain(InventoryType.Diamond, () => computer.Driver.Tap(Claim)), 1, int.MaxValue);

            // Measures the change of one balance around an action, so spending gives a negative
            // number. The wait lets a payment that is still under way arrive.
            long Gain(InventoryType type, Action act)
            {
                var before = computer.Balance(type);
                act();
                computer.Driver.Wait(0.5f);
                return computer.Balance(type) - before;
            }
        }
    }

    [Fact]
    public void The_gifts_of_a_players_day_are_given_once_though_the_day_has_two_dates_in_utc()
    {
        string[] gifts = ["store's gift", "free shards", "subscription's gift"];
        foreach (var computer in (TestGame[])[home, away])
            computer.Before(() => Clock.Zone = TimeZoneInfo.CreateCustomTimeZone("East", TimeSpan.FromHours(11), null, null));
        // The clock goes to 23:30 UTC, which is 10:30 of the next day at eleven hours east. An
        // hour later it is 00:30 UTC on a new date, but 11:30 of the same day for the player, so
        // the gifts of both computers count as one.
        Restart(home, after: Clock.Utc.Date.AddDays(1).AddMinutes(-30) - Clock.Utc);
        line.KeepsSave = false;
        Array.ForEach(gifts, gift => deeds[gift](home));
        var expected = home.Wallet();
        Restart(away, after: TimeSpan.FromHours(1));
        Array.ForEach(gifts, gift => deeds[gift](away));
        line.KeepsSave = true;

        Restart(home);
        Restart(away);
        Assert.Equal(Listed(expected), Listed(away.Wallet()));
    }

    /// <summary>
    /// Home uses up the free refills of the first map and away learns of it. On the next map
    /// neither the used refills may carry over nor may the starting energy of two separate joins
    /// add up.
    /// </summary>
    [Fact]
    public void The_next_map_that_both_join_apart_begins_with_its_energy_once_and_with_all_free_refills()
    {
        Restart(home);
        // Read before the refills are used, as this is the count that the next map must begin
        // with.
        var refills = home.Get<MapEnergyManager>().FreeClaimCount;
        while (home.Get<MapEnergyManager>().HasFreeClaim)
            home.Get<MapEnergyManager>().ClaimQuickRefill();
        home.Driver.Wait(0.5f);
        Restart(away);

        Clock.Utc += TimeSpan.FromDays(7);
        line.KeepsSave = false;
        foreach (var computer in (TestGame[])[home, away])
        {
            Restart(computer);
            var map = computer.Get<MapEventManager>();
            computer.Driver.Until(() => map.State is EventState.Finished or EventState.CanJoin, seconds: 10);
            // The old map has to be finished before the new one can be joined, if this computer
            // still holds its result.
            if (map.State == EventState.Finished)
                map.FinishEvent(onFinish: null);
            computer.Driver.Until(() => map.State == EventState.CanJoin, seconds: 10);
            map.JoinEvent(isServer: false, onFinish: null);
            computer.Driver.Until(() => map.IsMapOpened, seconds: 5);
        }
        line.KeepsSave = true;

        foreach (var computer in (TestGame[])[home, away, home])
        {
            Restart(computer);
            var energy = computer.Get<MapEnergyManager>();
            Assert.Equal((energy.FullEnergy, refills), (energy.CurrentEnergy, energy.FreeClaimCount));
        }
    }

    /// <summary>
    /// Two things are owed: the levels above the limit of 10 that AssertPaidAtHomeAlone sets, as
    /// the power is put at 12, and the 900 for the bridge defence, which the configuration switches
    /// off.
    /// </summary>
    [Fact]
    public void What_has_left_the_game_is_paid_back_on_one_of_them()
    {
        Restart(home);
        home.Get<UpgradeManager>().SetUpgrade(Power, 12, silent: true);
        home.Record<RefundData>().BridgeDefencePotentialRefund = 900;
        home.Get<PlayerDataManager>().Save<RefundData>();
        home.Get<DataServerManager>().dataManager.HardSaveAllData();
        // Away loads the same debts before any is paid, so it could pay them a second time.
        Restart(away);

        AssertPaidAtHomeAlone(refunds: 2);
    }

    [Fact]
    public void A_refund_that_the_last_version_owed_on_both_is_paid_on_one_of_them()
    {
        // Each computer stores the pending refund of 700 in its own record, so the debt exists
        // twice before either pays it.
        foreach (var computer in (TestGame[])[home, away])
        {
            Restart(computer);
            computer.Record<RefundData>().PendingLevelUpgradeRefund = true;
            computer.Record<RefundData>().PendingLevelUpgradeReward = 700;
            computer.Get<PlayerDataManager>().Save<RefundData>();
            computer.Get<DataServerManager>().dataManager.HardSaveAllData();
        }

        AssertPaidAtHomeAlone(refunds: 1);
    }

    [Fact]
    public void A_disk_or_a_cloud_that_fails_alone_loses_a_deed_with_its_price_or_neither()
    {
        Restart(home);
        var before = Estate(home);
        // A directory of this name stands where the game would write its new preferences file, so
        // writing to the disk fails for as long as it is there.
        var obstacle = Directory.CreateDirectory($"{home.Folder}/preferences.json.new");
        DoAll(home, deeds);
        DoAll(home, habits);
        App.Quit();
        obstacle.Delete();
        // With the actions unsaved, the estate must be the one from before: neither the goods nor
        // their price may have survived in the cloud alone.
        Restart(home, crash: true);
        Assert.Equal(before, Estate(home));

        // Now the disk works and the cloud does not. The deeds must survive on home's disk and
        // reach away once the save gets through again.
        line.KeepsSave = false;
        DoAll(home, deeds);
        DoAll(home, habits);
        var after = Estate(home);
        line.KeepsSave = true;
        Restart(home);
        Assert.Equal(after, Estate(home));
        Restart(away);
        Assert.Equal(after, Estate(away));
    }

    [Fact]
    public void A_damaged_wallet_has_what_the_cloud_has_seen_since_its_backup()
    {
        Restart(home);
        DoAll(home, deeds);
        var estate = Estate(home);
        // A lone brace is not valid JSON, so the stored wallet cannot be read at the next start.
        // The restart as a crash keeps the running game from writing its good wallet over it.
        Preferences.Set($"Tumbrix_{nameof(InventorySuperData)}", "{");
        Preferences.Commit();

        Restart(home, crash: true);
        Assert.Equal(estate, Estate(home));
        Restart(away);
        Assert.Equal(estate, Estate(away));
    }

    /// <summary>
    /// Expects the debts to be set up on both computers beforehand. Home claims the given number of
    /// refunds one by one, then away must show no claim button and have the same estate. It uses
    /// the game's own Restart, since held popups would make both halves meaningless.
    /// </summary>
    void AssertPaidAtHomeAlone(int refunds)
    {
        const string Claim = "RefundPopup/ClaimButton";
        foreach (var computer in (TestGame[])[home, away])
            computer.With<ItemUpgradeConfig>(config => config.MaxUpgradeLevel = 10);
        home.Restart();
        for (; refunds > 0; refunds--)
        {
            home.Driver.Tap(Claim);
            home.Driver.Wait(3);
        }
        var estate = Estate(home);

        away.Restart().Driver.Wait(5);
        Assert.False(away.Driver.Sees(Claim));
        Assert.Equal(estate, Estate(away));
    }

    /// <summary>
    /// Asks that at least one balance rises for each gift and leaves the amount open, so it also
    /// fits rewards that are not fixed.
    /// </summary>
    static void AssertPaid(string[] gifts, TestGame game)
    {
        foreach (var gift in gifts)
        {
            var before = game.Wallet();
            deeds[gift](game);
            Assert.True(game.ChangesSince(before).Any(change => change.Value > 0), $"Nothing is paid: {gift}.");
        }
        game.Driver.Wait(0.5f);
    }

    /// <summary>
    /// The closing wait gives the game time to store the results, which callers rely on when they
    /// restart or cut the line next.
    /// </summary>
    static void DoAll(TestGame game, Dictionary<string, Action<TestGame>> acts)
    {
        foreach (var act in acts.Values)
            act(game);
        game.Driver.Wait(0.5f);
    }

    /// <summary>
    /// Adds the net change to the given wallet in place, including negative changes such as prices.
    /// A type that is missing from the wallet throws, so pass one that came from Wallet().
    /// </summary>
    static void AddGains(Dictionary<InventoryType, long> sum, TestGame game, Dictionary<string, Action<TestGame>> acts)
    {
        var before = game.Wallet();
        DoAll(game, acts);
        foreach (var (type, gain) in game.ChangesSince(before))
            sum[type] += gain;
    }

    /// <summary>Buys level by level, but saves once: a write for each level would wait for the disk every time.</summary>
    void BuyPower(TestGame game, int levels)
    {
        // Disposed when the method returns, which is when the levels are saved.
        using var oneWrite = game.Get<PlayerDataManager>().SaveTogether();
        for (var level = 0; level < levels; level++)
            deeds["power"](game);
    }

    /// <summary>Presses a button even if another screen covers it.</summary>
    static void Press(TestGame game, string button) => game.Driver.Expect(button).Below<Clickable>()!.Click();

    /// <summary>
    /// Builds the view on a canvas of its own, so a button can be used without opening the whole
    /// store.
    /// </summary>
    static T Show<T>()
        where T : View, new() => Views.Make<T>(new SceneObject("Shop").Add<Canvas>().Transform);

    static void Buy(TestGame game, string product)
    {
        game.Get<PurchaseManager>().Purchase(product);
        game.Driver.Tap("TestCheckout/Confirm");
        game.Driver.Wait(0.5f);
    }

    /// <summary>
    /// Goes through the owed rewards as a debt that is settled at once. A result of null fails the
    /// test, so a chest cannot silently count as opened.
    /// </summary>
    static void Open(TestGame game, ChestType chest)
    {
        var owed = game.Get<OwedRewards>();
        Assert.NotNull(owed.Settle(owed.OweChest(chest, isSecond: false)));
    }
}
