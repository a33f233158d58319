namespace Tumbrix.Gameplay.Weapons;

/// <summary>Fires the flame missiles.</summary>
[NotYet("The player holds no missiles.")]
public sealed class FlameMissileWeaponController : MissileWeaponController;
