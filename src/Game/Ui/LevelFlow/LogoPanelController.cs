namespace Tumbrix.Ui.LevelFlow;

/// <summary>The menu's logo, which also announces a level that has no intro.</summary>
[NotYet("The level begins at once.")]
public sealed class LogoPanelController
{
    public void Open() { }

    public void Close() { }

    public void PlayLevelStart(Action onReadyForHud, Action onFinish)
    {
        onReadyForHud();
        onFinish();
    }
}
