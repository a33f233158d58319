using Tumbrix.Gameplay.Levels.Rewards;

namespace Tumbrix.Gameplay.Modes.Snake;

/// <summary>The levels in which the balls come as a snake. Speeds are in world units a second, along its path.</summary>
public sealed class SnakeConfig : BaseLevelRewardConfig
{
    [ShortKey("I")]
    public float MinSpeed = 1.5f;

    /// <summary>The snake comes in at this speed.</summary>
    [ShortKey("J")]
    public float MaxSpeed = 4.5f;

    /// <summary>The speed gained in every frame with too few parts on the screen.</summary>
    [ShortKey("K")]
    public float Acceleration = 0.05f;

    /// <summary>The speed lost in a frame with enough parts on the screen.</summary>
    [ShortKey("L")]
    public float Deceleration = 0.21f;

    [ShortKey("M")]
    public int MinBallsOnScreen = 5;

    /// <summary>The factor on the speed, by the seconds that the snake has been in its current state.</summary>
    [ShortKey("N")]
    public Curve? SpeedupCurve;

    /// <summary>The factor on <see cref="LeavingAcceleration"/>, by the seconds since the snake escaped.</summary>
    [ShortKey("O")]
    public Curve? LeavingCurve;

    [ShortKey("P")]
    public float LeavingAcceleration = 0.05f;

    [ShortKey("R")]
    public float PushForceMultiplier = 1;

    /// <summary>How near the ground the head is when the final approach begins.</summary>
    [ShortKey("S")]
    public float ComebackHeight = 1.5f;

    /// <summary>The danger is shown once the head has come this far along the path.</summary>
    [ShortKey("F")]
    public float ShowDangerAtProgress = 50;

    /// <summary>The speed of the final approach, by the seconds since it began.</summary>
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
