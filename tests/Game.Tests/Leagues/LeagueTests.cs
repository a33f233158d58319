/*
 * Plays league promotions in the running game and checks that cups, table and chests survive bad
 * replies, lost connections, crashes and early closing. A test calls Begin to start from a save at
 * some level, then Earn to add cups and sync with the backend. It disturbs the flow through the
 * tools inherited from EventTest, and usually lets ShowWhatIsDue carry the remaining popups to
 * their end. The wallet's shards then tell which chests were paid and how often.
 */
using Newtonsoft.Json.Linq;
using Tumbrix.Autoplay;
using Tumbrix.Game.Tests.Backend;
using Tumbrix.Game.Tests.Wallet;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.Chests;
using Tumbrix.Meta.Idle.Screens;
using Tumbrix.Meta.Leaderboards;
using Tumbrix.Meta.Leagues;
using Tumbrix.Meta.Leagues.Screens;
using Tumbrix.Meta.Rewards;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Queueing;

namespace Tumbrix.Game.Tests.Leagues;

/// <summary>
/// These tests use real HTTP. At level 17, the player is two cups short of a promotion, which pays a chest with ten shards.
/// </summary>
public sealed class LeagueTests : EventTest
{
    /// <summary>
    /// HoldNext and Falsify compare this with the end of the request path, so it must have no
    /// version prefix.
    /// </summary>
    const string Scores = "champions_league/scores";
    const int ChestShards = 10;

    public LeagueTests()
    {
        IsOverHttp = true;
        Game.IsShownClimbs = true;
    }

    /// <summary>
    /// Suffer acts out these values and has no default branch, so a new value without a case there
    /// would pass as a promotion without trouble.
    /// </summary>
    public enum Mishap
    {
        TableClosedEarly,
        TapsWithoutEnd,
        CrashInTheClimb,
        CrashInTheCeremony,
        CrashWithTheChestShut,
        ReplyLost,
        LineCut,
    }

    LeaderboardTable Table => League.CurrentLeaderboardTable!;
    /// <summary>
    /// The chest for leaving the first league pays this kind of shard. The next league's chest pays
    /// ShardWeaponSaw, so the two can be told apart.
    /// </summary>
    long Shards => Game.Balance(InventoryType.ShardAbilityBarrier);

    [Theory]
    [InlineData(Mishap.TableClosedEarly)]
    [InlineData(Mishap.TapsWithoutEnd)]
    [InlineData(Mishap.CrashInTheClimb)]
    [InlineData(Mishap.CrashInTheCeremony)]
    [InlineData(Mishap.CrashWithTheChestShut)]
    [InlineData(Mishap.ReplyLost)]
    [InlineData(Mishap.LineCut)]
    public void A_promotion_pays_its_chest_once(Mishap mishap)
    {
        Begin(level: 17);
        Earn(3);
        // The cups are saved before the trouble starts, so a restart after a crash still finds a
        // promotion that is due.
        Game.Get<PlayerDataManager>().HardSaveAllData();
        League.ShowLeaguePopup(() => { }, refreshLeagues: true);
        Driver.Wait(0.6f);
        Suffer(mishap);

        // The first round pays what the mishap has left unpaid. The second would reveal a chest
        // that is still counted as due after it was paid.
        ShowWhatIsDue();
        ShowWhatIsDue();

        Assert.Equal(1, League.CurrentLeagueIndex);
        Assert.Equal(ChestShards, Shards);
    }

    [Fact]
    public void A_promotion_that_is_confirmed_late_is_celebrated_after_the_level_not_in_it()
    {
        Begin(level: 17);
        Earn(3);
        // The confirmation stays unanswered while the popup closes and a level starts. Until
        // Deliver, time passes through Run, because the driver must not step while an answer is
        // held.
        HoldNext("champions_league/ack");
        League.ShowLeaguePopup(() => { }, refreshLeagues: true);
        Run(0.6f);
        Ui.Close<LeaguePopup>();
        Run(3);
        Levels.GenerateLevel();
        Enter(GameState.StartPlay);
        Run(3);
        Deliver();
        Run(1);
        // The late answer may move the league on during play, but the ceremony has to wait for the
        // menu.
        Assert.Equal((GameState.Playing, 1), (Game.State, League.CurrentLeagueIndex));
        Assert.False(Ui.IsVisible<LeagueRankUpPopup>());

        Enter(GameState.Waiting);
        ShowWhatIsDue();
        Assert.Equal(ChestShards, Shards);
    }

    [Fact]
    public void The_next_popup_of_the_menu_waits_for_a_promotion_whose_table_was_closed_early()
    {
        Begin(level: 17);
        Earn(3);
        League.ShowLeaguePopup(() => { }, refreshLeagues: true);
        Driver.Wait(0.6f);
        // The queue asks for this flag as it goes, so from here the idle reward could open as soon
        // as the league popup is gone. The promotion must get in first.
        HoldsPopups = false;
        Game.Get<PopupQueueManager>().TryAddPopupToNextQueue<IdleRewardPopup>();
        Ui.Close<LeaguePopup>();
        Driver.Wait(2);
        Assert.Equal((true, false), (Ui.IsVisible<LeagueRankUpPopup>(), Ui.IsVisible<IdleRewardPopup>()));

        // The second popup is the promotion's chest.
        ClosePopups();
        ClosePopups();
        Driver.Until(() => Ui.IsVisible<IdleRewardPopup>(), seconds: 3);
    }

    [Fact]
    public void The_chest_on_show_is_rolled_once_for_each_league()
    {
        Begin(level: 17);
        var rewards = Game.Get<RewardManager>();
        var chest = rewards.GetLeagueChestReward(recalculate: false);
        Game.Get<LeaguePopupsController>().OpenMenuPopup(shardMode: false);
        Driver.Tap("LeagueChestTeasingRewards");
        Driver.Expect("RewardsTeasingNestedPopup");
        // Same compares the instance, so even a second roll with equal contents would fail.
        Assert.Same(chest, rewards.GetLeagueChestReward(recalculate: false));

        // After a merge with another device's save, the records may look like this.
        Game.Record<ChampionLeagueData>().Leaderboard.LeagueIndex = 1;
        Game.Record<FreeChestData>().LastLeagueChestIndex = 1;

        // Both indexes agree here, so comparing them doesn't reveal that the chest rolled above
        // belongs to the league before.
        Assert.Equal([InventoryType.ShardWeaponSaw], rewards.GetLeagueChestReward(recalculate: false).Resources.Keys);
    }

    [Fact]
    public void A_reply_that_the_promotion_has_overtaken_does_not_bring_the_old_league_back()
    {
        Begin(level: 17);
        Earn(3);
        // The order matters: the scores are requested in the old league and held, the promotion is
        // confirmed, and only then does the outdated answer arrive.
        HoldNext(Scores);
        League.SyncServer();
        League.ConfirmLeagueUp();
        Run(0.3f);
        Deliver();

        Assert.Equal(1, League.CurrentLeagueIndex);
        Assert.False(League.PlayerRankUp is { IsLeagueUp: true });
    }

    [Fact]
    public void Cups_won_without_a_line_climb_the_saved_table_and_still_earn_the_chest()
    {
        Begin(level: 2);
        int place = Table.PlayerPlace;
        IsOnline = false;
        Earn(50);
        Restart();
        // The restart proves that the climb was saved and didn't live only in memory. The upper
        // limit of one less than the old place demands a real gain.
        Assert.InRange(Table.PlayerPlace, 0, place - 1);
        Assert.Equal(Table.Members.OrderByDescending(row => row.StarsCount), Table.Members);

        MendLine();
        // The test doesn't sync here. The game has to notice by itself that the connection is
        // back.
        Driver.Until(() => League.CurrentLeagueIndex == 1, seconds: 60);
        ShowWhatIsDue();
        Assert.Equal(ChestShards, Shards);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Two_leagues_climbed_without_a_line_pay_the_chest_of_each(bool isClosedInBetween)
    {
        Begin(level: 17);
        IsOnline = false;
        // The backend hears nothing of these 55 cups until the sync after the next one, when the
        // total is enough for two promotions.
        Earn(55);
        MendLine();
        Earn(1);
        if (isClosedInBetween)
        {
            League.ShowLeaguePopup(() => { }, refreshLeagues: true);
            // The crash comes with the first chest on the screen, so neither payment may depend on
            // what was only in memory.
            Driver.Until("OpenChestPopupNoHud", seconds: 20);
            Restart(crash: true);
        }

        ShowWhatIsDue();
        ShowWhatIsDue();

        // Ten of each kind means that no chest was skipped and none was paid twice.
        Assert.Equal((ChestShards, ChestShards), (Shards, Game.Balance(InventoryType.ShardWeaponSaw)));
    }

    [Fact]
    public void A_late_reply_takes_no_cup_back_and_no_level_waits_for_it()
    {
        Begin(level: 2);
        HoldNext(Scores);
        Game.Give(1, InventoryType.Cup);
        Levels.GenerateLevel();
        Enter(GameState.StartPlay);
        Run(3);
        // The level has started although the answer is still held back.
        Assert.Equal(GameState.Playing, Game.State);

        Game.Give(1, InventoryType.Cup);
        Run(0.2f);
        Deliver();
        // The save at level 2 has three cups, and two were given since. A reply requested before
        // the second one knows of four at most, and must not lower the count.
        Assert.Equal(5, League.CurrentStarsCount);
    }

    [Fact]
    public void A_broken_or_empty_reply_leaves_the_table_as_it_was()
    {
        Begin(level: 6);
        // The text is a snapshot, which stays as it is even if the table is changed in place.
        string before = $"{Table}";
        foreach (var fault in (Fault[])[Fault.CutOff, Fault.Refused, Fault.ServerError, Fault.Garbage, Fault.EmptyObject])
        {
            server.Fail(fault);
            // Earning nothing still syncs, so a difference in the table can come only from the
            // reply.
            Earn(0);
            Assert.Equal(before, $"{Table}");
        }
        // Falsify changes successful answers only, so the last fault has to be lifted first.
        MendLine();
        // These replies are valid JSON and report success, but the first has no content, the
        // second an unknown state, and the third a string of five million characters in place of a
        // rival. Each call of Falsify replaces the change before it.
        Action<JObject>[] changes =
        [
            body => body["data"] = new JObject(),
            body => body["data"]!["state"] = "RELEGATED",
            body => body["data"]!["ahead_players"] = new JArray(new string('x', 5_000_000)),
        ];
        foreach (var change in changes)
        {
            Falsify(Scores, change);
            Earn(0);
            Assert.Equal(before, $"{Table}");
        }
    }

    [Fact]
    public void A_wild_reply_is_cut_down_to_what_the_screens_can_show()
    {
        Begin(level: 6);
        Falsify(Scores, body =>
        {
            var data = body["data"]!;
            data["ahead_players"] = new JArray(
                Enumerable
                    .Range(0, 3000)
                    .Select(i =>
                        JObject.FromObject(
                            new
                            {
                                user_id = $"u{i}",
                                display_name = $"<size=900>Bob{new string('b', 300)}",
                                avatar_id = "x",
                                points = 20,
                            }
                        )
                    )
            );
            // A null, a rival without fields, and a rival who is already in the list ahead.
            data["behind_players"] = new JArray(JValue.CreateNull(), new JObject(), data["ahead_players"]![199]!.DeepClone());
            // The only league reports no members, so the share of the player has to be worked out
            // from a total of zero. The screen must still show a percentage.
            data["users_per_level"] = new JArray(0);
            data["user_data"]!["position_in_ranking"] = -7;
            data["state"] = 9;
        });
        Earn(0);
        // Of 3,000 rivals, the table keeps so many that there are 51 rows with the player. The
        // position of -7 becomes 0.
        Assert.Equal(51, Table.Members.Count);
        Assert.Equal(0, Table.TopPlace);

        Game.Get<LeaguePopupsController>().OpenMenuPopup(shardMode: false);
        Driver.Tap("LeaguesInfoButton");
        Driver.Wait(4.5f);
        Assert.True(Driver.Sees("You are in the top 100% of all players!"));
        // The size tag is gone and the name is cut to 15 characters.
        Assert.True(Driver.Sees("Bobbbbbbbbbbbbb"));
    }

    [Fact]
    public void More_cups_than_there_can_be_are_not_believed()
    {
        Begin(level: 6);
        Earn(3);
        var cups = Game.Balance(InventoryType.Cup);
        // The game does accept a plausible higher count from the backend, such as the 30 in the
        // test of another device. This one must leave the wallet to its own count.
        Falsify(Scores, body => body["data"]!["user_data"]!["points"] = int.MaxValue);
        Earn(1);

        Assert.Equal(cups + 1, Game.Balance(InventoryType.Cup));
    }

    [Fact]
    public void Rivals_gain_cups_while_the_player_is_away_and_lose_none_when_the_clock_goes_back()
    {
        Begin(level: 9);
        var before = Cups();
        Restart(after: TimeSpan.FromDays(1));
        var later = Cups();
        // Rivals may join or leave the table, so only those present both times are compared.
        var stayers = before.Keys.Intersect(later.Keys).ToList();
        Assert.All(stayers, id => Assert.True(later[id] >= before[id]));
        Assert.Contains(stayers, id => later[id] > before[id]);
        Assert.Distinct(Table.Members.Select(row => row.Nickname));

        // With the clock set back by 400 days, the table must stay exactly the same. One day later
        // by that clock, rivals must gain again and not wait until the old date is reached.
        Restart(after: TimeSpan.FromDays(-400));
        Assert.Equal(later, Cups());
        Restart(after: TimeSpan.FromDays(1));
        Assert.NotEqual(later, Cups());

        // ToDictionary throws if two rows share an id, so this also checks that ids are unique.
        Dictionary<string, int> Cups() => Table.Members.ToDictionary(row => row.Id!, row => row.StarsCount);
    }

    [Fact]
    public void A_tap_ends_the_climb_after_a_level_at_once()
    {
        Begin(level: 6);
        Earn(9);
        bool isOver = false;
        League.ShowLeaguePopup(() => isOver = true, refreshLeagues: true);
        // The climb must still be running here, or the tap would prove nothing. 24 cups are too
        // few for a promotion, so no ceremony follows.
        Driver.Wait(0.4f);
        Assert.False(isOver);

        Driver.TapAt(Screen.Size / 2);
        Driver.Until(() => isOver, seconds: 0.5f);
        Assert.False(League.HasPendingRankUp);
    }

    [Fact]
    public void An_open_table_shows_the_climb_to_the_cups_that_another_device_has_won()
    {
        Begin(level: 6);
        Driver.Tap("LeaguesTab");
        Driver.Wait(1);
        // The save at level 6 holds 15 cups, so the reply doubles them while the table is open.
        Falsify(Scores, body => body["data"]!["user_data"]!["points"] = 30);
        League.SyncServer();

        Driver.Until("30/50", seconds: 5);
        Driver.Until(() => !League.HasPendingRankUp, seconds: 5);
    }

    [Fact]
    public void With_a_side_button_in_place_of_the_tab_a_level_is_played_and_the_table_opens()
    {
        // The configuration has to change before Begin starts the game and its menu.
        Game.With<LeaguesConfig>(config => config.IsNavBarButton = false);
        Game.IsShownClimbs = false;
        Begin(level: 2);
        Game.Play(LevelType.Default).PlayOut(Skill.Sure);
        Driver.Wait(4);
        Driver.Tap("LeagueButtonPanel");
        Driver.Expect("LeagueMenuPopup");
        // Three cups come from the save at level 2 and three from the level won.
        Assert.Equal(6, League.CurrentStarsCount);
    }

    [Fact]
    public void The_screens_that_no_flow_opens_show_the_league_and_carry_a_promotion_through()
    {
        Begin(level: 17);
        Ui.OpenSync<LeagueBarPanel>();
        Driver.Expect("LeagueMenuTabPopup");
        Ui.GetScreen<LeagueBarPanel>()!.SetBarTab("LeagueList", immediate: true, silent: false);
        Driver.Expect("184K");
        Assert.False(Driver.Sees("LeagueRankUpPopupNew/CloseButton"));
        Assert.False(Ui.IsVisible<LeagueMenuTabPopup>());

        Earn(3);
        // This popup has to lead from the climb to the chest without a tap. The test only closes
        // the popups at the end.
        Ui.OpenSync<LeaguePopupNew>(new LeaguePopupPropertiesNew());
        Driver.Until("OpenChestPopupNoHud", seconds: 12);
        ClosePopups();
        Assert.Equal(ChestShards, Shards);
    }

    /// <summary>
    /// The steps give the reply time to arrive and be applied. With zero cups this is a plain sync.
    /// It steps through the driver, so it must not be called while an answer is held.
    /// </summary>
    void Earn(int cups)
    {
        Game.Give(cups, InventoryType.Cup);
        League.SyncServer();
        Driver.Step(10);
    }

    /// <summary>
    /// Expects the league popup to be open with a promotion due. The cases may leave the promotion
    /// unfinished, and the caller then brings it to its end.
    /// </summary>
    void Suffer(Mishap mishap)
    {
        switch (mishap)
        {
            case Mishap.TableClosedEarly:
                Ui.Close<LeaguePopup>();
                Driver.Until("LeagueRankUpPopup", seconds: 3);
                Assert.True(League.IsLeaguePopupActive, "The level's other popups went on under the ceremony.");
                break;
            case Mishap.TapsWithoutEnd:
                // The taps must lead first to the chest and then, going on, to its payment.
                TapUntil(() => Driver.Sees("OpenChestPopupNoHud"), seconds: 3);
                TapUntil(() => Shards > 0, seconds: 3);
                break;
            case Mishap.CrashInTheClimb:
                Restart(crash: true);
                break;
            case Mishap.CrashInTheCeremony or Mishap.CrashWithTheChestShut:
                // Both crashes come before the payment, one during the ceremony and one with the
                // chest on the screen but not opened.
                Driver.Until(mishap == Mishap.CrashInTheCeremony ? "LeagueRankUpPopup" : "OpenChestPopupNoHud", seconds: 10);
                Restart(crash: true);
                break;
            case Mishap.ReplyLost or Mishap.LineCut:
                // In both cases the confirmation gets no usable answer, so the popup goes away and
                // nothing may be paid yet. One more cup after the repair makes the game contact
                // the backend again.
                server.Fail(mishap == Mishap.ReplyLost ? Fault.CutOff : Fault.Refused);
                Driver.Gone("LeaguePopup");
                Assert.Equal(0, Shards);
                MendLine();
                Earn(1);
                break;
        }
    }

    void TapUntil(Func<bool> isReached, float seconds)
    {
        // The assertion is what ends the loop when the goal is never reached. It relies on TapAt
        // to let time pass.
        for (double end = Time.RealNow + seconds; !isReached(); Driver.TapAt(Screen.Size / 2))
            Assert.True(Time.RealNow < end, "Taps don't hurry the promotion.");
    }

    /// <summary>Shows the league popups that are due after a level, and closes them.</summary>
    void ShowWhatIsDue()
    {
        // After some mishaps a popup is still open, and a second one must not be started over it.
        if (!Ui.IsVisible<LeaguePopup>() && !Ui.IsVisible<LeagueRankUpPopup>())
            League.ShowLeaguePopup(() => { }, refreshLeagues: true);
        // Either the ceremony appears, or the flow ends without one, as in a second round with
        // nothing left to celebrate.
        Driver.Until(() => Ui.IsVisible<LeagueRankUpPopup>() || !League.IsLeaguePopupActive, seconds: 10);
        // Closing one popup can open the next, as the chest follows the ceremony, so a single pass
        // isn't enough.
        for (int popup = 0; popup < 3; popup++)
            ClosePopups();
    }
}
