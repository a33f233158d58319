namespace Tumbrix.Meta.Upgrades;

/// <summary>The power levels bought with coins; of each the higher stays.</summary>
public sealed class ServerUpgradeData : ServerData<ServerUpgradeData, UpgradeData>
{
    public SerializableDictionary<UpgradeType, int> Levels { get; set; } = [];

    protected override void CopyFrom(UpgradeData local) => Levels = local;

    protected override void Merge(UpgradeData local, ServerUpgradeData cloud, bool isMergeAccounts)
    {
        foreach (var (type, level) in cloud.Levels)
            local.Set(type, Math.Max(local.Get(type), level));
    }
}
