using Tumbrix.Gameplay.Balls.Moving;
using Tumbrix.Gameplay.PowerUps;

namespace Tumbrix.Gameplay.Modes.Dragon;

/// <summary>What a freeze has to know of a dragon, and tells it.</summary>
interface IDragonBallFreezeContext : IBallFreezeContext
{
    Vector2 Velocity { get; }

    void TriggerFreezeRatioChanged(float ratio);
}

/// <summary>A dragon never sinks, so a freeze slows it over time instead of by height.</summary>
sealed class DragonBallFreezeHandler(RemoteConfigsManager configs, PowerUpManager powerUpManager, IDragonBallFreezeContext dragon)
    : BallFreezeHandler(configs, powerUpManager, dragon)
{
    const float HoverSpeed = 0.1f;

    /// <summary>A dragon that climbs or dives this fast isn't slowed yet.</summary>
    const float FreeSpeed = 5;

    float freezeTimerProgress;

    public override void Init()
    {
        base.Init();
        freezeTimerProgress = 0;
    }

    public override void OnPowerUpActivated(PowerUpType type)
    {
        base.OnPowerUpActivated(type);
        if (type == PowerUpType.Freeze)
            freezeTimerProgress = 0;
    }

    public override void ApplyFreeze(float duration)
    {
        base.ApplyFreeze(duration);
        freezeTimerProgress = 0;
    }

    protected override void UpdateFreezing()
    {
        IsFreezed = true;
        var climb = MathF.Abs(dragon.Velocity.Y);
        if (climb > HoverSpeed)
            FreezeValue = freezeTimerProgress = Math.Min(1, climb / FreeSpeed);
        else
        {
            freezeTimerProgress = Mathf.Clamp01(freezeTimerProgress + Time.SmoothDelta / Configs.DragonBallConfig.FreezeDuration);
            FreezeValue = Mathf.Clamp01(Configs.GameCoreConfig.FreezeSlowdownCurve.At(freezeTimerProgress));
        }
        dragon.TriggerFreezeRatioChanged(FreezeValue);
    }

    protected override void UpdateDefreezing()
    {
        base.UpdateDefreezing();
        dragon.TriggerFreezeRatioChanged(FreezeValue);
        if (FreezeValue >= 1)
            freezeTimerProgress = 0;
    }
}
