/*
 * Compares the game's two clocks, TimeManager and TrustedTime, with a device clock that jumps,
 * sleeps or changes its zone. Each test starts its own TestGame, takes a reading, disturbs Clock
 * or App, and checks how far the reading has moved.
 */
namespace Tumbrix.Game.Tests.Timers;

public sealed class ClockTests
{
    [Fact]
    public void Once_the_backend_has_told_the_time_the_devices_clock_moves_neither_clock()
    {
        using var game = new TestGame().Start();
        var timeManager = game.Get<TimeManager>();
        // Both clocks must have the server's time before the first readings, since the promise
        // holds only from then on.
        game.Driver.Until(() => timeManager.IsCached && TrustedTime.Trusted, 5, "The server's time");
        var wall = timeManager.DateTime;
        var trusted = TrustedTime.Timestamp;

        Clock.Utc += TimeSpan.FromDays(1);
        game.Driver.Wait(10);

        // The device clock jumped by 86400 seconds, but only the ten that were waited may show.
        Assert.Equal(10, (timeManager.DateTime - wall).TotalSeconds, 0.1);
        Assert.InRange(TrustedTime.Timestamp - trusted, 9, 11);
    }

    [Fact]
    public void Trusted_time_catches_up_when_the_window_comes_back()
    {
        using var game = new TestGame().Start();
        long before = TrustedTime.Timestamp;

        App.SetPaused(true);
        Clock.Sleep(TimeSpan.FromHours(1));
        App.SetPaused(false);
        game.Driver.Wait(1);

        // 3600 seconds asleep and one second waited make 3601, with two seconds of play on either
        // side.
        Assert.InRange(TrustedTime.Timestamp - before, 3599, 3603);
    }

    [Fact]
    public void Trusted_time_goes_on_while_a_level_is_paused()
    {
        using var game = new TestGame().Start().Play();
        App.SetFocused(false);
        game.Driver.Wait(1);
        long before = TrustedTime.Timestamp;

        // Sixty steps of 60 seconds make exactly the 3600 expected below.
        for (int minute = 0; minute < 60; minute++)
            App.Step(60);

        Assert.Equal(3600, TrustedTime.Timestamp - before);
    }

    [Fact]
    public void A_daily_timer_ends_at_the_local_midnight()
    {
        using var game = new TestGame().Start();
        var now = game.Get<TimeManager>().DateTime;
        Clock.Zone = TimeZoneInfo.CreateCustomTimeZone("East", TimeSpan.FromHours(10), null, null);
        using var timer = game.Get<DiContainer>().CreateFromNew<DailyTimer>();
        timer.LastTime = (now - DateTime.UnixEpoch).TotalSeconds;

        // Midnight at ten hours east is 14:00 UTC. At 09:00 UTC it is 19:00 there, so five hours
        // are left. The formula holds while the current time is before 14:00 UTC.
        Assert.Equal(now.Date.AddHours(14) - now, timer.GetCurrentRewardTime());
    }
}
