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

/// <summary>When a requested spawn object appears.</summary>
[Flags]
public enum SpawnActivationType
{
    None = 0,
    OnRequest = 1,
    OnLevelStart = 2,
    OnLevelComplete = 4,
    Instantly = 8,
}

/// <summary>Where a spawn object is placed.</summary>
public enum SpawnOriginType
{
    None = 0,
    Transform = 1,
    Cannon = 2,
    CannonTransform = 3,
}

/// <summary>What removes a spawn object.</summary>
[Flags]
public enum SpawnDeactivationType
{
    None = 0,
    OnTimeout = 1,
    OnDamage = 2,
    OnGameOver = 4,
    OnLevelComplete = 8,
    OnLevelEnd = 16,
    OnDamageAndTimeOut = 32,
    OnLevelStart = 64,
}
