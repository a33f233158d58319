namespace Tumbrix.Gameplay.Weapons;

/// <summary>A weapon of old saves. This class exists only so that those saves load; the item is removed at the start.</summary>
public sealed class DefaultWeaponItem(int weaponID) : WeaponItem(weaponID);
