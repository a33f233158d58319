using Tumbrix.Gameplay.Levels;
using Tumbrix.Ui.LevelFlow.Gauges;
using Tumbrix.Ui.LevelFlow.Pausing;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Core.States;

/// <summary>A level stands still behind the pause screen.</summary>
sealed class PausedState : AGameState
{
    [Inject]
    readonly IUiManager uiManager = null!;

    [Inject]
    readonly ItemsChargePanelController itemsChargePanelController = null!;

    [Inject]
    readonly LevelAlerts levelAlerts = null!;

    public override void OnStateEnter(GameState previousState)
    {
        SlowMotionManager.PauseLocked = true;
        uiManager.Open<GamePausedPanel>().Forget();
        SlowMotionManager.StopTime(immediate: false);
    }

    public override void OnStateExit(GameState nextState)
    {
        uiManager.Close<GamePausedPanel>();
        SlowMotionManager.PauseLocked = false;
        SlowMotionManager.SetToNormal(immediate: false);
        if (nextState == GameState.Playing)
            return;
        // Time runs on for a moment after a pause has begun. A boss that dies in that moment ends the level.
        itemsChargePanelController.Close(softly: nextState == GameState.LevelComplete);
        levelAlerts.Clear();
    }
}
