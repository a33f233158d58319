/*
 * Runs the map event as a player meets it, from invitation and joining through marches, battles,
 * mines and energy to the final prize, inside a running game. A typical test joins, sets up State
 * directly (castle level, outpost owners, prices), acts through the Driver or a manager, then
 * checks State and the inventory. Many tests restart or reopen the game in between, with a crash
 * or a moved clock, to see what the save keeps. Values for comparison have to be read before that
 * step. Start and HoursLeft at the end serve the clock tests, which compare the time left on the
 * event before and after the jumps.
 */
using System.Globalization;
using System.Text.RegularExpressions;
using Tumbrix.Autoplay;
using Tumbrix.Desktop.Local;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.Chests.Screens;
using Tumbrix.Meta.MapEvent;
using Tumbrix.Meta.MapEvent.Presenting;
using Tumbrix.Meta.MapEvent.Screens;
using Tumbrix.Meta.MapEvent.Screens.Refills;
using Tumbrix.Meta.MapEvent.Screens.Standings;
using Tumbrix.Meta.MapEvent.Simulation;
using Tumbrix.Meta.Reminders;
using Tumbrix.Meta.Store.Screens;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.LevelFlow.Start;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Game.Tests.MapEvent;

public sealed class LocalMapTests : MapTest
{
    [Fact]
    public void The_launch_invites_the_player_and_joining_explains_the_map()
    {
        Game.Chooser.IsInvited = true;
        Game.Restart();
        Driver.Tap("MAP_JOIN");

        Driver.Until(Ui.IsShown<MapTutorialPopup>, seconds: 3);
        Assert.True(Event.IsMapOpened);
        Assert.Equal(State.Config.FullEnergy, Energy);
    }

    [Fact]
    public void The_next_level_starts_after_a_win_and_a_look_at_the_map()
    {
        Game.Restart();
        Join();
        Event.CloseMap();
        Game.Play(LevelType.Default).PlayOut(Skill.Sure);
        Game.Get<DiContainer>().Make<VictoryMenu>().CompleteFinished();
        // Opening and closing the map here must leave the game in LevelComplete, or the start
        // button tapped below would not begin the next level from the victory state.
        Event.OpenMap();
        Event.CloseMap();
        Assert.Equal(GameState.LevelComplete, Game.State);

        Ui.GetScreen<StartButtonPanel>()!.StartButton.Tap();

        Assert.NotEqual(GameState.LevelComplete, Game.State);
    }

    [Fact]
    public void The_tab_leads_to_the_invitation()
    {
        Game.Restart();
        Until(EventState.CanJoin);
        Driver.Tap("MapTab");

        Driver.Until(Ui.IsShown<MapEventLaunchScreen>, seconds: 3);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_march_and_its_price_outlive_the_game(bool crash)
    {
        Join();
        RaiseCastle(40);
        var outpost = Map.MapView.Outposts.Values.First(view => view.IsPinVisible).Id;
        GoFor(Map.MapView.Outposts[outpost]);

        Reopen(crash);
        Assert.Equal(State.Config.FullEnergy - State.Config.OutpostMarchEnergyPrice, Energy);
        // Assert.Single fails both when the march is lost and when it is sent twice, and the
        // energy check above likewise catches a price that is refunded or charged again.
        Assert.Equal(outpost, Assert.Single(State.LocalPlayerSlotMarches).DestinationNodeId);
    }

    [Fact]
    public void A_march_that_is_hurried_as_it_leaves_arrives_and_is_paid_once()
    {
        Join();
        RaiseCastle(40);
        Give(InventoryType.Diamond, 1000);
        var outpost = Map.MapView.Outposts.Values.First(view => view.IsPinVisible).Id;
        State.TryAddMarch(NodeType.Outpost, outpost);
        // Read before the first purchase, since the final check expects exactly one such cost to
        // be gone.
        var cost = State.GetMarchSpeedUpCost(State.LocalPlayerSlotMarches[0]);

        Game.Get<MapPurchases>().TrySpeedUp(State.LocalPlayerSlotMarches[0]);
        // No frame passes between the two calls, so the second asks for a march that has just been
        // hurried. Charging it too would leave 1000 - 2 * cost.
        Game.Get<MapPurchases>().TrySpeedUp(State.LocalPlayerSlotMarches[0]);
        Driver.Until(() => State.IsLocalPlayerOutpost(outpost), seconds: 5);
        Assert.Equal(1000 - cost, Has(InventoryType.Diamond));
    }

    [Fact]
    public void A_mine_tells_when_it_pays_also_while_a_rival_marches_on_it()
    {
        Join();
        var mine = State.Outposts.Values.First(outpost => outpost.Type == OutpostType.DiamondMine);
        mine.OwnerId = State.LocalPlayer!.Id;
        // Capturing the mine now starts its cooldown at the present simulation time, so there is a
        // wait for the timer to show while the rival's march is under way.
        mine.LastCaptureTimestamp = State.Time.ToUnixTimestamp();
        State.AddMarch(State.BotPlayers[0].Id, new(NodeType.Outpost, mine.Id), State.Time);
        State.Update(validate: false, raiseEvents: true);
        Driver.Wait(3);

        Assert.True(Map.MapView.Outposts[mine.Id].IsTimerVisible);
    }

    [Fact]
    public void A_mine_without_a_cooldown_pays_at_once_and_the_event_goes_on()
    {
        Join();
        State.Config.DiamondOutpostsSetup.RespawnCooldownHours = 0;
        var mine = State.Outposts.Values.First(outpost => outpost.Type == OutpostType.DiamondMine);
        mine.OwnerId = State.LocalPlayer!.Id;
        Driver.Wait(3);

        Assert.True(State.CanClaimSpecialOutpost(mine.Id));
    }

    /// <summary>
    /// "lands" lets the flight finish undisturbed, "map closes" closes the map under it, "window
    /// closes" reopens the game in the orderly way, and "crash" reopens it as after a crash. All
    /// four have to end with the same balance.
    /// </summary>
    [Theory]
    [InlineData("lands")]
    [InlineData("map closes")]
    [InlineData("window closes")]
    [InlineData("crash")]
    public void A_mine_pays_once_however_the_flight_ends(string end)
    {
        Join();
        var mine = State.Outposts.Values.First(outpost => outpost.Type == OutpostType.DiamondMine);
        mine.OwnerId = State.LocalPlayer!.Id;
        // Zero is the start of Unix time, so the cooldown ran out long ago and the click can claim
        // at once.
        mine.LastCaptureTimestamp = 0;
        Map.OnNodeViewClicked(Map.MapView.Outposts[mine.Id]);
        Driver.Step(5);
        // After five frames the reward is still in flight and not yet in the inventory, which
        // makes this the moment at which an interruption could lose it or pay it twice.
        Assert.Equal(0, Has(InventoryType.Diamond));

        if (end == "map closes")
            Event.CloseMap();
        else if (end != "lands")
            Reopen(crash: end == "crash");
        Driver.Wait(3);
        Assert.Equal(State.Config.DiamondOutpostsSetup.RewardAmount, Has(InventoryType.Diamond));
        Assert.False(State.CanClaimSpecialOutpost(mine.Id));
    }

    [Fact]
    public void A_crash_in_a_battle_costs_its_energy_and_its_camp_and_leaves_the_campaign_alone()
    {
        Join();
        var camps = State.BattleMissions.Count;
        // The campaign level is noted before the battle, because a battle on the map also enters
        // the Playing state and must not count as a campaign level.
        var level = Game.Record<LevelData>().Level;
        GoFor(Map.MapView.Battles.Items.Values.First());
        Game.Until(GameState.Playing);

        Reopen(crash: true);
        Assert.Equal(State.Config.FullEnergy - State.Config.BattleMarchEnergyPrice, Energy);
        Assert.Equal(camps - 1, State.BattleMissions.Count);
        Assert.Equal(level, Game.Record<LevelData>().Level);
    }

    [Fact]
    public void No_invitation_of_the_menu_comes_up_over_the_map_after_a_battle()
    {
        Join();
        // Makes this popup want to appear whenever the menu is entered, so its absence later is
        // due to the map being open. Without a popup of that id, Find returns null and the test
        // stops here.
        Array
            .Find(Game.Get<RemoteConfigsManager>().PopupManagementConfig.Popups, popup => popup.Id == "TOURNAMENT_INTRO")!
            .ShowOnMenuEnter = true;
        GoFor(Map.MapView.Battles.Items.Values.First());
        Game.Until(GameState.Playing);

        Game.Get<GameStateManager>().ChangeGameState(GameState.LevelComplete);
        Driver.Until("CONTINUE");
        Driver.Tap("CONTINUE");
        Driver.Wait(2);

        Assert.True(Event.IsMapOpened);
        Assert.False(Driver.Sees("TournamentIntro"));
    }

    [Fact]
    public void After_a_battle_in_which_the_connection_was_lost_the_menu_comes_back_and_not_a_map_that_stands_still()
    {
        Game.Restart();
        Join();
        GoFor(Map.MapView.Battles.Items.Values.First());
        Game.Until(GameState.Playing);

        // Requests that were sent from the map have failed only now.
        Line.Answers = Game.Get<MapEventStatus>().HasConnection = false;
        // Both the line and the status the game has already noted are offline by now, so losing
        // the battle must lead to the menu. The tap on StartButton then proves that the menu
        // responds, as a new level reaches Playing.
        Game.Lose().GoOn();
        Assert.False(Event.IsMapOpened);
        Driver.Tap("StartButton");
        Game.Until(GameState.Playing);
    }

    [Fact]
    public void A_battle_with_nothing_to_spawn_leads_back_to_the_map()
    {
        Join();
        // An empty preset list leaves the battle without anything to spawn. The test expects both
        // a reported error and a return to the map within ten seconds, not a stuck battle.
        Game.Get<RemoteConfigsManager>().LevelsPresetsConfig.LevelParams = [];
        GoFor(Map.MapView.Battles.Items.Values.First());

        Driver.Until(() => Event.IsMapOpened, seconds: 10);
        Assert.Contains(Game.TakeErrors(), error => error.Contains("nothing to spawn", StringComparison.Ordinal));
    }

    [Fact]
    public void Without_energy_nothing_is_sent_and_the_refills_are_counted()
    {
        Join();
        // Takes away more than the player has. The balance after one refill equals EnergyPerRefill
        // exactly, so the withdrawal has to stop at zero and not leave a debt.
        Give(InventoryType.MapEnergy, -100);
        GoFor(Map.MapView.Battles.Items.Values.First());
        Driver.Tap("MapEnergyClaimButton/Button");
        Driver.Wait(0.1f);

        // The game still waits on the map, so the march refused for lack of energy is not sent by
        // itself once the refill arrives.
        Assert.Equal(GameState.Waiting, Game.State);
        Assert.Equal(State.Config.EnergyPerRefill, Energy);
        Assert.Equal(State.Config.EnergyFreeRefillCount - 1, Game.Get<MapEnergyManager>().FreeClaimCount);
    }

    [Fact]
    public void A_refill_promises_what_it_brings()
    {
        Join();
        Game.Get<MapEnergyManager>().SpendEnergy(NodeType.Outpost, 4, ItemPlacement.map_event_outpost_march);
        Give(InventoryType.Diamond, 1000);
        Ui.OpenSync<MapEnergyRefillPopup>();
        // Four units are missing, so the popup offers +4 and not a whole refill. Once the energy
        // is full, the same popup shows EnergyPerRefill again.
        Driver.Expect("+4");
        Driver.Tap("MAP_REFILL");
        Driver.Wait(2);

        Assert.Equal(State.Config.FullEnergy, Energy);
        Driver.Expect($"+{State.Config.EnergyPerRefill}");
    }

    [Fact]
    public void The_first_extra_slot_is_a_gift_and_the_second_leads_to_the_shop()
    {
        Join();
        Driver.Tap("Slot2/Button");
        Driver.Tap("FreeButton");
        Driver.Tap("Slot3/Button");
        Driver.Wait(0.5f);
        Assert.Contains(Ui.GetScreen<MapExtraMarchPopup>()!.Object.All<Text>(), text => text.Shown == "400");
        Driver.Tap("BuyForDiamondsButton");

        Driver.Until(Ui.IsShown<ShopInGamePopup>, seconds: 3);
        // The gift raised the count to 2. It stays there because the third slot costs 400
        // diamonds, which the player lacks, so the purchase ends in the shop.
        Assert.Equal(2, State.LocalPlayer!.MarchSlotCount);
    }

    [Fact]
    public void When_a_clock_that_was_days_ahead_is_put_right_the_event_and_its_marches_go_on()
    {
        Game.Restart(after: TimeSpan.FromDays(8));
        Join();
        RaiseCastle(40);
        var outpost = Map.MapView.Outposts.Values.First(view => view.IsPinVisible).Id;
        GoFor(Map.MapView.Outposts[outpost]);
        // The start hour identifies the event. Together with the hours left, it shows after the
        // correction that the same event goes on and no new one has begun.
        var name = Game.Get<MapEventStatus>().StartHour;
        var hoursLeft = HoursLeft();

        Reopen(after: -TimeSpan.FromDays(8));
        Assert.Equal(hoursLeft, HoursLeft(), tolerance: 0.1);
        Assert.Equal(name, Game.Get<MapEventStatus>().StartHour);
        // The wrong clock was eight days ahead. None of the map's saved times may still come from that clock.
        var aWeekAhead = Clock.Utc.AddDays(7).ToUnixTimestamp();
        // Finds ten-digit numbers that directly follow a key ending in Time or Timestamp. An unset
        // time of 0 has too few digits and is passed over.
        var times = Regex.Matches(SaveJson.Write(Game.Record<MapEventSimulationData>()), @"(?<=Time(stamp)?"":)\d{10}");
        Assert.All(times, time => Assert.InRange(long.Parse(time.Value, CultureInfo.InvariantCulture), 1, (long)aWeekAhead));

        Reopen(after: TimeSpan.FromHours(12));
        Assert.True(State.LocalPlayerMarchesAll.TrueForAll(march => march.IsOver));
        Assert.Equal(hoursLeft - 12, HoursLeft(), tolerance: 0.1);
    }

    [Fact]
    public void A_start_shortly_before_the_event_tells_when_it_begins()
    {
        // Moves the clock to 23:30 of the current day. At 10:00 the offset is 13.5 hours, and
        // after 23:30 it is negative.
        Game.Restart(after: Clock.Utc.Date.AddHours(23.5) - Clock.Utc);
        Driver.Wait(8);

        Game.Restart();
        Driver.Until(() => Says("The event starts in "), seconds: 10);
        // The start at 23:30 and the wait of eight seconds leave a little under 30 minutes until
        // midnight, which the countdown rounds down to 29m.
        Assert.True(Says("The event starts in 29m"));

        static bool Says(string words) => Scene.All<Text>().Any(text => text.Shown.StartsWith(words, StringComparison.Ordinal));
    }

    /// <summary>
    /// The jumps of each row add up to 0 days, for example -2 - 2 + 4 - 3 + 3, so the clock ends
    /// where it began and the event must have as many hours left as before. The tolerance of 0.1
    /// hours is six minutes, enough for the waits after each restart.
    /// </summary>
    [Theory]
    [InlineData(-2, 2)]
    [InlineData(-7000, 7000)]
    [InlineData(-7000, 6998, 2)]
    [InlineData(-2, -2, 4, -3, 3)]
    public void A_clock_that_was_behind_for_a_while_costs_the_event_no_time(params int[] jumps)
    {
        Join();
        Game.Restart(after: TimeSpan.FromHours(20));
        Until(EventState.PlayerInEvent);
        var hoursLeft = HoursLeft();

        Start(jumps);
        Assert.Equal(EventState.PlayerInEvent, Game.Get<MapEventStatus>().State);
        Assert.Equal(hoursLeft, HoursLeft(), tolerance: 0.1);
    }

    /// <summary>
    /// The first row ends six days after joining. The second ends 359 days before it, though the
    /// clock has gone forward by 2 + 2 + 2 days since the fall, so comparing the clock with the
    /// first finish time alone could not end the event.
    /// </summary>
    [Theory]
    [InlineData(-2, 8)]
    [InlineData(-365, 2, 2, 2)]
    public void An_event_ends_in_time_though_a_clock_was_wrong_before(params int[] jumps)
    {
        Join();
        Start(jumps);
        Assert.Equal(EventState.Finished, Game.Get<MapEventStatus>().State);
    }

    [Fact]
    public void A_clock_that_goes_back_takes_no_energy_and_moves_nothing()
    {
        Join();
        Game.Get<MapEnergyManager>().SpendEnergy(NodeType.Battle, 40, ItemPlacement.map_event_battle_mission);
        Driver.Wait(2.5f);
        State.Update(validate: false, raiseEvents: true);
        // Taken after an explicit update, so it is the latest time the simulation has reached
        // before the clock falls back.
        var time = State.Time;

        Reopen(after: TimeSpan.FromHours(-3));
        Game.Get<MapEnergyManager>().SpendEnergy(NodeType.Battle, 10, ItemPlacement.map_event_battle_mission);
        Driver.Wait(2.5f);
        // The two expenses of 40 and 10 are all that is missing: the backward jump neither takes
        // energy nor grants any. The next check shows that the simulation's time stands still
        // meanwhile, although 2.5 seconds pass.
        Assert.Equal(State.Config.FullEnergy - 50, Energy);
        Assert.Equal(time, State.Time, TimeSpan.FromMilliseconds(1));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void After_a_week_the_prize_is_paid_once_and_the_next_event_opens(bool wins)
    {
        Join();
        // The filter ignores the outpost and passes all of them or none, so the losing row leaves
        // the owners as they are.
        foreach (var outpost in State.Outposts.Values.Where(_ => wins))
            outpost.OwnerId = State.LocalPlayer!.Id;
        Game.Restart(after: TimeSpan.FromDays(7));
        Until(EventState.Finished);
        Driver.Until(Ui.IsShown<MapEventFinishScreen>, seconds: 5);
        var prize = Event.PlayerRewards!.ToSuperNumber().Resources;
        // Balances are noted in the order of prize.Keys, and the last check pairs them up by
        // position. They must be read before the claim.
        var before = prize.Keys.Select(Has).ToList();

        Driver.Tap("MapEventFinishScreen/ClaimButton");
        if (wins)
            Driver.Until(Ui.IsShown<OpenChestPopupNoHud>, seconds: 3);
        // The crash comes right after the claim, so the prize has to be saved by then, and the
        // next start must not pay it again. A chest is awaited just for the winner.
        Game.Restart(crash: true);
        Until(EventState.CanJoin);
        Assert.Equal(prize.Values.Select(amount => (int)amount), prize.Keys.Select(Has).Zip(before, (now, then) => now - then));
    }

    [Fact]
    public void The_open_standings_count_an_outpost_that_is_taken_meanwhile()
    {
        Join();
        Driver.Tap("Standing");
        Driver.Wait(0.5f);
        // The owner changes while the standings are already open, so the share checked below can
        // appear there only if the popup refreshes itself.
        State.Outposts.Values.First().OwnerId = State.LocalPlayer!.Id;
        State.Update(validate: false, raiseEvents: true);

        var share = Event.CurrentLeaderboard.PlayerMember!.Progress;
        Assert.Contains(Ui.GetScreen<MapLeaderboardPopup>()!.Object.All<Text>(), text => text.Shown == share);
    }

    [Fact]
    public void Energy_for_an_event_that_has_ended_is_no_longer_sold()
    {
        Join();
        Ui.OpenSync<MapEnergyRefillPopup>();
        // The clock passes the finish while the refill popup is open, without a restart, so the
        // running game itself has to notice the end and close the offer.
        Clock.Sleep(Event.GetEventFinishTime() - Clock.Utc);
        Until(EventState.Finished);

        Driver.Tap("MapEventFinishScreen/ClaimButton");
        Until(EventState.CanJoin);
        Assert.False(Ui.IsVisible<MapEnergyRefillPopup>());
    }

    /// <summary>
    /// The player returns two hours after sending the army, past the end in both rows. With 50
    /// minutes left the march to the nearest outpost arrives in time and counts; with one minute
    /// left it does not.
    /// </summary>
    [Theory]
    [InlineData(50, true)]
    [InlineData(1, false)]
    public void Only_an_army_that_arrives_before_the_event_ends_takes_its_outpost_though_the_player_comes_back_later(
        int minutesLeft,
        bool arrives
    )
    {
        Join();
        RaiseCastle(40);
        Reopen(after: Event.GetEventFinishTime() - Clock.Utc - TimeSpan.FromMinutes(minutesLeft));
        var nearest = Map
            .MapView.Outposts.Values.Where(view => view.IsPinVisible)
            .MinBy(view => State.CalcMarchDuration(State.LocalPlayer!.Id, view.Node))!;
        GoFor(nearest);

        Game.Restart(after: TimeSpan.FromHours(2));
        Until(EventState.Finished);
        Assert.Equal(arrives, State.IsLocalPlayerOutpost(nearest.Id));
        // Once the event is finished no march remains, whether it arrived or was cut off by the
        // end.
        Assert.Empty(State.Marches);
    }

    [Fact]
    public void A_player_who_is_away_at_the_events_end_loses_no_outposts()
    {
        Join();
        // Picks an outpost that no march is heading for, since a rival already on the way could
        // take it before the end and spoil the check.
        var outpost = State.Outposts.Values.First(outpost => State.Marches.Values.All(march => march.DestinationNodeId != outpost.Id));
        outpost.OwnerId = State.LocalPlayer!.Id;
        State.Update(validate: false, raiseEvents: true);

        Game.Restart(after: Event.GetEventFinishTime() - Clock.Utc + TimeSpan.FromHours(1));
        Until(EventState.Finished);
        Assert.True(State.IsLocalPlayerOutpost(outpost.Id));
    }

    [Fact]
    public void A_lost_connection_closes_the_map_and_gives_the_camera_back_even_under_a_popup()
    {
        Game.Restart();
        Until(EventState.CanJoin);
        Driver.Wait(1);
        // The pose is read before joining, because the map takes over the same camera and must
        // return it exactly as it was.
        var camera = Camera.Main!;
        var pose = (camera.Transform.Position, camera.Transform.Rotation, camera.Size);
        Join();
        Driver.Tap("Tutorial");
        Line.Answers = false;
        Driver.Until(() => !Event.IsMapOpened, seconds: 15);

        Driver.Tap("MapTutorialPopup/Go");
        // With the map closed, a drag across the screen must no longer move the camera. This shows
        // that control was given back as well as the pose.
        Driver.Drag(new(300, 700), new(800, 500));
        Driver.Wait(1);
        Assert.Equal(pose, (camera.Transform.Position, camera.Transform.Rotation, camera.Size));
    }

    [Fact]
    public void Leaving_plans_the_attacks_of_the_night_and_they_take_place()
    {
        Join();
        var held = State.Outposts.Values.Take(3).Select(outpost => outpost.Id).ToList();
        held.ForEach(id => State.Outposts[id].OwnerId = State.LocalPlayer!.Id);
        Game.Get<LocalNotificationManager>().AskForPermissionOnce();
        // Reports the game as paused, which is when the coming attacks are worked out and their
        // reminders scheduled. Permission is asked for first.
        Game.Signal<ApplicationPauseStatusChangedSignal>().Dispatch(true);
        var reminders = ((LocalNotifications)TamsekKelto.Session.Platform.Notifications).Scheduled;
        Assert.Contains(reminders, reminder => reminder.Title == Localization.GetTranslation("MESSAGE_TITLE_MAP_BOT_ATTACK_SUCCEED"));

        Reopen(after: TimeSpan.FromHours(12));

        // Three outposts were held, so at most two left means that at least one of the announced
        // attacks really took place.
        Assert.InRange(held.Count(State.IsLocalPlayerOutpost), 0, 2);
    }

    [Fact]
    public void A_mine_that_will_be_lost_before_it_can_be_emptied_is_not_announced()
    {
        Join();
        // The mine has just been captured, so its cooldown has only begun and the attack comes
        // before it can pay.
        var mine = State.Outposts.Values.First(outpost => outpost.Type == OutpostType.DiamondMine);
        (mine.OwnerId, mine.LastCaptureTimestamp) = (State.LocalPlayer!.Id, State.Time.ToUnixTimestamp());
        State.BotConfig.ScheduledWaves = State.BotConfig.ScheduledWaves[..1];
        Game.Get<LocalNotificationManager>().AskForPermissionOnce();
        Game.Signal<ApplicationPauseStatusChangedSignal>().Dispatch(true);

        var reminders = ((LocalNotifications)TamsekKelto.Session.Platform.Notifications).Scheduled.Select(reminder => reminder.IntentData);
        // This check shows that reminders were planned at all; without it, the missing mine
        // reminder below would prove nothing.
        Assert.Contains("MESSAGE_MAP_BOT_ATTACK_SUCCEED", reminders);
        Assert.DoesNotContain("MESSAGE_MAP_DIAMOND_MINE_CLAIM", reminders);
    }

    [Fact]
    public void A_restore_from_the_cloud_brings_the_castle_back()
    {
        var accounts = Game.Get<ServerManager>().NakamaServerManager!.AccountManager;
        Join();
        RaiseCastle(12);
        Finish(accounts.LogIn(ELoginType.Google, KeepOther));
        Finish(accounts.LogOut());
        Assert.False(Event.IsMapOpened);
        // After logging out no player is left on the device, so the castle of level 12 seen at the
        // end must come from the account.
        Assert.Null(State.LocalPlayer);

        Finish(accounts.LogIn(ELoginType.Google, KeepOther));
        Until(EventState.PlayerInEvent);
        Assert.Equal(12, State.LocalPlayer!.Level);

        void Finish(Task call)
        {
            // The login needs the game to keep running, so the driver steps it until the task
            // completes, then gives it three more seconds to apply the result.
            Driver.Until(() => call.IsCompleted, seconds: 5);
            Driver.Wait(3);
        }

        static Task<AccountMergeOption> KeepOther(OtherAccount _) => Task.FromResult(AccountMergeOption.KeepOther);
    }

    /// <summary>For each number, moves the clock by that many days and restarts the game.</summary>
    void Start(int[] jumps)
    {
        foreach (var days in jumps)
        {
            Game.Restart(after: TimeSpan.FromDays(days));
            // Lets the game run for a while under each clock, so that every jump is noticed by
            // itself and not merged with the next.
            Driver.Wait(5);
        }
    }

    double HoursLeft() => (Event.GetEventFinishTime() - Clock.Utc).TotalHours;
}
