namespace Tumbrix.Meta.Upgrades;

/// <summary>The level of each coin upgrade.</summary>
[Within(0, 1_000_000)]
public sealed class UpgradeData : DataDictionary<UpgradeType, int>, ISavedRecord;
