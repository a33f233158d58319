namespace Tumbrix.Foundations.Utils;

/// <summary>Unix seconds, and durations as players read them.</summary>
public static class TimeExtensions
{
    /// <summary>By the calendar value alone: a local time is not converted.</summary>
    public static double ToUnixTimestamp(this DateTime dateTime) => (dateTime - DateTime.UnixEpoch).TotalSeconds;

    /// <summary>To the nearest millisecond.</summary>
    public static DateTime ToUtcDateTime(this double unixTimeStamp) =>
        DateTime.UnixEpoch.AddMilliseconds(Math.Round(unixTimeStamp * 1000, MidpointRounding.AwayFromZero));

    /// <summary>The largest unit and, unless it is 0, the next: "2d 5h", "4m", "42s".</summary>
    public static string ToPrettyTimeFormat(this TimeSpan span) =>
        span switch
        {
            { Days: > 0 } => Units(span.Days, "DAYS", span.Hours, "HOURS"),
            { Hours: > 0 } => Units(span.Hours, "HOURS", span.Minutes, "MINUTES"),
            { Minutes: > 0 } => Units(span.Minutes, "MINUTES", span.Seconds, "SECONDS"),
            _ => Unit(span.Seconds, "SECONDS"),
        };

    static string Units(int large, string largeUnit, int small, string smallUnit) =>
        small == 0 ? Unit(large, largeUnit) : $"{Unit(large, largeUnit)} {Unit(small, smallUnit)}";

    static string Unit(int count, string unit) => NumberText.Of(count) + Localization.GetTranslation($"TIME_FORMAT_{unit}_ONLY", true);
}
