namespace Tumbrix.Foundations.Config.Tuning;

/// <summary>What a slow machine saves on.</summary>
[NotYet("Only what the physics ask.")]
public sealed class PerformanceMonitorConfig : RemoteConfigs
{
    [ShortKey("E")]
    public bool IgnoreDropsCollisions = true;

    public override string MinVersion => "1.0.0.0";
}
