using Tumbrix.Gameplay.PowerUps;

namespace Tumbrix.Gameplay.Balls.Moving;

/// <summary>A ball's own clock, which runs more slowly while the ball is frozen or slowed down. This class moves nothing itself.</summary>
public class BallMoveController : Component, IBallFreezeContext
{
    [Given]
    public Collider Collider = null!;

    [Inject]
    protected readonly RemoteConfigsManager RemoteConfigsManager = null!;

    [Inject]
    protected readonly GameStateManager GameStateManager = null!;

    [Inject]
    protected readonly PowerUpManager PowerUpManager = null!;

    [Inject]
    protected readonly SignalHub SignalHub = null!;

    BallFreezeHandler? freezeHandler;
    float slowdownTimer;
    float slowdownRatio = 1;

    internal BallModel BallModel { get; private set; } = null!;
    public float SpeedRatio { get; protected set; } = 1;
    public virtual float Speed => SpeedRatio;
    public bool IsFreezed => freezeHandler?.IsFreezed == true;
    public float FreezeValue => freezeHandler?.FreezeValue ?? 1;

    protected virtual bool IsInPlay => BallModel is { State: not (BallState.Appearing or BallState.Blasted) };

    public virtual void Init(BallModel model)
    {
        BallModel = model;
        ResetClock();
    }

    public virtual float GetColliderRadius() => Collider.GetRadius();

    public void ApplyFreeze(float duration) => freezeHandler?.ApplyFreeze(duration);

    /// <summary>Slows the ball down. A lower ratio from an earlier slowdown still applies.</summary>
    public void ApplySlowdown(float ratio, float duration)
    {
        slowdownTimer = Math.Max(slowdownTimer, duration);
        slowdownRatio = Math.Min(slowdownRatio, ratio);
    }

    /// <summary>
    /// Gets the ball's own frame time, or returns false if the ball isn't in play. Call this once a frame, because it advances the freeze.
    /// </summary>
    public bool TryGetDeltaTime(out float deltaTime)
    {
        deltaTime = 0;
        if (GameStateManager.ActiveState is not (GameState.Playing or GameState.Paused or GameState.GameOver or GameState.LevelComplete))
            return false;
        if (!IsInPlay)
            return false;

        var time =
            (freezeHandler?.ProcessFreezeLogic() ?? 1)
            * Time.SmoothDelta
            * RemoteConfigsManager.BallCoreConfig.BallSpeedMultiplier
            * SpeedRatio;
        slowdownTimer = Math.Max(0, slowdownTimer - Time.SmoothDelta);
        if (slowdownTimer > 0)
            time *= slowdownRatio;
        // The time scale acts a second time on purpose: in slow motion, balls slow down more than bullets do.
        deltaTime = Mathf.Clamp01(time) * Time.Scale;
        return true;
    }

    protected void ResetClock()
    {
        slowdownTimer = 0;
        slowdownRatio = 1;
        (freezeHandler ??= CreateFreezeHandler()).Init();
        SignalHub.Get<PowerUpActivated>().RemoveListener(OnPowerUpActivated);
        SignalHub.Get<PowerUpActivated>().AddListener(OnPowerUpActivated);
    }

    protected virtual BallFreezeHandler CreateFreezeHandler() => new(RemoteConfigsManager, PowerUpManager, this);

    protected override void OnDisable()
    {
        // While a drone holds the ball, only this component is off. The listener stays, because nothing adds it again on release.
        if (!Object.IsActiveInTree)
            SignalHub.Get<PowerUpActivated>().RemoveListener(OnPowerUpActivated);
    }

    void OnPowerUpActivated(PowerUpType type) => freezeHandler?.OnPowerUpActivated(type);
}
