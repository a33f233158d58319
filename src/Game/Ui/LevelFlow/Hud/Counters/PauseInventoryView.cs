using Tumbrix.Ui.LevelFlow.Pausing;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Ui.LevelFlow.Hud.Counters;

/// <summary>The button that pauses a level. When it stands above the pause screen, it resumes the level.</summary>
sealed class PauseInventoryView() : BaseInventoryTypeView(InventoryHudType.Pause)
{
    [Inject]
    readonly GameStateManager gameStateManager = null!;

    protected override Element Sketch() => IconPush(Neutral, "ui/pause").Named("PauseButton").OnEscape().OnTap(Pause);

    void Pause()
    {
        // The button now does the opposite, which a double click doesn't want.
        DoubleClick.IgnoreSecond();
        if (gameStateManager.ActiveState == GameState.Playing)
            gameStateManager.ChangeGameState(GameState.Paused);
        else
            UIManager.GetScreen<GamePausedPanel>()?.Resume();
    }
}
