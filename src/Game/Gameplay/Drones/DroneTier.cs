namespace Tumbrix.Gameplay.Drones;

/// <summary>One tier of a drone.</summary>
public class DroneTier
{
    /// <summary>At which it hovers.</summary>
    [ShortKey("A")]
    public float Height;

    /// <summary>From the end of one attack to the next.</summary>
    [ShortKey("B")]
    public float SpawnEachSeconds;

    /// <summary>The row of the spawn table that it attacks with.</summary>
    [ShortKey("C")]
    public int SpawnObjectId;

    /// <summary>Seconds between taking its place and the attack itself.</summary>
    [ShortKey("D")]
    public float SpawnTime;
}
