using Tumbrix.Gameplay.Levels;

namespace Tumbrix.Gameplay.Weapons.Configs;

/// <summary>One kind of bullet: its look, damage and flight.</summary>
public sealed class BulletConfig
{
    [ShortKey("I")]
    public int Id;

    [ShortKey("V")]
    public string ViewId = "bullet_view_default";

    [ShortKey("W")]
    public string HotViewId = "bullet_view_default";

    [ShortKey("D")]
    public float BaseDamage = 1;

    [ShortKey("P")]
    public float PushForce;

    [ShortKey("F")]
    public string DamageFormula = "";

    [ShortKey("L")]
    public BulletLifetimeConfig? Lifetime;

    [ShortKey("M")]
    public BulletMovementConfig Movement = new() { Speed = 30 };

    [ShortKey("H")]
    public BulletHitEffectsConfig HitEffects = new() { Destroy = true };

    [ShortKey("R")]
    public float ScaleOverride;

    [ShortKey("S")]
    public float ReturnScaleMultiplier = 2;

    [ShortKey("T"), NotRead]
    public float SpeedMultiplier = 2;

    [ShortKey("U")]
    public List<SerializableKeyValuePair<LevelType, float>>? BaseLevelTypeDamageMultiplier;
}

/// <summary>A bullet's speed and ricochets.</summary>
public sealed class BulletMovementConfig
{
    [ShortKey("R")]
    public int RicochetsCount;

    [ShortKey("H")]
    public bool RicochetsOnHorizontalWalls;

    [ShortKey("B")]
    public bool RicochetsWithBalls;

    [ShortKey("M")]
    public bool ReturnToCannonAfterRicochets;

    [ShortKey("S")]
    public float Speed = 25;

    [ShortKey("C")]
    public float ReturnToCannonSpeedFactor = 1;
}

/// <summary>What a hit does to the bullet: the bullet is destroyed, or loses damage step by step.</summary>
public sealed class BulletHitEffectsConfig
{
    [ShortKey("D")]
    public bool Destroy;

    [ShortKey("R")]
    public float[] DecreasingDamage = [];
}

/// <summary>The range, in seconds, from which a bullet's lifetime is picked at random.</summary>
public sealed class BulletLifetimeConfig
{
    [ShortKey("E")]
    public bool IsEnabled;

    [ShortKey("S")]
    public float MinDuration;

    [ShortKey("F")]
    public float MaxDuration;
}
