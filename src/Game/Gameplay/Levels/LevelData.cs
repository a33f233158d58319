namespace Tumbrix.Gameplay.Levels;

/// <summary>The player's progress through the levels.</summary>
public sealed class LevelData : ISavedRecord
{
    [Within(1, 100_000)]
    public int Level = 1;
    public int LastCoinPowerUpSpawnedOnLevel;
    public int LastDiamondsPowerUpSpawnedOnLevel;
    public int FtueShieldUsedLevel;
}
