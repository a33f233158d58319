namespace Tumbrix.Gameplay.Drones;

sealed class DroneEarlyUnlockConfig : RemoteConfigs
{
    /// <summary>Whether a player without any drone gets the miner drone when the game starts.</summary>
    public bool Enabled;

    public override string MinVersion => "4.0.0.0";
}
