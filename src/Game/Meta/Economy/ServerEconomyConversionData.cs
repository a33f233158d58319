using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Economy;

/// <summary>Keeps an account's coins from being converted to the new economy twice.</summary>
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
        // The wallets are merged later, and the wallet that changed last may win. The conversion must not count as a change, because the
        // wallet in the cloud was converted too.
        if (cloud.IsConverted && Records.Get<InventorySuperData>() is var wallet && wallet.LastUpdateTime == (long)local.ConvertedTimestamp)
            wallet.LastUpdateTime = local.WalletTime;
        local.IsConvertedNew |= cloud.IsConverted;
        KeepLarger(ref local.ConvertedTimestamp, cloud.ConvertedTimestamp);
    }
}
