using Tumbrix.Gameplay.Levels.Rewards;

namespace Tumbrix.Gameplay.Modes.Snake;

/// <summary>The settings of snake levels. Speeds are in world units per second along the path.</summary>
public sealed class SnakeConfig : BaseLevelRewardConfig
{
    [ShortKey("I")]
    public float MinSpeed = 1.5f;

    /// <summary>The snake comes in at this speed.</summary>
    [ShortKey("J")]
    public float MaxSpeed = 4.5f;

    /// <summary>How much the speed grows in a frame when too few parts are on the screen.</summary>
    [ShortKey("K")]
    public float Acceleration = 0.05f;

    /// <summary>How much the speed falls in a frame when enough parts are on the screen.</summary>
    [ShortKey("L")]
    public float Deceleration = 0.21f;

    [ShortKey("M")]
    public int MinBallsOnScreen = 5;

    /// <summary>Multiplies the speed, depending on how many seconds the snake has been in its current state.</summary>
    [ShortKey("N")]
    public Curve? SpeedupCurve;

    /// <summary>Multiplies <see cref="LeavingAcceleration"/>, depending on the seconds since the snake escaped.</summary>
    [ShortKey("O")]
    public Curve? LeavingCurve;

    [ShortKey("P")]
    public float LeavingAcceleration = 0.05f;

    [ShortKey("R")]
    public float PushForceMultiplier = 1;

    /// <summary>The height of the head above the ground at which the final approach begins.</summary>
    [ShortKey("S")]
    public float ComebackHeight = 1.5f;

    /// <summary>How far along the path the head must be before the danger is shown.</summary>
    [ShortKey("F")]
    public float ShowDangerAtProgress = 50;

    /// <summary>The speed of the final approach, depending on the seconds since it began.</summary>
    [ShortKey("X")]
    public Curve? ComebackCurve;

    [ShortKey("T")]
    public float HeadFadeDelay = 0.5f;

    [ShortKey("U")]
    public float HeadFadeDuration = 1;

    /// <summary>Seconds until a freeze has its full effect on the snake.</summary>
    [ShortKey("Z")]
    public float FreezeDuration = 2;

    [ShortKey("W")]
    public int TutorialsCount = 3;

    public override string MinVersion => "1.0.0.0";
}
