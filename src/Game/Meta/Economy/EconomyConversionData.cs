namespace Tumbrix.Meta.Economy;

/// <summary>Whether the coins were checked for the current economy and, if necessary, converted.</summary>
public sealed class EconomyConversionData : ISavedRecord
{
    /// <summary>The flag of an earlier conversion. The game no longer reads it.</summary>
    public bool IsConverted;
    public bool IsConvertedNew;
    public bool ShowNewRules;
    public double ConvertedTimestamp;

    /// <summary>When the wallet had last changed before its coins were checked.</summary>
    [Moment]
    public long WalletTime;
}
