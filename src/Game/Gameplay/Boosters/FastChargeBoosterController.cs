/*
 * Sets the pace at which the ability and the ultimate charge, through SetPace for both start and
 * stop. Stopping sets both factors to 1 and does not restore earlier values.
 */
using Tumbrix.Gameplay.Abilities;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Ultimates;
using Tumbrix.Meta.Items;

namespace Tumbrix.Gameplay.Boosters;

/// <summary>Makes the ability and the ultimate ready sooner.</summary>
sealed class FastChargeBoosterController : IBoosterController
{
    [Inject]
    readonly ChargeManager chargeManager = null!;

    [Inject]
    readonly UltimateManager ultimateManager = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly ItemsManager itemsManager = null!;

    [Inject]
    readonly AbilityManager abilityManager = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    public BoostersType BoosterType => BoostersType.FastCharge;
    /// <summary>
    /// Having only an ultimate equipped is enough, but the level must use abilities in either case.
    /// </summary>
    public bool IsOfUse => HasSomethingToCharge && levelManager.Model?.Parameters.UseAbilities == true;

    BoostersConfig Config => remoteConfigsManager.BoostersConfig;

    bool HasSomethingToCharge =>
        (abilityManager.IsEnabled && itemsManager.HasEquippedItems(ItemType.Ability))
        || (ultimateManager.IsEnabled && itemsManager.HasEquippedItems(ItemType.Ultimate));

    public void StartBooster() => SetPace(Config.FastChargeAbilityMultiplier, Config.FastChargeUltimateDropTimeFactor);

    public void StopBooster() => SetPace(abilityRatio: 1, ultimateTimeFactor: 1);

    /// <summary>
    /// The factors work in opposite directions: the ability's is a charge ratio, raised to 1.5 by
    /// default, and the ultimate's is a time factor, lowered to 0.66. Without an ultimate
    /// controller only the first is set.
    /// </summary>
    void SetPace(float abilityRatio, float ultimateTimeFactor)
    {
        chargeManager.SetChargeRatio(abilityRatio);
        ultimateManager.Controller?.ChargeTimeFactor = ultimateTimeFactor;
    }
}
