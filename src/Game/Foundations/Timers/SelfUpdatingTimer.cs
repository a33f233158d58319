namespace Tumbrix.Foundations.Timers;

/// <summary>
/// A countdown for timers on the screen. By default, it runs by itself until it reaches zero or <see cref="StopSelfUpdate"/> is called.
/// </summary>
public sealed class SelfUpdatingTimer
{
    double lastNotifiedTimerSeconds;
    double lastRefreshLocalTime;
    Routine? selfUpdate;

    /// <summary>Raised when the timer is set, whenever it has moved by the notify threshold, and once at zero.</summary>
    public event Action? OnUpdate;

    /// <summary>The time left, never negative.</summary>
    public TimeSpan Timer { get; private set; }
    public bool IsActive { get; set; }
    public Func<double> LocalTimeGetter { get; set; } = () => Clock.Uptime;
    public float NotifyThresholdSeconds { get; set; } = 1;

    /// <summary><see cref="SetTimer"/> ignores a value that is this close to the present one.</summary>
    public float SetThresholdSeconds { get; set; } = 0.1f;

    public void SetTimer(TimeSpan timeLeft, bool selfUpdate = true)
    {
        if (Math.Abs((Timer - timeLeft).TotalSeconds) <= SetThresholdSeconds)
            return;
        Store(timeLeft);
        lastNotifiedTimerSeconds = timeLeft.TotalSeconds;
        if (selfUpdate)
        {
            StopSelfUpdate();
            this.selfUpdate = App.Start(CountDown());
            IsActive = true;
        }
        OnUpdate?.Invoke();
    }

    public void Refresh()
    {
        Store(Timer - TimeSpan.FromSeconds(LocalTimeGetter() - lastRefreshLocalTime));
        bool hasJustEnded = Timer == TimeSpan.Zero && lastNotifiedTimerSeconds > 0;
        if (!hasJustEnded && Math.Abs(Timer.TotalSeconds - lastNotifiedTimerSeconds) < NotifyThresholdSeconds)
            return;
        lastNotifiedTimerSeconds = Timer.TotalSeconds;
        OnUpdate?.Invoke();
    }

    public void StopSelfUpdate()
    {
        selfUpdate?.Stop();
        selfUpdate = null;
    }

    void Store(TimeSpan timeLeft)
    {
        lastRefreshLocalTime = LocalTimeGetter();
        Timer = timeLeft > TimeSpan.Zero ? timeLeft : TimeSpan.Zero;
        IsActive &= Timer > TimeSpan.Zero;
    }

    IEnumerator<Wait> CountDown()
    {
        while (Timer > TimeSpan.Zero)
        {
            Refresh();
            // The wait must exceed the threshold. Otherwise Refresh would raise no event, and the screen would skip a second.
            for (double due = Clock.Uptime + NotifyThresholdSeconds; Clock.Uptime <= due; )
                yield return Wait.Frame;
        }
    }
}
