using Tumbrix.Meta.Economy;

namespace Tumbrix.Meta.Upgrades;

/// <summary>What an upgrade costs in coins.</summary>
static class UpgradePrices
{
    /// <summary>The price of the level after <paramref name="level"/>.</summary>
    public static SuperNumber Of(EconomyConfig economy, UpgradeType type, int level)
    {
        var row = RowOf(economy, type, level);
        return level == 0
            ? row.FirstUpgradePrice
            : MathF.Round(row.BaseUpgradeCost * MathF.Pow(row.UpgradeMultiplier, level - row.UpgradePriceCorrect));
    }

    /// <summary>The price under the older economy. It is needed to convert balances from that time.</summary>
    public static SuperNumber Old(UpgradesReworkConfig rule, int level)
    {
        if (level <= 1)
            return level == 0 ? 1 : 3;
        double price = rule.UpgradeStartCost;
        var multiplier = rule.UpgradeCostMultiplierStart;
        for (var step = 0; step < level; step++)
        {
            price *= multiplier;
            multiplier = Math.Max(multiplier - rule.UpgradeCostMultiplierDecreaseStep, rule.UpgradeCostMultiplierEnd);
        }
        return Math.Floor(price);
    }

    // This can run for every upgrade when a coin is picked up, so it avoids closures, which allocate memory.
    static UpgradeCostFrequency RowOf(EconomyConfig economy, UpgradeType type, int level)
    {
        foreach (var row in RowsOf(economy, type))
            if (row.MinLevel <= level && level <= row.MaxLevel)
                return row;
        ContentData.LogGap(EconomyConfig.Address, "Don't have UpgradeCostFrequencies for this level");
        return economy.UpgradeCostFrequencies[0];
    }

    static UpgradeCostFrequency[] RowsOf(EconomyConfig economy, UpgradeType type)
    {
        foreach (var group in economy.UpgradeCostTargetGroups)
            if (Array.IndexOf(group.TargetTypes, type) >= 0)
                return group.CostFrequencies;
        return economy.UpgradeCostFrequencies;
    }
}
