namespace Tumbrix.Gameplay.Elements;

/// <summary>What a frost tells the effect on its ball.</summary>
sealed record FrostEffectStateParams(
    float Duration,
    bool IsUpgraded,
    Action? PreActivateBlades,
    Action? ActivateBlades,
    Action? FinishFrost
);
