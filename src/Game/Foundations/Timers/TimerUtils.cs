/*
 * Chooses two or three units for a countdown from the format and the length of the time span, then
 * fills a translated template with them.
 */
namespace Tumbrix.Foundations.Timers;

/// <summary>The units that a countdown shows.</summary>
public enum TimerFormat
{
    /// <summary>
    /// Keeps the days even when they are zero: 2h 5m gives 0, 2 and 5.
    /// </summary>
    ThreeFromDayToMinute,
    ThreeFromDayToSecond,
    TwoFromDayToMinute,
    TwoFromDayToSecond,
    Smart,
}

public static class TimerUtils
{
    /// <summary>A time span in the player's language, like "2h 5m".</summary>
    public static string GetTranslationTimer(TimeSpan time, TimerFormat format)
    {
        // These are the parts of the span, not totals, and fractions are cut: 26h 5m gives 1 day,
        // 2 hours and 5 minutes.
        var days = time.Days;
        var hours = time.Hours;
        var minutes = time.Minutes;
        var seconds = time.Seconds;
        // Order matters, as the arms with a guard must precede the general ones. With
        // TwoFromDayToSecond, 26h gives days and hours, 2h 5m falls through to hours and minutes,
        // and 45s gives 0 minutes and 45 seconds.
        return format switch
        {
            TimerFormat.ThreeFromDayToSecond when days < 1 => Localization.Format("TIME_FORMAT_HOURS", hours, minutes, seconds),
            TimerFormat.ThreeFromDayToMinute or TimerFormat.ThreeFromDayToSecond => Localization.Format(
                "TIME_FORMAT_DAYS",
                days,
                hours,
                minutes
            ),
            TimerFormat.TwoFromDayToMinute or TimerFormat.TwoFromDayToSecond when days >= 1 => Localization.Format(
                "TIME_FORMAT_DAYS_NO_MIN",
                days,
                hours
            ),
            TimerFormat.TwoFromDayToSecond when hours < 1 => Localization.Format("TIME_FORMAT_MINUTES", minutes, seconds),
            TimerFormat.TwoFromDayToMinute or TimerFormat.TwoFromDayToSecond => Localization.Format(
                "TIME_FORMAT_HOURS_NO_SEC",
                hours,
                minutes
            ),
            TimerFormat.Smart => time.ToPrettyTimeFormat(),
            _ => throw new ArgumentOutOfRangeException(nameof(format)),
        };
    }
}
