using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Items;

/// <summary>Something with tiers to buy.</summary>
interface IItemPaidConfig
{
    /// <summary>The price at index 0 unlocks the item. The price at index n raises the item from tier n to the next tier.</summary>
    Currencies<string>[] Prices { get; }
}
