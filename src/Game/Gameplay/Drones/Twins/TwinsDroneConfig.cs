using Tumbrix.Gameplay.Drones.Flight;

namespace Tumbrix.Gameplay.Drones.Twins;

/// <summary>The two drones that close in on each other with lightning between them.</summary>
public sealed class TwinsDroneConfig : ADroneConfig<TwinsDroneTier>
{
    [ShortKey("M"), Replace]
    public MoveStatesDictionary[] DroneStateData = FlightPlans.Of(
        FlightPlans.FollowCannon(-1.5f),
        FlightPlans.Patrol(),
        FlightPlans.Approach()
    );

    [ShortKey("M2"), Replace]
    public MoveStatesDictionary[] Drone2StateData = FlightPlans.Of(
        FlightPlans.FollowCannon(1.5f),
        [FlightPlans.FollowCannon()],
        FlightPlans.Approach()
    );

    public TwinsDroneConfig()
    {
        IconName = "drone_twins";
        OrderToDisplay = 1;
    }

    public override int Id => (int)DroneType.Twins;
    public override MoveStatesDictionary[] DroneStates => DroneStateData;
    internal MoveStatesDictionary[] Drone2States => Drone2StateData;
}

public sealed class TwinsDroneTier : DroneTier
{
    /// <summary>The height at which the second drone hovers.</summary>
    [ShortKey("O")]
    public float Height2;

    /// <summary>The row of the spawn table for the blast where the twins meet.</summary>
    [ShortKey("P")]
    public int EndAttackSpawnObjectId;
}
