namespace Tumbrix.Gameplay.Modes.Blocks;

/// <summary>How the rows of blocks move. Every duration is divided by the rows' current speed.</summary>
public sealed class FallingBlocksMovementConfig : RemoteConfigs
{
    [ShortKey("A")]
    public float MinSpeed = 1.5f;

    [ShortKey("B")]
    public float MaxSpeed = 4.5f;

    /// <summary>The speed gained in a second.</summary>
    [ShortKey("C")]
    public float Acceleration = 0.05f;

    /// <summary>The factor on <see cref="Acceleration"/> over time. Also sets the delays between rows in an ordinary fall.</summary>
    [ShortKey("D")]
    public Curve? SpeedupCurve;

    /// <summary>Like <see cref="SpeedupCurve"/>, but for <see cref="LeavingAcceleration"/> and for urgent and final falls.</summary>
    [ShortKey("E")]
    public Curve? LeavingCurve;

    /// <summary>The speed gained in each frame after the lowest row has reached the ground.</summary>
    [ShortKey("F")]
    public float LeavingAcceleration = 0.05f;

    [ShortKey("G")]
    public float PushForceMultiplier = 1;

    /// <summary>The danger is shown once the lowest row has come down to this height.</summary>
    [ShortKey("H")]
    public float ShowDangerAtHeight = 50;

    [ShortKey("I")]
    public float WaitTime = 1.4f;

    [ShortKey("J")]
    public float FallTime = 0.7f;

    /// <summary>The time of an urgent fall, when all rows are too high, and of a push that lifts the rows.</summary>
    [ShortKey("K")]
    public float FallTimeUrgent = 0.14f;

    [ShortKey("Y")]
    public float FallTimeLose = 5;

    /// <summary>The delay between one row's start and the next row's start, as a share of the fall's time.</summary>
    [ShortKey("L")]
    public float FallDelayBetweenRows = 0.1f;

    /// <summary>Without a curve, each delay is the previous delay times this factor.</summary>
    [ShortKey("M")]
    public float FallDelayReductionFactor = 0.9f;

    [ShortKey("N")]
    public Ease FallEase = Ease.OutBounce;

    [ShortKey("O")]
    public float ShakeTime = 0.35f;

    [ShortKey("P")]
    public float ShakeTimeUrgent = 0.07f;

    /// <summary>How long blocks shake before the step that reaches the ground.</summary>
    [ShortKey("Q")]
    public float ShakeTimeLose = 1;

    [ShortKey("R")]
    public float ShakeStrength = 0.1f;

    [ShortKey("S")]
    public int ShakeVibrato = 100;

    [ShortKey("T")]
    public float ShakeRandomness = 180;

    [ShortKey("U")]
    public bool ShakeFadeOut;

    [ShortKey("V")]
    public ShakeRandomnessMode ShakeRandomnessMode;

    /// <summary>The time in which a row grows as it leaves the portal.</summary>
    [ShortKey("W")]
    public float ScaleDuration = 0.75f;

    [ShortKey("X")]
    public Ease ScaleEase = Ease.OutBounce;

    public override string MinVersion => "1.0.0.0";
}
