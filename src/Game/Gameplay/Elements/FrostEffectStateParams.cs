/*
 * Carries one frost's duration, upgrade state and callbacks to the ball's effect.
 */
namespace Tumbrix.Gameplay.Elements;

sealed record FrostEffectStateParams(
    float Duration,
    bool IsUpgraded,
    Action? PreActivateBlades,
    Action? ActivateBlades,
    Action? FinishFrost
);
