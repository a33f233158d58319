using Tumbrix.Gameplay.PowerUps;

namespace Tumbrix.Gameplay.Balls.Moving;

/// <summary>Slows a frozen ball down while it sinks, until it rests in the air.</summary>
public class BallFreezeHandler(RemoteConfigsManager configs, PowerUpManager powerUpManager, IBallFreezeContext context)
{
    float defrostProgress;
    float freezeTimer;
    bool ballWasInFreezeArea;

    /// <summary>Also true while the ball thaws.</summary>
    public bool IsFreezed { get; protected set; }

    /// <summary>How fast time passes for the ball: 0 is a standstill, 1 is the normal speed.</summary>
    public float FreezeValue { get; protected set; } = 1;

    protected RemoteConfigsManager Configs => configs;

    public virtual void Init()
    {
        freezeTimer = 0;
        Release();
    }

    public virtual void OnPowerUpActivated(PowerUpType type)
    {
        if (type == PowerUpType.Freeze)
            ballWasInFreezeArea = false;
    }

    public virtual void ApplyFreeze(float duration)
    {
        IsFreezed = true;
        if (duration > freezeTimer)
        {
            freezeTimer = duration;
            defrostProgress = 0;
        }
    }

    /// <summary>Advances the freeze by one frame and returns <see cref="FreezeValue"/>.</summary>
    public virtual float ProcessFreezeLogic()
    {
        if (powerUpManager.IsPowerUpActive(PowerUpType.Freeze))
            UpdateFreezing();
        else if (freezeTimer > 0)
        {
            freezeTimer = Math.Max(0, freezeTimer - Time.SmoothDelta);
            if (freezeTimer > 0)
                UpdateFreezing();
        }
        else if (IsFreezed)
            UpdateDefreezing();
        return FreezeValue;
    }

    protected virtual void UpdateFreezing()
    {
        IsFreezed = true;
        var config = configs.GameCoreConfig;
        var position = context.Transform.Position;
        var radius = context.GetColliderRadius() * context.Transform.LocalScale.X;
        var bottom = position.Y - radius;
        if (bottom > config.FreezeMinHeight && bottom < config.FreezeMaxHeight && MathF.Abs(position.X) + radius <= Field.HalfWidth)
        {
            ballWasInFreezeArea = true;
            FreezeValue = Mathf.Clamp01(
                config.FreezeSlowdownCurve.At(Mathf.InverseLerp(config.FreezeMaxHeight, config.FreezeMinHeight, bottom))
            );
        }
        else if (bottom <= config.FreezeMinHeight && ballWasInFreezeArea)
            FreezeValue = 0;
    }

    protected virtual void UpdateDefreezing()
    {
        var curve = configs.GameCoreConfig.FreezeRestoreCurve;
        defrostProgress += Time.SmoothDelta;
        FreezeValue = curve.At(defrostProgress);
        // A curve that never reaches 1 must not hold the ball for good.
        if (FreezeValue >= 1 || defrostProgress >= curve.End)
            Release();
    }

    protected virtual void Release()
    {
        IsFreezed = false;
        ballWasInFreezeArea = false;
        FreezeValue = 1;
        defrostProgress = 0;
    }
}

/// <summary>What a freeze has to know about its ball.</summary>
public interface IBallFreezeContext
{
    Transform Transform { get; }

    /// <summary>The radius before the ball's scale is applied.</summary>
    float GetColliderRadius();
}
