namespace Tumbrix.Foundations.Timers;

/// <summary>
/// Unix timestamps that are cheap to read every frame: they add up frame times, and are set to the time of <see cref="TimeManager"/>
/// every few minutes.
/// </summary>
public sealed class GameTime : Component, IInitializable
{
    const double SyncTimeThreshold = 300;

    [Inject]
    readonly TimeManager timeManager = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    double lastSyncTime;

    /// <summary>Unix seconds that follow the time scale.</summary>
    internal double Timestamp { get; private set; }

    /// <summary>Unix seconds that ignore the time scale.</summary>
    internal double UnscaledTimestamp { get; private set; }

    /// <summary>Seconds of physics steps since the start.</summary>
    public double FixedTimestamp { get; private set; }

    /// <summary>The time of day, as "01:02:05" or "01:02".</summary>
    public static string GetDisplayTime(double timestamp, bool showSeconds) =>
        TrustedTime.ToString((long)timestamp, showSeconds ? "HH:mm:ss" : "HH:mm");

    public void Init() => signalHub.Get<OnGetTimeFromServerSignal>().AddListener(SyncTime);

    internal void SyncTime() => Timestamp = UnscaledTimestamp = lastSyncTime = (timeManager.DateTime - DateTime.UnixEpoch).TotalSeconds;

    internal int SecondsSince(double timestamp) => (int)(UnscaledTimestamp - timestamp);

    public int MinutesSince(double timestamp) => SecondsSince(timestamp) / 60;

    public int HoursSince(double timestamp) => SecondsSince(timestamp) / 3600;

    public double GetHoursFromNow(int hours) => UnscaledTimestamp + hours * 3600.0;

    public double GetMinutesFromNow(int minutes) => UnscaledTimestamp + minutes * 60.0;

    protected override void OnCreate() => SyncTime();

    protected override void OnUpdate()
    {
        Timestamp += Time.Delta;
        UnscaledTimestamp += Time.RealDelta;
        if (Math.Max(Timestamp, UnscaledTimestamp) - lastSyncTime > SyncTimeThreshold)
            SyncTime();
    }

    protected override void OnFixedUpdate() => FixedTimestamp += Time.FixedDelta;
}
