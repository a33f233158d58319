namespace Tumbrix.Meta.Upgrades;

/// <summary>The level of each upgrade.</summary>
[Within(0, 1_000_000)]
public sealed class UpgradeData : DataDictionary<UpgradeType, int>, ISavedRecord
{
    /// <summary>How often each upgrade was lowered with a refund. A merge compares these counts to find the newer level.</summary>
    [Within(0)]
    public SerializableDictionary<UpgradeType, int> Resets = [];
}
