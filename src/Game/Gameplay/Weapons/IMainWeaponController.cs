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

    /// <param name="getTier">Answers the tier, counted from 0.</param>
    void Init(int weaponId, Func<int> getTier);

    /// <summary>Puts the weapon's look on the cannon, and calls back once it can fire from it.</summary>
    void RefreshView(bool immediate, Action? callback);
    void Enable();
    void Disable();
    void OnRecharged() { }

    /// <summary>Makes the look that the weapon has as an ultimate, hidden until it is asked for.</summary>
    void InitUltimateWeaponView(WeaponViewController weaponViewController) { }

    /// <inheritdoc cref="InitUltimateWeaponView"/>
    void InitUltimateWheelView(WheelViewController wheelViewController) { }

    /// <summary>Tells the weapon, every frame, for how many seconds it has been firing.</summary>
    void SetTouchedTime(float time) { }
}
