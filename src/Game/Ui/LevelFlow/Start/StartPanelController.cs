using Tumbrix.Ui.LevelFlow.Tutorials;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Ui.LevelFlow.Start;

/// <summary>Opens what starts a level from the menu: the start button or a prompt.</summary>
public sealed class StartPanelController
{
    [Inject]
    readonly IUiManager uiManager = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly TutorialManager tutorialManager = null!;

    public void Open(Action onStartClick)
    {
        if (!tutorialManager.IsFirstStart)
            uiManager.Open<StartButtonPanel>(new StartButtonPanelProperties { OnStartClicked = onStartClick }).Forget();
        else
            OpenPrompt();
    }

    /// <summary>Asks the player to press and swipe, which starts the level.</summary>
    public void OpenPrompt()
    {
        if (remoteConfigsManager.FtueTutorialConfig is { IsEnabled: true, NewTutorialEnabled: true })
            uiManager.Open<FtueTutorialPanel>().Forget();
        else
            uiManager.Open<SwipeToStartPanel>().Forget();
    }

    /// <summary>Shows whether the next level is hard or holds a chest, if the start button is open.</summary>
    public void Refresh()
    {
        if (uiManager.GetScreen<StartButtonPanel>() is { IsVisible: true } panel)
            panel.Refresh();
    }

    public void Close()
    {
        uiManager.Close<StartButtonPanel>();
        uiManager.Close<SwipeToStartPanel>();
        uiManager.Close<SwipeToStartPanelNew>();
        uiManager.Close<FtueTutorialPanel>();
    }
}
