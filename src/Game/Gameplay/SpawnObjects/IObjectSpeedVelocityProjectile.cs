namespace Tumbrix.Gameplay.SpawnObjects;

/// <summary>A projectile that also holds back the balls within it, and may carry them along.</summary>
public interface IObjectSpeedVelocityProjectile : IProjectile
{
    /// <summary>The factor on the ball's time.</summary>
    float Speed { get; }

    /// <summary>The factors on the ball's velocity.</summary>
    Vector2 VelocityRatio { get; }
}
