/*
 * Replaces the ball's usual reactions to hits with ones that suit the head. Bullets, missiles and
 * projectiles only make it see-through, shock waves go on to SnakeMoveController.PushSnake, and
 * barriers and physics modifiers do nothing.
 */
using Tumbrix.Gameplay.Abilities;
using Tumbrix.Gameplay.Balls.Hits;

namespace Tumbrix.Gameplay.Modes.Snake;

/// <summary>Shots pass through the snake's head. A shock wave that hits the head can push the whole snake.</summary>
sealed class SnakeBallHitController : BallHitController
{
    SnakeBallController Head => (SnakeBallController)CurrentBallController;

    protected override void CheckHitForBulletAndMissile(Collider other)
    {
        if (other.Object.Layer is Layers.Bullet or Layers.Missile)
            Head.SnakeView.SetSemiTransparent();
    }

    protected override void CheckHitForProjectile(Collider other)
    {
        if (other.Object.Layer == Layers.Projectile)
            Head.SnakeView.SetSemiTransparent();
    }

    protected override void CheckHitForShockWave(Collider other)
    {
        // The pattern fails on null as well as on 0, so a collider without an IShockWave above it
        // pushes nothing.
        if (other.Object.Layer == Layers.ShockWave && other.Object.Above<IShockWave>()?.GetPushForce() is { } force and not 0)
            Head.Chain.PushSnake(force);
    }

    protected override void CheckHitForBarrier(Collider other) { }

    protected override void CheckHitForPhysicsModifier(Collider other) { }
}
