/*
 * Brings new balls in from beyond the left or right wall and releases them once they are fully
 * inside. SpawnBall and SpawnDragon build a model in the Appearing state, take a ball from
 * LiveBalls and pass it to Enter, which starts the glide and records it in the appearing
 * dictionary. When the glide ends, Finish drops the record, switches the model to Normal and gives
 * the ball its first push. Pace adjusts the speed of the glides in progress, and Forget stops one
 * early.
 */
using Tumbrix.Gameplay.Cannon.Cameras;
using Tumbrix.Gameplay.Drops;
using Tumbrix.Gameplay.Levels;

namespace Tumbrix.Gameplay.Balls.Spawning;

/// <summary>Lets balls glide in from beyond a wall, so that the player sees them coming, and then sets them free.</summary>
sealed class BallEntrance(LiveBalls live)
{
    /// <summary>
    /// Glide time for each unit of the ball's scale: a ball of scale 2 takes 2.94 seconds at normal
    /// pace.
    /// </summary>
    const float SecondsPerScale = 1.47f;

    /// <summary>While other balls are in play, new ones glide in more slowly.</summary>
    const float BusyPace = 0.5f;
    /// <summary>
    /// Upper limit on the tries for a free height, so that a crowded field can't keep the search
    /// going forever.
    /// </summary>
    const int HeightDraws = 16;

    /// <summary>Where a ball is put until its radius is known.</summary>
    static readonly Vector3 Wings = new(0, 30, 0);

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly DropManager dropManager = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly CameraPositionController cameraPositionController = null!;

    /// <summary>
    /// Holds a ball from Enter until Finish, Forget or Clear. Side is 1 for the right wall and -1
    /// for the left.
    /// </summary>
    readonly Dictionary<BallModel, (ABallController Ball, int Side, Tween Glide)> appearing = [];

    public ABallController? SpawnBall(BallType type, int id, int level, long value)
    {
        var side = DrawSide();
        var model =
            type == BallType.PowerUp
                ? BallModelFactory.CreatePowerUpBall(type, dropManager.GetCurrentPowerUpType(), BallState.Appearing, level, value)
                : BallModelFactory.CreateNormalBall(type, id, BallState.Appearing, level, value);
        // The ball waits at Wings because its radius, which sets the start beyond the wall, can
        // only be read from its view once it exists.
        if (live.Add(model, Wings) is not { } ball)
            return null;
        return Enter(ball, side, DrawFreeHeight(OutsideX(ball, side)), SecondsPerScale * ball.Transform.LocalScale.X);
    }

    public ABallController? SpawnDragon(int id, int value)
    {
        var config = remoteConfigsManager.DragonBallConfig;
        var level = Constants.Gameplay.MapBallIdWithLevel[id];
        var model = BallModelFactory.CreateNormalBall(BallType.Dragon, id, BallState.Appearing, level, value);
        if (live.Add(model, Wings) is not { } dragon)
            return null;
        var seconds = level == 0 ? config.MediumBallAppearanceDuration : config.BigBallAppearanceDuration;
        return Enter(dragon, DrawSide(), Rng.Range(config.MinHeight, config.MaxHeight), seconds);
    }

    public void Pace()
    {
        if (appearing.Count == 0)
            return;
        // A single ball in the Normal state halves the speed of the glides, which doubles their
        // remaining time. When no such ball is left, the next call restores full speed.
        var pace = live.Balls.Exists(ball => ball.Model.State == BallState.Normal) ? BusyPace : 1;
        foreach (var entry in appearing.Values)
        {
            var glide = entry.Glide;
            glide.TimeScale = pace;
        }
    }

    public void Finish(BallModel model)
    {
        if (!appearing.TryGetValue(model, out var entry))
            return;
        // The record goes first, even for a blasted ball, so that Pace no longer touches a
        // finished glide.
        Forget(model);
        // Frost can keep a destroyed ball on the field. The end of its glide must not bring the ball back to life.
        if (model.State == BallState.Blasted)
            return;
        model.IsMovingOffScreen = false;
        model.State = BallState.Normal;
        // The push points away from the entry wall: a ball from the right (side 1) gets a negative
        // X velocity.
        entry.Ball.SetInitialVelocity(new(-entry.Side * remoteConfigsManager.BallCoreConfig.InitialBallForce, 0));
        if (model.BallType != BallType.Dragon)
            entry.Ball.SetInitialTorque(-entry.Side * LiveBalls.DrawSpin());
    }

    public void Forget(BallModel model)
    {
        if (appearing.Remove(model, out var entry))
            entry.Glide.Kill();
    }

    /// <summary>
    /// Drops the records without stopping the glides. LiveBalls.Remove kills the tweens of each
    /// ball that it takes off the field.
    /// </summary>
    public void Clear() => appearing.Clear();

    static float OutsideX(ABallController ball, int side) => side * (Field.HalfWidth + ball.View.GetScaledRadius());

    ABallController Enter(ABallController ball, int side, float height, float seconds)
    {
        var model = ball.Model;
        ball.Transform.Position = new(OutsideX(ball, side), height, 0);
        // The glide covers one diameter, from just outside the wall to just touching it on the
        // inside.
        var inside = side * (Field.HalfWidth - ball.View.GetScaledRadius());
        appearing[model] = (ball, side, ball.Transform.MoveXTo(inside, seconds).Ease(Ease.Linear).OnComplete(() => Finish(model)));
        live.Announce(ball);
        return ball;
    }

    int DrawSide() =>
        levelManager.CurrentLevelPreset?.Config switch
        {
            { RightSpawn: true, LeftSpawn: false } => 1,
            { RightSpawn: false, LeftSpawn: true } => -1,
            _ => LiveBalls.DrawSign(),
        };

    /// <summary>
    /// Draws heights until one is free at x. The sixteenth draw is returned unchecked, so a ball
    /// may then overlap another one.
    /// </summary>
    float DrawFreeHeight(float x)
    {
        var area = cameraPositionController.PlayAreaBounds;
        for (var draw = 1; ; draw++)
        {
            var height = Rng.Range(area.Bottom, area.Top);
            if (draw == HeightDraws || !live.IsOccupied(new(x, height)))
                return height;
        }
    }
}
