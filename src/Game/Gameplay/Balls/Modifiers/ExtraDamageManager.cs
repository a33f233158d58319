/*
 * Keeps keyed bonuses in three places: one sum for all damage, and one sum per projectile type for
 * damage and for cooldown. Callers add and remove amounts by key, and the getters read the current
 * sums, so a change counts from the next read.
 */
using Tumbrix.Gameplay.SpawnObjects;

namespace Tumbrix.Gameplay.Balls.Modifiers;

/// <summary>Adds up the bonuses on all damage to balls, and on the damage and hit rate of each type of projectile.</summary>
public sealed class ExtraDamageManager
{
    readonly Contributions multipliers = new();
    readonly Dictionary<ProjectileType, Contributions> multipliersForTypes = [];
    readonly Dictionary<ProjectileType, Contributions> cooldownsForTypes = [];

    /// <summary>
    /// Bonuses add up instead of compounding: 0.2 and 0.3 give 1.5, not 1.56.
    /// </summary>
    internal float GetMultiplier() => 1 + multipliers.Sum;

    public bool HasMultiplier(string key) => multipliers.Has(key);

    public void AddExtraDamageMultiplier(string key, float value) => multipliers.Add(key, value);

    public void RemoveExtraDamageMultiplier(string key) => multipliers.Remove(key);

    public float GetMultiplierForType(ProjectileType type) => 1 + Of(multipliersForTypes, type).Sum;

    public void AddExtraDamageMultiplierForType(ProjectileType type, string key, float value) =>
        Of(multipliersForTypes, type).Add(key, value);

    public void RemoveExtraDamageMultiplierForType(ProjectileType type, string key) => Of(multipliersForTypes, type).Remove(key);

    /// <summary>
    /// Unlike the multipliers, this is the bare sum, so it is 0 without bonuses.
    /// </summary>
    public float GetDamageCooldownForType(ProjectileType type) => Of(cooldownsForTypes, type).Sum;

    public void AddDamageCooldownForType(ProjectileType type, string key, float value) => Of(cooldownsForTypes, type).Add(key, value);

    public void RemoveDamageCooldownForType(ProjectileType type, string key) => Of(cooldownsForTypes, type).Remove(key);

    /// <summary>
    /// Even a read or a removal stores an empty entry for a new type.
    /// </summary>
    static Contributions Of(Dictionary<ProjectileType, Contributions> byType, ProjectileType type) =>
        byType.TryGetValue(type, out var found) ? found : byType[type] = new();
}
