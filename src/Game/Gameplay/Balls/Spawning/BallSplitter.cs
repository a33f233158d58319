/*
 * Replaces a destroyed ball with a left and a right half that fly apart. Split chooses the type of
 * the halves, and SpawnChild builds each one through LiveBalls, places it and sets it moving. The
 * signal goes out only when both halves exist.
 */
namespace Tumbrix.Gameplay.Balls.Spawning;

/// <summary>Splits a destroyed ball into two balls of the next smaller size, each with half of the original value.</summary>
sealed class BallSplitter(LiveBalls live)
{
    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    public void Split(ABallController ball)
    {
        var parent = ball.Model;
        var position = ball.Transform.Position;
        // A dragon of the smallest size turns into the configured type, while other balls keep
        // their own type. Types outside the check below leave no halves.
        var type = parent is { BallType: BallType.Dragon, OriginalLevel: 0 }
            ? remoteConfigsManager.DragonBallConfig.SpawnBallTypeOnDeath
            : parent.BallType;
        if (type is not (BallType.Normal or BallType.Glass or BallType.Dragon))
            return;
        // The right half is tried only if the left one was made.
        if (SpawnChild(type, parent, position, side: -1) is { } left && SpawnChild(type, parent, position, side: 1) is { } right)
            signalHub.Get<BallSplittedSignal>().Dispatch([left, right]);
    }

    ABallController? SpawnChild(BallType type, BallModel parent, Vector3 from, int side)
    {
        var id = Math.Max(0, parent.BallId - 1);
        var level = Math.Max(0, parent.OriginalLevel - 1);
        // Integer division drops the remainder: a value of 7 gives two halves of 3. A value of 1
        // would give 0, so the minimum keeps the half at 1.
        var value = Math.Max(1, parent.OriginalValue / 2);
        var model = BallModelFactory.CreateNormalBall(type, id, BallState.Normal, level, value, parent: parent);
        if (live.Add(model, from) is not { } child)
            return null;

        // Each half is moved sideways by half of its own radius, so the two start overlapped. The
        // radius is known only after Add.
        var radius = child.View.GetScaledRadius();
        var place = from.XY + new Vector2(side * radius / 2, 0);
        if (type == BallType.Dragon)
            place += new Vector2(side * Rng.Unit(), Rng.Range(-radius / 2, radius / 2));
        child.Transform.Position = new(place, from.Z);
        model.SpawnPosition = place;

        // A half that appears inside a wall flies inwards, like the other half.
        model.IsMovingOffScreen = place.X * side + radius > Field.HalfWidth;
        var config = remoteConfigsManager.BallCoreConfig;
        var across = (model.IsMovingOffScreen ? -side : side) * config.SplitXValue;
        // The lift is greatest at height 0, where the factor is 1 + MaxVelocityGradient, and falls
        // to 1 at MaxDistanceToGroundForGradient and above. Dragons get no upward push.
        var up = type == BallType.Dragon ? 0 : LiftAt(from.Y) * config.SplitYValue;
        child.SetInitialVelocity(new Vector2(across, up) * config.InitialBallForce);
        child.SetInitialTorque(LiveBalls.DrawSpin() * LiveBalls.DrawSign());
        return child;
    }

    /// <summary>Returns a factor that lets the halves jump higher near the ground, away from the cannon.</summary>
    float LiftAt(float height) =>
        1
        + remoteConfigsManager.BallCoreConfig.MaxVelocityGradient
            * Mathf.InverseLerp(remoteConfigsManager.BallCoreConfig.MaxDistanceToGroundForGradient, 0, height);
}
