namespace Tumbrix.Gameplay.Drones;

/// <summary>The drones. The numbers are their item ids.</summary>
public enum DroneType
{
    None = 0,
    Miner = 2000,
    Twins = 2001,
    Merger = 2002,
}
