namespace Tumbrix.Gameplay.Drones;

/// <summary>Read once, at the start.</summary>
sealed class DroneEarlyUnlockConfig : RemoteConfigs
{
    /// <summary>A player without any drone is given the miner at the start.</summary>
    public bool Enabled;

    public override string MinVersion => "4.0.0.0";
}
