/*
 * Stores the weapon table and finds a weapon by id with a linear scan that returns null when
 * nothing matches.
 */
namespace Tumbrix.Gameplay.Weapons.Configs;

/// <summary>Every weapon with its tiers and prices.</summary>
public sealed class WeaponsConfig : RemoteConfigs
{
    [ShortKey("W")]
    public WeaponConfig[] WeaponConfigs = [];

    public override string MinVersion => "3.9.0.0";
    public override string BuiltInJsonText => LocalCopyText;

    public WeaponConfig? Find(int weaponId) => Array.Find(WeaponConfigs, weapon => weapon.Id == weaponId);
}
