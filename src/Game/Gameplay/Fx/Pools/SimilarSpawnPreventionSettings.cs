namespace Tumbrix.Gameplay.Fx.Pools;

/// <summary>An effect isn't shown if another effect of the same pool was shown this recently and this close.</summary>
public sealed class SimilarSpawnPreventionSettings
{
    [ShortKey("A")]
    public float TimeThreshold;

    [ShortKey("B")]
    public float DistThreshold;
}
