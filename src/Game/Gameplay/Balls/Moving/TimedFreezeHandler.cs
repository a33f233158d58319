/*
 * Moves Progress from 0 to 1 over the given seconds and reads the slowdown curve there, while the
 * base class keeps the timer and the thaw.
 */
using Tumbrix.Gameplay.PowerUps;

namespace Tumbrix.Gameplay.Balls.Moving;

/// <summary>A freeze that slows its targets more and more.</summary>
/// <param name="seconds">The time until the freeze has its full effect.</param>
class TimedFreezeHandler(RemoteConfigsManager configs, PowerUpManager powerUpManager, IBallFreezeContext context, float seconds)
    : BallFreezeHandler(configs, powerUpManager, context)
{
    protected float Progress { get; set; }

    public override void OnPowerUpActivated(PowerUpType type)
    {
        if (type == PowerUpType.Freeze)
            Progress = 0;
    }

    public override void ApplyFreeze(float duration)
    {
        base.ApplyFreeze(duration);
        Progress = 0;
    }

    protected override void UpdateFreezing()
    {
        IsFreezed = true;
        // With 2 seconds, half a second of freezing gives 0.25.
        Progress = seconds > 0 ? Mathf.Clamp01(Progress + Time.SmoothDelta / seconds) : 1;
        FreezeValue = Mathf.Clamp01(Configs.GameCoreConfig.FreezeSlowdownCurve.At(Progress));
    }

    /// <summary>
    /// The base class calls this from Init and when a thaw ends, so either way the next freeze
    /// starts from 0.
    /// </summary>
    protected override void Release()
    {
        base.Release();
        Progress = 0;
    }
}
