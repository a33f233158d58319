using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.SpawnObjects;

namespace Tumbrix.Gameplay.Elements;

/// <summary>A projectile that sits on a ball and hurts only that ball, tick by tick.</summary>
public abstract class ClingingProjectile : BaseProjectile
{
    /// <summary>The ball that this projectile sits on; null while the projectile is inactive.</summary>
    protected BallReference? TargetBall { get; private set; }

    internal void Arm(float damage, float cooldown)
    {
        Init(damage, DamageFrequency.StayDamagePerTick, pushForce: 0);
        SetDamageCooldown(cooldown);
    }

    public virtual void SetTargetBall(BallReference? ball)
    {
        TargetBall = ball;
        Collider2D.IsEnabled = ball is not null;
    }

    internal void Deactivate() => SetTargetBall(null);

    protected override bool StayDamageCondition(ABallController ball) => ball.Model == TargetBall?.Model && ball.Model.CanTakeDamage;
}
