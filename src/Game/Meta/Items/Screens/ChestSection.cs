/*
 * Shows a banner for the silver chest with its shard count, a refill note and the button that gets
 * it. Sketch builds the parts and ties the glare to the button's state, OnCreate connects the
 * refill note to the chest's controller, and OnEnable fills in the shard count.
 */
using Tumbrix.Meta.Store;
using Tumbrix.Meta.Store.Screens;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Decorations;

namespace Tumbrix.Meta.Items.Screens;

/// <summary>The silver chest above the items.</summary>
sealed class ChestSection : View
{
    Label shards = null!;
    RefillNote refill = null!;
    StoreChestButtonFree get = null!;
    ShineAnimationUI glare = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly StoreChestForAdsController storeChestForAdsController = null!;

    [Inject]
    readonly IUiManager uiManager = null!;

    protected override Element Sketch()
    {
        get = Insert<StoreChestButtonFree>().Named("GetChest");
        get.TakesKeys = false;
        // The lambda reads the glare field only when it runs, so it can be attached before the
        // next line assigns that field.
        get.OnStateChanged += state => glare.IsEnabled = state is RewardButtonState.RV or RewardButtonState.Ruradu;
        glare = get.Button.Face.Object.Add<ShineAnimationUI>(shine => (shine.MinDelay, shine.MaxDelay) = (1.5f, 2));
        return ShopWindow
            .Banner(
                "cyan",
                Icon("chest/silver").Sized(210, 180),
                Column(Strong("SHOP_CHEST_SILVER"), shards = Small(), refill = Insert<RefillNote>().AlignedLeft()),
                get
            )
            .With(InfoButton().Named("Info").OnTap(ShowOdds));
    }

    protected override void OnCreate() => refill.Follow(storeChestForAdsController);

    /// <summary>
    /// Read again at each enabling, from the same rewards as the odds popup, so the two agree.
    /// </summary>
    protected override void OnEnable() =>
        shards.Say("SHOP_CHEST_SHARDS", ChestOdds.ShardCountOf(remoteConfigsManager.StoreChestConfig.ShopChestRewards));

    void ShowOdds() => uiManager.ShowOddsOf(remoteConfigsManager.StoreChestConfig.ShopChestRewards);
}
