namespace Tumbrix.Foundations.Timers;

/// <summary>
/// The wall clock of offers, quests and countdowns. Once a server has told the time, changes to the device's clock no longer matter.
/// </summary>
public sealed class TimeManager : IInitializable
{
    const int MaxRetries = 7;
    const float RetryDelaySeconds = 3;

    [Inject]
    readonly SignalHub signalHub = null!;

    DateTime? serverTime;
    double cachingTime;

    /// <summary>Whether features can use the time. If no server answers for some seconds, the device's clock is used.</summary>
    public bool IsCached { get; private set; }

    /// <summary>The present time, in UTC.</summary>
    public DateTime DateTime => serverTime?.AddSeconds(Clock.Uptime - cachingTime) ?? Clock.Utc;

    public void Init() => TryGetDateTimeFromInternet(App.Token).Forget();

    /// <summary>The seconds since a timestamp; negative for a timestamp in the future.</summary>
    public int SecondsSince(double timestamp) => (int)((DateTime - DateTime.UnixEpoch).TotalSeconds - timestamp);

    public int MinutesSince(double timestamp) => SecondsSince(timestamp) / 60;

    public int HoursSince(double timestamp) => SecondsSince(timestamp) / 3600;

    async Task TryGetDateTimeFromInternet(CancellationToken token)
    {
        await Wait.Frame.AsTask(token);
        for (int round = 1, failures = 0; failures < MaxRetries; round++)
        {
            // Waiting for a network doesn't count as a failed attempt.
            if (Network.IsReachable)
            {
                if ((await ServerTime.Fetch(token) ?? await ServerTime.FetchElsewhere(token)) is { } seconds)
                {
                    serverTime = DateTime.UnixEpoch.AddSeconds(seconds);
                    cachingTime = Clock.Uptime;
                    Announce();
                    return;
                }
                failures++;
            }
            if (round == MaxRetries)
                Announce();
            await Wait.RealSeconds(RetryDelaySeconds).AsTask(token);
        }
    }

    void Announce()
    {
        IsCached = true;
        signalHub.Get<OnGetTimeFromServerSignal>().Dispatch();
    }
}
