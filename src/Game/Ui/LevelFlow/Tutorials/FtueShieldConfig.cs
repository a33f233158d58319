namespace Tumbrix.Ui.LevelFlow.Tutorials;

/// <summary>The shield that forgives a new player one hit.</summary>
public sealed class FtueShieldConfig : RemoteConfigs
{
    [ShortKey("A")]
    public bool IsEnabled;

    [ShortKey("B")]
    public int MaxLevel = 1;

    /// <summary>How many seconds the player's cannon stays safe after the shield has broken.</summary>
    [ShortKey("C")]
    public float GhostDuration = 2;

    /// <summary>Whether the cannons look like ghosts during the <see cref="GhostDuration"/>.</summary>
    [ShortKey("D")]
    public bool ShowGhostVisual = true;

    /// <summary>Whether another try at the level on which the shield broke gets a new shield.</summary>
    [ShortKey("E")]
    public bool RefreshOnRetry = true;

    public override string MinVersion => "4.6.0.0";
}
