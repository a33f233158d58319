using Tumbrix.Gameplay.Balls;

namespace Tumbrix.Gameplay.SpawnObjects;

/// <summary>The part of a spawn object or drone that balls touch, and that may hurt them.</summary>
public interface IProjectile
{
    /// <summary>Raised by <see cref="OnDamage"/>, with the amount.</summary>
    event Action<IProjectile, long>? OnGetDamage;

    CollidableEntities CollidableEntities { get; }
    Collider Collider2D { get; }

    /// <summary>Whether the projectile stops balls that fall on it.</summary>
    bool IsObstacle { get; }
    float PushForce { get; }
    float Damage { get; }

    /// <summary>Whether the projectile hurts a ball for as long as they touch, not only at first.</summary>
    bool ApplyStayDamage { get; }

    bool CanDamage(ABallController ball);
    bool ShouldShowCriticalDamage(ABallController ball);
    void OnDamage(long amount);
}

/// <summary>A projectile that also holds back the balls within it, and may carry them along.</summary>
public interface IObjectSpeedVelocityProjectile : IProjectile
{
    /// <summary>Multiplies the speed at which the ball moves and turns.</summary>
    float Speed { get; }

    /// <summary>Multiplies the ball's velocity.</summary>
    Vector2 VelocityRatio { get; }
}

/// <summary>What a projectile can hurt.</summary>
[Flags]
public enum CollidableEntities
{
    None = 0,
    Ball = 1,
    Boss = 2,
    Cannon = 4,
}
