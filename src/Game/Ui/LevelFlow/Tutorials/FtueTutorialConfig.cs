namespace Tumbrix.Ui.LevelFlow.Tutorials;

/// <summary>The help for new players. Times are in seconds.</summary>
public sealed class FtueTutorialConfig : RemoteConfigs
{
    [ShortKey("A")]
    public bool IsEnabled;

    /// <summary>Whether <see cref="FtueTutorialPanel"/> replaces the plain swipe prompt.</summary>
    [ShortKey("B")]
    public bool NewTutorialEnabled;

    /// <summary>Whether a hint appears when the player doesn't touch the screen.</summary>
    [ShortKey("C")]
    public bool HintEnabled;

    [ShortKey("D")]
    public int HintMaxLevel = 1;

    [ShortKey("E")]
    public float HintDelay = 1;

    [ShortKey("F")]
    public int HintMaxShowsPerAttempt = 3;

    [ShortKey("G")]
    public bool FreeReviveNewStyle;

    [ShortKey("H")]
    public float RetryButtonDelay = 1.5f;

    public override string MinVersion => "4.6.0.0";
}
