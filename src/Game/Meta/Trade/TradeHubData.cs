namespace Tumbrix.Meta.Trade;

/// <summary>Whether the trade event has ever been open to this player.</summary>
public sealed class TradeHubData : ISavedRecord
{
    public bool IsUnlocked;
}
