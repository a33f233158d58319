namespace Tumbrix.Meta.Upgrades;

/// <summary>The level of each coin upgrade.</summary>
[Within(0, 1_000_000)]
public sealed class UpgradeData : DataDictionary<UpgradeType, int>, ISavedRecord
{
    /// <summary>How often all levels were given back for coins. After that the lower level is the later one.</summary>
    [Within(0)]
    public SerializableDictionary<UpgradeType, int> Resets = [];
}
