namespace Tumbrix.Gameplay.Modes.Bridge;

/// <summary>The bridge as an item that the player upgrades.</summary>
[NotYet("It is no item yet, and holds only what the drops ask.")]
public sealed class BridgeDefenceConfig : RemoteConfigs
{
    [ShortKey("A")]
    public bool IsDefenceEnabled;

    [ShortKey("K")]
    public int DontShowUpgradeBeforeLevel = 4;

    /// <summary>The share of the bridge's health that a repair kit restores.</summary>
    [ShortKey("I")]
    public float HealthRestorePercent = 1;

    public bool IsEnabled => IsDefenceEnabled;

    public override string MinVersion => "4.0.0.0";
}
