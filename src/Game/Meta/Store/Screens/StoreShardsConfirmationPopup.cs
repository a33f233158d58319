using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Store.Screens;

/// <summary>Asks the player to confirm the purchase of an item's shards.</summary>
[OnLayer(ScreenLayer.Popups, LoadOnDemand = true)]
sealed class StoreShardsConfirmationPopup : StoreConfirmationPopup<StoreShardConfirmationPopupProperties>
{
    [Inject]
    readonly InventoryTypeCollection inventoryTypeCollection = null!;

    protected override float AutoCloseSeconds => 0.5f;

    public override void Sample() => Show(new(InventoryType.ShardAbilityShockWave, new(300, 20, ItemPlacement.none), null));

    protected override void Show(StoreShardConfirmationPopupProperties pack)
    {
        var shard = inventoryTypeCollection.GetInfo(pack.InventoryType);
        Offer(shard?.TranslationKey ?? "", shard?.Sprite ?? "currency/shard", pack.InventoryType, pack.Trade, pack.OnSucceed);
    }
}

sealed class StoreShardConfirmationPopupProperties(InventoryType inventoryType, DiamondTrade trade, Action? onSucceed)
    : GameScreenProperties
{
    internal InventoryType InventoryType => inventoryType;
    internal DiamondTrade Trade => trade;

    /// <summary>Called when the diamonds are paid and the shards are granted. The callback's changes are saved in the same write.</summary>
    internal Action? OnSucceed => onSucceed;
}
