/*
 * Flies one twin, with IsSecond choosing which flight plan and height it reads from the shared
 * configuration. Every change of state also switches the view's attack glow.
 */
using Tumbrix.Gameplay.Drones.Flight;
using Tumbrix.Gameplay.SpawnObjects;

namespace Tumbrix.Gameplay.Drones.Twins;

/// <summary>One of the twins. It only flies; the attack is led by the <see cref="TwinsDroneController"/>.</summary>
sealed class TwinDroneController : BaseDroneController<TwinsDroneConfig, TwinDroneView>
{
    public bool IsSecond;

    /// <summary>
    /// An empty list of plans for the second twin falls back to following the cannon.
    /// </summary>
    protected override MoveStatesDictionary Plan => IsSecond ? Config.Drone2States.FirstOrDefault() ?? FlightPlans.Escort() : base.Plan;

    public override void ResetDroneState(DroneState next)
    {
        base.ResetDroneState(next);
        View.SetAttackState(next == DroneState.Attack);
    }

    /// <summary>
    /// The first twin sleeps at the height of tier 0, whatever its tier; the second keeps Height2
    /// in every state.
    /// </summary>
    protected override float HeightIn(DroneState state) =>
        IsSecond ? Config.TiersConfigs.Row(TierIndex).Height2 : Config.TiersConfigs.Row(state == DroneState.Sleep ? 0 : TierIndex).Height;
}
