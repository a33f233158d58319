namespace Tumbrix.Gameplay.Drones.Flight;

/// <summary>What a drone is doing: resting between levels, waiting for its next attack, or attacking.</summary>
public enum DroneState
{
    Sleep = 0,
    Idle = 1,
    Attack = 2,
}
