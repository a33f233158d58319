namespace Tumbrix.Gameplay.Weapons;

/// <summary>A weapon family; the number is the weapon's item id.</summary>
public enum WeaponType
{
    None = -1,
    Default = 0,
    Shotgun = 1,
    Boomerang = 2,
    Saw = 3,
}
