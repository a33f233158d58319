using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Economy;

/// <summary>Whether the account's coins were checked for the new economy. They must not be converted twice.</summary>
public sealed class ServerEconomyConversionData : ServerData<ServerEconomyConversionData, EconomyConversionData>
{
    public bool IsConverted { get; set; }
    public double ConvertedTimestamp { get; set; }

    protected override void CopyFrom(EconomyConversionData local)
    {
        IsConverted = local.IsConvertedNew;
        ConvertedTimestamp = local.ConvertedTimestamp;
    }

    protected override void Merge(EconomyConversionData local, ServerEconomyConversionData cloud, bool isMergeAccounts)
    {
        // The two wallets are merged after this, and the wallet that changed last may win. A conversion that both devices have made must
        // not count as a change, so the local wallet gets back the time that it had before.
        if (cloud.IsConverted && Records.Get<InventorySuperData>() is var wallet && wallet.LastUpdateTime == (long)local.ConvertedTimestamp)
            wallet.LastUpdateTime = local.WalletTime;
        local.IsConvertedNew |= cloud.IsConverted;
        KeepLarger(ref local.ConvertedTimestamp, cloud.ConvertedTimestamp);
    }
}
