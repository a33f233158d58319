using Tumbrix.Meta.Upgrades;

namespace Tumbrix.Meta.Economy;

/// <summary>A row of the economy that holds for a range of levels, both ends included.</summary>
public abstract class EconomyRow
{
    [ShortKey("A")]
    public int MinLevel = 1;

    [ShortKey("B")]
    public int MaxLevel = 10;

    internal bool Covers(int level) => MinLevel <= level && level <= MaxLevel;
}

/// <summary>The coins that a level brings in.</summary>
public sealed class LevelIncomeFrequency : EconomyRow
{
    [ShortKey("C")]
    public float StartLevelReward = 20;

    [ShortKey("D")]
    public float LevelRewardMultiplier = 0.86f;

    [ShortKey("E")]
    public float IncreaseBaseMultiplier = 1.5f;

    [ShortKey("F")]
    public float TotalMultiplier = 1;
}

/// <summary>The price of an upgrade. The row covers a range of the upgrade's levels, not of the game's.</summary>
public sealed class UpgradeCostFrequency : EconomyRow
{
    [ShortKey("C")]
    public float FirstUpgradePrice = 10;

    [ShortKey("D")]
    public float UpgradeMultiplier = 1.0125f;

    [ShortKey("E")]
    public float BaseUpgradeCost = 15;

    [ShortKey("F")]
    public float UpgradePriceCorrect = 1;
}

/// <summary>The price rows of some particular upgrades.</summary>
public sealed class UpgradeCostFrequencyGroup
{
    [ShortKey("A")]
    public UpgradeType[] TargetTypes = [];

    [ShortKey("B")]
    public UpgradeCostFrequency[] CostFrequencies = [];
}

/// <summary>Limits for the number of smallest balls that are destroyed between two payments of coins.</summary>
public sealed class LevelCoinsFrequency : EconomyRow
{
    [ShortKey("C")]
    public int MinLevelCoinsFrequency = 3;

    /// <summary>The number stays below this limit, unless both limits are equal.</summary>
    [ShortKey("D")]
    public int MaxLevelCoinsFrequency = 8;
}

/// <summary>When a game over comes with an offer of coins.</summary>
public sealed class BonusCoinsFrequency : EconomyRow
{
    /// <summary>The percent of the level that must have been passed.</summary>
    [ShortKey("C")]
    public int LevelCapacity = 3;

    /// <summary>The offer needs more attempts than this.</summary>
    [ShortKey("D")]
    public int LevelAttempts = 1;
}
