namespace Tumbrix.Gameplay.Cannon.Wreckage;

/// <summary>Configures the effect that the main cannon shows while a revive is offered.</summary>
public sealed class CannonDeathEffectsConfig : RemoteConfigs
{
    [ShortKey("A")]
    public bool IsEnabled;

    [ShortKey("B")]
    public CannonCriticalType Type;

    /// <summary>Moves the retry button of the revive popup, so that the button doesn't cover the effect.</summary>
    [ShortKey("C")]
    public float RetryButtonOffsetY;
}
