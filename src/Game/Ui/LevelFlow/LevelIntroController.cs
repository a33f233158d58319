namespace Tumbrix.Ui.LevelFlow;

/// <summary>Plays the short scene before a level.</summary>
[NotYet("The level begins at once.")]
public sealed class LevelIntroController
{
    public bool IsPendingIntro => false;

    public void Open(bool withBoosters, bool shortened, bool hideBattleButton, Action onFinished) => onFinished();

    public bool IsIntroPlaying => false;
}
