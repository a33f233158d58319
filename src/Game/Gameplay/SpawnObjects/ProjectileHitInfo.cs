using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Balls.Looks;

namespace Tumbrix.Gameplay.SpawnObjects;

/// <summary>A contact between a projectile and a ball. Both positions are in world space.</summary>
public sealed record ProjectileHitInfo(
    IProjectile Projectile,
    BallModel BallModel,
    Vector3 HitPosition,
    Vector3 BallPosition,
    ABallView BallView
);
