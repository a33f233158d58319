namespace Tumbrix.Gameplay.Drones;

/// <summary>The numbers are the item ids of the drones.</summary>
public enum DroneType
{
    None = 0,
    Miner = 2000,
    Twins = 2001,
    Merger = 2002,
}
