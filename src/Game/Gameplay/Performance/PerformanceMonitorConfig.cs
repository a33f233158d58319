namespace Tumbrix.Gameplay.Performance;

public enum PerformanceRating
{
    High,
    Medium,
    Low,
}

/// <summary>When a machine counts as slow, and what a level then does without.</summary>
public sealed class PerformanceMonitorConfig : RemoteConfigs
{
    [ShortKey("A")]
    public bool Enabled;

    /// <summary>Real seconds between two changes of rating.</summary>
    [ShortKey("B")]
    public float SwitchRatingsMinCooldown = 3;

    /// <summary>From this share of the full frame rate on, the rating is High.</summary>
    [ShortKey("C")]
    public float HighRatingFpsThreshold = 0.75f;

    [ShortKey("D")]
    public float MediumRatingFpsThreshold = 0.5f;

    /// <summary>Applied when the game starts, whether or not the monitor runs.</summary>
    [ShortKey("E")]
    public bool IgnoreDropsCollisions = true;

    [ShortKey("F")]
    public SerializableDictionary<PerformanceRating, PlayingPerformanceSettings>? PlayingStatePerformanceSettings;
}
