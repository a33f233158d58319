/*
 * Drives the slowdown curve by frozen time instead of height. The inherited ProcessFreezeLogic
 * picks freezing or thawing each frame, and progress runs from 0 to 1 across the configured
 * duration.
 */
using Tumbrix.Gameplay.PowerUps;

namespace Tumbrix.Gameplay.Balls.Moving;

/// <summary>Slows the snake by the time that it has been frozen, wherever it is.</summary>
public sealed class SnakeBallFreezeHandler(RemoteConfigsManager configs, PowerUpManager powerUpManager, IBallFreezeContext context)
    : BallFreezeHandler(configs, powerUpManager, context)
{
    float progress;

    public override void Init()
    {
        base.Init();
        progress = 0;
    }

    public override void OnPowerUpActivated(PowerUpType type)
    {
        if (type == PowerUpType.Freeze)
            progress = 0;
    }

    public override void ApplyFreeze(float duration)
    {
        base.ApplyFreeze(duration);
        // Restarts the slowdown even when the new duration is too short to extend the running
        // timer.
        progress = 0;
    }

    protected override void UpdateFreezing()
    {
        IsFreezed = true;
        var duration = Configs.SnakeConfig.FreezeDuration;
        // A duration of 0 jumps to the curve's end and avoids dividing by zero.
        progress = duration > 0 ? Mathf.Clamp01(progress + Time.SmoothDelta / duration) : 1;
        FreezeValue = Mathf.Clamp01(Configs.GameCoreConfig.FreezeSlowdownCurve.At(progress));
    }

    protected override void UpdateDefreezing()
    {
        base.UpdateDefreezing();
        if (!IsFreezed)
            progress = 0;
    }
}
