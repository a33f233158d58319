namespace Tumbrix.Gameplay.Fx.Pools;

/// <summary>An effect isn't shown if its pool has shown another effect within this time and this distance.</summary>
public sealed class SimilarSpawnPreventionSettings
{
    [ShortKey("A")]
    public float TimeThreshold;

    [ShortKey("B")]
    public float DistThreshold;
}
