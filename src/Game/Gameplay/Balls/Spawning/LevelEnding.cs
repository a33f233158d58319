/*
 * Handles the end of a ball's life and decides whether the level ends with it. Destroy scores the
 * ball, takes it off the field and sends the signal. Then it either checks for an empty field
 * through CompleteIfCleared or, on a boss level, calls DefeatBoss once the boss has no health
 * left. An ordinary level completes after a wait, in a routine that the spawner runs, while a boss
 * level completes at once. Piggy coins are paid along the way if the race applies.
 */
using Tumbrix.Gameplay.Cannon.Cameras;
using Tumbrix.Gameplay.Drops;
using Tumbrix.Gameplay.Fx;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Levels.Rewards;
using Tumbrix.Gameplay.Modes.Bosses;
using Tumbrix.Gameplay.SpawnObjects;
using Tumbrix.Meta.Chests;
using Tumbrix.Meta.Economy;
using Tumbrix.Meta.PiggyRace;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Gameplay.Balls.Spawning;

/// <summary>Counts the destroyed balls, and ends the level when the last ball or the boss is destroyed.</summary>
sealed class LevelEnding(BallSpawnManager spawner, LiveBalls live)
{
    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly GameStateManager gameStateManager = null!;

    [Inject]
    readonly EconomyManager economyManager = null!;

    [Inject]
    readonly FxManager fxManager = null!;

    [Inject]
    readonly InventoryManager inventoryManager = null!;

    [Inject]
    readonly LevelResourceManager levelResourceManager = null!;

    [Inject]
    readonly ServerPiggyRaceManager serverPiggyRaceManager = null!;

    [Inject]
    readonly BossManager bossManager = null!;

    [Inject]
    readonly LevelAlerts levelAlerts = null!;

    /// <summary>Null unless the player takes part in a piggy race and this level counts for it.</summary>
    ServerPiggyRaceManager? Race =>
        serverPiggyRaceManager is { IsFeatureEnabled: true, State: PiggyRaceEventState.PlayerInEvent }
        && levelManager.Model?.Parameters.DropTypes.Contains(LevelDropType.PiggyCoin) == true
            ? serverPiggyRaceManager
            : null;

    /// <summary>
    /// Reads position and model before the ball goes back to its pool, where its object can be
    /// reused.
    /// </summary>
    public void Destroy(DamageSource source, ABallController ball)
    {
        var model = ball.Model;
        var position = ball.Transform.Position;
        var level = levelManager.Model;
        var countsPrizes = levelManager.Traits.IsFormation;
        // Only balls of level 0 score, since bigger ones still have halves to come. Power-up balls
        // count only on levels whose Traits.IsFormation is set.
        if (model is { UseForScore: true, Level: 0 } && (countsPrizes || model.BallType != BallType.PowerUp))
            level?.BlastedBallCount += live.GetSmallBallsCount(model.BallId);

        var attached = ball.View.AttachedSpawnObjects;
        // Flame and frost must be read before Remove, which despawns the attached objects.
        var info = new BallDestroyedInfo(
            ball,
            source,
            attached.HasSpawnObject(SpawnObjectType.Flame),
            attached.HasSpawnObject(SpawnObjectType.Frost)
        );
        // Listeners of the signal find the ball already gone from the field.
        live.Remove(ball);
        signalHub.Get<BallDestroyedSignal>().Dispatch(info);
        AddPiggyCoins(Race?.PiggyCoinsForDestroyedBall);

        // This comes after the signal, so balls that a listener adds in response still keep the
        // level open. On a boss level, destroying a thrown ball, which is of type Normal, never
        // counts as the boss's defeat.
        if (level?.Parameters.LevelType.IsBoss() != true)
            CompleteIfCleared();
        else if (level.CurrentBossHealth < 1 && model.BallType != BallType.Normal)
            DefeatBoss(source, model.BallType, position);
    }

    /// <summary>
    /// An empty field isn't enough: the spawner must also have finished, or a gap between two balls
    /// would end the level. A blasted ball that is still listed holds the level open.
    /// </summary>
    public void CompleteIfCleared()
    {
        if (!spawner.IsAllBallsSpawned || live.Balls.Count > 0 || levelManager.Model is not { } level)
            return;
        spawner.Start(Complete(level, levelManager.Traits.SecondsAfterLastBall));
    }

    /// <summary>Leaves a level that could be neither won nor lost.</summary>
    public void Abandon()
    {
        Log.Error($"Level {levelManager.LevelNumber} ({levelManager.Model?.Parameters.LevelType}) has nothing to spawn.");
        gameStateManager.ChangeGameState(GameState.Waiting);
    }

    /// <summary>
    /// Gives the rewards and shows the death only. It neither removes the boss nor completes the
    /// level.
    /// </summary>
    public void PayForSkippedBoss(ABallController boss)
    {
        var position = boss.Transform.Position;
        economyManager.SpawnBossCoins(position);
        ShowBossDeath(boss.Model.BallType, position);
        levelAlerts.OpenSkippedBossChest(position);
        AddPiggyCoins(serverPiggyRaceManager.BossPiggyCoinsCount);
    }

    /// <summary>Completes the level after a wait, unless the level has ended by then. Never completes a paused level.</summary>
    IEnumerator<Wait> Complete(LevelModel level, float seconds)
    {
        if (seconds > 0)
            yield return Wait.RealSeconds(seconds);
        // Waits out a pause that begins during or after the delay, and only then checks the state.
        while (gameStateManager.ActiveState == GameState.Paused)
            yield return Wait.Frame;
        // The comparison with the level from the start of the wait stops an old routine from
        // completing a level that began later.
        if (levelManager.Model == level && gameStateManager.ActiveState is GameState.Playing or GameState.SecondChance)
            levelManager.CompleteLevel();
    }

    void DefeatBoss(DamageSource source, BallType boss, Vector3 position)
    {
        // Fire, frost or a saw may finish the boss after the cannon is gone. The level stays lost.
        if (gameStateManager.ActiveState == GameState.GameOver)
            return;
        // Works on a copy, because listeners may change the list during the loop. The balls that
        // are left are reported as destroyed by the same source, but add nothing to
        // BlastedBallCount.
        foreach (var ball in live.Balls.ToArray())
            signalHub.Get<BallDestroyedSignal>().Dispatch(new(ball, source, HadFlameEffect: false, HadFrostEffect: false));
        spawner.ClearBalls();
        signalHub.Get<ShakeCameraSignal>().Dispatch(CameraShakeType.CannonDestroyedBoss, 0);
        economyManager.SpawnBossCoins(position);
        // Read before CompleteLevel, so that the chest is the one of the level just won.
        var chest = levelManager.LevelParametersConfig.ChestType;
        // Held until the method returns, so it spans the completion, the chest and the piggy
        // coins.
        using var oneWrite = playerDataManager.SaveTogether();
        levelManager.CompleteLevel();
        ShowBossDeath(boss, position);
        if (chest != ChestType.None)
            levelAlerts.OpenBossChest(chest, position);
        AddPiggyCoins(Race?.BossPiggyCoinsCount);
    }

    void ShowBossDeath(BallType boss, Vector3 position)
    {
        bossManager.ShowDefeat(boss, position);
        fxManager.PlayBossDeathFx(boss, position);
        fxManager.BossChestAppearFx(position);
    }

    void AddPiggyCoins(int? amount)
    {
        // Null, which comes from a Race that doesn't apply, is ignored in the same way as zero or
        // a negative amount.
        if (amount is not (> 0 and var coins))
            return;
        inventoryManager.Add(InventoryType.PiggyCoin, coins, ItemPlacement.piggy_race);
        levelResourceManager.AddPiggyCoins(coins);
    }
}
