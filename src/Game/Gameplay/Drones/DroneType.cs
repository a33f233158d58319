namespace Tumbrix.Gameplay.Drones;

/// <summary>A drone that configurations can name; the number is its item id.</summary>
public enum DroneType
{
    None = 0,
    Miner = 2000,
    Twins = 2001,
    Merger = 2002,
}
