namespace Tumbrix.Gameplay.Drones;

/// <summary>One tier of a drone.</summary>
public class DroneTier
{
    /// <summary>The height at which the drone hovers.</summary>
    [ShortKey("A")]
    public float Height;

    /// <summary>Seconds from the end of one attack to the start of the next.</summary>
    [ShortKey("B")]
    public float SpawnEachSeconds;

    /// <summary>The row of the spawn table that the drone attacks with.</summary>
    [ShortKey("C")]
    public int SpawnObjectId;

    /// <summary>Seconds for which the drone waits in position before it spawns its object.</summary>
    [ShortKey("D")]
    public float SpawnTime;
}
