namespace Tumbrix.Core.States;

/// <summary>Knows which <see cref="GameState"/> is active and carries out every change of it.</summary>
public sealed class GameStateManager : IInitializable, IDisposable
{
    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly DiContainer diContainer = null!;

    readonly Dictionary<GameState, AGameState> gameStates = [];

    public GameState ActiveState { get; private set; }

    public void Init() { }

    public void Dispose()
    {
        foreach (var state in gameStates.Values)
            diContainer.Unregister(new(state));
    }

    public GameState GetActiveState() => ActiveState;

    /// <summary>
    /// Leaves the active state, enters the next and then announces the change.
    /// A change made on entering runs to its end first, so listeners hear of it before they hear of this one.
    /// </summary>
    public void ChangeGameState(GameState nextState)
    {
        var previous = ActiveState;
        if (nextState == previous)
            return;

        gameStates.GetValueOrDefault(previous)?.OnStateExit(nextState);
        ActiveState = nextState;
        if (nextState == GameState.None)
            return;

        gameStates.GetValueOrDefault(nextState)?.OnStateEnter(previous);
        signalHub.Get<GameStateChangedSignal>().Dispatch(previous, nextState);
    }

    internal void Add(GameState key, AGameState state) => gameStates.Add(key, state);
}
