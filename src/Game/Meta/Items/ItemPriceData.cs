using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Items;

/// <summary>What an item's next tier costs, and what the player holds of those currencies.</summary>
public sealed record ItemPriceData(bool IsMaxLevel, Currencies<SuperNumber> Balances, Currencies<SuperNumber> Prices)
{
    /// <summary>Null at the last tier, and for a price without shards.</summary>
    public ShardProgress? Shards =>
        Prices
            .Resources.Where(part => part.Key.IsAnyShard())
            .Select(part => new ShardProgress(part.Key, Balances.Resources[part.Key], part.Value))
            .LastOrDefault();
}
