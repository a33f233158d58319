using Tumbrix.Gameplay.Balls;
using Tumbrix.Meta.Rewards;

namespace Tumbrix.Gameplay.Modes.Dragon;

/// <summary>How dragons fly and fight.</summary>
public sealed class DragonBallConfig : RemoteConfigs
{
    /// <summary>The maximum number of balls in one attack.</summary>
    [ShortKey("B")]
    public int BigBallSpawnCount = 3;

    /// <summary>The minimum number of seconds from the last ball of one attack to the first ball of the next.</summary>
    [ShortKey("Q")]
    public float BigBallSpawnDelay = 1;

    /// <summary>Big dragons throw nothing while this many small balls are on the field. A larger ball counts as several.</summary>
    [ShortKey("R"), Replace]
    public SpawnLimit[] BigBallSpawnLimit = [];

    /// <summary>How many small balls a big dragon counts as.</summary>
    [ShortKey("N")]
    public int BigBallAmount = 2;

    [ShortKey("L")]
    public float BigBallAppearanceDuration = 1.47f;

    [ShortKey("A")]
    public float BigBallFirstAttackDelay = 0.85f;

    [ShortKey("C")]
    public int MediumBallSpawnCount = 3;

    [ShortKey("S")]
    public float MediumBallSpawnDelay = 1;

    [ShortKey("T"), Replace]
    public SpawnLimit[] MediumBallSpawnLimit = [];

    [ShortKey("P")]
    public int MediumBallAmount = 1;

    [ShortKey("M")]
    public float MediumBallAppearanceDuration = 1.029f;

    [ShortKey("O")]
    public float MediumBallFirstAttackDelay = 0.85f;

    [ShortKey("D")]
    public float MinHeight = 8;

    [ShortKey("E")]
    public float MaxHeight = 10;

    /// <summary>The value of a thrown ball, as a share of the value that its dragon has left.</summary>
    [ShortKey("F")]
    public float ProjectileValueRatio = 1;

    [ShortKey("G")]
    public float ProjectileMinInitialSpeedY = 2.8f;

    [ShortKey("H")]
    public float ProjectileMaxInitialSpeedY = 4;

    /// <summary>Seconds until a freeze has stopped a hovering dragon.</summary>
    [ShortKey("I")]
    public float FreezeDuration = 2;

    [ShortKey("J")]
    public BallType SpawnBallTypeOnShot = BallType.Glass;

    [ShortKey("K")]
    public BallType SpawnBallTypeOnDeath = BallType.Glass;

    [ShortKey("U"), Replace]
    public SerializableKeyValuePair<string, CurrenciesReward[]>[] ChestReward = [];

    /// <summary>The coins in every thrown ball.</summary>
    [ShortKey("V")]
    public int CoinsAmountFromProjectiles;
}

/// <summary>A limit that applies from <see cref="FromLevel"/> until the level at which the next row begins.</summary>
public sealed class SpawnLimit
{
    [ShortKey("A")]
    public int FromLevel;

    [ShortKey("B")]
    public int Limit;
}
