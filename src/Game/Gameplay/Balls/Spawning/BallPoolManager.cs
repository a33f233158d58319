using Tumbrix.Gameplay.PowerUps;

namespace Tumbrix.Gameplay.Balls.Spawning;

/// <summary>Builds the pools of balls and blocks once, from the templates that <see cref="PrefabReferences"/> names.</summary>
sealed class BallPoolManager : IBallPoolManager
{
    public const int FirstBlockId = 6;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    readonly Dictionary<string, GameObjectPool> pools = [];

    PrefabReferences Prefabs => remoteConfigsManager.PrefabReferences;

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

    public GameObjectPool? GetPoolForBallType(BallType type, int level) =>
        Of(
            type switch
            {
                BallType.Dragon => Prefabs.DragonBallPrefabs.ElementAtOrDefault(level),
                BallType.Glass => Prefabs.GlassBallPrefab,
                BallType.Snake => Prefabs.SnakeBallPrefab,
                BallType.Bubble => Prefabs.BubbleBallPrefab,
                _ => Prefabs.BallPrefab,
            }
        );

    public GameObjectPool? GetPowerUpBallPool(PowerUpType type) =>
        Of(
            type switch
            {
                PowerUpType.Diamonds => Prefabs.PowerUpDiamondBallPrefab,
                PowerUpType.Coins => Prefabs.PowerUpCoinBallPrefab,
                _ => Prefabs.PowerUpBallPrefab,
            }
        );

    public GameObjectPool? GetBlockPool(int blockType) => Of(Prefabs.BlockPrefabs.ElementAtOrDefault(blockType - FirstBlockId));

    public GameObjectPool? GetBubbleBlockPool() => Of(Prefabs.BubbleBlockPrefab);

    public GameObjectPool? GetPowerUpBlockPool(PowerUpType type) => Of(Prefabs.PowerUpCoinBlockPrefab);

    GameObjectPool? Of(string? address) => pools.GetValueOrDefault(address ?? "");

    void Create(string address, int copies)
    {
        if (address != "" && !pools.ContainsKey(address) && Assets.Get<Template>(address) is { } template)
            (pools[address] = GameObjectPool.CreatePool(template)).Allocate(copies);
    }
}
