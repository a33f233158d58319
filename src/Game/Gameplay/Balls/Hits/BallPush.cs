namespace Tumbrix.Gameplay.Balls.Hits;

/// <summary>Pushes balls when something hits them.</summary>
static class BallPush
{
    /// <summary>
    /// The push away from a source. It is stronger sideways if the ball isn't moving away yet, and stronger upwards if the ball is near or
    /// falls fast.
    /// </summary>
    public static Vector2 AwayFrom(Vector3 source, BallController ball)
    {
        var center = ball.Transform.Position with { Z = 0 };
        var velocity = ball.GetVelocity();
        var away = source.X > center.X ? -1 : 1;
        var lift = 7 - Vector3.Distance(source, center) + 1.5f * Math.Max(0, -velocity.Y);
        return new(velocity.X * away > 0 ? away : 5 * away, Math.Max(0, lift));
    }

    /// <summary>Pushes the ball, but keeps its speed within limits.</summary>
    public static void Knock(BallController ball, Vector3 source, float force)
    {
        if (ball.BounceController is not { } bounce)
            return;
        var before = bounce.Velocity;
        ball.SetInitialVelocity(AwayFrom(source, ball) * force);
        bounce.SetFixedXVelocity(before.X);
        bounce.ClampVelocityAbsX(1, 10);
        bounce.ClampVelocityAbsY(0, 15);
    }
}
