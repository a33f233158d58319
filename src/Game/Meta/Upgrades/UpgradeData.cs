namespace Tumbrix.Meta.Upgrades;

/// <summary>The level of each upgrade.</summary>
[Within(0, 1_000_000)]
public sealed class UpgradeData : DataDictionary<UpgradeType, int>, ISavedRecord
{
    /// <summary>
    /// How often levels were paid back. Of two copies, the one with the higher count is the later one, even if its level is lower.
    /// </summary>
    [Within(0)]
    public SerializableDictionary<UpgradeType, int> Resets = [];
}
