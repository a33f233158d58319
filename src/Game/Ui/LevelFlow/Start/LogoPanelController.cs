using Tumbrix.Ui.Shared;

namespace Tumbrix.Ui.LevelFlow.Start;

/// <summary>Opens and closes the menu's banner.</summary>
public sealed class LogoPanelController
{
    [Inject]
    readonly IUiManager uiManager = null!;

    public void Open() => uiManager.Open<LogoPanelNew>().Forget();

    public void Close() => uiManager.Close<LogoPanelNew>();

    /// <summary>Shows whether the next level is hard, if the banner is open.</summary>
    public void Refresh()
    {
        if (uiManager.GetScreen<LogoPanelNew>() is { IsVisible: true } panel)
            panel.RefreshHardLevel();
    }

    /// <summary>
    /// Announces a level that has no intro. Both callbacks are called once and in this order, even if the banner can't be shown.
    /// </summary>
    public void PlayLevelStart(Action onReadyForHud, Action onFinish)
    {
        Open();
        if (uiManager.GetScreen<LogoPanelNew>() is { IsVisible: true } panel)
        {
            panel.PlayLevelStart(onReadyForHud, onFinish);
            return;
        }
        onReadyForHud();
        onFinish();
    }
}
