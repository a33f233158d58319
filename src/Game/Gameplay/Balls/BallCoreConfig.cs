namespace Tumbrix.Gameplay.Balls;

/// <summary>The settings of the balls, such as how they bounce, split and grow in value.</summary>
public sealed class BallCoreConfig : RemoteConfigs
{
    [ShortKey("A")]
    public float BallJumpHeightMultiplier = 0.59f;

    [ShortKey("B")]
    public float BarrierJumpHeightMultiplier = 0.47f;

    [ShortKey("C")]
    public float SmallBallBounce = 18;

    [ShortKey("D")]
    public float MediumBallBounce = 20.3f;

    [ShortKey("E")]
    public float BigBallBounce = 22.6f;

    [ShortKey("F")]
    public float ExtraBigBallBounce = 24.9f;

    [ShortKey("G")]
    public float BallSpeedMultiplier = 1.1225f;

    /// <summary>How hard a ball is pushed when it begins to move freely.</summary>
    [ShortKey("H")]
    public float InitialBallForce = 1.935f;

    /// <summary>The chance of a power-up ball in percent. Each defeat on the same level raises the chance.</summary>
    [ShortKey("I")]
    public int PowerUpStartChance = 14;

    /// <summary>The highest chance of a power-up ball in percent, despite the name.</summary>
    [ShortKey("J")]
    public int PowerUpMinChance = 22;

    [ShortKey("K")]
    public int PowerUpHealthMultiplier = 3;

    /// <summary>Random power-up balls appear only after the level with this number.</summary>
    [ShortKey("L")]
    public int PowerUpMinLevelToSpawn = 2;

    [ShortKey("O"), NotRead]
    public float InitialDpsMultiplier = 0.28f;

    [ShortKey("P"), NotRead]
    public float BallCountMultiplier = 0.18f;

    [ShortKey("Q"), NotRead]
    public int ScoreLevelNumberMultiplier = 10;

    [ShortKey("R"), NotRead]
    public int DividerNumber = 3;

    [ShortKey("S"), NotRead]
    public int DividerMultiplier = 4;

    [ShortKey("T"), NotRead]
    public int LastBallDividerMultiplier = 4;

    [ShortKey("U")]
    public float SplitXValue = 1;

    [ShortKey("V")]
    public float SplitYValue = 2.2f;

    [ShortKey("W")]
    public float NonLinearGrowthMultiplier = 0.2f;

    [ShortKey("X")]
    public float InitialPlayerPowerBase = 0.25f;

    [ShortKey("Y")]
    public float DpsPlayerMultiplier = 0.02f;

    [ShortKey("AA")]
    public float LinearGrowthMultiplier = 1;

    /// <summary>From this capacity on, a level's highest ball value grows faster and faster.</summary>
    [ShortKey("AB")]
    public float SetNonLinearThreshold = 99999;

    [ShortKey("AC"), NotRead]
    public float PiggyDropBounce = 12;

    /// <summary>Limits how fast a ball rises or falls.</summary>
    [ShortKey("LY")]
    public float LimitY = 16;

    [ShortKey("VD")]
    public float MaxDistanceToGroundForGradient = 3;

    /// <summary>The largest share added to the upward speed of a split ball's halves. The lower a ball splits, the more is added.</summary>
    [ShortKey("VM")]
    public float MaxVelocityGradient = 1.5f;

    [ShortKey("BM")]
    public float CriticalDamageBaseMultiplier = 2.5f;

    [ShortKey("BC")]
    public float CriticalDamageBaseChancePercent;

    [ShortKey("BF")]
    public float InstantKillBaseDelayFrom = 30;

    [ShortKey("BT")]
    public float InstantKillBaseDelayTo = 40;

    /// <summary>The share, 0 to 1, taken off the random delay before an instant kill. At 0, only perks bring instant kills.</summary>
    [ShortKey("BR")]
    public float InstantKillBaseDelayPercentReduce;

    public override string MinVersion => "3.5.0.0";
}
