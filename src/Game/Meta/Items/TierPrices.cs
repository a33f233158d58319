using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Items;

/// <summary>Compares an item's price table with the wallet. A null item is not owned yet, so its next tier is the unlock.</summary>
sealed class TierPrices(InventoryManager inventoryManager)
{
    public static bool Uses(IItemPaidConfig? config, InventoryType type) =>
        config?.Prices.Any(price => price.Resources.ContainsKey(type)) ?? false;

    public ItemPriceData OfNextTier(IItem? item, IItemPaidConfig config)
    {
        if (config.Prices.ElementAtOrDefault(item?.Data.Level ?? 0) is not { } formulas)
            return new(IsMaxLevel: true, new(), new());
        var balances = new Currencies<SuperNumber>();
        foreach (var type in formulas.Resources.Keys)
            balances.Resources[type] = inventoryManager.Get(type);
        return new(IsMaxLevel: false, balances, formulas.ToSuperNumber());
    }

    public bool CanBuyNextTier(IItem? item, IItemPaidConfig config) =>
        OfNextTier(item, config) is { IsMaxLevel: false } next
        && next.Prices.Resources.All(price => next.Balances.Resources[price.Key] >= price.Value);
}
