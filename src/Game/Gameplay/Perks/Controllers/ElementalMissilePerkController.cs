/*
 * Registers the element's spawn object and damage formula with its missile manager under one
 * priority, while the base class reports the missile count.
 */
using Tumbrix.Gameplay.Missiles;

namespace Tumbrix.Gameplay.Perks.Controllers;

/// <summary>A missile perk that also sets the after-effect and the damage of the element's missiles.</summary>
sealed class ElementalMissilePerkController<TManager>(PerkType type, MissileType missileType, int priority)
    : MissilePerkController(type, missileType)
    where TManager : BaseMissileManager
{
    [Inject]
    readonly TManager? missileManager;

    /// <summary>
    /// Counts perks and bonuses together. With two held, removing one leaves the registration;
    /// removing the second withdraws it. Without a missile manager, just the missile count changes.
    /// </summary>
    int holders;

    protected override void Apply(Share[] shares)
    {
        holders += shares.Length;
        missileManager?.AddSpawnObjectIds(priority, PerkConfig.ProjectileSpawnObjectId);
        missileManager?.AddHitDamage(priority, PerkConfig.ExplosionDamageFormula);
        base.Apply(shares);
    }

    protected override void Remove(Share[] shares)
    {
        holders = Math.Max(0, holders - shares.Length);
        if (holders == 0)
            missileManager?.Withdraw(priority);
        base.Remove(shares);
    }
}
