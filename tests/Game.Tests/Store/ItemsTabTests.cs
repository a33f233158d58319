/*
 * Plays the items tab of the store through simulated taps and drags, then checks the open sheet,
 * the wallet, the equipped items and the reported events. A test starts the game with Begin or
 * Game.Start, then grants currency or items, because which sheet opens and what a button does
 * depend on what the player holds. Taps find objects by name, where a slash narrows the search to
 * a child of the named parent. Sheet is the shared view of the result: it is null while only the
 * list is shown. SheetOf opens and closes a sheet in one go, and Merge reloads the saved data
 * under a running screen.
 */
using Tumbrix.Autoplay;
using Tumbrix.Game.Tests.Wallet;
using Tumbrix.Gameplay.Weapons;
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Items.Screens;
using Tumbrix.Meta.Items.Screens.Sheets;
using Tumbrix.Meta.Skins;
using Tumbrix.Meta.Skins.Screens;
using Tumbrix.Meta.Store.Screens;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Navigation;
using static Tumbrix.Meta.Wallet.InventoryType;

namespace Tumbrix.Game.Tests.Store;

public sealed class ItemsTabTests : StoreTest
{
    /// <summary>
    /// Looked up again on every use, so it follows the game from tap to tap. It needs a store that
    /// exists, and a sheet that must be inspected after closing has to be kept in a local first.
    /// </summary>
    ItemSubTabSectionBase? Sheet => Store.GetItemsTab().Sheet;

    /// <summary>
    /// The gifts add up, so the order of the steps matters. With nothing to spend the tier sheet
    /// opens, and with 1000 coins the level sheet does. Once 25 shards and 100 diamonds pay for the
    /// next tier the tier sheet wins again, although the coins are still there. At tier 5 no tier
    /// is left to buy, so the level sheet remains.
    /// </summary>
    [Fact]
    public void The_sheet_that_opens_is_the_one_on_which_something_can_be_done()
    {
        Begin();
        Tap("ItemsTab");
        Assert.Null(Sheet);

        Assert.IsType<ItemTierUpgradeSectionNew>(SheetOf("Weapon0"));
        Game.Give(1000);
        Assert.IsType<ItemLevelUpgradeSectionNew>(SheetOf("Weapon0"));
        Assert.IsType<ItemTierUpgradeSectionNew>(SheetOf("Weapon1"));
        Game.Give(25, ShardWeaponDefault);
        Game.Give(100, Diamond);
        Assert.IsType<ItemTierUpgradeSectionNew>(SheetOf("Weapon0"));
        Own("Weapon1", tier: 5, power: 500);
        Assert.IsType<ItemLevelUpgradeSectionNew>(SheetOf("Weapon1"));
    }

    // The saw costs 10 shards, the cannon's second tier 25 shards and 100 diamonds.
    [Theory]
    [InlineData("Weapon3", 9, 0, TierAction.GetShards, false)]
    [InlineData("Weapon3", 10, 0, TierAction.Unlock, true)]
    [InlineData("Weapon0", 24, 99, TierAction.GetShards, false)]
    [InlineData("Weapon0", 24, 100, TierAction.Evolve, false)]
    [InlineData("Weapon0", 25, 99, TierAction.Evolve, false)]
    [InlineData("Weapon0", 25, 100, TierAction.Evolve, true)]
    [InlineData("Drone2000", 999, 0, TierAction.Wait, false)]
    public void A_tier_is_sold_only_for_its_whole_price(string name, int shards, int diamonds, TierAction action, bool isSold)
    {
        Game.Start();
        var entry = Entry(name);
        // The kind of the item names its shard, so one test body serves weapons and drones alike.
        var shard = entry.Kind.ShardTypeFromItem(entry.Id);
        // Kept as a number before the purchase, because the same entry shows the higher count
        // afterwards.
        int stars = entry.Stars;
        Game.Give(shards, shard);
        Game.Give(diamonds, Diamond);

        Assert.Equal(action, Game.Get<TierDesk>().OfferFor(entry).Action);
        Assert.Equal(isSold, Game.Get<TierDesk>().TryBuy(entry));
        Assert.Equal(isSold ? stars + 1 : stars, entry.Stars);
        // The cases that sell give exactly the price, so both balances end at 0. A refusal must
        // leave the sum untouched: 24 shards and 99 diamonds still make 123.
        Assert.Equal(isSold ? 0 : shards + diamonds, Game.Balance(shard) + Game.Balance(Diamond));
    }

    [Fact]
    public void The_last_tier_brings_its_skin_opens_the_drones_and_is_not_sold_twice()
    {
        Begin();
        var cannon = Own("Weapon0", tier: 4);
        // Far more than the last tier costs, so the refusal of a second sale below cannot come
        // from an empty wallet.
        Array.ForEach([ShardWeaponDefault, ShardSpectral, Diamond], type => Game.Give(50_000, type));

        Tap("ItemsTab", "Weapon0", "ItemUpgradeBigButton");

        Assert.IsType<ItemTierUpgradeSectionNew>(Sheet);
        // The tier sheet stays for a moment to show the new star and then gives way to the skins
        // by itself, hence a wait instead of a direct check.
        Driver.Until(() => Sheet is ItemSkinSection, seconds: 3);
        // The purchase ends in two transaction reports, both with the level reached. Taking the
        // last two ignores whatever was reported earlier.
        Assert.Equal(["5", "5"], Reported("item_transaction", "upgrade_level")[^2..]);
        Assert.Equal("weapon_view_default_tier_5", Game.Get<ItemSkinsHelper>().GetEquippedSkinId(ItemType.Weapon));
        Assert.False(Game.Get<TierDesk>().TryBuy(cannon));
        // The same drone answers Wait to 999 shards as long as no weapon has come this far, so the
        // change to Unlock is due to the fifth tier.
        Assert.Equal(TierAction.Unlock, Game.Get<TierDesk>().OfferFor(Entry("Drone2000")).Action);
    }

    [Fact]
    public void Whoever_opens_another_item_while_the_last_star_is_celebrated_stays_there()
    {
        Begin();
        Own("Weapon0", tier: 4);
        Array.ForEach([ShardWeaponDefault, ShardSpectral, Diamond], type => Game.Give(50_000, type));
        Tap("ItemsTab", "Weapon0", "ItemUpgradeBigButton");

        // This is the Escape key. It leaves the cannon's sheet before the celebration has led on
        // to the skins, and makes the list reachable again.
        InputQueue.Type('\u001b');
        Tap("Weapon1");
        // As long as the previous test allows for the change to the skins, so a change still
        // pending would have happened by now.
        Driver.Wait(3);

        Assert.IsType<ItemTierUpgradeSectionNew>(Sheet);
    }

    [Fact]
    public void A_locked_item_keeps_its_other_tabs_shut_until_it_is_unlocked()
    {
        Begin();
        // Enough to unlock the saw, which shows that holding the price does not open the other
        // tabs. Only the purchase does.
        Game.Give(10, ShardWeaponSaw);
        Tap("ItemsTab", "Weapon3", "LevelUpgradeTab");
        Driver.Expect("Unlock this item first");
        Assert.IsType<ItemTierUpgradeSectionNew>(Sheet);

        Tap("ItemTierUpgradeSectionNew/Unlock");
        Driver.Wait(1);
        // One row stands for one tier, so a saw that has just been unlocked has the first of five
        // rows filled.
        Assert.Equal([true, false, false, false, false], Sheet!.Object.All<ItemUpgradeUIItem>().Select(row => row.IsUpgraded));
        Tap("Equip", "LevelUpgradeTab");

        Assert.IsType<ItemLevelUpgradeSectionNew>(Sheet);
        Assert.Equal((int)WeaponType.Saw, Game.Get<WeaponsManager>().ActiveWeapon!.GetId());
    }

    /// <summary>
    /// With 200 shards a further tier can be paid for, so only the guard against double taps can
    /// stop the second purchase. With 10 the saw's price is used up by the first tap.
    /// </summary>
    [Theory]
    [InlineData("Weapon3", "ItemTierUpgradeSectionNew/Unlock", 200)]
    [InlineData("Weapon3", "ItemTierUpgradeSectionNew/Unlock", 10)]
    [InlineData("Weapon0", "ItemUpgradeBigButton", 200)]
    public void A_double_tap_buys_one_tier_and_opens_nothing(string name, string button, int shards)
    {
        Begin();
        Game.Give(shards, ShardWeaponSaw);
        Game.Give(shards, ShardWeaponDefault);
        Game.Give(5000, Diamond);
        Tap("ItemsTab", name);
        int stars = Entry(name).Stars;
        // The spot is fixed before the first tap. The later taps must hit the same place whatever
        // has appeared there since, which a search by name would not do.
        var place = Sight.TapPoint(Driver.Expect(button))!.Value;

        TapThere();
        TapThere();
        Driver.Wait(0.3f);
        // Two taps a tenth of a second apart count as one purchase.
        Assert.Equal(stars + 1, Entry(name).Stars);
        Assert.False(Ui.IsAnyPopupOpened);

        TapThere();
        // The guard is only brief: about half a second after the first tap the button sells again.
        // With 200 shards the saw goes from 0 stars to 1 and then 2, with 10 shards it stays at 1.
        Assert.Equal(shards > 10 ? stars + 2 : stars + 1, Entry(name).Stars);

        void TapThere()
        {
            // TapPoint measures Y from the bottom of the screen and TapAt from the top. On a
            // screen 1920 high, 80 becomes 1840.
            Driver.TapAt(new(place.X, Screen.Height - place.Y));
            Driver.Wait(0.1f);
        }
    }

    [Fact]
    public void A_double_click_on_the_cross_of_a_sheet_does_not_open_the_chest_behind_it()
    {
        Begin();
        // The price of one chest in this tab, so a chest opened by mistake would show as a missing
        // ticket.
        Game.Give(1, Vuvarur);
        Tap("ItemsTab", "Weapon0", "LevelUpgradeTab", "ItemLevelUpgradeSectionNew/Close");
        Driver.Wait(0.1f);
        // Repeats the click where the cross was. The input position has to be turned over, as it
        // counts Y from the other edge than TapAt.
        Driver.TapAt(Input.Position with { Y = Screen.Height - Input.Position.Y });
        Driver.Wait(1);

        Assert.Equal(1, Game.Balance(Vuvarur));
        Assert.False(Ui.IsAnyPopupOpened);
    }

    [Theory]
    [InlineData(1, 20)]
    [InlineData(5, 0)]
    public void Equipping_a_weapon_that_does_less_damage_says_so_and_going_back_does_not(int stars, int power)
    {
        Begin();
        // The figure belongs to the weapon that is equipped, so it is read right after each
        // change. The saw goes first so that the cannon is the one in use when the tapping begins.
        Armoury.Equip("saw");
        string saw = Damage();
        Armoury.Equip("cannon", stars, power);
        string cannon = Damage();

        Tap("ItemsTab", "Weapon3", "Equip");
        Driver.Expect($"Damage {saw} instead of {cannon}. Upgrade it!");
        // The first message must have vanished, or the check at the end would find it and take it
        // for a new one.
        Driver.Gone("TinyMessageItem");

        InputQueue.Type('\u001b');
        Tap("Weapon0", "Equip");
        Assert.False(Driver.Sees("TinyMessageItem"));

        string Damage() => StatText.Of(Game.Get<WeaponsManager>().GetDamagePerSecond(0));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void An_ultimate_replaces_the_other_and_comes_off_only_where_that_is_allowed(bool isBlocked)
    {
        // Set before the game starts, so that the screens are built with it.
        Game.With<UIConfig>(ui => ui.BlockUnequipNonWeapons = isBlocked);
        Begin();
        var laser = Own("Ultimate1000");
        var blaster = Own("Ultimate1001");
        List<(IItem?, IItem?)> swaps = [];
        // Attached only after both ultimates are owned, so the list holds nothing but the changes
        // made by the taps.
        Game.Signal<EquippedItemWithPrevious>().AddListener((previous, next) => swaps.Add((previous, next)));

        Tap("ItemsTab", "Ultimate1001", "Equip");
        Driver.Expect("ItemSelectToggle/Equipped").Get<Clickable>()!.Click();

        // The laser is already in place, so equipping the blaster gives the pair laser and
        // blaster. The second click adds blaster and nothing only where taking off is allowed.
        Assert.Equal(isBlocked ? [(laser.Item, blaster.Item)] : [(laser.Item, blaster.Item), (blaster.Item, null)], swaps);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void However_fast_the_taps_a_sheet_has_its_bar_and_a_menu_its_navigation(int seed)
    {
        // Places on the screen: two items, the area above an open sheet, and three along the bar at the bottom.
        Vector2[] spots = [new(160, 700), new(660, 700), new(540, 175), new(90, 1840), new(330, 1840), new(560, 1840)];
        Begin();
        // A fixed seed repeats the same taps and pauses, so a failure can be reproduced.
        var dice = new RandomStream(seed);
        int sheets = 0;
        Tap("ItemsTab");

        for (int tap = 0; tap < 300; tap++)
        {
            Driver.TapAt(spots[dice.Range(0, spots.Length)]);
            // Zero to five steps, often too few for a sheet to finish arriving or leaving, which
            // is the situation to be tested.
            Driver.Step(dice.Range(0, 6));
            // Checked after every tap: the items bar goes with a sheet and the navigation bar with
            // the bare list, never both and never neither.
            Assert.Equal(Sheet is not null, Ui.IsVisible<ItemsBarPanel>());
            Assert.Equal(Sheet is null, Ui.IsVisible<NavBarPanel>());
            sheets += Sheet is null ? 0 : 1;
            if (Ui.IsAnyPopupOpened)
                ClosePopups();
            // A tap on the bar at the bottom can lead out of the store, and the Sheet of the next
            // round needs it.
            if (!Ui.IsVisible<StorePanel>())
                Tap("ItemsTab");
        }

        // Guards the test itself. If nearly all of the 300 taps met the same state, the checks in
        // the loop would have proved little.
        Assert.InRange(sheets, 30, 270);
    }

    [Fact]
    public void A_swipe_closes_the_sheet_but_not_while_it_arrives()
    {
        Begin();
        Tap("ItemsTab", "Weapon0");
        // Few enough steps that the sheet is still on its way in, when a swipe must not count.
        Driver.Step(8);
        Driver.Drag(new(700, 900), new(700, 1300), seconds: 0.05f);
        Assert.NotNull(Sheet);

        Driver.Wait(0.3f);
        Driver.Drag(new(700, 900), new(700, 1300));
        Assert.Null(Sheet);
        // Sheet becomes null as soon as the closing starts, while the object may take a little
        // longer to disappear.
        Driver.Gone("ItemTierUpgradeSectionNew");
    }

    [Fact]
    public void An_item_that_can_be_unlocked_is_presented_once_and_leads_to_its_sheet()
    {
        Begin(level: 2);
        Game.Give(12, ShardWeaponSaw);
        // Popups are let through only now, with the shards already in the wallet. Going to the
        // shop and back to the battle tab then gives the popup its occasion.
        HoldsPopups = false;
        Tap("ShopTab", "BattleTab");

        Driver.Expect("12/10");
        Tap("GoToStore");
        Driver.Expect("ItemTierUpgradeSectionNew/Unlock");
        Assert.Equal(["click_inventory"], Reported("shard_popup_shown", "action"));

        // What has been presented must be remembered in the save, not just in the running game.
        Game.Restart();
        Driver.Wait(2);
        Assert.False(Ui.IsVisible<ItemUnlockedPopupNew>());
    }

    [Fact]
    public void Opening_the_tab_stands_in_for_the_popup()
    {
        Begin(level: 2);
        Game.Give(10, ShardWeaponSaw);
        var teasing = Game.Get<ItemsTeasingManager>();
        // Shows that the popup was due, otherwise the refusal after opening the tab would mean
        // nothing.
        Assert.True(teasing.CanOpenPopupForItem(Entry("Weapon3")));

        Tap("ItemsTab");

        Assert.False(teasing.CanOpenPopupForItem(Entry("Weapon3")));
        Assert.False(teasing.IsTeasingShown(ItemType.Weapon, (int)WeaponType.Shotgun));
    }

    [Theory]
    [InlineData("Weapon3", 3, "cannon/saw-3")]
    [InlineData("Ultimate1000", 5, "cannon/laser-5")]
    public void A_cloud_merge_redraws_the_open_sheet_in_the_new_tiers_look_and_passes_a_store_that_has_gone(
        string name,
        int tier,
        string look
    )
    {
        Begin();
        Own(name);
        Tap("ItemsTab", name);

        // Changes the data under the open sheet. Only the merge tells the sheet to draw itself
        // again.
        Own(name, tier);
        Merge();
        Assert.Equal(look, Sheet!.Object.All<RarityFrame>().Single().Icon.Sprite);
        Assert.Equal(tier, Sheet.Object.All<ItemUpgradeUIItem>().Count(row => row.IsUpgraded));

        // The second merge finds no store to redraw. It must neither fail nor bring back the items
        // bar.
        Ui.Close<StorePanel>();
        Merge();
        Assert.True(Ui.IsVisible<NavBarPanel>());
        Assert.False(Ui.IsVisible<ItemsBarPanel>());
    }

    [Fact]
    public void The_list_keeps_its_place_under_a_sheet_and_while_the_shop_is_shown()
    {
        Begin();
        Tap("ItemsTab");
        Driver.Drag(new(540, 1500), new(540, 900), seconds: 1);
        // Lets the list come to rest, so that the place noted next is final.
        Driver.Wait(2);
        var place = Driver.Expect("Ultimate1000").Box.WorldCenter;

        SheetOf("Ultimate1000");
        Tap("ShopTab", "ItemsTab");

        // Proves that the list had been scrolled at all. At offset 0 the comparison of places
        // would hold even if the list forgot its position.
        Assert.NotEqual(0, Store.GetItemsTab().Object.All<ScrollView>().Single().Offset);
        Assert.Equal(place, Driver.Expect("Ultimate1000").Box.WorldCenter);
    }

    /// <summary>
    /// Reloads the data and waits until the merge is reported. The handler is attached before
    /// LoadAll so that an early report is not missed, and the short wait at the end gives the
    /// screens time to redraw.
    /// </summary>
    void Merge()
    {
        bool isMerged = false;
        Game.Get<DataServerManager>().OnMergeCompleted += () => isMerged = true;
        Game.Get<DataServerManager>().dataManager.LoadAll();
        Driver.Until(() => isMerged, seconds: 5);
        Driver.Wait(0.3f);
    }

    /// <summary>
    /// Returns the sheet that a tap on the item opens, after closing it again. The items tab must
    /// be showing its list. The reference is kept before the closing tap, since Sheet is null
    /// afterwards, and the name of the type serves as the name of the object that holds the cross.
    /// </summary>
    ItemSubTabSectionBase? SheetOf(string item)
    {
        Tap(item);
        var opened = Sheet;
        Tap($"{opened!.GetType().Name}/Close");
        return opened;
    }
}
