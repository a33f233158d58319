namespace Tumbrix.Meta.Upgrades;

/// <summary>The level of each upgrade.</summary>
[Within(0, 1_000_000)]
public sealed class UpgradeData : DataDictionary<UpgradeType, int>, ISavedRecord
{
    /// <summary>How often levels were paid back. From this, a merge knows that a lower level is the newer one.</summary>
    [Within(0)]
    public SerializableDictionary<UpgradeType, int> Resets = [];
}
