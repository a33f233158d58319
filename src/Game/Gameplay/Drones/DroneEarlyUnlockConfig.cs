namespace Tumbrix.Gameplay.Drones;

/// <summary>A remote item of its own, outside the registry.</summary>
public sealed class DroneEarlyUnlockConfig : RemoteConfigs
{
    /// <summary>A player without any drone is given the miner at the start.</summary>
    public bool Enabled;
}
