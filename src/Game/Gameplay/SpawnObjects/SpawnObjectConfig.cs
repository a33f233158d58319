namespace Tumbrix.Gameplay.SpawnObjects;

/// <summary>One row of the spawn table: what appears, when and where, and what removes it.</summary>
public sealed class SpawnObjectConfig
{
    [ShortKey("I")]
    public int Id;

    [ShortKey("U")]
    public int SubTypeId;

    [ShortKey("J")]
    public SpawnObjectType Type;

    [ShortKey("S")]
    public SpawnActivationType SpawnType;

    [ShortKey("O")]
    public SpawnOriginType SpawnOriginType;

    [ShortKey("Q")]
    public SpawnDeactivationType DespawnType;

    [ShortKey("W")]
    public float SpawnDelay;

    [ShortKey("D")]
    public float Duration;
}
