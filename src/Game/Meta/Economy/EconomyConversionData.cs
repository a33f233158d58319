namespace Tumbrix.Meta.Economy;

/// <summary>Whether the coins have been converted to the current economy.</summary>
public sealed class EconomyConversionData : ISavedRecord
{
    /// <summary>An earlier conversion, read only when merging with the cloud's copy.</summary>
    public bool IsConverted;
    public bool IsConvertedNew;
    public bool ShowNewRules;
    public double ConvertedTimestamp;

    /// <summary>When the wallet had changed last before its coins were converted.</summary>
    [Moment]
    public long WalletTime;
}
