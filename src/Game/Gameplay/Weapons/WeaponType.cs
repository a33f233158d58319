namespace Tumbrix.Gameplay.Weapons;

/// <summary>The kinds of weapon. The numbers are their item ids.</summary>
public enum WeaponType
{
    None = -1,
    Default = 0,
    Shotgun = 1,
    Boomerang = 2,
    Saw = 3,
}
