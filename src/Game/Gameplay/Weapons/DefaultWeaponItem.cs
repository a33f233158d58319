namespace Tumbrix.Gameplay.Weapons;

/// <summary>The weapon of old saves, known only so that they load; it is dropped at the start.</summary>
public sealed class DefaultWeaponItem(int weaponID) : WeaponItem(weaponID);
