using Tumbrix.Meta.Items;
using Tumbrix.Meta.Upgrades;

namespace Tumbrix.Gameplay.Weapons.Configs;

public sealed class WeaponConfig() : AGearConfig(levelToUnlock: 2, upgradePrices: [])
{
    [ShortKey("W")]
    public int Id = 1;

    /// <summary>Whether the weapon is offered as an item. The guns of ultimates are not.</summary>
    [ShortKey("A")]
    public bool IsAvailable = true;

    /// <summary>The tiers. The index is the item's level minus 1.</summary>
    [ShortKey("T")]
    public WeaponTierConfig[] Tiers = [];

    [ShortKey("_B")]
    public int OrderToDisplay;

    public override int DisplayOrder => OrderToDisplay;

    public override UpgradeType GetUpgradeType() => ItemType.Weapon.GetUpgradeType(Id);

    /// <summary>The tier at the index, or the nearest tier.</summary>
    internal WeaponTierConfig TierAt(int tierIndex) => Tiers[Math.Clamp(tierIndex, 0, Tiers.Length - 1)];
}
