/*
 * Reports the perk's total, rounded to a whole number, to the launchers after each addition or
 * removal.
 */
using Tumbrix.Gameplay.Missiles;

namespace Tumbrix.Gameplay.Perks.Controllers;

/// <summary>Tells the missile launchers when the number of missiles of one kind changes.</summary>
class MissilePerkController(PerkType type, MissileType missileType) : TotalPerkController(type)
{
    [Inject]
    readonly MissileLauncherManager missileLauncherManager = null!;

    /// <summary>
    /// The cast throws unless the perk type's config is a BaseMissilePerkConfig, so use this class
    /// for such types only.
    /// </summary>
    protected BaseMissilePerkConfig PerkConfig => (BaseMissilePerkConfig)Config;

    protected override float MaxBonus => PerkConfig.MaxMissiles;

    protected override void OnAdded(float sum) => Report();

    protected override void OnRemoved() => Report();

    void Report() => missileLauncherManager.SetMissilesCount(missileType, Mathf.RoundToInt(BonusValue));
}
