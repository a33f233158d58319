namespace Tumbrix.Gameplay.Drones;

/// <summary>Whether players start with a drone.</summary>
sealed class DroneEarlyUnlockConfig : RemoteConfigs
{
    /// <summary>Whether a player without any drone is given the miner at the start.</summary>
    public bool Enabled;

    public override string MinVersion => "4.0.0.0";
}
