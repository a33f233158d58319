namespace Tumbrix.Backend.Containers;

/// <summary>The wallet. The one changed last stays, since the larger of two balances would hand back what was spent.</summary>
public sealed class ServerInventorySuperData : ServerData<ServerInventorySuperData, InventorySuperData>
{
    public SerializableDictionary<InventoryType, SuperNumber> Currencies
    {
        get;
        set => Set(ref field, value);
    } = [];
    public long WalletTime
    {
        get;
        set => Set(ref field, value);
    }
    public int SignUpReward
    {
        get;
        set => Set(ref field, value);
    }

    protected override void CopyFrom(InventorySuperData local)
    {
        Currencies = [];
        foreach (var (type, balance) in local)
            Currencies[type] = balance;
        WalletTime = local.LastUpdateTime;
        SignUpReward = local.SignUpReward;
    }

    protected override void Merge(InventorySuperData local, ServerInventorySuperData cloud, bool isMergeAccounts)
    {
        if (isMergeAccounts)
        {
            // A new device's wallet is the latest and yet knows nothing of the account's.
            foreach (var (type, balance) in cloud.Currencies)
                local.Set(type, SuperNumber.Max(local.Get(type), balance));
        }
        else if (cloud.WalletTime > local.LastUpdateTime)
        {
            foreach (var type in local.Keys.Union(cloud.Currencies.Keys).ToList())
                local.Set(type, cloud.Currencies.GetValueOrDefault(type));
        }

        KeepLarger(ref local.LastUpdateTime, cloud.WalletTime);
        KeepLarger(ref local.SignUpReward, cloud.SignUpReward);
    }
}
