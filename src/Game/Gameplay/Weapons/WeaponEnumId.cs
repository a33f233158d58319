namespace Tumbrix.Gameplay.Weapons;

/// <summary>The weapon that a look or a skin belongs to.</summary>
public enum WeaponEnumId
{
    Default = 0,
    Shotgun = 1,
    Boomerang = 2,
    Saw = 3,
    UltimateBfg = 1001,
}
