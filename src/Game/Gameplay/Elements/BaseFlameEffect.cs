using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Balls.Looks;

namespace Tumbrix.Gameplay.Elements;

/// <summary>A ball's own answer to fire, which is none: the flame brings all of its look along.</summary>
public sealed class BaseFlameEffect : BaseBallEffect
{
    public override BallEffectType Type => BallEffectType.Flame;

    public override void Init(object? arg) { }

    public override void SetState(BallEffectState state) { }
}
