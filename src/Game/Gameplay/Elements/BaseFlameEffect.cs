using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Balls.Looks;

namespace Tumbrix.Gameplay.Elements;

/// <summary>Does nothing, because the <see cref="FlameProjectile"/> shows the fire around a ball.</summary>
public sealed class BaseFlameEffect : BaseBallEffect
{
    public override BallEffectType Type => BallEffectType.Flame;

    public override void Init(object? arg) { }

    public override void SetState(BallEffectState state) { }
}
