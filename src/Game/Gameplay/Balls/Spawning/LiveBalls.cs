/*
 * Owns the list of balls in play and the scene object that they hang from. Init must run before
 * the first ball is added, since Add uses Root as the parent. Add takes a ball from its pool and
 * lists it, Announce counts it and tells the rest of the game, and SpawnAt does both for a ball
 * that starts at a given place. Remove undoes Add, and Clear empties the whole field. The
 * remaining methods answer questions about the balls in the list.
 */
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Modes.Blocks.Rows;
using Tumbrix.Gameplay.PowerUps;

namespace Tumbrix.Gameplay.Balls.Spawning;

/// <summary>The balls on the field. This class takes them out of their pools, counts them and puts them back.</summary>
sealed class LiveBalls
{
    /// <summary>A place counts as occupied if it is closer to a ball than this many radii of the ball.</summary>
    const float Elbowroom = 1.75f;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly AudioManager audioManager = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly BallPoolManager ballPoolManager = null!;

    [Inject]
    readonly BallSortingOrderController ballSortingOrderController = null!;

    /// <summary>
    /// Null when there is no row manager, hence the conditional calls in Init and Clear.
    /// </summary>
    [Inject]
    readonly BlockRowManager? blockRowManager;

    [Inject]
    readonly LevelAlerts levelAlerts = null!;

    /// <summary>
    /// Also holds blasted balls that haven't been removed yet. Methods that care about this check
    /// the state.
    /// </summary>
    public List<ABallController> Balls { get; } = [];
    public Transform Root { get; private set; } = null!;

    bool IsBlocksLevel => levelManager.Model?.Parameters.LevelType == LevelType.FallingBlocks;

    /// <summary>A random spin in degrees a second. The caller chooses its direction.</summary>
    public static int DrawSpin() => Rng.Range(25, 75);

    /// <summary>
    /// The draw is 0 or 1, which becomes -1 or 1.
    /// </summary>
    public static int DrawSign() => Rng.Range(0, 2) * 2 - 1;

    public void Init()
    {
        Root = new SceneObject("BallRoot").Transform;
        blockRowManager?.SetBallRoot(Root);
    }

    public bool Contains(ABallController ball) => Balls.Contains(ball);

    /// <summary>Puts a ball for the model on the field; null when there is no template for its kind.</summary>
    public ABallController? Add(BallModel model, Vector3 position)
    {
        var pool = ballPoolManager.PoolOf(model, IsBlocksLevel);
        if (pool?.Pop(position, Quaternion.Identity, Root).Get<ABallController>() is not { } ball)
        {
            Log.ErrorOnce($"There is no template for a {model.BallType} ball of level {model.Level}.");
            return null;
        }
        // The sorting controller uses the level as an index into ten counters, so it must be from
        // 0 to 9 here. For a block, that level is still its id.
        ball.Init(model, ballSortingOrderController.GetNextSortingOrder(model.BallType, model.Level));
        Balls.Add(ball);
        return ball;
    }

    /// <summary>
    /// Uses the level as the ball id as well. For a power-up ball, useForScore and parent have no
    /// effect.
    /// </summary>
    public ABallController? SpawnAt(
        BallType type,
        int level,
        long value,
        Vector3 position,
        PowerUpType powerUp = PowerUpType.None,
        bool useForScore = true,
        BallModel? parent = null
    )
    {
        var model =
            type == BallType.PowerUp
                ? BallModelFactory.CreatePowerUpBall(type, powerUp, BallState.Normal, level, value)
                : BallModelFactory.CreateNormalBall(type, level, BallState.Normal, level, value, useForScore, parent);
        if (Add(model, position) is not { } ball)
            return null;
        // Read before Announce raises the count, so the number in the name is that of the balls
        // announced earlier.
        var number = levelManager.Model?.SpawnedTotalBallsCount;
        ball.Object.Name = type == BallType.Normal ? $"Ball_{number}" : $"{type}Ball_{number}";
        ball.SetInitialTorque(DrawSpin() * DrawSign());
        Announce(ball);
        return ball;
    }

    /// <summary>Counts and announces a new ball. Not called for the halves of a split or the balls that a boss throws.</summary>
    public void Announce(ABallController ball)
    {
        var model = ball.Model;
        var level = levelManager.Model;
        // Power-up balls raise only the total. SpawnedBallsCount therefore stays comparable with
        // LevelBallsCount.
        var counts = model is { UseForScore: true, BallType: not BallType.PowerUp };
        level?.SpawnedBallsCount += counts ? 1 : 0;
        level?.SpawnedTotalBallsCount += 1;
        signalHub.Get<BallSpawnedSignal>().Dispatch(ball);
        // With a LevelBallsCount of 20, the warning comes with the twentieth counted ball. A count
        // of 0 turns it off.
        if (
            model.UseForScore
            && level is { Parameters.ShowFinalBallWarning: true }
            && levelManager.LevelBallsCount > 0
            && level.SpawnedBallsCount >= levelManager.LevelBallsCount
        )
            levelAlerts.ShowFinalBall();
        if (model.BallType is BallType.Normal or BallType.Dragon or BallType.Snake)
            audioManager.PlaySound("BallAppears");
        else if (model.BallType == BallType.PowerUp)
            audioManager.PlaySound("PowerUpEnters");
    }

    /// <summary>
    /// Cleans the ball before its pool gets it back. Effects, attached objects or running tweens
    /// left on it would otherwise show up on the next ball that uses the object.
    /// </summary>
    public void Remove(ABallController ball)
    {
        Balls.Remove(ball);
        ball.View.AttachedFx.RemoveAllFxObjects();
        ball.View.AttachedSpawnObjects.DespawnAllObjects();
        Tween.KillAll(ball.Transform);
        // A ball that belongs to no pool is destroyed instead.
        if (GameObjectPool.GetPoolOfInstance(ball.Object) is { } pool)
            pool.Push(ball.Object);
        else
            ball.Object.Destroy();
    }

    public void Clear()
    {
        // Resets the counters, so that the drawing orders of the next level start from the bottom
        // again.
        ballSortingOrderController.Dispose();
        // Remove shortens the list, which rules out a foreach. Taking the last ball each time
        // leaves the others in place.
        while (Balls is [.., var last])
            Remove(last);
        blockRowManager?.ClearAllRows();
    }

    /// <summary>
    /// Returns how many smallest balls one ball is worth. Each split makes two, so id 3 gives 8:
    /// two of id 2, four of id 1, eight of id 0. On a blocks level nothing splits and the answer is
    /// 1 for any id.
    /// </summary>
    public int GetSmallBallsCount(int ballId) =>
        ballId switch
        {
            _ when IsBlocksLevel => 1,
            >= 0 and <= 3 => 1 << ballId,
            4 => remoteConfigsManager.DragonBallConfig.MediumBallAmount,
            5 => remoteConfigsManager.DragonBallConfig.BigBallAmount,
            _ => 0,
        };

    /// <summary>
    /// Skips blasted balls, which may still be on the field but are already destroyed.
    /// </summary>
    public int CountSmallest()
    {
        var count = 0;
        foreach (var ball in Balls)
            if (ball.Model.State != BallState.Blasted)
                count += GetSmallBallsCount(ball.Model.BallId);
        return count;
    }

    /// <summary>
    /// With a scaled radius of 1, a point 1.7 away is occupied and one 1.8 away is free.
    /// </summary>
    public bool IsOccupied(Vector2 point) =>
        Balls.Exists(ball =>
            ball.Model.State != BallState.Blasted
            && Vector2.Distance(ball.Transform.Position.XY, point) < Elbowroom * ball.View.GetScaledRadius()
        );
}
