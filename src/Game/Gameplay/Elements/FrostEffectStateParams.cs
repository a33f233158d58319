namespace Tumbrix.Gameplay.Elements;

/// <summary>What a frost tells its ball's effect: how long it holds, and what the clips call at their three moments.</summary>
sealed record FrostEffectStateParams(
    float Duration,
    bool IsUpgraded,
    Action? PreActivateBlades,
    Action? ActivateBlades,
    Action? FinishFrost
);
