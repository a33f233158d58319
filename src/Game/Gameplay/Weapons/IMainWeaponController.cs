namespace Tumbrix.Gameplay.Weapons;

/// <summary>The weapon that a cannon carries.</summary>
[NotYet("No weapon fires, so nothing mounts one on a cannon.")]
public interface IMainWeaponController : IWeaponController
{
    WeaponConfig? WeaponConfig { get; }
    MultiplyCombiner DamageMultiplyCombiner { set; }

    void Init(int weaponId, Func<int> getTier);
    void RefreshView(bool immediate, Action? callback);
    void Enable();
    void Disable();
    void OnRecharged();

    void SetCannon(
        CannonModel model,
        WeaponViewController weaponViewController,
        WheelViewController wheelViewController,
        Component host,
        CannonView view
    );

    void SetTouchedTime(float time);
}
