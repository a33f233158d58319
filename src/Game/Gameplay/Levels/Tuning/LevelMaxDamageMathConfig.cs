namespace Tumbrix.Gameplay.Levels.Tuning;

/// <summary>Estimates the highest damage in a level from the level's capacity.</summary>
public sealed class LevelMaxDamageMathConfig : RemoteConfigs
{
    [ShortKey("A"), Replace]
    public LevelMaxDamageParams[] LevelParams = [];

    /// <summary>Uses the first row whose range includes the level, else the last row. Returns 0 without rows.</summary>
    internal double GetMaxDamage(int level, double capacity) =>
        (LevelParams.FirstOrDefault(row => row.MinLevel <= level && level <= row.MaxLevel) ?? LevelParams.LastOrDefault()) is { } curve
            ? curve.CoefA * capacity * capacity + curve.CoefB * capacity + curve.CoefC
            : 0;
}

/// <summary>The parabola that estimates the damage for a range of levels.</summary>
public sealed class LevelMaxDamageParams
{
    [ShortKey("A")]
    public int MinLevel;

    [ShortKey("B")]
    public int MaxLevel;

    [ShortKey("C")]
    public double CoefA;

    [ShortKey("D")]
    public double CoefB;

    [ShortKey("E")]
    public double CoefC;
}
