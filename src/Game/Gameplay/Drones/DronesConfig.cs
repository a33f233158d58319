namespace Tumbrix.Gameplay.Drones;

/// <summary>Whether the items' screens offer drones.</summary>
public sealed class DronesConfig : RemoteConfigs
{
    [ShortKey("E")]
    public bool Enabled = true;

    /// <summary>They are unlocked once any item has this tier.</summary>
    [ShortKey("S")]
    public int MinLevelToUnlock = 5;

    public override string MinVersion => "4.0.0.0";
}
