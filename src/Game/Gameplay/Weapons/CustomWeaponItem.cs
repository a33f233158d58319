namespace Tumbrix.Gameplay.Weapons;

/// <summary>A weapon that a row of the weapons' configuration describes.</summary>
[NotYet("It finds no configuration.")]
public sealed class CustomWeaponItem(int weaponID) : WeaponItem(weaponID);
