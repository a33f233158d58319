/*
 * Adds one satellite cannon on start and takes one away on stop, so the two calls must come in
 * pairs to keep the count right.
 */
using Tumbrix.Gameplay.Cannon.Satellites;

namespace Tumbrix.Gameplay.Boosters;

sealed class ExtraCannonBoosterController : IBoosterController
{
    [Inject]
    readonly SatelliteCannonsManager satelliteCannonsManager = null!;

    public BoostersType BoosterType => BoostersType.ExtraCannon;

    public void StartBooster() => satelliteCannonsManager.IncreaseSatelliteCannonCount(1);

    public void StopBooster() => satelliteCannonsManager.DecreaseSatelliteCannonCount(1);
}
