namespace Tumbrix.Meta.Upgrades;

/// <summary>The upgrades of the older economy.</summary>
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

    /// <summary>When an old save is converted, the default weapon gains a tier at each of these totals of fire upgrades.</summary>
    [ShortKey("E")]
    public int[] UpgradeSumToDefaultWeaponTier = [50, 100, 200, 300];

    [ShortKey("U"), NotRead]
    public int MinUpgradesToUnlockNext = 5;

    public override string MinVersion => "1.0.0.0";
}
