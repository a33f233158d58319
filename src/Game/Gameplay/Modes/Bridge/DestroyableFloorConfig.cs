namespace Tumbrix.Gameplay.Modes.Bridge;

/// <summary>The levels that are played on a bridge.</summary>
[NotYet("Only what the start of a level asks.")]
public sealed class DestroyableFloorConfig : RemoteConfigs
{
    [ShortKey("A")]
    public bool IsEnabled;

    [ShortKey("E")]
    public bool DisableForceSpawnPowerUpBallOnDestroyableFloorLevels;

    [ShortKey("F")]
    public bool SetPowerUpBallValueAsLevelNumberOnDestroyableFloorLevels;

    /// <summary>How many bridge levels begin with an explanation.</summary>
    [ShortKey("K")]
    public int IntroCount = 3;

    /// <summary>The share of its full health that a revive gives the floor back.</summary>
    [ShortKey("H")]
    public float RestoreFloorHpOnRevive;

    public override string MinVersion => "1.0.0.0";
}
