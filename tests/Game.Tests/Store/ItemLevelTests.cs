/*
 * Buys, wins and resets levels of a weapon by tapping through the store, then compares the upgrade
 * level and the coins. Tap takes the names of the controls in the order in which they are pressed.
 * The advertiser's switches decide whether adverts exist and whether a video counts as watched.
 */
using Tumbrix.Game.Tests.Wallet;
using Tumbrix.Meta.Items.Screens;
using Tumbrix.Meta.Store.Screens;
using Tumbrix.Meta.Upgrades;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;
using static Tumbrix.Meta.Wallet.InventoryType;

namespace Tumbrix.Game.Tests.Store;

public sealed class ItemLevelTests : StoreTest
{
    const UpgradeType Cannon = UpgradeType.WeaponDefaultPower;
    const string Upgrade = "ItemLevelUpgradeButton";

    // The cap is 549, and the test first buys a single level.
    [Theory]
    [InlineData(448, true, true)]
    [InlineData(449, true, false)]
    [InlineData(538, true, false)]
    [InlineData(539, false, false)]
    public void Ten_and_a_hundred_levels_are_offered_only_below_the_cap(int power, bool offersTen, bool offersHundred)
    {
        Begin();
        Own("Weapon0", tier: 1, power);
        Game.Give(1e12);

        // The last tap buys one level, so 448 becomes 449, and 100 more just reach 549. From 449
        // they would end at 550, so the offer is missing. For ten levels the same border lies
        // between 538 and 539.
        Tap("ItemsTab", "Weapon0", Upgrade);

        Assert.Equal(offersTen, Driver.Sees("Upgrade10"));
        Assert.Equal(offersHundred, Driver.Sees("Upgrade100"));
    }

    [Fact]
    public void Coins_that_go_under_the_open_offer_of_ten_levels_buy_nothing()
    {
        Begin();
        // Pays for eleven levels: one for the first tap and ten for the offer. The coin taken away
        // below leaves the offer open but one coin short.
        Game.Give((double)Upgrades.GetNextUpgradePrice(Cannon, 11));
        Tap("ItemsTab", "Weapon0", Upgrade);

        Game.Give(-1);
        long coins = Game.Balance();
        Tap("Upgrade10");

        Assert.Equal(1, Upgrades.GetUpgradeLevel(Cannon));
        Assert.Equal(coins, Game.Balance());
        Assert.False(Driver.Sees("Upgrade10"));
    }

    [Fact]
    public void A_double_tap_on_a_hundred_levels_buys_a_hundred()
    {
        Begin();
        Game.Give(1e12);
        Tap("ItemsTab", "Weapon0", Upgrade, "Upgrade100");
        Driver.Wait(0.1f);
        // Repeats the tap on the same spot. Input.Position counts its height from the other edge
        // of the screen than TapAt does, so it is turned over: 400 on a screen 1900 high becomes
        // 1500.
        Driver.TapAt(Input.Position with { Y = Screen.Height - Input.Position.Y });

        // One level from the first button and a hundred from the offer; the repeated tap adds
        // nothing.
        Assert.Equal(101, Upgrades.GetUpgradeLevel(Cannon));
    }

    [Fact]
    public void A_free_level_survives_a_failed_video_and_a_sheet_that_has_gone()
    {
        Begin();
        Own("Weapon0", tier: 1, power: 5);
        Upgrades.CheckFreeUpgrades();
        advertiser.IsWatched = false;
        Tap("ItemsTab", "Weapon0", "LevelUpgradeTab", Upgrade);
        Driver.Wait(0.2f);
        Assert.Equal(5, Upgrades.GetUpgradeLevel(Cannon));

        advertiser.IsWatched = true;
        Tap(Upgrade);
        // Closes the panel straight after the tap, before the video's reward has been waited for.
        // The level must arrive all the same.
        Ui.Close<StorePanel>();
        Driver.Wait(0.2f);

        Assert.Equal(6, Upgrades.GetUpgradeLevel(Cannon));
        Assert.Contains("FreeUpgrade", Reported("rewarded_button_shown", "placement"));
    }

    [Fact]
    public void A_reset_needs_its_level_and_pays_what_it_promised_once()
    {
        const string Reset = "ItemResetUpgradesButtonNew";
        Begin();
        Own("Weapon0", tier: 1, power: 28);
        Tap("ItemsTab", "Weapon0", Reset);
        Driver.Expect("Needs power 30");

        // A stored level of 29 meets the demand for power 30, while 28 did not.
        Upgrades.SetUpgrade(Cannon, 29, silent: false);
        Tap(Reset);
        string promised = Driver.Expect("Refund").Get<Label>()!.Text;
        var confirm = Driver.Expect("Confirm").Get<Button>()!;
        confirm.Tap();
        // Pressed again with no frame in between. A second refund would make the balance differ
        // from the promised text, which is compared with all the coins owned.
        confirm.Tap();

        Assert.Equal(promised, "+" + Game.Get<InventoryManager>().Get(Coin).ToLine());
        Assert.Equal(0, Upgrades.GetUpgradeLevel(Cannon));
        Driver.Gone("ItemLevelUpgradeResetPopup");
    }

    [Fact]
    public void The_bubble_sells_a_level_and_leads_to_coins_when_they_are_short()
    {
        advertiser.HasAdverts = false;
        Begin();
        // Exactly the price of one level, so the first tap buys it and the second finds too few
        // coins. With no adverts to offer, that leads to the shop.
        Game.Give((double)Upgrades.GetUpgradeCost(Cannon));
        Ui.Open<ItemUpgradeNestedPopup>(new ItemUpgradeNestedPopupProperties(default, default, null) { UpgradeType = Cannon }).Forget();

        Tap(Upgrade, Upgrade);

        Assert.Equal(1, Upgrades.GetUpgradeLevel(Cannon));
        Driver.Expect("ShopInGamePopup");
    }
}
