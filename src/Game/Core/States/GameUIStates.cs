namespace Tumbrix.Core.States;

/// <summary>The root of the tree that says where in the interface the player is: loading, a menu tab or a phase of a level.</summary>
public sealed class GameUIStates : UIStateStorage
{
    [Inject]
    readonly SignalHub signalHub = null!;

    public GameUIStates()
    {
        Loading = Add<LoadingUIState>();
        Menu = Add<MenuUIState>();
        Gameplay = Add<GameplayUIState>();
    }

    internal LoadingUIState Loading { get; }
    public MenuUIState Menu { get; }
    public GameplayUIState Gameplay { get; }

    internal override void Announce(UIState? previous, UIState next) => signalHub.Get<UIStateChanged>().Dispatch(previous, next);
}
