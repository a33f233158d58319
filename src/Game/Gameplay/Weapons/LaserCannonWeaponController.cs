using Tumbrix.Gameplay.Abilities;
using Tumbrix.Gameplay.Abilities.Lasers;
using Tumbrix.Gameplay.Cannon;
using Tumbrix.Gameplay.Weapons.Configs;

namespace Tumbrix.Gameplay.Weapons;

/// <summary>The gun of the laser ultimate. It has no look of its own, and only loads, starts and stops the beam.</summary>
sealed class LaserCannonWeaponController : IMainWeaponController
{
    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly AbilityPrefabDatabase abilityPrefabDatabase = null!;

    Func<int> tierGetter = () => 0;
    bool isLaserBeamLoading;
    bool fireRequestedWhileLoading;

    public WeaponConfig? WeaponConfig { get; private set; }

    /// <summary>Has no effect on the beam's damage.</summary>
    public MultiplyCombiner DamageMultiplyCombiner { get; set; } = new();

    /// <summary>Null until it is loaded.</summary>
    public LaserBeamController? Beam { get; private set; }

    public void Init(int weaponId, Func<int> getTier)
    {
        WeaponConfig = remoteConfigsManager.WeaponsConfig.Find(weaponId);
        tierGetter = getTier;
    }

    public void SetCannon(CannonModel model, CannonFireController host)
    {
        if (Beam is null && !isLaserBeamLoading)
            LoadLaserBeamAsync().Forget();
    }

    public void RefreshView(bool immediate, Action? callback) { }

    public void Enable() { }

    public void Disable() => FinishFire();

    public IEnumerator<Wait> Fire()
    {
        fireRequestedWhileLoading = isLaserBeamLoading;
        Beam?.Activate();
        yield return Wait.Frame;
    }

    public void FinishFire()
    {
        fireRequestedWhileLoading = false;
        Beam?.Deactivate();
    }

    public void OnRecharged() => Beam?.OnRecharged();

    async Task LoadLaserBeamAsync()
    {
        isLaserBeamLoading = true;
        try
        {
            Beam = (
                await abilityPrefabDatabase.GetControllerPrefabAsync<LaserBeamController>(this, AbilityPrefabDatabase.LaserBeamId)
            )?.Copy();
        }
        catch (Exception exception)
        {
            Log.Exception(exception, nameof(LaserCannonWeaponController));
        }
        isLaserBeamLoading = false;
        if (Beam is null)
            Log.Error("Failed to load LaserBeamController 'LaserBeam' from AbilityPrefabDatabase");
        // The beam must not keep the current tier getter, because Init can replace it later.
        Beam?.SetupAsWeapon(() => tierGetter());
        Beam?.Init();
        if (fireRequestedWhileLoading)
            Beam?.Activate();
        fireRequestedWhileLoading = false;
    }
}
