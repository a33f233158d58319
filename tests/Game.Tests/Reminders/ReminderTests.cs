/*
 * Checks which local notifications the game schedules when it goes to the background, and how the
 * desktop platform later shows them. Most tests begin a game, send the pause signal, and then look
 * up reminders in the platform's list by their message key, which is kept in the intent data.
 * Times are compared in whole minutes from the current test clock. The last test works without a
 * running game: it writes a schedule file with one notification object and reads it with another.
 */
using System.IO;
using Tumbrix.Desktop.Local;
using Tumbrix.Game.Tests.Rewards;
using Tumbrix.Meta.Chests;
using Tumbrix.Meta.Offers;
using Tumbrix.Meta.PiggyRace;
using Tumbrix.Meta.Reminders;

namespace Tumbrix.Game.Tests.Reminders;

public sealed class ReminderTests : RewardTest
{
    static IReadOnlyList<LocalNotification> Scheduled => ((LocalNotifications)TamsekKelto.Session.Platform.Notifications).Scheduled;
    LocalNotificationManager Reminders => Game.Get<LocalNotificationManager>();

    [Fact]
    public void Going_to_the_background_replaces_the_schedule_and_the_next_start_clears_it()
    {
        Begin(level: 19);
        Game.Record<FreeChestData>().ClaimedChestCount = 2;
        // Twenty seconds alone would round to 0 minutes, so the 1 expected below shows that the
        // reminder is set later than the bare gift time.
        Game.Record<FreeChestData>().NextGiftTime = Clock.Utc.AddSeconds(20).ToUnixTimestamp();

        Pause();
        // The second pause must replace the first schedule. If it added to it, each key would be
        // there twice and the lookup in MinutesTo would throw.
        Pause();

        Assert.Equal(3 * 24 * 60, MinutesTo("MESSAGE_DAY_THREE"));
        Assert.Equal(14 * 24 * 60, MinutesTo("MESSAGE_WEEK_TWO"));
        Assert.Equal(1, MinutesTo("FREE_CHEST_MESSAGE"));
        // The idle earnings are full after eight hours, and a new player begins with the earnings of one hour.
        Assert.Equal(7 * 60, MinutesTo("MESSAGE_IDLE_CLAIM"));
        // The test begins at nine in the morning, and new quests come at midnight.
        Assert.Equal(15 * 60, MinutesTo("MESSAGE_QUEST_DAILY_REFRESH"));
        // The key may stand in the intent data only. A title or text that still contains it was
        // not turned into words for the player.
        Assert.DoesNotContain(Scheduled, reminder => $"{reminder.Title}{reminder.Text}".Contains("MESSAGE", StringComparison.Ordinal));

        Restart();
        Assert.Empty(Scheduled);
    }

    [Theory]
    [InlineData(7230, 7200, 1)]
    [InlineData(7260, 7200, 2)]
    [InlineData(7200, 7230, 2)]
    [InlineData(7200, 0, 1)]
    public void One_is_dropped_when_an_earlier_request_is_due_within_the_minute_after_it(int first, int second, int sent)
    {
        Begin();

        Reminders.ScheduleNotification(TimeSpan.FromSeconds(first), "GO", LocalNotificationManager.DEFAULT_TITLE);
        Reminders.ScheduleNotification(TimeSpan.FromSeconds(second), "GO", LocalNotificationManager.DEFAULT_TITLE);

        Assert.Equal(sent, Scheduled.Count(reminder => reminder.IntentData == "GO"));
    }

    [Fact]
    public void A_racer_hears_of_the_last_lap_and_the_finish()
    {
        Begin(level: 50);
        var race = Game.Get<ServerPiggyRaceManager>();
        // The race can be joined only once it runs without the player, and the reminders depend on
        // having joined, so both states are awaited before the pause.
        Driver.Until(() => race.State == PiggyRaceEventState.EventRunningWithoutPlayer, seconds: 10);
        race.TryJoinEvent(race.Category);
        Driver.Until(() => race.State == PiggyRaceEventState.PlayerInEvent, seconds: 30);

        Pause();

        Assert.Equal(24 * 60, MinutesTo("MESSAGE_PIGGY_MID"));
        // The finish is 48 hours away, so the middle falls at 24 hours and this reminder four
        // hours before the end.
        Assert.Equal(44 * 60, MinutesTo("MESSAGE_PIGGY_PREFINISH"));
        Assert.Equal(48 * 60, MinutesTo("MESSAGE_PIGGY_FINISH"));
    }

    [Fact]
    public void The_ladders_and_a_running_offer_add_their_own()
    {
        Game.Chooser.IsOffered = true;
        Begin(level: 25);
        // The offer starts some time after the game does. Pausing before it is active would
        // schedule nothing for it.
        Driver.Until(() => Game.Get<TimedOffersQueueManager>().GetActiveOffers().Count > 0, seconds: 5);

        Pause();

        Assert.Contains(Scheduled, reminder => reminder.IntentData.StartsWith("MESSAGE_FINISH_", StringComparison.Ordinal));
        Assert.Contains(Scheduled, reminder => reminder.IntentData.Contains("ENDLESS", StringComparison.Ordinal));
    }

    [Fact]
    public void Switched_off_nothing_is_scheduled()
    {
        Game.With<LocalNotificationsConfig>(config => config.IsEnabled = false);
        Begin();

        Pause();

        Assert.Empty(Scheduled);
    }

    [Fact]
    public void The_reminder_that_opened_the_game_is_reported()
    {
        Begin();
        // The earlier function is kept and called inside the new one, so that only the
        // notifications differ from the usual test platform. The change is picked up by the
        // restart.
        var platformOfTests = Game.ChangePlatform;
        Game.ChangePlatform = platform =>
            platformOfTests(platform) with
            {
                Notifications = new LocalNotifications(null) { OpenedBy = "MESSAGE_DAY_THREE" },
            };

        Restart();

        // Single also requires that the opening is reported exactly once.
        Assert.Contains("DAY_THREE", events.Single(sent => sent.Name == "app_open_notification").Context.Values);
    }

    [Theory]
    [InlineData(true, "Tumbrix: seen")]
    [InlineData(false)]
    public void Each_is_shown_once_when_it_is_due_unless_the_game_is_closed_or_they_are_switched_off(bool isShowing, params string[] shown)
    {
        var folder = Directory.CreateTempSubdirectory("tumbrix");
        var schedule = $"{folder}/reminders.json";
        var start = Clock.Local;
        // This object stands for the earlier session. The schedule file is the only thing that
        // passes its reminders on to the object made below.
        var before = new LocalNotifications(schedule);
        before.RequestPermission();
        foreach (var (text, seconds) in new[] { ("missed", 10), ("seen", 20), ("later", 60) })
            before.Send(new("Tumbrix", text, start.AddSeconds(seconds), text), "");

        App.Reset();
        // The clock jumps to second 15 while the game is closed, so "missed", due at 10, is
        // already past and must not be shown late.
        Clock.Utc = start.AddSeconds(15);
        _ = new LocalNotifications(schedule, isShowing);
        // "seen" is due at 20 and must not appear again at 21, and "later" at 60 is never reached.
        // The second case passes no texts, so it expects an empty list.
        foreach (int seconds in new[] { 15, 20, 21 })
        {
            Clock.Utc = start.AddSeconds(seconds);
            App.PassSecond();
        }

        Assert.Equal(shown, ((HeadlessMachine)App.Machine).Notices);
        folder.Delete(recursive: true);
    }

    /// <summary>
    /// Single throws when the key is missing or scheduled twice, so each lookup also checks that
    /// there is exactly one. Rounding absorbs the few seconds that pass during a test.
    /// </summary>
    static int MinutesTo(string key) =>
        (int)Math.Round((Scheduled.Single(reminder => reminder.IntentData == key).FireTime - Clock.Local).TotalMinutes);

    void Pause() => Game.Signal<ApplicationPauseStatusChangedSignal>().Dispatch(true);
}
