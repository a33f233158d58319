namespace Tumbrix.Gameplay.Weapons;

/// <summary>A bullet and where it hit.</summary>
public record BulletHitInfo(IBullet Bullet, Vector3 HitPosition);

/// <summary>A bullet's hit on a ball, after the damage was dealt.</summary>
public sealed record BallBulletHitInfo(IBullet Bullet, Vector3 HitPosition, BallModel BallModel, Vector3 BallPosition, ABallView BallView)
    : BulletHitInfo(Bullet, HitPosition);
