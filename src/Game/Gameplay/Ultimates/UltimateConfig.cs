using Tumbrix.Meta.Items;
using Tumbrix.Meta.Upgrades;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Gameplay.Ultimates;

/// <summary>One ultimate with its tiers.</summary>
public sealed class UltimateConfig : AItemConfig
{
    [ShortKey("W")]
    public int Id = 1;

    [ShortKey("V")]
    public string IconName = "ultimate_icon_BFG";

    [ShortKey("F")]
    public float StartChargeAmount;

    [ShortKey("M")]
    public float MaxChargeAmount;

    [ShortKey("T"), Replace]
    public UltimateTierConfig[] Tiers = [];

    [ShortKey("U")]
    public int LevelToUnlock = 2;

    [ShortKey("S")]
    public float StartStat;

    [ShortKey("P")]
    public float UpgradeStat = 1;

    [ShortKey("_A"), Replace]
    public Currencies<string>[] UpgradePrices = [];

    [ShortKey("_B")]
    public int OrderToDisplay;

    public override Currencies<string>[] Prices => UpgradePrices;
    public override int DisplayOrder => OrderToDisplay;
    public override int UserLevelToUnlock => LevelToUnlock;
    public override float StartStatValue => StartStat;
    public override float UpgradeStatMultiplier => UpgradeStat;

    public override UpgradeType GetUpgradeType() => ItemType.Ultimate.GetUpgradeType(Id);
}
