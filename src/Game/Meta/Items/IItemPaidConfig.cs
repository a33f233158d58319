using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Items;

/// <summary>Something with tiers to buy.</summary>
interface IItemPaidConfig
{
    /// <summary>Entry 0 unlocks the item, entry n raises it from tier n.</summary>
    Currencies<string>[] Prices { get; }
}
