namespace Tumbrix.Meta.Upgrades;

/// <summary>The levels of the upgrades. A merge keeps the higher level, unless that level has been paid back since.</summary>
public sealed class ServerUpgradeData : ServerData<ServerUpgradeData, UpgradeData>
{
    public SerializableDictionary<UpgradeType, int> Levels { get; set; } = [];

    /// <summary>Missing in older cloud saves.</summary>
    public SerializableDictionary<UpgradeType, int> Resets { get; set; } = [];

    protected override void CopyFrom(UpgradeData local)
    {
        Levels = Sorted(local);
        Resets = Sorted(local.Resets);
    }

    protected override void Merge(UpgradeData local, ServerUpgradeData cloud, bool isMergeAccounts)
    {
        foreach (var (type, resets) in cloud.Resets)
        {
            if (resets <= local.Resets.GetValueOrDefault(type))
                continue;
            local.Resets[type] = resets;
            if (!isMergeAccounts)
                local.Set(type, 0);
        }
        foreach (var (type, level) in cloud.Levels)
            if (isMergeAccounts || cloud.Resets.GetValueOrDefault(type) == local.Resets.GetValueOrDefault(type))
                local.Set(type, Math.Max(local.Get(type), level));
    }

    /// <summary>Sorts the counts. In another order, the same counts would look like a change and be uploaded again.</summary>
    static SerializableDictionary<UpgradeType, int> Sorted(SerializableDictionary<UpgradeType, int> counts)
    {
        SerializableDictionary<UpgradeType, int> sorted = [];
        foreach (var (type, count) in counts.OrderBy(entry => entry.Key))
            sorted[type] = count;
        return sorted;
    }
}
