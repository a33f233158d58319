using Tumbrix.Meta.Advertising;
using Tumbrix.Meta.Chests;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Meta.Store.Screens;

/// <summary>The silver chest's button. Without a key, the chest costs a video or a ticket while videos are left, then diamonds.</summary>
public sealed class StoreChestButtonFree : StoreChestButtonBase
{
    /// <summary>False on the items' page, where the chest takes no keys.</summary>
    public bool TakesKeys = true;

    [Inject]
    readonly StoreChestForAdsController storeChestForAdsController = null!;

    public StoreChestButtonFree() => RvTag = RewardedVideoTag.StoreFreeChest;

    protected override InventoryType KeyType => InventoryType.KeyChestSilver;
    protected override ChestType ChestType => ChestType.ShopChestSilver;
    protected override int DiamondPrice => RemoteConfigsManager.StoreChestConfig.SmallChestDiamondPrice;
    protected override bool HasKey => TakesKeys && base.HasKey;

    public override void RefreshState()
    {
        if (HasKey || !storeChestForAdsController.HasAds)
        {
            base.RefreshState();
            return;
        }
        SetState(RewardButtonState.RV, InventoryType.Vuvarur, 0);
        RefreshRewardedState();
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        storeChestForAdsController.OnChanged += RefreshState;
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        storeChestForAdsController.OnChanged -= RefreshState;
    }

    protected override void OnVideoWatched() => storeChestForAdsController.OnDecreasedAdsAvailableCount();
}
