/*
 * Builds the item's data from a weapon id and exposes data and config as their weapon types.
 */
using Tumbrix.Gameplay.Weapons.Configs;
using Tumbrix.Meta.Items;

namespace Tumbrix.Gameplay.Weapons;

public abstract class WeaponItem(int weaponID) : AItem(new WeaponData { ItemType = ItemType.Weapon, WeaponID = weaponID })
{
    public override ItemType ItemType => ItemType.Weapon;
    public WeaponData WeaponData => (WeaponData)Data;
    // Null if the base config has another type.
    public WeaponConfig? Config => BaseConfig as WeaponConfig;
}
