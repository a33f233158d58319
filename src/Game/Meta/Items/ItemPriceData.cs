using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Items;

/// <summary>What an item's next tier costs, beside what the player holds of those currencies.</summary>
public sealed record ItemPriceData(bool IsMaxLevel, Currencies<SuperNumber> Balances, Currencies<SuperNumber> Prices);
