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
        // The wallet is merged after this, and the one that changed last may win. A conversion that both devices have made must not count
        // as a change, so this wallet gets back the time that it had before.
        if (cloud.IsConverted && Records.Get<InventorySuperData>() is var wallet && wallet.LastUpdateTime == (long)local.ConvertedTimestamp)
            wallet.LastUpdateTime = local.WalletTime;
        local.IsConvertedNew |= cloud.IsConverted;
        KeepLarger(ref local.ConvertedTimestamp, cloud.ConvertedTimestamp);
    }
}
