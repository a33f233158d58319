namespace Tumbrix.Gameplay.Levels.Tuning;

/// <summary>The reworked curve of ball values, which climbs evenly between two points of the classic one.</summary>
public sealed class BallValueCalculationConfig : RemoteConfigs
{
    static readonly (float Min, float Max) DefaultRatios = (0.2f, 0.8f);

    [ShortKey("A")]
    public bool IsEnabled;

    [ShortKey("B"), Replace]
    public SerializableKeyValuePair<LevelType, CapRatioStep[]>[] CapRatioStepsPerLevelType = [new(LevelType.Default, [new()])];

    [ShortKey("C"), Replace]
    public SerializableKeyValuePair<LevelType, BallRatioStep[]>[] BallRatioStepsPerLevelType = [new(LevelType.Default, [new()])];

    public override string MinVersion => "4.2.0.0";

    internal (float Min, float Max) GetCapRatioForLevel(int level, LevelType type) =>
        StepOf(CapRatioStepsPerLevelType, level, type) is { } step ? (step.MinCapRatio, step.MaxCapRatio) : DefaultRatios;

    internal (float Min, float Max) GetBallRatioForLevel(int level, LevelType type) =>
        StepOf(BallRatioStepsPerLevelType, level, type) is { } step ? (step.MinBallRatio, step.MaxBallRatio) : DefaultRatios;

    static T? StepOf<T>(SerializableKeyValuePair<LevelType, T[]>[] pairs, int level, LevelType type)
        where T : RatioStep
    {
        var pair = pairs.FirstOrDefault(pair => pair.Key.HasFlag(type))
            ?? pairs.FirstOrDefault(pair => pair.Key.HasFlag(LevelType.Default));
        var steps = pair?.Value ?? [];
        return steps.FirstOrDefault(step => step.MinLevel <= level && level <= step.MaxLevel) ?? steps.LastOrDefault();
    }
}

/// <summary>The levels that a pair of ratios holds for.</summary>
public abstract class RatioStep
{
    public int MinLevel = 1;
    public int MaxLevel = 10;
}

/// <summary>The shares of a level's capacity that set the highest ball value at the level's start and at its end.</summary>
public sealed class CapRatioStep : RatioStep
{
    public float MinCapRatio = 0.2f;
    public float MaxCapRatio = 0.8f;
}

/// <summary>Two shares of the range from the lowest to the highest value. A ball's value is drawn between them.</summary>
public sealed class BallRatioStep : RatioStep
{
    public float MinBallRatio = 0.2f;
    public float MaxBallRatio = 0.8f;
}
