namespace Tumbrix.Ui.LevelFlow;

/// <summary>Plays the short scene after a level.</summary>
[NotYet("There is no outro.")]
public sealed class LevelOutroController
{
    public bool IsPendingOutro => false;

    public void Open(bool isWin, Action onFinished) => onFinished();
}
