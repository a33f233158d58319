/*
 * Holds the miner's settings: its flight plan, the size and lifetime of its mines, and a built-in
 * JSON text whose keys match the ShortKey names. By default the drone follows the cannon both
 * asleep and idle, and dives to the ground to attack.
 */
using Tumbrix.Gameplay.Drones.Flight;

namespace Tumbrix.Gameplay.Drones.Miner;

/// <summary>The drone that lays mines.</summary>
public sealed class MinerDroneConfig : ADroneConfig<DroneTier>
{
    [ShortKey("M"), Replace]
    public MoveStatesDictionary[] DroneStateData = FlightPlans.Of(
        FlightPlans.FollowCannon(),
        [FlightPlans.FollowCannon()],
        FlightPlans.Dive()
    );

    [ShortKey("G"), NotRead]
    public float GroundSpeedMultiplier = 1.7f;

    [ShortKey("MC")]
    public float MineColliderRadius = 1;

    /// <summary>Seconds until an untouched mine goes off; 0 for never.</summary>
    [ShortKey("ML")]
    public float MineLifetime = 60;

    public MinerDroneConfig()
    {
        IsDroneEnabled = true;
        IconName = "drone_id";
    }

    public override int Id => (int)DroneType.Miner;
    public override MoveStatesDictionary[] DroneStates => DroneStateData;
    public override string MinVersion => "3.3.0.0";

    /// <summary>
    /// ML and MC are 180 and 0.6 here but 60 and 1 in the field initialisers, so changing one place
    /// leaves the other as it was.
    /// </summary>
    public override string BuiltInJsonText =>
        """
            {"_A":[{"A":{"20":"0","169":"10"}},{"A":{"20":"2000","169":"25"}},{"A":{"20":"4000","169":"50"}},
              {"A":{"20":"8000","169":"100"}},{"A":{"20":"14000","169":"250"}}],
             "B":0,"U":1,"S":0,"P":1,"G":1.7,"ML":180,"MC":0.6,"X":"drone_id"}
            """;
}
