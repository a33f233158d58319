/*
 * Plays the coin race against a test server, from joining to the prize, and then the ways a
 * level's coins reach the player. Join brings the player into a running race with a given number
 * of coins. Ask forces a sync and lets its reply arrive, while Falsify changes or records what the
 * server answers and Sleep lets race time pass. Tests on faults and old replies check that the
 * prize is paid at most once, and the later ones watch what is on the screen while coins are
 * counted.
 */
using Newtonsoft.Json.Linq;
using Tumbrix.Autoplay;
using Tumbrix.Game.Tests.Backend;
using Tumbrix.Game.Tests.Leagues;
using Tumbrix.Game.Tests.Wallet;
using Tumbrix.Gameplay.Drops;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Levels.Rewards;
using Tumbrix.Meta.Leaderboards.Screens;
using Tumbrix.Meta.MapEvent;
using Tumbrix.Meta.PiggyRace;
using Tumbrix.Meta.PiggyRace.Screens;
using Tumbrix.Meta.Tournament.Screens;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Queueing;

namespace Tumbrix.Game.Tests.PiggyRace;

/// <summary>These tests use real HTTP. No rival ends above 8,000 coins, and the winner gets 80 boomerang shards.</summary>
public sealed class PiggyRaceTests : EventTest
{
    const string Sync = "piggy_race/sync";
    /// <summary>
    /// One coin more than any rival can reach, so the player is sure to win.
    /// </summary>
    const int WinningCoins = 8001;
    const int Prize = 80;
    static readonly TimeSpan RaceTime = TimeSpan.FromHours(48);

    /// <summary>
    /// Set before a test begins the game, which happens only in the test itself.
    /// </summary>
    public PiggyRaceTests() => IsOverHttp = true;

    long Shards => Game.Balance(InventoryType.ShardWeaponBoomerang);

    [Theory]
    [InlineData(Fault.ServerError)]
    [InlineData(Fault.CutOff)]
    public void A_win_claimed_a_month_later_pays_once_whatever_becomes_of_the_end_call(Fault fault)
    {
        Join(WinningCoins);
        // Popups are let through for the restart alone, so that the result screen opens by itself.
        HoldsPopups = false;
        Restart(after: TimeSpan.FromDays(30));
        HoldsPopups = true;
        Driver.Until("PiggyRaceRewardNew", seconds: 5);
        // Collected from before the fault on, because one kind of fault ends up among the errors
        // and the other among the warnings. Together there must be exactly one.
        var warnings = WarningsOfFailedCalls();
        server.Fail(fault, "POST /v2/piggy_race/end");
        Driver.Tap("PiggyRaceRewardNew/ClaimButton");
        Driver.Step(10);
        Assert.Single(Game.TakeErrors().Concat(warnings));

        MendLine();
        // The end call has failed, yet the prize has been paid. After the crash, neither another
        // claim nor a fresh sync may pay it again, and the race coins stay cleared.
        Restart(crash: true);
        Race.ClaimEventReward();
        Ask();
        Assert.Equal(Prize, Shards);
        Assert.Equal(0, Game.Balance(InventoryType.PiggyCoin));
        Assert.Equal(PiggyRaceEventState.EventRunningWithoutPlayer, Race.State);
    }

    [Fact]
    public void A_repeated_result_and_a_reply_from_before_the_end_offer_no_second_prize()
    {
        Join(WinningCoins);
        JToken? running = null;
        JToken? finished = null;
        // Changes nothing in the reply and only keeps its data for later, once while the race runs
        // and once when it is over.
        Falsify(Sync, body => running = body["data"]);
        Ask();
        Falsify(Sync, body => finished = body["data"]);
        Sleep(RaceTime);
        Race.ClaimEventReward();

        // The old running reply stands between two finished ones, since it could bring the race
        // back to life and make the next result look new.
        foreach (var old in (JToken[])[finished!, running!, finished!])
        {
            Falsify(Sync, body => body["data"] = old);
            Ask();
            Race.ClaimEventReward();
        }
        Assert.Equal(Prize, Shards);
        Assert.Equal(1, Count("piggy_race_start"));
    }

    [Fact]
    public void A_result_that_is_withdrawn_under_its_screen_pays_nothing()
    {
        Join(WinningCoins);
        Sleep(RaceTime);
        Race.TryShowPopup();
        // The server now knows of no race, while the result screen is still open. The claim must
        // close the screen without paying.
        Falsify(Sync, body => body["data"] = new JObject());
        Ask();
        Driver.Tap("PiggyRaceRewardNew/ClaimButton");
        Driver.Gone("PiggyRaceRewardNew");
        Assert.Equal(0, Shards);
    }

    [Fact]
    public void A_result_without_the_player_brings_no_reward()
    {
        Falsify(Sync, body => body["data"] = JObject.FromObject(new { status = "FINISHED", race_id = 7 }));
        Begin(level: 51);
        // The game still tells the server that the race is over, although there is nothing to show
        // or pay.
        Assert.Contains("POST /v2/piggy_race/end", server.Calls);
        Assert.Equal(0, Count("piggy_race_start"));
        Race.ClaimEventReward();
        Assert.Equal(0, Shards);
    }

    [Fact]
    public void Broken_unknown_and_oversized_replies_leave_the_race_running()
    {
        Join(coins: 300);
        var warnings = WarningsOfFailedCalls();
        foreach (var fault in (Fault[])[Fault.CutOff, Fault.Refused, Fault.ServerError, Fault.Garbage, Fault.EmptyObject])
        {
            server.Fail(fault);
            Ask();
        }
        MendLine();
        Assert.Single(Game.TakeErrors());
        Assert.Equal(3, warnings.Count);
        // An unknown status must not change the state that the game is in.
        Falsify(Sync, body => body["data"]!["status"] = 7);
        Ask();
        Assert.Equal(PiggyRaceEventState.PlayerInEvent, Race.State);

        var crowd = Enumerable
            .Range(0, 2000)
            .Select(i =>
                JObject.FromObject(
                    new
                    {
                        user_id = $"u{i}",
                        display_name = "<b>Big</b>",
                        points = 900 + i,
                    }
                )
            );
        // The 2,000 strangers all have more points than the player's 300 and are placed ahead of
        // everyone.
        Falsify(Sync, body => ((JArray)body["data"]!["ordered_players"]!).AddFirst(crowd.ToArray()));
        Ask();
        Ask();
        Assert.Equal(50, Race.CurrentPiggyTable!.Members.Count);
        // The table is cut to 50 rows, but the player keeps the last of them in spite of the true
        // place far below.
        Assert.Equal(49, Race.CurrentPiggyTable.PlayerIndex);
        // Markup in a name is removed before it can reach a text on the screen.
        Assert.Equal("Big", Race.CurrentPiggyTable.Members[0].Nickname);
        Assert.Equal(300, Game.Balance(InventoryType.PiggyCoin));
    }

    [Fact]
    public void Coins_from_a_cut_line_count_and_a_clock_set_back_costs_no_time()
    {
        Join(coins: 0);
        Sleep(TimeSpan.FromHours(20));
        IsOnline = false;
        // Earned while the line is down, so the sync that follows can't deliver the coins. They
        // have to survive until the line is back.
        Game.Give(700, InventoryType.PiggyCoin);
        Ask();
        MendLine();
        Restart(after: TimeSpan.FromDays(-90));

        Assert.Equal(700, Race.CurrentPiggyTable!.PlayerMember.CurrentRank.CurrencyAmount);
        // Of 48 hours, 20 have passed. Setting the device's clock back by 90 days must neither add
        // to the remaining 28 nor take from them.
        Assert.Equal(28, Race.TimeToEnd.TotalHours, tolerance: 0.1);
    }

    [Fact]
    public void A_race_about_to_end_is_not_offered_and_the_backend_is_not_pestered()
    {
        // Twenty minutes are left, too few for the race to be offered.
        Falsify(Sync, body => body["data"]!["seconds_until_end"] = 20 * 60);
        Begin(level: 51);
        // Drops the calls made during the start, so that only the syncs of the next 32 seconds are
        // counted.
        server.Calls.Clear();
        Driver.Wait(32);

        Assert.Equal(PiggyRaceEventState.NoEvent, Race.State);
        Assert.False(Driver.Sees("PiggyRaceButtonPanel"));
        Assert.InRange(server.Calls.Count(call => call.EndsWith(Sync, StringComparison.Ordinal)), 1, 2);
    }

    [Fact]
    public void The_button_tells_of_being_overtaken_and_the_replay_fills_the_bowl_with_every_stage_passed()
    {
        Game.With<MapEventConfig>(config => config.IsEnabled = false);
        Join(coins: 0);
        // The player stands at zero coins, so rivals pass by within these hours.
        Sleep(TimeSpan.FromHours(6));
        Driver.Until(Localization.GetTranslation("PIGGY_HINT_OVERTAKEN"), seconds: 3);

        // Counts the stages reached by now and not those last seen, so it is the sum at which the
        // replay must arrive.
        int pool = Race.GetDiamondsRewardSum(lastSeen: false);
        Assert.True(pool > 0);
        Driver.Tap("PiggyRaceButtonPanel");
        Driver.Until($"{pool}", seconds: 25);
        // The number must still be there after a while, which shows that the counting stopped at
        // it.
        Driver.Wait(5);
        Driver.Expect($"{pool}");
        Assert.False(Race.IsHintActive);
    }

    [Fact]
    public void No_popup_opens_into_the_flight_of_a_levels_coins()
    {
        Join(coins: 0);
        Game.Get<LevelResourceManager>().AddPiggyCoins(70);
        Ask();
        HoldsPopups = false;
        Game.Get<PopupQueueManager>().TryAddPopupToNextQueue<TournamentIntro>();
        // Announces a change of the screen's state, to give the waiting popup its chance to open
        // while the coins are in flight.
        Game.Signal<UIStateChanged>().Dispatch(null, Game.Get<GameUIStates>().CurrentState!);
        Driver.Wait(1);
        Assert.True(Driver.Sees("+70"));
        Assert.False(Ui.IsVisible<TournamentIntro>());

        // The popup was only held back and not dropped: it opens once the coins have arrived.
        Driver.Until(() => OpenPopups.All().Count > 0, seconds: 2);
        Assert.False(Driver.Sees("+70"));
    }

    [Fact]
    public void A_levels_coins_wait_until_its_victory_has_been_cheered()
    {
        Join(coins: 0);
        Game.Play(LevelType.Default);
        Game.Get<LevelResourceManager>().AddPiggyCoins(70);
        Game.Get<LevelManager>().CompleteLevel();
        Driver.Until("NO_THANKS", seconds: 10);
        Driver.Tap("NO_THANKS");
        Driver.Until("PiggyRaceButtonPanel", seconds: 10);
        // The button is already there while the banner still shows. The coins may fly to it only
        // after the banner has gone.
        Assert.True(Driver.Sees("VictoryBanner"));

        Driver.Until("+70", seconds: 5);

        Assert.False(Driver.Sees("VictoryBanner"));
    }

    [Fact]
    public void The_spinner_takes_in_the_coins_that_were_still_lying_about()
    {
        Join(coins: 0);
        Game.Play(LevelType.Default);
        // Lies on the field when the level ends, without the cannon having touched it.
        Game.Get<DropManager>().CreateCoinDrop(new(3, 6, 0), 50);
        Game.Get<LevelManager>().CompleteLevel();
        Driver.Until("NO_THANKS", seconds: 10);
        Driver.Wait(2);
        long collected = Game.Balance();

        Driver.Tap("NO_THANKS");
        Driver.Wait(0.1f);

        // The drop itself brings 50 before the choice, and declining to multiply pays another 50
        // for the same loot.
        Assert.Equal((50, 50), (collected, Game.Balance() - collected));
    }

    [Theory, InlineData(false), InlineData(true)]
    public void Closing_the_game_on_the_spinner_or_during_its_video_pays_the_plain_loot(bool isVideoRunning)
    {
        Join(coins: 0);
        Game.Play(LevelType.Default);
        Game.Get<DropManager>().CreateCoinDrop(new(3, 6, 0), 50);
        Game.Get<LevelManager>().CompleteLevel();
        Driver.Until("NO_THANKS", seconds: 10);
        Driver.Wait(2);
        if (isVideoRunning)
            Driver.Tap("MULTIPLY");

        Restart();

        // The same 100 as after declining the spinner. A video that was only started doesn't
        // multiply anything.
        Assert.Equal(100, Game.Balance());
    }

    [Fact]
    public void A_lost_levels_coins_leave_the_best_score_in_sight()
    {
        Join(coins: 0);
        Game.Play(LevelType.Default);
        Game.Get<LevelResourceManager>().AddPiggyCoins(70);
        Game.Lose().GoOn();

        Driver.Until("+70", seconds: 10);
        // Compares the places on the screen, as both texts can be visible and still cover each
        // other.
        Assert.False(Driver.Expect("+70").Box.ScreenRect.Overlaps(Driver.Expect("LevelTitleView").Box.ScreenRect));
    }

    [Fact]
    public void The_widget_takes_in_a_levels_coins_leads_to_the_race_and_leaves_for_a_level()
    {
        Join(coins: 300);
        Game.Get<LevelResourceManager>().AddPiggyCoins(300);
        Ui.OpenSync<PiggyRaceEventWidgetNew>();
        Driver.Expect("+300");
        Driver.Gone("+300");
        Driver.Tap("PiggyRaceOpenButton");
        Driver.Expect("PiggyRacePopupNew");

        ClosePopups();
        Game.Play(LevelType.Default);
        Assert.False(Ui.IsVisible<PiggyRaceEventWidgetNew>());
    }

    [Fact]
    public void Where_all_racers_crowd_one_spot_the_player_and_the_leader_are_seen_and_the_others_counted()
    {
        Begin(level: 51);
        // The list is copied onto a canvas of its own, so its layout is tested without opening the
        // popup around it.
        var list = Views.TemplateOf<PiggyRaceTierMembersListView>().Copy(new SceneObject("Wall").Add<Canvas>().Transform);
        list.SetLeaderboard(SampleTables.Of(rows: 50, playerIndex: 11).ToPiggyTable(_ => 1000, (_, _) => false));
        list.ShowCurrentState();

        // Of 50 racers on one spot, two are drawn and the other 48 are given as a number.
        Assert.Equal(2, list.Object.All<PiggyRaceMemberView>().Count());
        Assert.Contains(list.Object.All<Text>(), text => text.Shown == "+48");
    }

    [Fact]
    public void A_level_that_began_while_racers_were_found_pays_coins()
    {
        Begin(level: 51);
        Race.TryJoinEvent(PiggyRaceCategory.LOCAL);
        Driver.Step(10);
        Game.Play(LevelType.Default);
        Assert.Equal(PiggyRaceEventState.MatchMaking, Race.State);

        // Waits out what is left of the search for racers with the level still running. The race
        // must begin without ending the level.
        Driver.Wait((float)Race.CurrentTimer.Timer.TotalSeconds + 2);
        Driver.Step(10);
        Assert.Equal((GameState.Playing, PiggyRaceEventState.PlayerInEvent), (Game.State, Race.State));
    }

    /// <summary>
    /// Starts at level 51 and ends with the player in a casual race. The states on the way are
    /// checked, so a failed start shows up here and not as a puzzling result in the test.
    /// </summary>
    void Join(int coins)
    {
        Begin(level: 51);
        Race.TryJoinEvent(PiggyRaceCategory.LOCAL);
        Driver.Step(10);
        Assert.Equal(PiggyRaceEventState.MatchMaking, Race.State);
        // One second beyond the timer, so that the search for racers is surely over.
        Sleep(Race.CurrentTimer.Timer + TimeSpan.FromSeconds(1));
        Assert.Equal(PiggyRaceEventState.PlayerInEvent, Race.State);
        Game.Give(coins, InventoryType.PiggyCoin);
    }

    /// <summary>
    /// The sync goes over real HTTP, so the driver steps on until its reply has been handled. A
    /// fault or a falsified reply has to be set up before this call.
    /// </summary>
    void Ask()
    {
        Race.ForceSyncBackend();
        Driver.Step(10);
    }

    /// <summary>
    /// Returns a list that collects warnings from now on. A server's refusal is logged as an error, a failed connection only as a warning.
    /// </summary>
    static List<string> WarningsOfFailedCalls()
    {
        List<string> warnings = [];
        App.Logged += line =>
        {
            // Other warnings are left out, since they would upset the counts that tests compare.
            if (line.Level == LogLevel.Warning && line.Text.StartsWith("Generic error in operation", StringComparison.Ordinal))
                warnings.Add(line.Text);
        };
        return warnings;
    }
}
