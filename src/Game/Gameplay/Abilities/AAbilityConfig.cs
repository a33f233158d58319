using Tumbrix.Meta.Items;
using Tumbrix.Meta.Upgrades;

namespace Tumbrix.Gameplay.Abilities;

/// <summary>What the configurations of all abilities tell.</summary>
public abstract class AAbilityConfig : AItemConfig
{
    public abstract AbilityType Type { get; }

    public override UpgradeType GetUpgradeType() => ItemType.Ability.GetUpgradeType((int)Type);
}
