using Tumbrix.Gameplay.Balls.Modifiers;
using Tumbrix.Gameplay.Elements;
using Tumbrix.Gameplay.SpawnObjects;

namespace Tumbrix.Gameplay.Perks.Controllers;

/// <summary>A kind whose every share is an entry of its own with one of the balls' services.</summary>
abstract class KeyedPerkController(PerkType type) : APerkController(type)
{
    protected abstract void Add(string key, float value);

    protected abstract void Remove(string key);

    protected sealed override void Apply(Share[] shares) => Array.ForEach(shares, share => Add(share.Key, share.Value));

    protected sealed override void Remove(Share[] shares) => Array.ForEach(shares, share => Remove(share.Key));
}

/// <summary>More damage, for everything or for one family of projectiles.</summary>
sealed class ExtraDamagePerkController(PerkType type, ProjectileType projectileType) : KeyedPerkController(type)
{
    [Inject]
    readonly ExtraDamageManager extraDamageManager = null!;

    protected override void Add(string key, float value)
    {
        if (projectileType == ProjectileType.All)
            extraDamageManager.AddExtraDamageMultiplier(key, value);
        else
            extraDamageManager.AddExtraDamageMultiplierForType(projectileType, key, value);
    }

    protected override void Remove(string key)
    {
        if (projectileType == ProjectileType.All)
            extraDamageManager.RemoveExtraDamageMultiplier(key);
        else
            extraDamageManager.RemoveExtraDamageMultiplierForType(projectileType, key);
    }
}

sealed class CriticalDamageChancePerkController() : KeyedPerkController(PerkType.CriticalDamageChance)
{
    [Inject]
    readonly CriticalDamageManager criticalDamageManager = null!;

    protected override void Add(string key, float value) => criticalDamageManager.AddCriticalDamageChance(key, value * 100);

    protected override void Remove(string key) => criticalDamageManager.RemoveCriticalDamageChance(key);
}

sealed class CriticalDamageMultiplierPerkController() : KeyedPerkController(PerkType.CriticalDamageMultiplier)
{
    [Inject]
    readonly CriticalDamageManager criticalDamageManager = null!;

    protected override void Add(string key, float value) => criticalDamageManager.AddCriticalDamageMultiplier(key, value);

    protected override void Remove(string key) => criticalDamageManager.RemoveCriticalDamageMultiplier(key);
}

sealed class InstantKillChancePerkController() : KeyedPerkController(PerkType.InstantKillChance)
{
    [Inject]
    readonly InstantKillManager instantKillManager = null!;

    protected override void Add(string key, float value) => instantKillManager.AddInstantKillTimePercentReduce(key, value);

    protected override void Remove(string key) => instantKillManager.RemoveInstantKillTimePercentReduce(key);
}

sealed class FlameDurationPerkController() : KeyedPerkController(PerkType.FlameDuration)
{
    [Inject]
    readonly FlameManager? flameManager;

    protected override void Add(string key, float value) => flameManager?.AddExtraDuration(key, value);

    protected override void Remove(string key) => flameManager?.RemoveExtraDuration(key);
}

sealed class FlameDamageSpeedPerkController() : KeyedPerkController(PerkType.FlameDamageSpeed)
{
    [Inject]
    readonly ExtraDamageManager extraDamageManager = null!;

    protected override void Add(string key, float value) => extraDamageManager.AddDamageCooldownForType(ProjectileType.Flame, key, value);

    protected override void Remove(string key) => extraDamageManager.RemoveDamageCooldownForType(ProjectileType.Flame, key);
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

    protected override void Add(string key, float value) => frostManager?.AddExtraBlades(key, Mathf.RoundToInt(value));

    protected override void Remove(string key) => frostManager?.RemoveExtraBlades(key);
}
