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

    /// <summary>None when it is an item's shards.</summary>
    public InventoryType InventoryType { get; }

    public ItemType Type { get; }
    public int Id { get; }

    /// <summary>Null while it is locked.</summary>
    public AItem? Item { get; }

    public AItemConfig? ItemConfig { get; }
}
