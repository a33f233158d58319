namespace Tumbrix.Engine.Timing;

/// <summary>The date and time. With a window open, they come from the machine; otherwise, they are simulated.</summary>
public static class Clock
{
    static readonly DateTime firstMorning = new(2027, 1, 4, 9, 0, 0, DateTimeKind.Utc);

    static DateTime start = firstMorning;
    static double slept;
    static bool followsMachine;

    /// <summary>Setting this stops the clock from following the machine's clock.</summary>
    public static DateTime Utc
    {
        get => WithinReason(followsMachine ? DateTime.UtcNow : start.AddSeconds(Time.RealNow));
        set
        {
            start = WithinReason(DateTime.SpecifyKind(value, DateTimeKind.Utc)).AddSeconds(-Time.RealNow);
            followsMachine = false;
        }
    }

    /// <summary>
    /// Seconds that don't jump when the machine's clock is set. Unlike <see cref="Time.RealNow"/>, this also counts while the window is
    /// minimised and while the machine sleeps.
    /// </summary>
    public static double Uptime => followsMachine ? MachineUptime.Seconds : Time.RealNow + slept;

    public static TimeZoneInfo Zone { get; set; } = TimeZoneInfo.Utc;

    public static DateTime Local => ToLocal(Utc);

    public static DateTime ToLocal(DateTime utc) => TimeZoneInfo.ConvertTimeFromUtc(DateTime.SpecifyKind(utc, DateTimeKind.Utc), Zone);

    public static void FollowMachine()
    {
        followsMachine = true;
        Zone = TimeZoneInfo.Local;
    }

    /// <summary>Simulates a machine that sleeps: no frame runs, but the time goes on.</summary>
    internal static void Sleep(TimeSpan duration)
    {
        start += duration;
        slept += duration.TotalSeconds;
    }

    /// <summary>Clamps the year. Near the year 9999, adding to a date would fail.</summary>
    static DateTime WithinReason(DateTime time) => time.AddYears(Math.Clamp(time.Year, 2000, 2999) - time.Year);

    internal static void Reset()
    {
        start = firstMorning;
        slept = 0;
        followsMachine = false;
        Zone = TimeZoneInfo.Utc;
    }
}
