namespace Tumbrix.Ui.LevelFlow;

/// <summary>Opens whatever starts a level from the menu.</summary>
[NotYet("There is no start panel.")]
public sealed class StartPanelController
{
    public void Open(Action onStartClick) { }

    public void Close() { }
}
