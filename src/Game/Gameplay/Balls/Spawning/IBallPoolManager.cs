using Tumbrix.Gameplay.PowerUps;

namespace Tumbrix.Gameplay.Balls.Spawning;

/// <summary>Knows the pool of every kind of ball; null for a kind without a template.</summary>
interface IBallPoolManager
{
    void InitializePools();
    GameObjectPool? GetPoolForBallType(BallType type, int level);
    GameObjectPool? GetPowerUpBallPool(PowerUpType type);
    GameObjectPool? GetBlockPool(int blockType);
    GameObjectPool? GetBubbleBlockPool();
    GameObjectPool? GetPowerUpBlockPool(PowerUpType type);
}
