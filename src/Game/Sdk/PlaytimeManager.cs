namespace Tumbrix.Sdk;

/// <summary>Counts the real seconds for which the game is open and not minimised.</summary>
public sealed class PlaytimeManager : ITickable
{
    const int Interval = 10;

    [Inject]
    readonly StatManager statManager = null!;

    double uncounted;

    /// <summary>Raised every ten seconds with the total of all runs.</summary>
    public event Action<double>? OnPlaytimeUpdated;

    public void Tick()
    {
        uncounted += Time.RealDelta;
        if (uncounted < Interval)
            return;
        uncounted -= Interval;
        statManager.IncreaseStat(StatType.Playtime, Interval);
        Guard.Raise<double>(OnPlaytimeUpdated, statManager.GetStat(StatType.Playtime));
    }
}
