namespace Tumbrix.Gameplay.Weapons;

/// <summary>The equipped weapon: its controller, its bullets and its figures.</summary>
[NotYet("No weapon fires.")]
public sealed class WeaponsManager
{
    public MultiplyCombiner DamageMultiplyCombiner { get; } = new();
    public WeaponItem? ActiveWeapon => null;
    public IMainWeaponController? WeaponController => null;
    public IBulletManager? BulletManager => null;
    public Task BulletManagerWarmUpTask => Task.CompletedTask;

    public void Refresh() { }

    public void Refresh(WeaponItem? weaponItem) { }

    public void Refresh(CannonController cannon, WeaponItem? weaponItem) { }

    public void Refresh(CannonController cannon, bool enableWeapon, bool immediate) { }

    public void SetWeapon(int weaponId, bool enableWeapon, bool immediate, Func<int>? overridenTierGetter = null) { }

    public void SetWeapon(
        CannonController cannon,
        int weaponId,
        bool enableWeapon,
        bool immediate,
        Func<int>? overridenTierGetter = null
    ) { }

    public int GetCurrentWeaponTier() => 0;

    public void OnRecharged() { }

    public float GetDamage(WeaponConfig config, int tierLevel, int upgradeLevelOffset) => 0;

    public float GetDamagePerSecond(WeaponConfig config, int tierLevel, int upgradeLevelOffset) => 0;

    public float GetDamagePerSecond(int upgradeLevelOffset) => 0;

    public float GetBulletsPerSecond(WeaponConfig config, int tierLevel, int upgradeLevelOffset) => 0;

    public float GetBulletsPerSecond() => 0;

    public float GetShotsPerSecond(WeaponConfig config, int tierIndex, int upgradeLevelOffset) => 0;

    public void RefreshSpawnObjects() { }

    public SpawnObjectType? TryGetCustomSpawnType(WeaponConfig config) => null;

    public void CheckNeedAddDefaultWeapon() { }

    public void SetDefaultWeapon() { }

    public IMainWeaponController? CreateExtraController() => null;

    public IMainWeaponController? GetExtraWeaponController(int weaponId, Func<int>? overridenTierGetter) => null;
}
