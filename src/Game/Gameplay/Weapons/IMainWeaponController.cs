using Tumbrix.Gameplay.Cannon;
using Tumbrix.Gameplay.Weapons.Configs;
using Tumbrix.Gameplay.Weapons.Looks;

namespace Tumbrix.Gameplay.Weapons;

/// <summary>The weapon that a cannon carries.</summary>
public interface IMainWeaponController : IWeaponController
{
    WeaponConfig? WeaponConfig { get; }
    MultiplyCombiner DamageMultiplyCombiner { set; }

    /// <param name="host">Runs the weapon's routines and is the sender of its bullets.</param>
    void SetCannon(CannonModel model, CannonFireController host);

    /// <param name="getTier">Returns the tier, counted from 0.</param>
    void Init(int weaponId, Func<int> getTier);

    /// <summary>
    /// Shows the weapon's current look on the cannon, then calls back. A weapon that has no cannon, or always looks the same, does neither.
    /// </summary>
    void RefreshView(bool immediate, Action? callback);
    void Enable();
    void Disable();
    void OnRecharged() { }

    /// <summary>For the gun of an ultimate: makes its look in advance, and keeps it hidden until the gun is used.</summary>
    void InitUltimateWeaponView(WeaponViewController weaponViewController) { }

    /// <inheritdoc cref="InitUltimateWeaponView"/>
    void InitUltimateWheelView(WheelViewController wheelViewController) { }

    /// <summary>Tells the weapon for how many seconds it has been firing.</summary>
    void SetTouchedTime(float time) { }
}
