namespace Tumbrix.Gameplay.Balls;

/// <summary>Puts balls on the field, splits them and takes them off.</summary>
[NotYet("No ball is spawned.")]
public sealed class BallSpawnManager : Component
{
    public IReadOnlyList<ABallController> Balls => [];
    public bool IsAllBallsSpawned => false;

    /// <summary>The level's last balls are on the field.</summary>
    public bool IsLastBalls { get; private set; }

    public void SetLastBalls() => IsLastBalls = true;

    public void StartSpawning() { }

    public void StopSpawning() { }

    public void ClearBalls() { }

    public ABallController? SpawnBallFromEdge(BallType ballType, int ballId, int ballLevel, long ballValue) => null;

    public ABallController? SpawnBallAtPosition(
        BallType ballType,
        int ballLevel,
        long ballValue,
        Vector3 position,
        PowerUpType powerUpType,
        bool useForScore,
        BallModel? parent
    ) => null;

    public void SpawnBallFromBoss(Vector3 position, int ballLevel) { }

    public void SpawnBallFromBoss(Vector3 position, int ballLevel, int ballValue) { }

    public void ForceSpawnPowerUpBall() { }

    public void ForceFinishAppearing(BallModel model) { }

    public void DestroyBall(DamageSource source, ABallController ball) { }

    /// <summary>How many smallest balls a ball of this id stands for.</summary>
    public int GetSmallBallsCount(int ballId) => ballId is >= 0 and <= 3 ? 1 << ballId : 0;

    public int GetVisibleTotalBallSize() => 0;

    public int GetCountOfSmallestBallsOnScreen() => 0;

    public bool IsHaveBallAtPosition(Vector2 position) => false;

    public Task PreloadBossAsync() => Task.CompletedTask;

    public Task SpawnBossAsync() => Task.CompletedTask;

    public void CancelBossSpawn() { }

    public bool TrySkipLevel() => false;
}
