using Tumbrix.Gameplay.Levels;
using Tumbrix.Ui.LevelFlow.Pausing;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Core.States;

/// <summary>A level stands still behind the pause screen.</summary>
sealed class PausedState : AGameState
{
    [Inject]
    readonly IUiManager uiManager = null!;

    [Inject]
    readonly SlowMotionManager slowMotionManager = null!;

    public override void OnStateEnter(GameState previousState)
    {
        slowMotionManager.PauseLocked = true;
        uiManager.Open<GamePausedPanel>().Forget();
        slowMotionManager.StopTime(immediate: false);
    }

    public override void OnStateExit(GameState nextState)
    {
        uiManager.Close<GamePausedPanel>();
        slowMotionManager.PauseLocked = false;
        slowMotionManager.SetToNormal(immediate: false);
    }
}
