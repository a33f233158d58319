namespace Tumbrix.Sdk;

/// <summary>Counts the real seconds for which the game is open and in front.</summary>
public sealed class PlaytimeManager : IInitializable, ITickable
{
    const int Interval = 10;

    [Inject]
    readonly StatManager statManager = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    double uncounted;

    /// <summary>Raised after every ten seconds of playtime, with the total playtime.</summary>
    public event Action<double>? OnPlaytimeUpdated;

    public void Init() => signalHub.Get<ApplicationQuitSignal>().AddListener(OnQuit);

    public void Tick()
    {
        if (!App.IsFocused)
            return;
        uncounted += Time.RealDelta;
        if (uncounted < Interval)
            return;
        uncounted -= Interval;
        statManager.IncreaseStat(StatType.Playtime, Interval);
        Guard.Raise<double>(OnPlaytimeUpdated, statManager.GetStat(StatType.Playtime));
    }

    void OnQuit()
    {
        // The playtime is saved at once, because the game may already have done its last save.
        using (playerDataManager.SaveTogether())
            statManager.IncreaseStat(StatType.Playtime, (long)uncounted);
        uncounted %= 1;
    }
}
