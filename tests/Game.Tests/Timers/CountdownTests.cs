/*
 * Covers three independent pieces of time arithmetic: the ticking of SelfUpdatingTimer, the choice
 * of units in TimerUtils, and the dates of recurring events in EventDayManager. Only the first
 * needs the engine to step; the other two compare the results of static calls.
 */
namespace Tumbrix.Game.Tests.Timers;

public sealed class CountdownTests : EngineTest
{
    [Fact]
    public void A_timer_tells_every_second_and_zero_once_even_while_time_stands_still()
    {
        var timer = new SelfUpdatingTimer();
        List<double> told = [];
        timer.OnUpdate += () => told.Add(Math.Round(timer.Timer.TotalSeconds));
        // With the scale at zero, a timer that counted scaled time would never get past 3.
        Time.Scale = 0;

        // Only the last call may count. The list below shows that neither the replaced short timer
        // nor the repeated one adds a tick of its own.
        timer.SetTimer(TimeSpan.FromSeconds(0.05));
        timer.SetTimer(TimeSpan.FromSeconds(3));
        timer.SetTimer(TimeSpan.FromSeconds(3));
        Assert.True(timer.IsActive);
        Step(400);

        Assert.Equal([3, 2, 1, 0], told);
        Assert.False(timer.IsActive);
    }

    /// <summary>
    /// Units below the shown ones are cut off: 1.02:03:04 in two units is 1 day and 2 hours. A
    /// format that ends at minutes keeps the hours even when they are 0, as 00:05:07 shows.
    /// </summary>
    [Theory]
    [InlineData(TimerFormat.TwoFromDayToSecond, "1.02:03:04", "TIME_FORMAT_DAYS_NO_MIN", 1, 2, 0)]
    [InlineData(TimerFormat.TwoFromDayToSecond, "02:00:04", "TIME_FORMAT_HOURS_NO_SEC", 2, 0, 0)]
    [InlineData(TimerFormat.TwoFromDayToSecond, "00:45:07", "TIME_FORMAT_MINUTES", 45, 7, 0)]
    [InlineData(TimerFormat.TwoFromDayToMinute, "00:05:07", "TIME_FORMAT_HOURS_NO_SEC", 0, 5, 0)]
    [InlineData(TimerFormat.ThreeFromDayToSecond, "02:03:04", "TIME_FORMAT_HOURS", 2, 3, 4)]
    [InlineData(TimerFormat.ThreeFromDayToSecond, "1.02:03:04", "TIME_FORMAT_DAYS", 1, 2, 3)]
    public void A_span_shows_its_largest_units(TimerFormat format, string span, string key, int first, int second, int third) =>
        Assert.Equal(
            Localization.Format(key, first, second, third),
            TimerUtils.GetTranslationTimer(TimeSpan.Parse(span, System.Globalization.CultureInfo.InvariantCulture), format)
        );

    /// <summary>
    /// With a period of 7, day 8.99 still lies in the event of days 7 to 9, while day 9 is already
    /// past its end and yields the next start, 14. A day before the first start yields that start.
    /// A period of 0 means no repetition, so day 9 still yields the event that began on day 0.
    /// </summary>
    [Theory]
    [InlineData(-1, 7, 0, false)]
    [InlineData(7, 7, 7, true)]
    [InlineData(8.99, 7, 7, true)]
    [InlineData(9, 7, 14, false)]
    [InlineData(1, 0, 0, true)]
    [InlineData(9, 0, 0, false)]
    public void A_two_day_event_comes_round(double today, int period, int start, bool isActive)
    {
        var sunday = new DateTime(2026, 1, 4);

        var dates = EventDayManager.GetEventDates(sunday.AddDays(today), sunday, TimeSpan.FromDays(2), TimeSpan.FromDays(period));

        Assert.Equal(new(sunday.AddDays(start), sunday.AddDays(start + 2), isActive), dates);
        Assert.Equal(CustomDayOfWeek.Sunday, dates.StartDayOfWeek);
    }
}
