namespace Tumbrix.Gameplay.Performance;

public enum PerformanceRating
{
    High,
    Medium,
    Low,
}

/// <summary>The limits for rating a machine's speed, and the settings that apply at each rating.</summary>
public sealed class PerformanceMonitorConfig : RemoteConfigs
{
    [ShortKey("A")]
    public bool Enabled;

    /// <summary>The shortest time between two changes of rating, in real seconds.</summary>
    [ShortKey("B")]
    public float SwitchRatingsMinCooldown = 3;

    /// <summary>The lowest share of the full frame rate that is rated High.</summary>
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
