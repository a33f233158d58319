/*
 * Gives each held perk or bonus its own entry in a gameplay service, so that one can be withdrawn
 * without recalculating the rest. APerkController makes the shares, the base class here passes
 * each one to Add or Remove, and the subclasses forward it to their service. The controllers hold
 * no totals, so a share must come back with the key it was added under.
 */
using Tumbrix.Gameplay.Balls.Modifiers;
using Tumbrix.Gameplay.Elements;
using Tumbrix.Gameplay.SpawnObjects;

namespace Tumbrix.Gameplay.Perks.Controllers;

/// <summary>Registers each share of the effect with a service, under a key of its own.</summary>
abstract class KeyedPerkController(PerkType type) : APerkController(type)
{
    protected abstract void Add(string key, float value);

    /// <summary>
    /// Gets no value, because the key alone has to identify the entry.
    /// </summary>
    protected abstract void Remove(string key);

    /// <summary>
    /// Sealed, so that subclasses decide only what happens to a single share.
    /// </summary>
    protected sealed override void Apply(Share[] shares) => Array.ForEach(shares, share => Add(share.Key, share.Value));

    protected sealed override void Remove(Share[] shares) => Array.ForEach(shares, share => Remove(share.Key));
}

/// <summary>
/// For effects whose service is required. The flame and frost controllers with a nullable manager
/// use the plain base instead, and do nothing when it is absent.
/// </summary>
abstract class KeyedPerkController<TService>(PerkType type) : KeyedPerkController(type)
    where TService : class
{
    [Inject]
    protected readonly TService Service = null!;
}

/// <summary>Raises all damage, or the damage of one type of projectile.</summary>
sealed class ExtraDamagePerkController(PerkType type, ProjectileType projectileType) : KeyedPerkController<ExtraDamageManager>(type)
{
    protected override void Add(string key, float value)
    {
        if (projectileType == ProjectileType.All)
            Service.AddExtraDamageMultiplier(key, value);
        else
            Service.AddExtraDamageMultiplierForType(projectileType, key, value);
    }

    /// <summary>
    /// Has to branch as Add does, because general entries and entries for one type are removed by
    /// different methods.
    /// </summary>
    protected override void Remove(string key)
    {
        if (projectileType == ProjectileType.All)
            Service.RemoveExtraDamageMultiplier(key);
        else
            Service.RemoveExtraDamageMultiplierForType(projectileType, key);
    }
}

sealed class CriticalDamageChancePerkController() : KeyedPerkController<CriticalDamageManager>(PerkType.CriticalDamageChance)
{
    /// <summary>
    /// The config holds a share but the service is given a percentage: 0.05 is passed as 5.
    /// </summary>
    protected override void Add(string key, float value) => Service.AddCriticalDamageChance(key, value * 100);

    protected override void Remove(string key) => Service.RemoveCriticalDamageChance(key);
}

sealed class CriticalDamageMultiplierPerkController() : KeyedPerkController<CriticalDamageManager>(PerkType.CriticalDamageMultiplier)
{
    protected override void Add(string key, float value) => Service.AddCriticalDamageMultiplier(key, value);

    protected override void Remove(string key) => Service.RemoveCriticalDamageMultiplier(key);
}

sealed class InstantKillChancePerkController() : KeyedPerkController<InstantKillManager>(PerkType.InstantKillChance)
{
    /// <summary>
    /// The value goes unscaled into a time reduction, not into a chance multiplied by 100 as for
    /// critical damage.
    /// </summary>
    protected override void Add(string key, float value) => Service.AddInstantKillTimePercentReduce(key, value);

    protected override void Remove(string key) => Service.RemoveInstantKillTimePercentReduce(key);
}

sealed class FlameDurationPerkController() : KeyedPerkController(PerkType.FlameDuration)
{
    [Inject]
    readonly FlameManager? flameManager;

    protected override void Add(string key, float value) => flameManager?.AddExtraDuration(key, value);

    protected override void Remove(string key) => flameManager?.RemoveExtraDuration(key);
}

/// <summary>
/// Works through the damage cooldown of the flame type, whereas the FlameDamage perk raises the
/// damage itself.
/// </summary>
sealed class FlameDamageSpeedPerkController() : KeyedPerkController<ExtraDamageManager>(PerkType.FlameDamageSpeed)
{
    protected override void Add(string key, float value) => Service.AddDamageCooldownForType(ProjectileType.Flame, key, value);

    protected override void Remove(string key) => Service.RemoveDamageCooldownForType(ProjectileType.Flame, key);
}

sealed class FrostDurationPerkController() : KeyedPerkController(PerkType.FrostDuration)
{
    [Inject]
    readonly FrostManager? frostManager;

    protected override void Add(string key, float value) => frostManager?.AddExtraDuration(key, value);

    protected override void Remove(string key) => frostManager?.RemoveExtraDuration(key);
}

sealed class FrostBladesCountPerkController() : KeyedPerkController(PerkType.FrostBladesCount)
{
    [Inject]
    readonly FrostManager? frostManager;

    /// <summary>
    /// Each share is rounded by itself, before any summing: two shares of 1.4 register 1 and 1, not
    /// 3 together.
    /// </summary>
    protected override void Add(string key, float value) => frostManager?.AddExtraBlades(key, Mathf.RoundToInt(value));

    protected override void Remove(string key) => frostManager?.RemoveExtraBlades(key);
}
