namespace Tumbrix.Foundations.Timers;

/// <summary>Counts down to the first local midnight after the last claim. The owner starts and disposes the timer.</summary>
[Unused("countdowns are SelfUpdatingTimers")]
sealed class DailyTimer : IInitializable, IDisposable
{
    [Inject]
    readonly TimeManager timeManager = null!;

    /// <summary>Raised when midnight has come.</summary>
    public event Action<TimeSpan>? OnTimerUpdate;

    /// <summary>The last claim, in Unix seconds.</summary>
    public double LastTime { get; set; }
    public SelfUpdatingTimer NextRewardTimer { get; } = new();

    public void Init()
    {
        RefreshTimer();
        NextRewardTimer.OnUpdate += OnTick;
    }

    public void Dispose()
    {
        NextRewardTimer.OnUpdate -= OnTick;
        NextRewardTimer.StopSelfUpdate();
    }

    public void RefreshTimer() => NextRewardTimer.SetTimer(GetCurrentRewardTime());

    public TimeSpan GetCurrentRewardTime() =>
        Clock.ToLocal(DateTime.UnixEpoch.AddSeconds(LastTime)).Date.AddDays(1) - Clock.ToLocal(timeManager.DateTime);

    void OnTick()
    {
        if (NextRewardTimer.Timer <= TimeSpan.Zero)
            OnTimerUpdate?.Invoke(NextRewardTimer.Timer);
    }
}
