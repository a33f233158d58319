using Tumbrix.Gameplay.Cannon;
using Tumbrix.Gameplay.Levels;

namespace Tumbrix.Core.States;

/// <summary>What the game does on entering and on leaving one <see cref="GameState"/>.</summary>
abstract class AGameState
{
    [Inject]
    protected readonly GameStateManager GameStateManager = null!;

    [Inject]
    protected readonly GameUIStates GameUIStates = null!;

    [Inject]
    protected readonly LevelManager LevelManager = null!;

    [Inject]
    protected readonly CannonManager CannonManager = null!;

    [Inject]
    protected readonly SlowMotionManager SlowMotionManager = null!;

    public abstract void OnStateEnter(GameState previousState);

    public abstract void OnStateExit(GameState nextState);

    /// <summary>Returns a callback that runs the step, but does nothing once the state has changed.</summary>
    protected Action WhileActive(Action step)
    {
        int visit = GameStateManager.Changes;
        return () =>
        {
            if (GameStateManager.Changes == visit)
                step();
        };
    }

    /// <summary>
    /// Runs a step after some real seconds, because game time may stand still. The step is dropped if the state has changed by then.
    /// </summary>
    protected void After(float seconds, Action step) => Tween.After(seconds, WhileActive(step)).OnRealTime();
}
