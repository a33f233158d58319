namespace Tumbrix.Gameplay.Balls.Modifiers;

/// <summary>Now and then lets the next hit destroy a ball at once. Inactive until a perk or the configuration shortens the wait.</summary>
public sealed class InstantKillManager : IInitializable, ITickable
{
    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly GameStateManager gameStateManager = null!;

    readonly Contributions reductions = new();
    bool isEnabled;
    float instantKillTime;
    float accumulatedTime;
    bool isPending;

    public void Init() => Refresh();

    public void Tick()
    {
        if (!isEnabled || gameStateManager.ActiveState != GameState.Playing)
            return;
        accumulatedTime += Time.Delta;
        if (accumulatedTime < instantKillTime)
            return;
        accumulatedTime = 0;
        isPending = true;
        Refresh();
    }

    /// <summary>Uses up the instant kill that is due. Returns false if there is none.</summary>
    internal bool CanKillInstantly()
    {
        var wasPending = isPending;
        isPending = false;
        return wasPending;
    }

    /// <param name="value">The share of the wait that is taken off: 0.25 is a quarter.</param>
    public void AddInstantKillTimePercentReduce(string key, float value)
    {
        Log.Info($"AddInstantKillTimePercentReduce {key} {NumberText.Of(value)}");
        if (reductions.Add(key, value))
            Refresh();
    }

    public void RemoveInstantKillTimePercentReduce(string key)
    {
        Log.Info($"RemoveInstantKillTimePercentReduce {key}");
        if (reductions.Remove(key))
            Refresh();
    }

    void Refresh()
    {
        var config = remoteConfigsManager.BallCoreConfig;
        var reduction = reductions.Sum + config.InstantKillBaseDelayPercentReduce;
        isEnabled = reduction > 0;
        if (isEnabled)
            instantKillTime = Rng.Range(config.InstantKillBaseDelayFrom, config.InstantKillBaseDelayTo) * Math.Max(0, 1 - reduction);
        else
            accumulatedTime = 0;
    }
}
