namespace Tumbrix.Gameplay.Levels;

/// <summary>The level that the player is on, and on which levels rare things last happened.</summary>
public sealed class LevelData : ISavedRecord
{
    [Within(1, 100_000)]
    public int Level = 1;
    public int LastCoinPowerUpSpawnedOnLevel;
    public int LastDiamondsPowerUpSpawnedOnLevel;
    public int FtueShieldUsedLevel;
}
