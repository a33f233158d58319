namespace Tumbrix.Gameplay.Drones;

/// <summary>Whether the game has drones, and when the player can unlock them.</summary>
public sealed class DronesConfig : RemoteConfigs
{
    [ShortKey("E")]
    public bool Enabled = true;

    /// <summary>The player can unlock drones, and trade for their shards, once any item has this tier.</summary>
    [ShortKey("S")]
    public int MinLevelToUnlock = 5;

    public override string MinVersion => "4.0.0.0";
}
