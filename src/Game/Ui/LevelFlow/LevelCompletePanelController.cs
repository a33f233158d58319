namespace Tumbrix.Ui.LevelFlow;

/// <summary>Opens the screen of a won level.</summary>
[NotYet("The next level follows at once.")]
public sealed class LevelCompletePanelController
{
    public void Open(Action canSkip, Action complete, Action backgroundClick)
    {
        canSkip();
        complete();
        backgroundClick();
    }

    public void Close() { }
}
