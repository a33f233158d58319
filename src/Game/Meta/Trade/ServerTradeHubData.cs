namespace Tumbrix.Meta.Trade;

/// <summary>Whether the trade event was ever unlocked.</summary>
sealed class ServerTradeHubData : ServerData<ServerTradeHubData, TradeHubData>
{
    public bool IsUnlocked { get; set; }

    protected override void Merge(TradeHubData local, ServerTradeHubData cloud, bool isMergeAccounts) =>
        local.IsUnlocked |= cloud.IsUnlocked;
}
