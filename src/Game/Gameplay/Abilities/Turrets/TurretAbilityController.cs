using Tumbrix.Gameplay.SpawnObjects;

namespace Tumbrix.Gameplay.Abilities.Turrets;

/// <summary>
/// Sets up a turret beside the cannon each time the ability starts. Each turret ends by itself, and several may stand at once.
/// </summary>
public sealed class TurretAbilityController : AAbilityController
{
    const int PooledTurrets = 2;

    [Inject]
    readonly AbilityManager abilityManager = null!;

    /// <summary>The standing turrets and the wrecks, the oldest first.</summary>
    readonly List<TurretController> activeTurrets = [];
    Template<TurretController> turretPrefab = null!;
    ComponentObjectPool<TurretController> turretPool = null!;
    Transform rootTransform = null!;

    public override TurretConfig Config => RemoteConfigsManager.TurretConfig;
    public TurretTierConfig CurrentTierConfig => Config.TierAt(CurrentTier);

    public override void LoadAndInitPrefabs(Transform root)
    {
        rootTransform = root;
        turretPrefab = Load<TurretController>(AbilityPrefabDatabase.TurretId);
        turretPool = ComponentObjectPool<TurretController>.CreatePool(turretPrefab);
        turretPool.Allocate(PooledTurrets);
    }

    public override void StartAbility(Action onTimeout)
    {
        if (CannonManager.GetMainCannon()?.Transform.Position is not { } cannon)
            return;
        var place = cannon with { X = cannon.X + (cannon.X > 0 ? -Config.SpawnOffset : Config.SpawnOffset) };
        var turret = turretPool.Pop(place, Quaternion.Identity, rootTransform);
        activeTurrets.Add(turret);
        turret.Activate(CurrentTier, Config, GetFlakDamage(CurrentTier, 0), onGone: () => Remove(turret));
    }

    /// <summary>Removes the oldest turret, which may already be a wreck.</summary>
    public override void StopAbility()
    {
        if (activeTurrets.Count > 0)
            Remove(activeTurrets[0]);
    }

    public override ChargeAbilityEffectType GetCurrentChargeEffectType() => turretPrefab.Original.ViewsByTier.Row(CurrentTier).EffectType;

    /// <param name="tier">Counted from 0. The old logic always takes the current tier instead.</param>
    internal long GetFlakDamage(int tier, int levelOffset)
    {
        if (Config.IsNewLogic)
            return Config.DamageOf(Config.TierAt(tier).FlakGun.DamageFormula, levelOffset);
        var flak = CurrentTierConfig.FlakGun;
        return Math.Max(1, (long)(flak.DamageCooldown * abilityManager.GetDamagePerSecond() * flak.DamagePercent * 0.01f));
    }

    void Remove(TurretController turret)
    {
        activeTurrets.Remove(turret);
        turret.Deactivate();
        turretPool.Push(turret);
    }
}
