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

    /// <summary>Both thresholds are shares of the full frame rate.</summary>
    [ShortKey("C")]
    public float HighRatingFpsThreshold = 0.75f;

    [ShortKey("D")]
    public float MediumRatingFpsThreshold = 0.5f;

    /// <summary>Applied at the start, whether or not the monitor runs.</summary>
    [ShortKey("E")]
    public bool IgnoreDropsCollisions = true;

    [ShortKey("F")]
    public SerializableDictionary<PerformanceRating, PlayingPerformanceSettings>? PlayingStatePerformanceSettings;
}
