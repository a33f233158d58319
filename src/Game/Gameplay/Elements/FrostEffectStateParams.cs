namespace Tumbrix.Gameplay.Elements;

/// <summary>What a frost tells its ball's effect: how long the frost holds, and what to call at three moments of the animation.</summary>
sealed record FrostEffectStateParams(
    float Duration,
    bool IsUpgraded,
    Action? PreActivateBlades,
    Action? ActivateBlades,
    Action? FinishFrost
);
