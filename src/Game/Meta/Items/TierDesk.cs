using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Items;

/// <summary>Says what an item's next tier costs, and sells it.</summary>
public sealed class TierDesk
{
    [Inject]
    readonly ItemsManager itemsManager = null!;

    [Inject]
    readonly InventoryManager inventoryManager = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    public TierOffer OfferFor(ItemEntry entry)
    {
        var next = itemsManager.GetItemUpgradePriceData(entry.Item, entry.Config);
        if (next.IsMaxLevel || (entry.Kind == ItemType.Defence && !entry.IsOwned))
            return new(TierAction.None);
        var shards = next.Shards;
        SuperNumber? diamonds = next.Prices.Resources.TryGetValue(InventoryType.Diamond, out var cost) ? cost : (SuperNumber?)null;
        bool lacksDiamonds = diamonds is not null && next.Balances.Resources[InventoryType.Diamond] < cost;
        if (IsBehindDroneGate(entry) && !entry.IsOwned)
            return new(TierAction.Wait, shards, diamonds);
        bool isAffordable = inventoryManager.CanAfford(next.Prices);
        var action =
            !entry.IsOwned ? (isAffordable ? TierAction.Unlock : TierAction.GetShards)
            : lacksDiamonds && shards is { IsEnough: false } ? TierAction.GetShards
            : TierAction.Evolve;
        return new(action, shards, diamonds) { IsAffordable = isAffordable, LacksDiamonds = lacksDiamonds };
    }

    /// <summary>True for a drone as long as no item has the tier that unlocks drones.</summary>
    internal bool IsBehindDroneGate(ItemEntry entry) =>
        entry.Kind == ItemType.Drone && !itemsManager.IsAnyItemUpgradedALevel(remoteConfigsManager.DronesConfig.MinLevelToUnlock);

    /// <summary>Unlocks the item or raises its tier. Returns false if the tier is not on sale or not affordable.</summary>
    internal bool TryBuy(ItemEntry entry)
    {
        if (!OfferFor(entry).IsAffordable)
            return false;
        var item = entry.Item;
        var formulas = entry.Config.Prices[item?.GetLevel() ?? 0];
        var price = formulas.ToSuperNumber();
        var subPlacement = InventoryManager.GetSubPlacementForItem(item, entry.Config, out var placement);
        using var once = inventoryManager.Once($"{entry.Kind} {entry.Id} from {item?.GetLevel() ?? 0}");
        if (item is null)
            return inventoryManager.TrySpend(
                price,
                placement,
                () => itemsManager.AddItemToInventory(entry.Kind, entry.Id, price),
                subPlacement
            );
        Dictionary<string, object> context = new() { ["upgrade_level"] = NumberText.Of(item.GetLevel() + 1) };
        return inventoryManager.TrySpend(price, placement, Raise, subPlacement, context);

        void Raise() => itemsManager.UpgradeItem(item, formulas, (int)inventoryManager.Get(price.Resources.Keys.FirstOrDefault()));
    }
}
