using Tumbrix.Meta.Items;
using Tumbrix.Meta.Upgrades;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Gameplay.Ultimates;

/// <summary>One ultimate with its tiers.</summary>
[NotYet("It has no tiers and no prices.")]
public sealed class UltimateConfig : AItemConfig
{
    public int Id;

    [ShortKey("V")]
    public string IconName = "ultimate_icon_BFG";

    public override Currencies<string>[] Prices => [];
    public override int DisplayOrder => 0;
    public override int UserLevelToUnlock => 0;
    public override float StartStatValue => 0;
    public override float UpgradeStatMultiplier => 0;

    public override UpgradeType GetUpgradeType() => ItemType.Ultimate.GetUpgradeType(Id);
}
