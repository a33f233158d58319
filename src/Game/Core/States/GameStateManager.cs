namespace Tumbrix.Core.States;

/// <summary>Knows which <see cref="GameState"/> is active and carries out every change of it.</summary>
public sealed class GameStateManager : IInitializable, IDisposable
{
    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly DiContainer diContainer = null!;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    readonly Dictionary<GameState, AGameState> gameStates = [];
    readonly List<object> created = [];

    public GameState ActiveState { get; private set; }

    /// <summary>Counts the changes, so that two visits to the same state can be told apart.</summary>
    internal int Changes { get; private set; }

    public void Init()
    {
        // The order matters: each part must be created after the parts that it needs.
        Create<MenuButtons>();
        Create<FlowPanels>();
        Create<LevelWarmUp>();
        Create<ReviveLedger>();
        Create<VictoryMenu>();

        Add<WaitingState>(GameState.Waiting);
        Add<StartPlayState>(GameState.StartPlay);
        Add<PlayingState>(GameState.Playing);
        Add<PausedState>(GameState.Paused);
        Add<SecondChanceState>(GameState.SecondChance);
        Add<GameOverState>(GameState.GameOver);
        Add<LevelCompleteState>(GameState.LevelComplete);
        Add<ReloadState>(GameState.Reload);
    }

    public void Dispose()
    {
        foreach (object part in created)
            diContainer.Unregister(new(part));
    }

    public GameState GetActiveState() => ActiveState;

    /// <summary>If entering the next state causes another change, that other change is announced first.</summary>
    public void ChangeGameState(GameState nextState)
    {
        var previous = ActiveState;
        if (nextState == previous)
            return;

        gameStates.GetValueOrDefault(previous)?.OnStateExit(nextState);
        ActiveState = nextState;
        Changes++;
        playerDataManager.IsPlaying = nextState == GameState.Playing;
        // In a level, a sprite that appears a frame late is better than a frame that waits for it.
        Decoding.MayWait = nextState != GameState.Playing;
        if (nextState == GameState.None)
            return;

        gameStates.GetValueOrDefault(nextState)?.OnStateEnter(previous);
        signalHub.Get<GameStateChangedSignal>().Dispatch(previous, nextState);
    }

    internal void Add<T>(GameState key)
        where T : AGameState, new() => gameStates.Add(key, Create<T>());

    T Create<T>()
        where T : class, new()
    {
        var part = diContainer.CreateFromNew<T>();
        created.Add(part);
        return part;
    }
}
