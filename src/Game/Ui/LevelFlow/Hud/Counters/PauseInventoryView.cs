namespace Tumbrix.Ui.LevelFlow.Hud.Counters;

/// <summary>The button that pauses a level.</summary>
public sealed class PauseInventoryView() : BaseInventoryTypeView(InventoryHudType.Pause)
{
    [Inject]
    readonly GameStateManager gameStateManager = null!;

    protected override Element Sketch() => IconPush("blue", "ui/pause").Named("PauseButton").OnTap(Pause);

    void Pause()
    {
        if (gameStateManager.ActiveState == GameState.Playing)
            gameStateManager.ChangeGameState(GameState.Paused);
    }
}
