using Tumbrix.Gameplay.Levels;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Ui.LevelFlow.Victory;

/// <summary>Opens and closes the screen of a won level.</summary>
public sealed class LevelCompletePanelController
{
    [Inject]
    readonly IUiManager uiManager = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    /// <param name="canSkip">Called when the celebration is over, or when the player has finished with the spinner or the loot.</param>
    /// <param name="complete">Called when the menu may appear around the screen. It may be called twice.</param>
    /// <param name="backgroundClick">Called when the player leaves the screen of a won battle on the map.</param>
    public void Open(Action canSkip, Action complete, Action backgroundClick)
    {
        var properties = new LevelCompletePanelProperties(canSkip, complete, backgroundClick);
        if (remoteConfigsManager.LevelLootConfig.IsEnabled && levelManager.Model?.Parameters.LevelType != LevelType.MapEvent)
            uiManager.Open<LevelCompleteWithLootPanel>(properties).Forget();
        else
            uiManager.Open<LevelCompletePanel>(properties).Forget();
    }

    public void Close()
    {
        uiManager.Close<LevelCompletePanel>();
        uiManager.Close<LevelCompleteWithLootPanel>();
    }

    internal bool IsVisible() => uiManager.IsVisible<LevelCompletePanel>() || uiManager.IsVisible<LevelCompleteWithLootPanel>();
}
