namespace Tumbrix.Foundations.Utils;

/// <summary>Converts Unix seconds, and writes durations for players.</summary>
public static class TimeExtensions
{
    /// <summary>Takes the time as UTC, even if it is a local time.</summary>
    public static double ToUnixTimestamp(this DateTime dateTime) => (dateTime - DateTime.UnixEpoch).TotalSeconds;

    /// <summary>Rounds to the nearest millisecond.</summary>
    public static DateTime ToUtcDateTime(this double unixTimeStamp) =>
        DateTime.UnixEpoch.AddMilliseconds(Math.Round(unixTimeStamp * 1000, MidpointRounding.AwayFromZero));

    /// <summary>Writes one or two units, the largest first: "2d 5h", "4m", "42s".</summary>
    public static string ToPrettyTimeFormat(this TimeSpan span) =>
        span switch
        {
            { Days: > 0, Hours: > 0 } => Localization.Format("TIME_FORMAT_DAYS_NO_MIN", span.Days, span.Hours),
            { Days: > 0 } => Unit(span.Days, "DAYS"),
            { Hours: > 0, Minutes: > 0 } => Localization.Format("TIME_FORMAT_HOURS_NO_SEC", span.Hours, span.Minutes),
            { Hours: > 0 } => Unit(span.Hours, "HOURS"),
            { Minutes: > 0, Seconds: > 0 } => Localization.Format("TIME_FORMAT_MINUTES", span.Minutes, span.Seconds),
            { Minutes: > 0 } => Unit(span.Minutes, "MINUTES"),
            _ => Unit(span.Seconds, "SECONDS"),
        };

    static string Unit(int count, string unit) => NumberText.Of(count) + Localization.GetTranslation($"TIME_FORMAT_{unit}_ONLY", true);
}
