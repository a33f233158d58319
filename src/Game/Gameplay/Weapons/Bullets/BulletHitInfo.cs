using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Balls.Looks;

namespace Tumbrix.Gameplay.Weapons.Bullets;

public record BulletHitInfo(IBullet Bullet, Vector3 HitPosition)
{
    public IBullet Bullet { get; set; } = Bullet;
    public Vector3 HitPosition { get; set; } = HitPosition;
}

/// <summary>
/// A bullet's hit on a ball, after the damage was dealt. The ball uses the same object for its next hit, so don't keep it.
/// </summary>
public sealed record BallBulletHitInfo(IBullet Bullet, Vector3 HitPosition, BallModel BallModel, Vector3 BallPosition, ABallView BallView)
    : BulletHitInfo(Bullet, HitPosition)
{
    public BallModel BallModel { get; set; } = BallModel;
    public Vector3 BallPosition { get; set; } = BallPosition;
}
