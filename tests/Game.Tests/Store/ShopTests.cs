/*
 * Plays the shop tab: its sections, purchases, gifts, adverts and daily offers. A test changes
 * configurations with Game.With, starts with Begin, taps buttons by name and then compares
 * balances, saved records and reported events. Videos go through the inherited advertiser, whose
 * IsWatched decides whether one is seen to its end and whose Shown lists those started. Restart
 * reloads the saved state, and given a time span it also moves the clock, which is how cooldowns
 * and the change of day are reached.
 */
using Tumbrix.Game.Tests.Wallet;
using Tumbrix.Meta.Store;
using Tumbrix.Meta.Store.Screens;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Navigation;
using static Tumbrix.Meta.Wallet.InventoryType;

namespace Tumbrix.Game.Tests.Store;

public sealed class ShopTests : StoreTest
{
    const string FreeDiamonds = "FreeDiamondsButton/Button";
    const string FreeShards = "StoreFreeShardsButton/Button";
    const string Claim = "StoreProgressiveRewardsPanel/RewardButton";

    /// <summary>
    /// Fetched on every use, so it shows the record after a restart or a renewal, not an old copy.
    /// </summary>
    StoreShardsData Shards => Game.Record<StoreShardsData>();
    /// <summary>
    /// Evaluated anew whenever it is enumerated, in the order of the views. It can therefore be
    /// polled while sections disappear, as long as the store exists.
    /// </summary>
    IEnumerable<ShopSection> Sections => Store.GetShopTab().Object.All<ShopSectionView>().Select(view => view.Section);

    /// <summary>
    /// Levels 5 and 6 lie on either side of the opening of the shards, and 42 shows the row with
    /// every section. Sections that open later are inserted at their place, not added at the end.
    /// </summary>
    [Theory]
    [InlineData(5, "Subscription ExtraCannon Chests NoAds Diamonds Vuvarur Coins")]
    [InlineData(6, "Subscription Shards ExtraCannon Chests NoAds Diamonds Vuvarur Coins")]
    [InlineData(42, "Subscription ProgressiveRewards Shards ExtraCannon Chests NoAds Diamonds Vuvarur Coins")]
    public void Sections_open_by_level_and_stand_in_their_order(int level, string expected)
    {
        Begin(level);
        Tap("ShopTab");
        Assert.Equal(expected, string.Join(' ', Sections));
    }

    [Fact]
    public void What_is_bought_for_good_leaves_the_shop()
    {
        Begin();
        Tap("ShopTab", "ExtraCannonShopSection/Button", "CHECKOUT_CONFIRM");
        // The section leaves only after the purchase has been answered, so the test waits for it.
        Driver.Gone("ExtraCannonShopSection");
        Tap("NoAdsShopSection/IAPButtonVisual", "CHECKOUT_CONFIRM");
        Driver.Gone("NoAdsShopSection");
        Assert.True(TamsekKelto.IsIAPPremium());

        Tap("StoreSubscriptionButton/SUBSCRIPTION_JOIN", "SubscriptionPopup/PurchaseButton", "CHECKOUT_CONFIRM");
        Driver.Until(() => !Sections.Contains(ShopSection.Subscription), seconds: 5);
    }

    [Fact]
    public void A_new_member_is_not_offered_to_pay_for_the_end_of_the_adverts()
    {
        Begin();
        Tap("ShopTab", "StoreSubscriptionButton/SUBSCRIPTION_JOIN", "SubscriptionPopup/PurchaseButton", "CHECKOUT_CONFIRM");
        // Membership comes with the answer to the purchase. The further second lets the open shop
        // redraw before its sections are read.
        Driver.Until(TamsekKelto.HasPremiumPeriod, seconds: 5);
        Driver.Wait(1);
        Assert.DoesNotContain(ShopSection.NoAds, Sections);
    }

    [Theory]
    [InlineData("Diamonds1", Diamond, 500, "diamond_small_pack_in_shop")]
    [InlineData("Diamonds2", Diamond, 3000, "none")]
    [InlineData("Tickets4", Vuvarur, 200, "vuvarur_pack_huge")]
    public void A_purchase_that_is_answered_after_the_shop_has_gone_is_granted(
        string pack,
        InventoryType type,
        int amount,
        string placement
    )
    {
        // The setting must be in force before the shop lists its packs.
        Game.With<DiamondsPacksConfig>(packs => packs.IsSlightPackEnabled = true);
        Begin();
        Tap("ShopTab", $"{pack}/Button");

        // The checkout stays open without the shop, so the answer arrives when the screen that
        // asked for it no longer exists.
        Ui.Close<StorePanel>();
        Tap("CHECKOUT_CONFIRM");
        Driver.Wait(0.5f);

        // The wallet starts empty, so an exact match also rules out that the pack was granted
        // twice.
        Assert.Equal(amount, Game.Balance(type));
        Assert.Equal(placement, Reported("item_transaction", "placement")[^1]);
    }

    [Theory]
    [InlineData(FreeDiamonds, Diamond)]
    [InlineData("StoreFreeCoinsButton/Button", Coin)]
    [InlineData(Claim, Coin)]
    public void A_video_that_ends_after_the_shop_has_gone_is_paid_and_one_broken_off_is_not(string button, InventoryType type)
    {
        Begin();
        // First a video that is broken off: the button must pay nothing and still be there for the
        // second try.
        advertiser.IsWatched = false;
        Tap("ShopTab", button);
        Driver.Wait(0.2f);
        Assert.Equal(0, Game.Balance(type));

        advertiser.IsWatched = true;
        Tap(button);
        // Removes the shop while the video is running. The reward can then be paid only by
        // something that outlives the screen.
        Store.Object.Destroy();
        Driver.Wait(0.2f);

        Assert.NotEqual(0, Game.Balance(type));
    }

    [Fact]
    public void The_days_shards_are_free_once_and_then_once_for_a_video()
    {
        Begin();
        // The first tap takes the free pack, the second the one for a video, and the third finds
        // nothing left. That makes two packs of five shards and one video.
        Tap("ShopTab", FreeShards, FreeShards, FreeShards);

        Assert.Equal(2 * 5, Game.Balance(ShardWeaponDefault));
        Assert.Equal([AdKind.Rewarded], advertiser.Shown);
        Assert.Equal(["store_free_shards_pack", "store_rv_shards_pack"], Reported("item_transaction", "placement"));
        // The claims must be in the save, or a restart would hand out the free pack again.
        Restart();
        Tap("ShopTab");
        Driver.Expect("CLAIMED");
        Assert.False(Game.Get<StoreShardsForAdsController>().HasFreePack);
    }

    [Fact]
    public void A_double_click_on_the_free_shards_starts_no_video()
    {
        Begin();
        Tap("ShopTab", FreeShards);
        Driver.Wait(0.1f);
        // The free pack and the video share one button, so a second click this soon would start a
        // video nobody asked for. Y is turned over because TapAt counts from the top.
        Driver.TapAt(Input.Position with { Y = Screen.Height - Input.Position.Y });

        Assert.Empty(advertiser.Shown);
    }

    [Fact]
    public void Midnight_renews_the_open_shop_and_yesterdays_offer_does_not_use_up_todays()
    {
        Begin();
        Game.Give(1000, Diamond);
        // Moves the clock to 20 seconds before midnight UTC. At 15:00:00 the span is one day minus
        // 20 seconds minus 15 hours, which is 8:59:40.
        Restart(after: Clock.Utc.Date.AddDays(1).AddSeconds(-20) - Clock.Utc);
        Tap("ShopTab", Claim, FreeShards, "SmallShards/Buy", "Confirm");
        Driver.Expect("SmallShards/SoldOut");
        // Midnight draws new kinds of shard, so the kind on offer now has to be kept for the
        // comparison.
        var yesterdays = Shards.ShardsMediumType;
        Assert.Equal(3, new[] { Shards.ShardsSmallType, yesterdays, Shards.ShardsBigType }.Distinct().Count());
        // Leaves the question open across midnight. It is answered only after the renewal.
        Tap("MediumShards/Buy");

        // The sold-out mark goes when the new day fills the offers up, so its disappearance tells
        // that midnight has passed.
        Driver.Gone("SmallShards/SoldOut", seconds: 20);
        Tap("Confirm");

        // The buyer gets the kind that the popup showed, while today's offer, free pack and gifts
        // are all still untouched.
        Assert.Equal(20, Game.Balance(yesterdays));
        Assert.Equal(1, Shards.ShardsMediumAvailableCount);
        Assert.Equal(1, Shards.FreeAvailableCount);
        Assert.Equal(0, Game.Get<StoreProgressiveRewardsController>().ClaimedRewardsCount);
    }

    [Fact]
    public void An_offer_of_shards_counts_those_that_come_in_while_the_shop_is_open()
    {
        Begin();
        Tap("ShopTab");
        Game.Give(7, Shards.ShardsSmallType);
        // The label shows the shards held before the slash. It must follow the wallet without the
        // shop being opened again.
        Assert.Contains(Driver.Expect("SmallShards").All<Text>(), text => text.Shown?.StartsWith("7/") == true);
    }

    [Fact]
    public void Too_few_kinds_of_shard_fill_up_with_boomerangs()
    {
        // Two kinds for three offers, so the third, the big one, has to fall back on the
        // boomerang.
        Game.With<StoreShardsConfig>(shards => shards.RandomShardsIDs = [ShardWeaponSaw, ShardAbilityTurret]);
        Begin();
        Tap("ShopTab");
        Assert.Equal(ShardWeaponBoomerang, Shards.ShardsBigType);
        // The shortage is filled but not hidden: exactly one error is logged.
        Assert.Contains("enough keys", Assert.Single(Game.TakeErrors()));
    }

    [Fact]
    public void The_gifts_come_in_turn_and_the_last_is_granted_once()
    {
        Begin();
        Tap("ShopTab", Claim, Claim, Claim);
        Driver.Wait(0.1f);
        // The first gift is a formula. The cast drops the fraction, as the wallet holds whole
        // coins.
        Assert.Equal((long)"{clc}".Compute(), Game.Balance());
        Assert.Equal(20, Game.Balance(Diamond));
        Assert.Equal(3, Game.Balance(ShardWeaponDefault));

        Tap(Claim);
        Driver.Wait(1);
        // A gift that was only half recorded would be granted a second time here.
        Restart();

        // The third gift is three shards. The fourth is a chest with two shards of each of three kinds.
        Assert.Equal(3 + 6, Game.Shards());
        Tap("ShopTab");
        Assert.False(Driver.Sees(Claim));
    }

    [Fact]
    public void A_row_that_lacks_a_gift_takes_no_video_for_it()
    {
        // Leaves three gifts in a row of four. The empty one must be skipped and not paid for with
        // a video, so three taps finish the row and three videos are shown.
        Game.With<StoreProgressiveRewardsConfig>(gifts => gifts.Reward2.Clear());
        Begin();
        Tap("ShopTab", Claim, Claim, Claim);
        Driver.Gone(Claim);
        Assert.Equal(3, advertiser.Shown.Count);
    }

    [Fact]
    public void What_takes_a_ticket_is_not_called_free()
    {
        Begin();
        Tap("ShopTab");
        Assert.Equal(("FREE", "FREE"), Captions());

        // With a ticket in the wallet both buttons would spend it instead of showing a video, so
        // the captions change from FREE to the price of 1.
        Game.Give(1, Vuvarur);
        Assert.Equal(("1", "1"), Captions());

        (string Chest, string Diamonds) Captions() =>
            (
                Driver.Expect("StoreChestButtonFree").Get<RewardButton>()!.Button.Caption.Text,
                Driver.Expect("FreeDiamondsButton").Get<RVButton>()!.Button.Caption.Text
            );
    }

    [Fact]
    public void The_silver_chest_takes_a_key_then_a_video_then_diamonds()
    {
        Begin();
        Game.Give(1, KeyChestSilver);
        Game.Give(100, Diamond);
        Tap("ShopTab");

        for (int chest = 0; chest < 3; chest++)
        {
            Tap("StoreChestButtonFree");
            Driver.Wait(0.5f);
            // The popup of the opened chest would cover the button for the next round.
            ClosePopups();
        }

        // The popup reports each chest once more, without a price.
        var prices = Reported("chest_open", "cost").Zip(Reported("chest_open", "open_with"), (cost, type) => $"{cost} {type}");
        // Only the entries with neither cost nor type are dropped. The chest for a video stays in
        // the list, as it reports a cost of 0 together with a type.
        Assert.Equal(["1 KeyChestSilver", "0 Vuvarur", "100 Diamond"], prices.Where(price => price != "0 "));
    }

    /// <summary>
    /// One video returns every 7200 seconds. After 1.9 hours 6840 have passed and 360 remain. After
    /// 6.5 hours three videos are back and 1800 seconds of the fourth have run, which leaves 5400.
    /// A full stock has no next video, hence null.
    /// </summary>
    [Theory]
    [InlineData(2, 1.9, 0, 360)]
    [InlineData(2, 2.5, 1, 5400)]
    [InlineData(2, 5, 2, null)]
    [InlineData(5, 6.5, 3, 5400)]
    public void Videos_come_back_one_in_two_hours(int most, double hoursAway, int expected, int? secondsToNext)
    {
        Game.With<StoreDiamondsForAdsConfig>(videos => videos.AdsCount = most);
        Begin();
        for (int video = 0; video < most; video++)
            Game.Get<StoreDiamondsForAdsController>().OnDecreasedAdsAvailableCount();

        Restart(after: TimeSpan.FromHours(hoursAway));

        // Fetched again, because the restart has built the game anew from its save.
        var stock = Game.Get<StoreDiamondsForAdsController>();
        Assert.Equal(expected, stock.AdsAvailableCount);
        Assert.Equal(secondsToNext is not null, stock.IsRefilling);
        // The game runs on while the test does, so a few seconds may already be gone.
        if (secondsToNext is { } seconds)
            Assert.InRange(stock.SecondsLeft, seconds - 10, seconds);
    }

    /// <summary>
    /// Four taps in both cases, at 50 diamonds a video. A limit of 2 stops at 100, and a negative
    /// number lets all four through for 200.
    /// </summary>
    [Theory]
    [InlineData(2, 2)]
    [InlineData(-1, 4)]
    public void Videos_are_limited_unless_their_number_is_negative(int most, int expected)
    {
        Game.With<StoreDiamondsForAdsConfig>(videos => videos.AdsCount = most);
        Begin();
        Tap("ShopTab", FreeDiamonds, FreeDiamonds, FreeDiamonds, FreeDiamonds);
        Driver.Wait(0.1f);
        Assert.Equal(expected * 50, Game.Balance(Diamond));
    }

    [Fact]
    public void A_chest_without_a_limit_always_comes_for_a_video()
    {
        // A negative number means no limit, so both chests are paid for with a video and none with
        // diamonds.
        Game.With<StoreChestConfig>(chests => chests.AdsCount = -1);
        Begin();
        Tap("ItemsTab");
        for (int chest = 0; chest < 2; chest++)
        {
            Tap("GetChest");
            Driver.Wait(0.5f);
            ClosePopups();
        }

        Assert.Equal([AdKind.Rewarded, AdKind.Rewarded], advertiser.Shown);
    }

    [Fact]
    public void A_video_that_comes_back_lights_its_button_in_the_open_shop()
    {
        // One video and a short cooldown, so that its return falls within the time for which the
        // test watches the open shop.
        Game.With<StoreDiamondsForAdsConfig>(videos => (videos.AdsCount, videos.AdsCooldown) = (1, 3));
        Begin();
        Tap("ShopTab", FreeDiamonds);
        Driver.Expect("CLAIMED");
        Driver.Gone("CLAIMED");
    }

    [Fact]
    public void The_popup_names_the_screen_behind_it_and_leaves_the_tabs_alone()
    {
        Begin();
        var asker = Ui.GetScreen<NavBarPanel>()!.MapItem;

        // Opened without awaiting it, since the game moves on only when the driver steps it.
        Ui.Open<ShopInGamePopup>(new ShopInGamePopupProperties(ShopSection.Coins, instant: true, asker)).Forget();

        var shop = Driver.Expect("ShopTabContent").Get<ShopTabContent>()!;
        // The source is the panel that holds the asking button, and the tab selected there must
        // not change to the shop.
        Assert.Equal("NavBarPanel", shop.ScreenSource.PreviousScreenName);
        Assert.Equal(NavBarTabType.Battle, Ui.GetScreen<NavBarPanel>()!.SelectedTab);
        // The popup was asked for the coins, so they must be in view without any scrolling by the
        // player.
        Assert.True(Screen.Rect.Contains(Camera.Main!.ToScreen(Driver.Expect("BigCoins").Box.WorldCenter)));
    }
}
