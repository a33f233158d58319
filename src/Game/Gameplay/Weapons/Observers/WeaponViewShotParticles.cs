/*
 * Pops an effect from a pool at a shot, unless the cooldown since the previous effect is still
 * running. The pools are found or made on creation, and each shot chooses between them by the
 * double damage booster. A state reset despawns the effects under the pivot, but only when effects
 * are parented to it.
 */
using Tumbrix.Gameplay.Boosters;
using Tumbrix.Gameplay.Fx.Pools;

namespace Tumbrix.Gameplay.Weapons.Observers;

/// <summary>Shows a pooled effect at the muzzle when the weapon fires, and a different one under double damage.</summary>
sealed class WeaponViewShotParticles : WeaponViewObserver
{
    const int HotPoolSize = 2;

    [Given]
    public Transform SpawnPivot = null!;

    [Given]
    public Template<FxObject> ShotFxPrefab = null!;
    public Template<FxObject>? HotShotFxPrefab;

    /// <summary>The least game time between two effects.</summary>
    public float CooldownBetween;
    public int MuzzlePoolSize = 2;

    /// <summary>Whether the effect moves with the weapon.</summary>
    public bool SetParentToPivot;

    [Inject]
    readonly BoostersManager boostersManager = null!;

    FxObjectPool muzzlePool = null!;
    FxObjectPool? hotMuzzlePool;
    /// <summary>
    /// Negative infinity lets the first shot pass the cooldown, whatever the clock shows.
    /// </summary>
    double lastSpawnTime = double.NegativeInfinity;

    protected override void OnCreate()
    {
        base.OnCreate();
        muzzlePool = PoolOf(ShotFxPrefab, MuzzlePoolSize);
        hotMuzzlePool = HotShotFxPrefab is null ? null : PoolOf(HotShotFxPrefab, HotPoolSize);
    }

    protected override void OnWeaponShot()
    {
        if (Time.Now < lastSpawnTime + CooldownBetween)
            return;
        lastSpawnTime = Time.Now;
        // Without a hot template, the normal pool serves double damage too.
        var pool = hotMuzzlePool is not null && boostersManager.IsBoosterUpActive(BoostersType.DoubleDamage) ? hotMuzzlePool : muzzlePool;
        pool.Pop(SpawnPivot.Position, parent: SetParentToPivot ? SpawnPivot : null);
    }

    protected override void OnWeaponStateReset()
    {
        if (SetParentToPivot)
            SpawnPivot.Object.All<FxObject>(inactive: true).ForEach(effect => effect.Despawn());
    }

    static FxObjectPool PoolOf(Template<FxObject> prefab, int size)
    {
        // An existing pool is reused as it is, so the size counts only when the pool is created
        // here.
        if (FxObjectPool.GetPoolOfPrefab(prefab) is { } existing)
            return existing;
        var pool = FxObjectPool.CreatePool(prefab);
        pool.Allocate(size);
        return pool;
    }
}
