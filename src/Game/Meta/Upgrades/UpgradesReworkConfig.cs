namespace Tumbrix.Meta.Upgrades;

/// <summary>The prices of upgrades under the older economy, and what its upgrades are worth today.</summary>
public sealed class UpgradesReworkConfig : RemoteConfigs
{
    [ShortKey("A")]
    public int UpgradeStartCost = 5;

    [ShortKey("B")]
    public float UpgradeCostMultiplierStart = 1.2f;

    [ShortKey("C")]
    public float UpgradeCostMultiplierEnd = 1.08f;

    [ShortKey("D")]
    public float UpgradeCostMultiplierDecreaseStep = 0.01f;

    /// <summary>The sums of old fire upgrades at which the default weapon gains a tier.</summary>
    [ShortKey("E")]
    public int[] UpgradeSumToDefaultWeaponTier = [50, 100, 200, 300];

    [ShortKey("U"), NotRead]
    public int MinUpgradesToUnlockNext = 5;

    public override string MinVersion => "1.0.0.0";
}
