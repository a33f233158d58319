namespace Tumbrix.Foundations.Timers;

public enum CustomDayOfWeek
{
    Monday = 1,
    Tuesday,
    Wednesday,
    Thursday,
    Friday,
    Saturday,
    Sunday,
}

/// <summary>One occurrence of a periodic event.</summary>
public readonly record struct EventDates(DateTime StartDateTime, DateTime FinishDateTime, bool IsActive)
{
    internal CustomDayOfWeek StartDayOfWeek => StartDateTime.GetCustomDayOfWeek();
}

/// <summary>The calendar of periodic events.</summary>
public static class EventDayManager
{
    /// <summary>Returns the running occurrence, or else the next. Without a period there is only one, which may be over.</summary>
    public static EventDates GetEventDates(DateTime now, DateTime startDate, TimeSpan duration, TimeSpan period)
    {
        var start = startDate;
        if (now >= start && period > TimeSpan.Zero)
        {
            start += TimeSpan.FromTicks((now - start).Ticks / period.Ticks * period.Ticks);
            if (now >= start + duration)
                start += period;
        }
        return new(start, start + duration, IsActive: now >= start && now < start + duration);
    }

    public static CustomDayOfWeek GetCustomDayOfWeek(this DateTime date) => (CustomDayOfWeek)(((int)date.DayOfWeek + 6) % 7 + 1);
}
