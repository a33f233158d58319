namespace Tumbrix.Gameplay.Perks;

/// <summary>A satellite cannon with one of the player's weapons.</summary>
public sealed class BaseExtraCannonPerkConfig : BasePerkConfig
{
    [ShortKey("S")]
    public float DamageRatio = 0.25f;

    /// <summary>0 leaves the bullets at their usual size. A negative value makes them smaller, except for boomerangs.</summary>
    [ShortKey("T")]
    public float BulletScale = -0.5f;
}

/// <summary>A perk that adds missiles of one kind.</summary>
public sealed class BaseMissilePerkConfig : BasePerkConfig
{
    /// <summary>The id of the spawn object that appears when an elemental missile hits a ball.</summary>
    [ShortKey("S")]
    public int ProjectileSpawnObjectId;

    [ShortKey("T")]
    public int MaxMissiles = 3;

    [ShortKey("U")]
    public string? ExplosionDamageFormula;
}

public sealed class BiggerBulletsPerkConfig : BasePerkConfig
{
    [ShortKey("S")]
    public float DefaultBulletColliderSize = 0.75f;
}

/// <summary>The flame and the damage that flame missiles get from this perk.</summary>
public sealed class FlameUpgradePerkConfig : BasePerkConfig
{
    [ShortKey("S")]
    public int FlameSpawnObjectId;

    [ShortKey("U")]
    public string? ExplosionDamageFormula;
}

/// <summary>The frost and the damage that frost missiles get from this perk.</summary>
public sealed class FrostUpgradePerkConfig : BasePerkConfig
{
    [ShortKey("S")]
    public int FrostSpawnObjectId;

    [ShortKey("U")]
    public string? ExplosionDamageFormula;
}
