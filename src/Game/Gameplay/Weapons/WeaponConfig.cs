/*
 * Derives the upgrade type from the weapon's id and answers the other item questions with neutral
 * values: no prices, and 0 for order, unlock level and stats.
 */
namespace Tumbrix.Gameplay.Weapons;

/// <summary>One weapon with its tiers.</summary>
[NotYet("It has no tiers and no prices.")]
public sealed class WeaponConfig : AItemConfig
{
    public int Id;
    public override Currencies<string>[] Prices => [];
    public override int DisplayOrder => 0;
    public override int UserLevelToUnlock => 0;
    public override float StartStatValue => 0;
    public override float UpgradeStatMultiplier => 0;

    public override UpgradeType GetUpgradeType() => ItemType.Weapon.GetUpgradeType(Id);
}
