using Tumbrix.Meta.Upgrades;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.Items;

/// <summary>An item on offer, owned or not. The owned item is looked up each time, because an unlock or a cloud merge changes it.</summary>
public sealed class ItemEntry(AItemConfig config, ItemsManager itemsManager)
{
    internal AItemConfig Config => config;
    public ItemType Kind { get; } = config.GetKindAndId().Type;
    public int Id { get; } = config.GetKindAndId().Id;

    /// <summary>None for an item without a power level.</summary>
    public UpgradeType UpgradeType => Kind.GetUpgradeTypeOrNone(Id);

    /// <summary>Null while the item is locked.</summary>
    public AItem? Item => itemsManager.GetAllItemsOfType(Kind).OfType<AItem>().FirstOrDefault(item => item.GetId() == Id);
    public bool IsOwned => Item is not null;
    public bool IsEquipped => itemsManager.GetEquippedItemOfType(Kind)?.GetId() == Id;
    internal bool HasTiers => config.Prices.Length > 0;

    /// <summary>The item's tier; 0 while the item is locked, and for an item without tiers.</summary>
    public int Stars => HasTiers ? Item?.GetLevel() ?? 0 : 0;
    internal bool IsAtTopTier => Item?.GetLevel() >= config.Prices.Length;

    /// <summary>What analytics calls the item.</summary>
    public string ReportedName => ItemTags.SubPlacement(Kind, Id).ToString();

    /// <summary>Null when there is no such item on offer.</summary>
    internal static ItemEntry? Find(ItemsManager itemsManager, ItemType kind, int id) =>
        itemsManager.GetItemsConfigs().FirstOrDefault(entry => entry.Type == kind && entry.Id == id).Config is { } config
            ? new(config, itemsManager)
            : null;
}
