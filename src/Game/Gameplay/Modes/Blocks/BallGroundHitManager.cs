using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Levels;

namespace Tumbrix.Gameplay.Modes.Blocks;

/// <summary>Signals that a block has reached the ground. Balls do that themselves when they bounce, but blocks don't bounce.</summary>
sealed class BallGroundHitManager : IInitializable, ITickable
{
    [Inject]
    readonly BallSpawnManager ballSpawnManager = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    readonly HashSet<BallModel> ballsHitGround = [];
    readonly List<ABallController> landed = [];

    public void Init() => signalHub.Get<GameStateChangedSignal>().AddListener(OnGameStateChanged);

    public void Tick()
    {
        if (levelManager.Model?.Parameters.LevelType == LevelType.FallingBlocks)
            CheckAllBallsGroundHit();
    }

    static bool IsOnGround(ABallController ball) =>
        ball.Model.State == BallState.Normal && ball.Transform.Position.Y <= ball.View.GetScaledRadius();

    void CheckAllBallsGroundHit()
    {
        // The signals wait until the loop is over, so that a listener can take balls off the field.
        var balls = ballSpawnManager.Balls;
        landed.Clear();
        for (var i = 0; i < balls.Count; i++)
            if (IsOnGround(balls[i]) && ballsHitGround.Add(balls[i].Model))
                landed.Add(balls[i]);
        foreach (var ball in landed)
            signalHub.Get<BallGroundHitSignal>().Dispatch(ball, ball.Transform.Position with { Y = 0 });
    }

    void OnGameStateChanged(GameState previous, GameState next)
    {
        if (next is GameState.Waiting or GameState.StartPlay)
            ballsHitGround.Clear();
    }
}
