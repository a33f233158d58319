namespace Tumbrix.Gameplay.Weapons;

/// <summary>Fires the frost missiles.</summary>
[NotYet("The player holds no missiles.")]
public sealed class FrostMissileWeaponController : MissileWeaponController;
