namespace Tumbrix.Gameplay.Drones;

/// <summary>Whether the game has drones, and from when on the player can trade for their shards.</summary>
public sealed class DronesConfig : RemoteConfigs
{
    [ShortKey("E")]
    public bool Enabled = true;

    /// <summary>The trade for the shards of drones opens once any item has this tier.</summary>
    [ShortKey("S")]
    public int MinLevelToUnlock = 5;

    public override string MinVersion => "4.0.0.0";
}
