namespace Tumbrix.Gameplay.Levels.Tuning;

/// <summary>The settings for ball values whose maximum grows evenly during a level.</summary>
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

public abstract class RatioStep
{
    public int MinLevel = 1;
    public int MaxLevel = 10;
}

/// <summary>Sets how the highest ball value grows during a level. Both ratios are shares of the level's capacity.</summary>
public sealed class CapRatioStep : RatioStep
{
    public float MinCapRatio = 0.2f;
    public float MaxCapRatio = 0.8f;
}

/// <summary>Limits a ball's random value to a part of the range from the lowest (0) to the highest value (1).</summary>
public sealed class BallRatioStep : RatioStep
{
    public float MinBallRatio = 0.2f;
    public float MaxBallRatio = 0.8f;
}
