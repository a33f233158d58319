using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Items;

/// <summary>The fields that the configurations of weapons, ultimates, abilities and drones have in common.</summary>
public abstract class AGearConfig(int levelToUnlock, Currencies<string>[] upgradePrices) : AItemConfig
{
    [ShortKey("U")]
    public int LevelToUnlock = levelToUnlock;

    [ShortKey("S")]
    public float StartStat;

    [ShortKey("P")]
    public float UpgradeStat = 1;

    /// <summary>The price of the item, followed by the price of each further tier.</summary>
    [ShortKey("_A")]
    public Currencies<string>[] UpgradePrices = upgradePrices;

    public override Currencies<string>[] Prices => UpgradePrices;
    public override int UserLevelToUnlock => LevelToUnlock;
    public override float StartStatValue => StartStat;
    public override float UpgradeStatMultiplier => UpgradeStat;
}
