using Tumbrix.Gameplay.Drops;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Upgrades;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Economy;

/// <summary>Works out the coins of power-ups and of the offer after a game over, and converts a balance of the old economy once.</summary>
public sealed class EconomyManager
{
    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly DataServerManager dataServerManager = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly DropManager dropManager = null!;

    [Inject]
    readonly StatManager statManager = null!;

    [Inject]
    readonly InventoryManager inventoryManager = null!;

    [Inject]
    readonly UpgradeManager upgradeManager = null!;

    [Inject]
    readonly AnalyticsManager analyticsManager = null!;

    public EconomyConfig EconomyConfig => remoteConfigsManager.EconomyConfig;

    LevelData Levels => playerDataManager.Get<LevelData>();
    EconomyConversionData Conversion => playerDataManager.Get<EconomyConversionData>();

    public bool CanSpawnCoinPowerUpBall() =>
        levelManager.LevelNumber - Levels.LastCoinPowerUpSpawnedOnLevel >= EconomyConfig.CoinsPowerUpLevelLimit;

    public bool CanSpawnDiamondsPowerUpBall() =>
        levelManager.LevelNumber - Levels.LastDiamondsPowerUpSpawnedOnLevel >= EconomyConfig.DiamondsPowerUpLevelLimit;

    /// <summary>
    /// Whether the game-over screen may offer coins. The level must drop coins, and the player must have got far and tried often enough.
    /// </summary>
    public bool CanShowBonusCoins()
    {
        var row = GetCurrentBonusCoinsFrequency();
        return levelManager.GetLevelPercentPassed(100) >= row.LevelCapacity
            && statManager.GetStat(StatType.LevelAttempts) > row.LevelAttempts
            && levelManager.LevelParametersConfig.DropTypes.Contains(LevelDropType.Coin);
    }

    internal BonusCoinsFrequency GetCurrentBonusCoinsFrequency()
    {
        var rows = EconomyConfig.BonusCoinsFrequencies;
        if (Array.Find(rows, row => row.Covers(levelManager.LevelNumber)) is { } found)
            return found;
        ContentData.LogGap(EconomyConfig.Address, "Don't have BonusCoinsFrequencies for this level");
        return rows.FirstOrDefault() ?? new();
    }

    /// <summary>What a coin power-up usually pays.</summary>
    public SuperNumber GetBonusCoinsValue() => LevelIncomeTimes(EconomyConfig.CoinPowerUpMultiplier);

    public SuperNumber GetGameOverCoinsValue() => LevelIncomeTimes(EconomyConfig.LevelLoseBonusMultiplier);

    /// <summary>Drops the whole coin reward of a boss level.</summary>
    public void SpawnBossCoins(Vector3 position)
    {
        if (levelManager.Model?.Parameters.LevelType.IsBoss() != true)
            return;
        foreach (int value in CoinsDropCalculator.CalculateCoins(levelManager.LevelCoinsReward, this))
            dropManager.CreateCoinDrop(position, value);
    }

    /// <summary>
    /// Checks once whether the balance must be converted to the new economy, and converts it if so. True if this call made the check.
    /// </summary>
    public bool CheckConvertToNewEconomy(bool checkCoinUpgrade)
    {
        if (!EconomyConfig.EnabledCoinsConversion || Conversion.IsConvertedNew)
            return false;
        ConvertCoinsToNewEconomy(checkCoinUpgrade);
        return true;
    }

    public void SaveEconomyConversionServerData(bool hardSave)
    {
        if (!remoteConfigsManager.ServerConfig.ServerFeatureEnabled)
            return;
        dataServerManager.serverEconomyConversionData.CopyFromRecord();
        inventoryManager.SaveToServer();
        if (hardSave)
            dataServerManager.dataManager.HardSaveAllData();
    }

    SuperNumber LevelIncomeTimes(float factor) => MathF.Round(levelManager.CurrentLevelCoins * factor);

    /// <summary>Lowers a balance of the old economy in proportion to the price of a fire-speed upgrade.</summary>
    void ConvertCoinsToNewEconomy(bool checkCoinUpgrade)
    {
        var balance = inventoryManager.Get(InventoryType.Coin);
        var oldPrice = upgradeManager.GetOldUpgradePrice(UpgradeType.FireSpeed);
        var newPrice = upgradeManager.GetUpgradeCost(UpgradeType.FireSpeed);
        bool converts = IsFromOldEconomy(balance, checkCoinUpgrade) && oldPrice > 0 && oldPrice >= newPrice;

        // The decision is noted first, so that no save can hold a converted balance without this note.
        SaveEconomyConversionData(showNewRules: converts);
        if (!converts)
            return;
        var ratio = balance / oldPrice;
        var converted = newPrice * ratio;
        using var once = inventoryManager.Once($"new economy");
        inventoryManager.Set(InventoryType.Coin, converted);
        inventoryManager.SaveToServer();
        analyticsManager.SendCoinTransaction(TransactionType.Out, balance - converted, converted, ItemPlacement.denomination);
        Log.Warning(
            $"oldCoinsCount {balance} oldUpgradeCost {oldPrice} difference(oldCoinsCount / oldUpgradeCost) {ratio} "
                + $"newUpgradeCost {newPrice} newCoinsCount(newUpgradeCost * difference) {converted} "
        );
    }

    bool IsFromOldEconomy(SuperNumber balance, bool checkCoinUpgrade) =>
        (!checkCoinUpgrade || upgradeManager.GetUpgradeLevel(UpgradeType.CoinMultiplier) > 0)
        && (
            balance >= EconomyConfig.MinCoinToConversion
            || upgradeManager.GetUpgradeLevel(UpgradeType.FireSpeed) >= EconomyConfig.MinFireSpeedUpgradeToConversion
        );

    void SaveEconomyConversionData(bool showNewRules)
    {
        Conversion.IsConvertedNew = true;
        Conversion.ShowNewRules = showNewRules;
        Conversion.ConvertedTimestamp = TrustedTime.Timestamp;
        Conversion.WalletTime = playerDataManager.Get<InventorySuperData>().LastUpdateTime;
        playerDataManager.Save<EconomyConversionData>();
    }
}
