namespace Tumbrix.Gameplay.Elements;

/// <summary>The settings and callbacks that a frost passes to the effect on its ball.</summary>
sealed record FrostEffectStateParams(
    float Duration,
    bool IsUpgraded,
    Action? PreActivateBlades,
    Action? ActivateBlades,
    Action? FinishFrost
);
