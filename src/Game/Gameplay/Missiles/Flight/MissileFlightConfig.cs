namespace Tumbrix.Gameplay.Missiles.Flight;

public enum FlightStrategyType
{
    Default = 0,
    Realistic = 1,
}

/// <summary>How missiles fly. Speeds are in units a second, turn rates in degrees a second.</summary>
public sealed class MissileFlightConfig : RemoteConfigs
{
    [ShortKey("A")]
    public FlightStrategyType StrategyType;

    [ShortKey("B")]
    public DefaultParams DefaultParams = new();

    [ShortKey("C")]
    public RealisticParams RealisticParams = new();

    public override string MinVersion => "1.0.0.0";
}

public sealed class DefaultParams
{
    [ShortKey("A")]
    public float AngularAcceleration = 500;

    [ShortKey("B")]
    public float InitialAngularVelocity = 100;

    [ShortKey("C")]
    public float UpwardAcceleration = 20;
}

public sealed class RealisticParams
{
    /// <summary>The speed at launch. The speed multipliers and the turn threshold are relative to this speed.</summary>
    [ShortKey("A")]
    public float InitialSpeed = 4;

    [ShortKey("B")]
    public float Acceleration = 20;

    /// <summary>How much the acceleration grows with the missile's speed. With 0, the acceleration is constant.</summary>
    [ShortKey("I")]
    public float AccelerationScaling = 0.2f;

    [ShortKey("J")]
    public float MinSpeedMultiplier = 0.5f;

    [ShortKey("K")]
    public float MaxSpeedMultiplier = 3.5f;

    [ShortKey("C")]
    public float AngularAcceleration = 500;

    /// <summary>Despite the name, this is the turn rate at launch, which then grows.</summary>
    [ShortKey("D")]
    public float MaxTurnRate = 100;

    /// <summary>The share of its speed that a missile loses per second in the sharpest turn.</summary>
    [ShortKey("E")]
    public float SpeedLossPerTurn = 0.8f;

    [ShortKey("L")]
    public float HighSpeedTurnThreshold = 4;

    [ShortKey("M")]
    public float HighSpeedTurnPenalty = 0.2f;

    /// <summary>How many seconds a missile flies straight after its launch.</summary>
    [ShortKey("F")]
    public float LaunchDuration = 0.37f;

    [ShortKey("G")]
    public float LaunchAngleOffset = 10;

    /// <summary>How many seconds the steering takes to fade in after the straight flight.</summary>
    [ShortKey("H")]
    public float TargetingActivationDuration = 0.25f;
}
