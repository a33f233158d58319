using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Economy;

/// <summary>Whether the account's coins were converted to the new economy, which must not happen twice.</summary>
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
        // It comes before the wallet, of which the one changed last may stay: what both devices have done is no change.
        if (cloud.IsConverted && Records.Get<InventorySuperData>() is var wallet && wallet.LastUpdateTime == (long)local.ConvertedTimestamp)
            wallet.LastUpdateTime = local.WalletTime;
        local.IsConvertedNew |= cloud.IsConverted;
        KeepLarger(ref local.ConvertedTimestamp, cloud.ConvertedTimestamp);
    }
}
