namespace Tumbrix.Ui.LevelFlow.Tutorials;

/// <summary>The shield that forgives a new player one hit.</summary>
public sealed class FtueShieldConfig : RemoteConfigs
{
    [ShortKey("A")]
    public bool IsEnabled;

    [ShortKey("B")]
    public int MaxLevel = 1;

    /// <summary>Seconds in which nothing hurts after the shield has broken.</summary>
    [ShortKey("C")]
    public float GhostDuration = 2;

    /// <summary>All cannons turn into ghosts meanwhile; otherwise only the main one is safe, and looks as usual.</summary>
    [ShortKey("D")]
    public bool ShowGhostVisual = true;

    /// <summary>Another try at the level on which the shield broke gets a new one.</summary>
    [ShortKey("E")]
    public bool RefreshOnRetry = true;

    public override string MinVersion => "4.6.0.0";
}
