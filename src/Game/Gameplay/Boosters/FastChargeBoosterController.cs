using Tumbrix.Gameplay.Abilities;
using Tumbrix.Gameplay.Ultimates;

namespace Tumbrix.Gameplay.Boosters;

/// <summary>The ability and the ultimate are ready sooner.</summary>
sealed class FastChargeBoosterController : IBoosterController
{
    [Inject]
    readonly ChargeManager? chargeManager;

    [Inject]
    readonly UltimateManager ultimateManager = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    public BoostersType BoosterType => BoostersType.FastCharge;

    BoostersConfig Config => remoteConfigsManager.BoostersConfig;

    public void StartBooster() => SetPace(Config.FastChargeAbilityMultiplier, Config.FastChargeUltimateDropTimeFactor);

    public void StopBooster() => SetPace(abilityRatio: 1, ultimateTimeFactor: 1);

    void SetPace(float abilityRatio, float ultimateTimeFactor)
    {
        chargeManager?.SetChargeRatio(abilityRatio);
        ultimateManager.Controller?.ChargeTimeFactor = ultimateTimeFactor;
    }
}
