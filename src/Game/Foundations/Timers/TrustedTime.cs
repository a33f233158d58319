using System.Globalization;

namespace Tumbrix.Foundations.Timers;

/// <summary>
/// The Unix time. It advances with real time, and the backend corrects it regularly. Add this component only once, or the time runs too
/// fast.
/// </summary>
public sealed class TrustedTime : Component
{
    const double ServerRefreshInSec = 14400;

    /// <summary>A longer gap between two frames means that the machine has slept or the window was minimised.</summary>
    const double LongestFrameInSec = 60;

    static long epochSecs;
    static double localSecs;

    double lastFrame = Clock.Uptime;

    static TrustedTime() =>
        App.OnReset += () =>
        {
            epochSecs = 0;
            localSecs = 0;
            Trusted = false;
            DebugUsed = false;
        };

    public static long Timestamp => epochSecs + (long)localSecs;

    /// <summary>Whether the backend has told the time since the last reset.</summary>
    internal static bool Trusted { get; private set; }
    internal static bool DebugUsed { get; private set; }

    public static long TimestampFromNow(long secs) => Timestamp + secs;

    public static long TimestampFromNow(TimeSpan span) => Timestamp + (long)span.TotalSeconds;

    public static bool IsExpired(long futureTimestamp) => futureTimestamp < Timestamp;

    internal static string ToString(long timestamp, string format) =>
        DateTime.UnixEpoch.AddSeconds(timestamp).ToString(format, CultureInfo.InvariantCulture);

    /// <summary>Formats the remaining time as a time of day. This works only if less than a day remains.</summary>
    public static string GetRemainingTimeFormatted(long futureTime, string format) => ToString(Math.Max(0, futureTime - Timestamp), format);

    /// <summary>Uses the device's clock until the backend has told the time.</summary>
    internal static void ResetTime()
    {
        Trusted = false;
        localSecs = ServerRefreshInSec;
        epochSecs = (long)((Clock.Utc - DateTime.UnixEpoch).TotalSeconds - ServerRefreshInSec);
    }

#if DEBUG
    internal static void DEBUG_addTime(TimeSpan span)
    {
        DebugUsed = true;
        epochSecs += (long)span.TotalSeconds;
    }

    public static void DEBUG_addHours(int hours) => DEBUG_addTime(TimeSpan.FromHours(hours));

    public static void DEBUG_resetTime()
    {
        ResetTime();
        DebugUsed = true;
    }
#endif

    protected override void OnCreate()
    {
        ResetTime();
        App.Paused += OnPaused;
    }

    protected override void OnUpdate()
    {
        // Game time would stand still in a paused level, which may be left like that overnight.
        localSecs += Time.RealDelta;
        double sinceLastFrame = Clock.Uptime - lastFrame;
        lastFrame += sinceLastFrame;
        if (sinceLastFrame > LongestFrameInSec)
            epochSecs += (long)sinceLastFrame;
        if (localSecs > ServerRefreshInSec)
            Correct().Forget();
    }

    protected override void OnDestroy() => App.Paused -= OnPaused;

    // No frames run while the window is minimised, so the time has to be corrected afterwards.
    static void OnPaused(bool isPaused)
    {
        if (!isPaused)
            Correct().Forget();
    }

    static async Task Correct()
    {
        epochSecs = Timestamp;
        localSecs = 0;
        if (await ServerTime.Fetch(App.Token) is { } seconds)
        {
            epochSecs = seconds;
            Trusted = true;
        }
        else if (!App.HasQuit)
            Log.Warning("ERROR in Trusted Time. The time endpoint gave no answer.");
    }
}
