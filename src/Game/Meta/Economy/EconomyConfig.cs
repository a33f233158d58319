using Tumbrix.Gameplay.Levels;

namespace Tumbrix.Meta.Economy;

/// <summary>What levels bring in, what upgrades cost, and the face values of the coins that drop.</summary>
public sealed class EconomyConfig : RemoteConfigs
{
    public const string Address = $"Configs/{nameof(EconomyConfig)}";

    [ShortKey("A")]
    public bool NewEconomyEnabled;

    [ShortKey("B")]
    public LevelIncomeFrequency[] LevelIncomeFrequencies = [new()];

    [ShortKey("C")]
    public UpgradeCostFrequency[] UpgradeCostFrequencies = [new()];

    /// <summary>Separate prices for some upgrades. The first group that names an upgrade applies.</summary>
    [ShortKey("C1")]
    public UpgradeCostFrequencyGroup[] UpgradeCostTargetGroups = [];

    /// <summary>The usual number of coins from a coin power-up, as a multiple of the level's income.</summary>
    [ShortKey("D")]
    public float CoinPowerUpMultiplier = 0.5f;

    /// <summary>The coins that the game-over screen offers when its spinner is off, as a multiple of the level's income.</summary>
    [ShortKey("E")]
    public float LevelLoseBonusMultiplier = 2;

    /// <summary>The share by which a level's reward may lie above or below its income.</summary>
    [ShortKey("F")]
    public float LevelCoinsRewardSpread = 0.1f;

    [ShortKey("G")]
    public List<SerializableKeyValuePair<LevelType, LevelCoinsFrequency[]>> LevelCoinsFrequenciesByLevelTypes = [];

    [ShortKey("I")]
    public LevelCoinsFrequency[] LevelCoinsFrequencies = [new()];

    [ShortKey("J")]
    public BonusCoinsFrequency[] BonusCoinsFrequencies = [new()];

    /// <summary>
    /// After a coin power-up has paid out, the next one appears at least this many levels later. Snakes and blocks ignore this limit.
    /// </summary>
    [ShortKey("K")]
    public int CoinsPowerUpLevelLimit = 2;

    [ShortKey("_K")]
    public int DiamondsPowerUpLevelLimit = 2;

    /// <summary>The eight face values must ascend. The numbers in their names needn't match the values.</summary>
    [ShortKey("L")]
    public int Coin1Value = 1;

    [ShortKey("M")]
    public int Coin2Value = 2;

    [ShortKey("N")]
    public int Coin5Value = 3;

    [ShortKey("O")]
    public int Coin10Value = 5;

    [ShortKey("P")]
    public int Coin25Value = 10;

    [ShortKey("Q")]
    public int Coin100Value = 15;

    [ShortKey("R")]
    public int Coin500Value = 20;

    [ShortKey("S")]
    public int Coin1000Value = 25;

    [ShortKey("U")]
    public bool EnabledCoinsConversion = true;

    [ShortKey("V"), NotRead]
    public int CoinsConversionPopupDuration = 1;

    /// <summary>The share of the upgrade prices that resetting an item's power level gives back.</summary>
    [ShortKey("W")]
    public float CoinRefundFactor = 0.9f;

    [ShortKey("X")]
    public int MinCoinToConversion = 100000;

    [ShortKey("Y")]
    public int MinFireSpeedUpgradeToConversion = 100;

    [ShortKey("Z")]
    public int MinUpgradeLevelToReset = 99;

    /// <summary>The larger this is, the more coins the game-over spinner offers.</summary>
    [ShortKey("T")]
    public float BonusCoinsMultiplier = 2;

    /// <summary>The share of a boss's health that is lost between two drops of coins.</summary>
    [ShortKey("AA")]
    public float BossCoinDropFrequency = 0.1f;

    public override string MinVersion => "3.9.0.0";

    /// <summary>The eight face values, smallest first.</summary>
    public int[] CoinValues() => [Coin1Value, Coin2Value, Coin5Value, Coin10Value, Coin25Value, Coin100Value, Coin500Value, Coin1000Value];
}
