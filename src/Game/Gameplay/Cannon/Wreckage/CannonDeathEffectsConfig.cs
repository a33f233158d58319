namespace Tumbrix.Gameplay.Cannon.Wreckage;

/// <summary>What the wreck shows while a revive is on offer.</summary>
public sealed class CannonDeathEffectsConfig : RemoteConfigs
{
    [ShortKey("A")]
    public bool IsEnabled;

    [ShortKey("B")]
    public CannonCriticalType Type;

    /// <summary>Moves the offer's retry button out of the effect's way.</summary>
    [ShortKey("C")]
    public float RetryButtonOffsetY;
}
