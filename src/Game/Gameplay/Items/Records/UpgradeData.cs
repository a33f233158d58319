namespace Tumbrix.Gameplay.Items.Records;

/// <summary>The level of each coin upgrade.</summary>
public sealed class UpgradeData : DataDictionary<UpgradeType, int>;
