/*
 * Keeps one object pool for each template address and finds the pool that suits a ball model.
 * InitializePools must run first, because PoolOf only looks pools up and returns null when there
 * is none. AddressOf turns the model's type, power-up and level into an address, which serves as
 * the key to the shared dictionary.
 */
using Tumbrix.Gameplay.PowerUps;

namespace Tumbrix.Gameplay.Balls.Spawning;

/// <summary>Builds the pools of balls and blocks once, from the templates that <see cref="PrefabReferences"/> names.</summary>
sealed class BallPoolManager
{
    /// <summary>
    /// Block ids start here, and a block's model first carries its id as its level. Level 8
    /// therefore picks BlockPrefabs[2].
    /// </summary>
    public const int FirstBlockId = 6;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    readonly Dictionary<string, GameObjectPool> pools = [];

    PrefabReferences Prefabs => remoteConfigsManager.PrefabReferences;

    /// <summary>
    /// The second argument of Create is the number of copies made in advance. With 0 the pool
    /// exists but starts empty.
    /// </summary>
    public void InitializePools()
    {
        Create(Prefabs.BallPrefab, 32);
        Create(Prefabs.BubbleBallPrefab, 8);
        Create(Prefabs.GlassBallPrefab, 4);
        Create(Prefabs.PowerUpBallPrefab, 1);
        Create(Prefabs.PowerUpCoinBallPrefab, 4);
        Create(Prefabs.PowerUpDiamondBallPrefab, 4);
        foreach (var dragon in Prefabs.DragonBallPrefabs)
            Create(dragon, 0);
        if (remoteConfigsManager.SnakeConfig.IsEnabled)
            Create(Prefabs.SnakeBallPrefab, 1);
        if (!remoteConfigsManager.FallingBlocksConfig.IsEnabled)
            return;
        Create(Prefabs.BubbleBlockPrefab, 8);
        Create(Prefabs.PowerUpCoinBlockPrefab, 4);
        foreach (var block in Prefabs.BlockPrefabs)
            Create(block, 0);
    }

    public GameObjectPool? PoolOf(BallModel model, bool isBlocksLevel) => pools.GetValueOrDefault(AddressOf(model, isBlocksLevel) ?? "");

    /// <summary>
    /// The order of the cases matters. On a blocks level the first one takes every power-up ball,
    /// so diamonds use the coin block's template there too. A level outside the array of dragons or
    /// blocks gives null.
    /// </summary>
    string? AddressOf(BallModel model, bool isBlocksLevel) =>
        model switch
        {
            PowerUpBallModel when isBlocksLevel => Prefabs.PowerUpCoinBlockPrefab,
            PowerUpBallModel { PowerUpType: PowerUpType.Diamonds } => Prefabs.PowerUpDiamondBallPrefab,
            PowerUpBallModel { PowerUpType: PowerUpType.Coins } => Prefabs.PowerUpCoinBallPrefab,
            PowerUpBallModel => Prefabs.PowerUpBallPrefab,
            { BallType: BallType.Bubble } => isBlocksLevel ? Prefabs.BubbleBlockPrefab : Prefabs.BubbleBallPrefab,
            { BallType: BallType.Block } => Prefabs.BlockPrefabs.ElementAtOrDefault(model.Level - FirstBlockId),
            { BallType: BallType.Dragon } => Prefabs.DragonBallPrefabs.ElementAtOrDefault(model.Level),
            { BallType: BallType.Glass } => Prefabs.GlassBallPrefab,
            { BallType: BallType.Snake } => Prefabs.SnakeBallPrefab,
            _ => Prefabs.BallPrefab,
        };

    /// <summary>
    /// An address that already has a pool is skipped, so templates that share an address share a
    /// pool, and a repeated call allocates nothing more.
    /// </summary>
    void Create(string address, int copies)
    {
        if (address != "" && !pools.ContainsKey(address) && Assets.Get<Template>(address) is { } template)
            (pools[address] = GameObjectPool.CreatePool(template)).Allocate(copies);
    }
}
