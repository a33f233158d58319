namespace Tumbrix.Gameplay.Balls.Looks;

/// <summary>The look of flames or frost on a ball.</summary>
public abstract class BaseBallEffect : Component
{
    public abstract BallEffectType Type { get; }
    public virtual BallEffectState CurrentState { get; protected set; }

    public abstract void Init(object? arg);

    public abstract void SetState(BallEffectState state);
}
