namespace Tumbrix.Meta.Economy;

/// <summary>What falls out of the balls, from the burst to the wallet.</summary>
[NotYet("Nothing drops.")]
public sealed class DropManager
{
    public Task DropPoolWarmUpTask => Task.CompletedTask;

    /// <summary>The repair kits collected in this level.</summary>
    public int HealingHitDroppedOnLevel => 0;

    /// <summary>What the next power-up ball will carry.</summary>
    public PowerUpType GetCurrentPowerUpType() => PowerUpType.None;

    public void ResetCurrentPowerUp() { }

    public void ResetForNewLevel() { }

    public void CreateCoinDrop(Vector3 position, int coinValue) { }

    public void CreateDiamondDrop(Vector3 position) { }

    public void CreateStarDrop(Vector3 position) { }

    public void CreateCupDrop(Vector3 position) { }

    public void CreateMapMetalDrop(Vector3 position) { }

    public void CreateShardDrop(Vector3 position, LevelDropType type, int value) { }

    public void CreateItemDrop(Vector3 position, LevelDropType type) { }

    public void CreatePerkDrop(Vector3 position, BaseLevelDrop drop) { }

    public void CreatePowerUpDrop(Vector3 position, PowerUpType powerUpType, float value) { }

    public void CreateBridgeRepairKitDrop(Vector3 position, float repairPercent) { }

    public ADrop? SpawnGenericDrop(Vector3 position, string dropId) => null;

    public ADrop? SpawnBounceDrop(Vector3 position, BounceDropConfig config, int value) => null;

    public bool HasAnyDrop() => false;

    /// <summary>Sweeps the field at the end of a level.</summary>
    public void SetAllDropsToPlayer() { }
}
