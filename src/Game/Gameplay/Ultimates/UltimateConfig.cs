/*
 * Holds the settings of one ultimate, read by short keys: the start and size of its charge meter,
 * and the tiers, which UltimateController picks from with a tier number counted from 0.
 */
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Upgrades;

namespace Tumbrix.Gameplay.Ultimates;

/// <summary>One ultimate with its tiers.</summary>
public sealed class UltimateConfig() : AGearConfig(levelToUnlock: 2, upgradePrices: [])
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

    [ShortKey("_B")]
    public int OrderToDisplay;

    public override int DisplayOrder => OrderToDisplay;

    public override UpgradeType GetUpgradeType() => ItemType.Ultimate.GetUpgradeType(Id);
}
