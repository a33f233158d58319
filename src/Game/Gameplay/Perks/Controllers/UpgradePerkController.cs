/*
 * Counts the applied perks of one upgrade kind and keeps a spawn object id and a damage formula
 * with the missile manager until the count is back at 0. The subclasses read both values from the
 * remote config, and the frost one also passes the held state to its own manager through
 * OnChanged.
 */
using Tumbrix.Gameplay.Elements;
using Tumbrix.Gameplay.Missiles;

namespace Tumbrix.Gameplay.Perks.Controllers;

/// <summary>Replaces the after-effect and the damage of an element's missiles while the perk is held.</summary>
abstract class UpgradePerkController<TManager>(PerkType type) : APerkController(type)
    where TManager : BaseMissileManager
{
    const int Priority = 2;

    [Inject]
    readonly TManager? missileManager;

    int holders;

    protected bool IsHeld => holders > 0;

    protected abstract int SpawnObjectId { get; }

    protected abstract string? DamageFormula { get; }

    protected override void Apply(Share[] shares)
    {
        holders += shares.Length;
        missileManager?.AddSpawnObjectIds(Priority, SpawnObjectId);
        missileManager?.AddHitDamage(Priority, DamageFormula);
        OnChanged();
    }

    protected override void Remove(Share[] shares)
    {
        // The count stops at 0, so removing more shares than were applied can't make a later perk
        // count as not held. With 2 held, removing 1 leaves the manager's entry in place, and
        // removing the other withdraws it.
        holders = Math.Max(0, holders - shares.Length);
        if (!IsHeld)
            missileManager?.Withdraw(Priority);
        // Called after the count has changed, so an override already reads the new IsHeld.
        OnChanged();
    }

    protected virtual void OnChanged() { }
}

sealed class FlameUpgradePerkController() : UpgradePerkController<FlameMissileManager>(PerkType.FlameUpgrade)
{
    protected override int SpawnObjectId => RemoteConfigsManager.PerksConfig.FlameUpgradePerkConfig.FlameSpawnObjectId;

    protected override string? DamageFormula => RemoteConfigsManager.PerksConfig.FlameUpgradePerkConfig.ExplosionDamageFormula;
}

sealed class FrostUpgradePerkController() : UpgradePerkController<FrostMissileManager>(PerkType.FrostUpgrade)
{
    [Inject]
    readonly FrostManager? frostManager;

    protected override int SpawnObjectId => RemoteConfigsManager.PerksConfig.FrostUpgradePerkConfig.FrostSpawnObjectId;

    protected override string? DamageFormula => RemoteConfigsManager.PerksConfig.FrostUpgradePerkConfig.ExplosionDamageFormula;

    protected override void OnChanged() => frostManager?.SetUpgradeState(IsHeld);
}
