/*
 * Builds one card for the silver chest and one for the gold, each with a shard range, an opening
 * button and an info button for the odds. Sketch leaves the range labels without text; Prepare and
 * OnShow fill them from the current chest config. The silver card also has a refill note, which
 * follows the stock of chests for adverts.
 */
using Tumbrix.Meta.Rewards;
using static Tumbrix.Meta.Store.Screens.ShopWindow;

namespace Tumbrix.Meta.Store.Screens.Sections;

/// <summary>The silver and the gold chest.</summary>
sealed class ChestsShopSection : ShopSectionView
{
    /// <summary>Keeps the titles clear of the info button in the corner.</summary>
    const float TitleWidth = 350;

    Label silverShards = null!;
    Label goldShards = null!;
    RefillNote refill = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly StoreChestForAdsController storeChestForAdsController = null!;

    [Inject]
    readonly IUiManager uiManager = null!;

    public override ShopSection Section => ShopSection.Chests;
    public override bool IsOffered => true;

    StoreChestConfig Config => remoteConfigsManager.StoreChestConfig;

    protected override Element Sketch() =>
        Shelf(
            "blue",
            "SHOP_CHESTS",
            Grid(
                    2,
                    Pack(
                            "cyan",
                            Column(Strong("SHOP_CHEST_SILVER").Wide(TitleWidth), silverShards = Small()).Gaps(0),
                            Icon("chest/silver", 270),
                            refill = Insert<RefillNote>(),
                            Insert<StoreChestButtonFree>()
                        )
                        .With(Info(() => Config.ShopChestRewards).Named("SilverInfo")),
                    Pack(
                            "purple",
                            Column(Strong("SHOP_CHEST_GOLD").Wide(TitleWidth), goldShards = Small()).Gaps(0),
                            Icon("chest/gold", 270),
                            Insert<StoreChestButtonBig>()
                        )
                        .With(Info(() => Config.ShopPremiumChestRewards).Named("GoldInfo"))
                )
                .Wide(Width)
        );

    public override void Prepare() => OnShow();

    public override void OnShow()
    {
        // The ranges are worked out again at each showing, so the cards keep up with a config that
        // has changed since the section was built.
        silverShards.Say("SHOP_CHEST_SHARDS", ChestOdds.ShardCountOf(Config.ShopChestRewards));
        goldShards.Say("SHOP_CHEST_SHARDS", ChestOdds.ShardCountOf(Config.ShopPremiumChestRewards));
    }

    /// <summary>
    /// The note subscribes to its stock when it starts listening, so a stock given later would send
    /// it no updates.
    /// </summary>
    protected override void OnCreate() => refill.Follow(storeChestForAdsController);

    /// <summary>
    /// Takes a function instead of the table, so the config is read at the tap. A table passed
    /// directly would be the one in force when Sketch ran.
    /// </summary>
    Button Info(Func<List<SerializableKeyValuePair<string, CurrenciesReward[]>>> table) =>
        InfoButton().OnTap(() => uiManager.ShowOddsOf(table()));
}
