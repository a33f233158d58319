namespace Tumbrix.Meta.Upgrades;

/// <summary>The level of each coin upgrade.</summary>
public sealed class UpgradeData : DataDictionary<UpgradeType, int>;
