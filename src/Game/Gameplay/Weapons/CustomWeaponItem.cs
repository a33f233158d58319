using Tumbrix.Gameplay.Weapons.Configs;

namespace Tumbrix.Gameplay.Weapons;

/// <summary>A weapon that a row of the weapons' configuration describes.</summary>
public sealed class CustomWeaponItem(int weaponID) : WeaponItem(weaponID)
{
    public override void Init() => BaseConfig = RemoteConfigs.GetItemOrDefault<WeaponsConfig>().Find(WeaponData.WeaponID);
}
