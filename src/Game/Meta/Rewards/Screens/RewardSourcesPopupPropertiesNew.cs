using Tumbrix.Meta.Items;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Rewards.Screens;

/// <summary>What the player lacks: a currency, or the shards of an item.</summary>
public sealed class RewardSourcesPopupPropertiesNew : GameScreenProperties
{
    public RewardSourcesPopupPropertiesNew(InventoryType inventoryType) => InventoryType = inventoryType;

    public RewardSourcesPopupPropertiesNew(ItemType type, int id, AItem? item, AItemConfig itemConfig)
    {
        Type = type;
        Id = id;
        Item = item;
        ItemConfig = itemConfig;
    }

    /// <summary>None if the player lacks the shards of an item.</summary>
    public InventoryType InventoryType { get; }

    public ItemType Type { get; }
    public int Id { get; }

    /// <summary>Null for a currency or a locked item.</summary>
    public AItem? Item { get; }

    public AItemConfig? ItemConfig { get; }
}
