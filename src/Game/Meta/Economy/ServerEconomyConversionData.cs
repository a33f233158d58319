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
        local.IsConvertedNew |= cloud.IsConverted;
        KeepLarger(ref local.ConvertedTimestamp, cloud.ConvertedTimestamp);
    }
}
