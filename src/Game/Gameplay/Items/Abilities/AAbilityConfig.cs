namespace Tumbrix.Gameplay.Items.Abilities;

/// <summary>What the configurations of all abilities tell.</summary>
public abstract class AAbilityConfig : AItemConfig
{
    public abstract AbilityType Type { get; }

    public override UpgradeType GetUpgradeType() => ItemType.Ability.GetUpgradeType((int)Type);
}
