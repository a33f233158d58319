using Tumbrix.Gameplay.Cannon;
using Tumbrix.Gameplay.Weapons.Configs;
using Tumbrix.Gameplay.Weapons.Looks;

namespace Tumbrix.Gameplay.Weapons;

/// <summary>The gun of the laser ultimate.</summary>
[NotYet("It fires no beam.")]
public sealed class LaserCannonWeaponController : IMainWeaponController
{
    public WeaponConfig? WeaponConfig { get; private set; }
    public MultiplyCombiner DamageMultiplyCombiner { get; set; } = new();

    public void SetCannon(
        CannonModel model,
        WeaponViewController weaponViewController,
        WheelViewController wheelViewController,
        Component host,
        CannonView view
    ) { }

    public void Init(int weaponId, Func<int> getTier) => WeaponConfig = RemoteConfigs.GetItemOrDefault<WeaponsConfig>().Find(weaponId);

    public void RefreshView(bool immediate, Action? callback) => callback?.Invoke();

    public void Enable() { }

    public void Disable() { }

    public IEnumerator<Wait> Fire()
    {
        yield break;
    }

    public void FinishFire() { }
}
