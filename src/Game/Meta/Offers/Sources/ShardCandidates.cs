using Tumbrix.Gameplay.Abilities;
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Offers.Sources;

/// <summary>Lists the player's items that still need shards.</summary>
sealed class ShardCandidates(ItemsManager itemsManager, InventoryManager inventoryManager)
{
    static readonly ItemType[] KindsByRank = [ItemType.Weapon, ItemType.Ultimate, ItemType.Ability, ItemType.Drone];

    public static InventoryType ShardOf(IItem item) => item.ItemType.ShardTypeFromItem(item.GetId());

    /// <summary>Returns the items with the equipped ones first, then sorted by tier from high to low, then by kind.</summary>
    public IEnumerable<AItem> GetSortedItems() =>
        KindsByRank
            .SelectMany(itemsManager.GetAllItemsOfType)
            .OfType<AItem>()
            .Where(item => item is not AbilityItem { Type: AbilityType.Laser } && EstimatedTier(item) < AItem.MaxLevel)
            .OrderByDescending(itemsManager.IsItemEquipped)
            .ThenByDescending(item => item.GetLevel());

    /// <summary>The tier that the item can reach with the shards in the wallet.</summary>
    int EstimatedTier(AItem item)
    {
        var left = (double)inventoryManager.Get(ShardOf(item));
        int tier = item.GetLevel();
        for (; tier < AItem.MaxLevel && ShardPrice(item, tier) is { } price && left >= price; tier++)
            left -= price;
        return tier;
    }

    static double? ShardPrice(AItem item, int tier) =>
        item.BaseConfig?.Prices.ElementAtOrDefault(tier)?.Resources.FirstOrDefault(part => part.Key.IsAnyShard()).Value?.Compute();
}
