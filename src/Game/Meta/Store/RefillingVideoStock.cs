namespace Tumbrix.Meta.Store;

/// <summary>A stock that gets one video back in every period. The first period begins when a video is taken from the full stock.</summary>
public abstract class RefillingVideoStock : VideoStock
{
    bool isTimerRunning;

    /// <summary>Raised once a second while the stock is refilling, with the seconds until the next video is back.</summary>
    internal event Action<int>? OnAdsTimerTick;

    internal bool IsRefilling => IsLimited && AdsAvailableCount < AdsCount;
    internal int SecondsLeft => int.CreateSaturating(Math.Max(0, Period - (Now - LastAdsTime)));

    /// <summary>In seconds.</summary>
    protected abstract int AdsCooldown { get; }

    long Period => Math.Max(1, AdsCooldown);

    public override void OnDecreasedAdsAvailableCount()
    {
        base.OnDecreasedAdsAvailableCount();
        UpdateTimer();
    }

    /// <summary>Starts the countdown if the stock is refilling and no countdown is running.</summary>
    public void UpdateTimer()
    {
        if (isTimerRunning || !IsRefilling)
            return;
        isTimerRunning = true;
        App.Start(CountDown());
    }

    protected override void Restock()
    {
        if (LastAdsTime == 0 && AdsAvailableCount != AdsCount)
        {
            Left = AdsCount;
            Save();
        }
        UpdateTimer();
    }

    IEnumerator<Wait> CountDown()
    {
        // The countdown waits until the game has tried to get a server's time, because the player can change the device's clock.
        if (!TimeManager.IsCached)
            yield return Wait.Until(() => TimeManager.IsCached);
        while (IsRefilling)
        {
            long periods = (Now - LastAdsTime) / Period;
            if (periods >= 1)
            {
                Refill(periods);
                continue;
            }
            Guard.Raise(OnAdsTimerTick, SecondsLeft);
            yield return Constants.WaitOneSecond;
        }
        isTimerRunning = false;
    }

    void Refill(long periods)
    {
        Left = (int)Math.Clamp(AdsAvailableCount + periods, 0, AdsCount);
        LastAdsTime = IsRefilling ? LastAdsTime + periods * Period : 0;
        Save();
        Announce();
    }
}
