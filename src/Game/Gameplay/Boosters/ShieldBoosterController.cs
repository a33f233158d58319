/*
 * Switches the shield on the main cannon's hit controller on and off, taking its time from the
 * cannon health config. Both calls look the cannon up anew and do nothing when there is none.
 */
using Tumbrix.Gameplay.Cannon;
using Tumbrix.Gameplay.Levels;

namespace Tumbrix.Gameplay.Boosters;

/// <summary>Protects the main cannon from one hit.</summary>
sealed class ShieldBoosterController : IBoosterController
{
    [Inject]
    readonly CannonManager cannonManager = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    public BoostersType BoosterType => BoostersType.Shield;
    /// <summary>
    /// False while no level model is loaded, because null is not equal to true.
    /// </summary>
    public bool IsOfUse => levelManager.Model?.Parameters.CanApplyShieldBooster == true;

    public void StartBooster()
    {
        var cannon = cannonManager.GetMainCannon();
        cannon?.CannonHitController.SetShieldActive(
            true,
            remoteConfigsManager.CannonHealthConfig.CannonDamageImmortalityTime,
            ghostView: false
        );
    }

    public void StopBooster() => cannonManager.GetMainCannon()?.CannonHitController.SetShieldActive(false, 0, ghostView: false);
}
