namespace Tumbrix.Ui.LevelFlow;

/// <summary>Opens the screen of a lost level.</summary>
[NotYet("The menu follows at once.")]
public sealed class GameOverPanelController
{
    [Inject]
    readonly GameStateManager gameStateManager = null!;

    public void Open() => gameStateManager.ChangeGameState(GameState.Waiting);

    public void Close() { }
}
