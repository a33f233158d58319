using Tumbrix.Ui.Shared;

namespace Tumbrix.Ui.LevelFlow.Defeat;

/// <summary>Opens and closes the screen of a lost level.</summary>
public sealed class GameOverPanelController
{
    [Inject]
    readonly IUiManager uiManager = null!;

    public void Open() => uiManager.Open<GameOverPanel>().Forget();

    public void Close() => uiManager.Close<GameOverPanel>();
}
