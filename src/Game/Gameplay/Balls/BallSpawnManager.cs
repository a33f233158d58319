using Tumbrix.Gameplay.Balls.Spawning;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.PowerUps;

namespace Tumbrix.Gameplay.Balls;

/// <summary>Manages the balls in play: puts them on the field, splits them and takes them off.</summary>
public sealed class BallSpawnManager : Component, IInitializable
{
    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly BallPoolManager ballPoolManager = null!;

    [Inject]
    readonly DiContainer diContainer = null!;

    readonly LiveBalls live = new();
    readonly BallEntrance entrance;
    readonly PowerUpBallSpawner powerUps;
    readonly BossSpawner boss;
    readonly BallSplitter splitter;
    readonly LevelEnding ending;
    readonly ModeBallSpawner modes;
    readonly PresetSpawner presets;
    Routine? spawning;

    public BallSpawnManager()
    {
        entrance = new(live);
        powerUps = new(live, entrance);
        splitter = new(live);
        ending = new(this, live);
        boss = new(live, ending);
        modes = new(live);
        presets = new(live, entrance, modes, powerUps, ending);
    }

    /// <summary>The balls in play, in spawn order. Damage can change this list, so loop over a copy to deal damage.</summary>
    public IReadOnlyList<ABallController> Balls => live.Balls;

    /// <summary>Becomes true when the last preset of the level has sent its last ball.</summary>
    public bool IsAllBallsSpawned { get; private set; }

    public void Init()
    {
        foreach (var part in new object[] { live, entrance, powerUps, boss, splitter, ending, modes, presets })
            diContainer.Fill(part);
        live.Init();
        ballPoolManager.InitializePools();
        signalHub.Get<SplitBallSignal>().AddListener(SpawnBallsFromSplit);
        signalHub.Get<DestroyBallSignal>().AddListener(DestroyBall);
        signalHub.Get<GameStateChangedSignal>().AddListener(OnGameStateChanged);
    }

    internal void StartSpawning()
    {
        StopSpawning();
        if (levelManager.Model?.Parameters.LevelType.IsBoss() != true)
            spawning = Start(presets.Run());
        else if (!boss.IsStarted)
            SpawnBossAsync().Forget();
    }

    public void StopSpawning() => Stop(spawning);

    public void SetLastBalls() => IsAllBallsSpawned = true;

    /// <summary>Returns null if there is no template for the kind of ball.</summary>
    internal ABallController? SpawnBallFromEdge(BallType ballType, int ballId, int ballLevel, long ballValue) =>
        entrance.SpawnBall(ballType, ballId, ballLevel, ballValue);

    internal ABallController? SpawnDragonBall(int ballId, int ballValue) => entrance.SpawnDragon(ballId, ballValue);

    public ABallController? SpawnSnakeBall(int ballValue) => modes.SpawnSnakeHead(ballValue);

    public ABallController? SpawnBallAtPosition(
        BallType ballType,
        int ballLevel,
        long ballValue,
        Vector3 position,
        PowerUpType powerUpType,
        bool useForScore,
        BallModel? parent
    ) => live.SpawnAt(ballType, ballLevel, ballValue, position, powerUpType, useForScore, parent);

    public void SpawnBallFromBoss(Vector3 position, int ballLevel) => boss.Throw(position, ballLevel, boss.DrawBallValue());

    public void SpawnBallFromBoss(Vector3 position, int ballLevel, int ballValue) => boss.Throw(position, ballLevel, ballValue);

    public void ForceSpawnPowerUpBall() => powerUps.Force();

    public void TrySpawnPowerUpBall() => powerUps.Try();

    /// <summary>Ends a ball's glide onto the field, so that the ball moves freely from where it is.</summary>
    public void ForceFinishAppearing(BallModel model) => entrance.Finish(model);

    internal void SpawnBallsFromSplit(ABallController ball) => splitter.Split(ball);

    internal void DestroyBall(DamageSource source, ABallController ball)
    {
        if (!live.Contains(ball))
            return;
        entrance.Forget(ball.Model);
        ending.Destroy(source, ball);
    }

    /// <summary>Takes a ball off the field without a burst. The ball doesn't count as destroyed, and drops nothing.</summary>
    public void Withdraw(ABallController ball) => live.Remove(ball);

    public void ClearBalls()
    {
        entrance.Clear();
        live.Clear();
        boss.Clear();
    }

    /// <summary>Returns how many smallest balls a ball with this id counts as.</summary>
    public int GetSmallBallsCount(int ballId) => live.GetSmallBallsCount(ballId);

    public int GetVisibleTotalBallSize() => Balls.Sum(ball => GetSmallBallsCount(ball.Model.Level));

    public int GetCountOfSmallestBallsOnScreen() => live.CountSmallest();

    public bool IsHaveBallAtPosition(Vector2 position) => live.IsOccupied(position);

    public Task PreloadBossAsync() => boss.Preload();

    internal Task SpawnBossAsync() => boss.Spawn();

    internal void CancelBossSpawn() => boss.Cancel();

    /// <summary>Empties the field and pays for a living boss. Completing the level is left to the caller.</summary>
    public bool TrySkipLevel()
    {
        if (boss.Ball is { } skipped && live.Contains(skipped))
            ending.PayForSkippedBoss(skipped);
        ClearBalls();
        return true;
    }

    protected override void OnUpdate() => entrance.Pace();

    protected override void OnDestroy() => boss.Cancel();

    void OnGameStateChanged(GameState previous, GameState next)
    {
        if ((previous, next) is (GameState.StartPlay, GameState.Playing))
        {
            IsAllBallsSpawned = false;
            StartSpawning();
        }
        else if (next is GameState.GameOver or GameState.LevelComplete or GameState.Reload)
            StopSpawning();
        else if (next is GameState.Waiting or GameState.StartPlay)
        {
            StopSpawning();
            ClearBalls();
        }
    }
}
