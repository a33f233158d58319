namespace Tumbrix.Gameplay.Fx.Pools;

/// <summary>How soon after another effect of its pool, and how near to it, an effect is left out.</summary>
public sealed class SimilarSpawnPreventionSettings
{
    [ShortKey("A")]
    public float TimeThreshold;

    [ShortKey("B")]
    public float DistThreshold;
}
