using Tumbrix.Gameplay.Drones.Flight;

namespace Tumbrix.Gameplay.Drones.Merger;

/// <summary>The drone that casts a field in which balls are fused.</summary>
public sealed class MergerDroneConfig : ADroneConfig<DroneTier>
{
    [ShortKey("M"), Replace]
    public MoveStatesDictionary[] DroneStateData = FlightPlans.Of(
        FlightPlans.FollowCannon(-1.5f),
        FlightPlans.Patrol(),
        FlightPlans.Approach()
    );

    /// <summary>Whether the drone's cape swings.</summary>
    [ShortKey("C")]
    public bool UseCapePhysics = true;

    public MergerDroneConfig()
    {
        IconName = "drone_merger";
        OrderToDisplay = 1;
    }

    public override int Id => (int)DroneType.Merger;
    public override MoveStatesDictionary[] DroneStates => DroneStateData;
}
