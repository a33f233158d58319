namespace Tumbrix.Meta.Upgrades;

/// <summary>When an upgrade can be had for a video instead of coins.</summary>
public sealed class FreeUpgradesConfig : RemoteConfigs
{
    /// <summary>Whether an upgrade that an older version has saved as free is still free.</summary>
    public bool IsDelayMode;

    [NotRead]
    public float MinDelaySeconds = 180;

    [NotRead]
    public float MaxDelaySeconds = 1800;

    /// <summary>Whether a video can pay for upgrades that the player cannot afford, a few times in each period.</summary>
    public bool IsCostMode = true;

    public float CostModeResetTimeoutSeconds = 86400;

    public int MaxRvCountUntilReset = 5;

    public bool UseNewUpgradeButtons = true;

    public bool ShowRvCounter = true;

    public override string MinVersion => "4.1.0.0";
}
