/*
 * Wires the drop system together and routes the game's signals through it. Init builds the parts
 * in the order of their dependencies: pools, field, bag and factory, then the loot rules that work
 * through the factory, then the rewards and the collector. A destroyed ball or an added score
 * reaches the loot rules, a collected or expired drop reaches the collector, and a change of the
 * game state can pay out and clear what is left. The Create and Spawn methods pass straight to the
 * factory, so they need Init to have run.
 */
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Drops.Kinds;
using Tumbrix.Gameplay.Drops.Rules;
using Tumbrix.Gameplay.Modes.Bridge;
using Tumbrix.Gameplay.PowerUps;

namespace Tumbrix.Gameplay.Drops;

/// <summary>Manages what falls out of the balls, from the burst to the wallet.</summary>
public sealed class DropManager : IInitializable
{
    [Inject]
    readonly DiContainer diContainer = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly DropPoolDatabase dropPoolDatabase = null!;

    [Inject]
    readonly BallSpawnManager ballSpawnManager = null!;

    [Inject]
    readonly GameStateManager gameStateManager = null!;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    DropField dropField = null!;
    PowerUpBag powerUpBag = null!;
    DropFactory factory = null!;
    ProgressLoot progressLoot = null!;
    CarriedLoot carriedLoot = null!;
    DropRewards rewards = null!;
    DropCollector collector = null!;
    BridgeRepairKitDropHandler? repairKits;

    /// <summary>
    /// Already completed before Init, so awaiting it that early waits for nothing. Init replaces it
    /// with the real warm-up and goes on without waiting for it.
    /// </summary>
    public Task DropPoolWarmUpTask { get; private set; } = Task.CompletedTask;

    /// <summary>All drops, the oldest first, including those that are flying to a counter.</summary>
    public IReadOnlyList<ADrop> Drops => dropField.Drops;

    /// <summary>The number of repair kits that the player has collected in this level.</summary>
    internal int HealingHitDroppedOnLevel => rewards.RepairKitsOnLevel;

    public void Init()
    {
        var pools = new DropPoolService(dropPoolDatabase);
        DropPoolWarmUpTask = pools.WarmUpAsync(dropPoolDatabase.Entries.Select(entry => entry.Identifier));
        dropField = new(pools);
        // The factory and CarriedLoot get the same bag, so both work with the same promised
        // power-up.
        powerUpBag = new(remoteConfigsManager.PowerUpDropsConfig);
        factory = diContainer.Fill(new DropFactory(dropField, powerUpBag));
        progressLoot = diContainer.Fill(new ProgressLoot(factory));
        carriedLoot = diContainer.Fill(new CarriedLoot(factory, powerUpBag));
        rewards = diContainer.Make<DropRewards>();
        collector = diContainer.Fill(new DropCollector(dropField, rewards, diContainer.Fill(new PickUpShow(dropField, rewards))));
        repairKits = diContainer.Fill(new BridgeRepairKitDropHandler(factory.RepairKit));

        // The listeners come last because collector.PickUp and collector.Expire bind to the
        // collector that exists at this moment.
        signalHub.Get<BallDestroyedSignal>().AddListener(OnBallDestroyed);
        signalHub.Get<LevelScoreAddedSignal>().AddListener(OnLevelScoreAdded);
        signalHub.Get<CollectDropSignal>().AddListener(collector.PickUp);
        signalHub.Get<DropTimeoutSignal>().AddListener(collector.Expire);
        signalHub.Get<GameStateChangedSignal>().AddListener(OnGameStateChanged);
        signalHub.Get<ApplicationQuitSignal>().AddListener(OnQuit);
    }

    /// <summary>Returns the type of the next power-up ball, and chooses it first if necessary.</summary>
    public PowerUpType GetCurrentPowerUpType() => powerUpBag.Promise();

    /// <summary>
    /// Makes the next GetCurrentPowerUpType choose a type anew.
    /// </summary>
    public void ResetCurrentPowerUp() => powerUpBag.ForgetPromise();

    public void ResetForNewLevel() => repairKits?.Reset();

    public void CreateCoinDrop(Vector3 position, int coinValue) => factory.Coin(position, coinValue);

    internal void CreateDiamondDrop(Vector3 position) => factory.Diamond(position);

    internal void CreateStarDrop(Vector3 position) => factory.Star(position);

    internal void CreateCupDrop(Vector3 position) => factory.Cup(position);

    /// <summary>
    /// Gives the share of the first piece at every call: 3 if the reward is 10 and the level has 3
    /// pieces.
    /// </summary>
    public void CreateMapMetalDrop(Vector3 position) => factory.MapMetal(position, piece: 1);

    internal void CreateShardDrop(Vector3 position, LevelDropType type, int value) => factory.Shard(position, type, value);

    internal void CreateItemDrop(Vector3 position, LevelDropType type) => factory.Item(position, type);

    public void CreatePerkDrop(Vector3 position, BaseLevelDrop drop) => factory.Perk(position, drop);

    internal void CreatePowerUpDrop(Vector3 position, PowerUpType powerUpType, float value) =>
        factory.PowerUp(position, powerUpType, value);

    internal void CreateBridgeRepairKitDrop(Vector3 position, float repairPercent) => factory.RepairKit(position, repairPercent);

    internal ADrop? SpawnGenericDrop(Vector3 position, string dropId) => factory.Generic(position, dropId);

    public BounceDrop? SpawnBounceDrop(Vector3 position, BounceDropConfig config, int value) => factory.Bouncing(position, config, value);

    public bool HasAnyDrop() => Drops.Count > 0;

    /// <summary>Gives the player the loot that is still on the field, and removes power-ups, items, perks and repair kits.</summary>
    public void SetAllDropsToPlayer() => collector.Sweep();

    void OnBallDestroyed(BallDestroyedInfo info)
    {
        var ball = info.BallController.Model;
        var position = info.BallController.Transform.Position;
        // Bosses are left out even at level 0, because they have their own branch below.
        bool isSmallest = ball.Level == 0 && !ball.BallType.IsBoss();
        var prize = (ball as PowerUpBallModel)?.PowerUpType;
        if (isSmallest && ball.UseForScore && prize is null)
        {
            // One destroyed ball can advance the progress several times, once for each small ball
            // in its count. A count of 0 adds nothing.
            for (int i = ballSpawnManager.GetSmallBallsCount(ball.BallId); i > 0; i--)
                progressLoot.OnSmallBall(position);
        }

        // At most one of these branches runs. On a smallest ball, carried drops win over a
        // power-up. A larger ball's list of drops is not looked at, so a larger power-up ball
        // gives its prize even if that list is filled.
        if (isSmallest && ball.Drops is [_, ..] carried)
            carried.ForEach(drop => carriedLoot.Drop(position, drop));
        else if (prize is { } type)
            carriedLoot.DropPowerUp(position, type);
        else if (ball.BallType.IsBoss())
            progressLoot.PayBossStep(position);
        repairKits?.OnBallDestroyed(ball, position);
    }

    void OnLevelScoreAdded(long score)
    {
        // The amount isn't passed on; the rules are only told that the score has changed.
        progressLoot.OnScore();
        repairKits?.OnLevelScoreAdded();
    }

    // The player can't play a won level again, so the drops that are still on the field are paid out now.
    void OnQuit()
    {
        if (gameStateManager.ActiveState != GameState.LevelComplete)
            return;
        // The scope stays open until the last drop is banked, so that the wallet changes are saved
        // together.
        using (playerDataManager.SaveTogether())
            collector.BankLeftovers();
    }

    void OnGameStateChanged(GameState previous, GameState next)
    {
        // Other changes, such as a pause, leave the drops where they are.
        if (next is not (GameState.Waiting or GameState.StartPlay))
            return;
        // This must come before the clearing below, which sends the drops back to their pools and
        // would lose their value.
        if (previous == GameState.LevelComplete)
            collector.BankLeftovers();
        repairKits?.Reset();
        progressLoot.Reset();
        carriedLoot.Reset();
        rewards.RepairKitsOnLevel = 0;
        dropField.Clear();
    }
}
