/*
 * Opens and closes the GameOverPanel through the UI manager, without waiting for the opening to
 * finish.
 */
using Tumbrix.Ui.Shared;

namespace Tumbrix.Ui.LevelFlow.Defeat;

public sealed class GameOverPanelController
{
    [Inject]
    readonly IUiManager uiManager = null!;

    public void Open() => uiManager.Open<GameOverPanel>().Forget();

    public void Close() => uiManager.Close<GameOverPanel>();
}
