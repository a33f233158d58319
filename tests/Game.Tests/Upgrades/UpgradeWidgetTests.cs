/*
 * Drives the upgrade button of the menu with simulated taps and checks what it offers, what a tap
 * buys and which item it suggests next. Each test first calls Open, which prepares a player and
 * restarts into the menu, then sets levels and wallet through the managers and taps by name or,
 * with TapInPlace, at a fixed spot. Timing matters: TapInPlace imitates a fast finger with short
 * pauses, while the explicit waits let the finger rest, which changes what the next tap may do.
 */
using Tumbrix.Desktop.Local;
using Tumbrix.Game.Tests.Wallet;
using Tumbrix.Gameplay.Abilities;
using Tumbrix.Gameplay.Drones;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Modes.Bridge;
using Tumbrix.Gameplay.Weapons;
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Upgrades;
using Tumbrix.Meta.Upgrades.Screens;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.LevelFlow.Tutorials;
using Tumbrix.Ui.Shared;
using static Tumbrix.Meta.Upgrades.Screens.LevelUpgradeButtonState;

namespace Tumbrix.Game.Tests.Upgrades;

public sealed class UpgradeWidgetTests : IDisposable
{
    const UpgradeType Weapon = UpgradeType.WeaponDefaultPower;
    const string Button = "UpgradeButton";

    /// <summary>
    /// Set by Open. Until a test has called it, the properties below and Dispose have no game to
    /// work on.
    /// </summary>
    TestGame game = null!;

    UpgradeManager Upgrades => game.Get<UpgradeManager>();
    ItemsManager Items => game.Get<ItemsManager>();
    ItemUpgradeTypePanel Widget => game.Get<UpgradePanelController>().GetPanel()!.ItemUpgrade;

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Coins come first, even with a ticket in hand. Level 0 gets no free offer although adverts
    /// are on, and at level 549 a full wallet changes nothing.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 0, true, Inactive)]
    [InlineData(3, 1000, 1, true, Coins)]
    [InlineData(3, 0, 0, false, Inactive)]
    [InlineData(3, 0, 0, true, RvWithCoins)]
    [InlineData(3, 0, 1, false, VuvarurWithCoins)]
    [InlineData(549, 1e9, 1, true, Maxed)]
    public void The_button_shows_how_the_level_can_be_paid(
        int power,
        double coins,
        int tickets,
        bool hasAdverts,
        LevelUpgradeButtonState state
    )
    {
        Open(hasAdverts);
        Upgrades.SetUpgrade(Weapon, power, silent: true);
        game.Give(coins);
        game.Give(tickets, InventoryType.Vuvarur);

        Assert.Equal(state, Widget.CurrentState);
    }

    [Fact]
    public void Taps_buy_what_the_coins_suffice_for_and_no_more()
    {
        Open(hasAdverts: false);
        game.Give((double)Upgrades.GetNextUpgradePrice(Weapon, 2) + 1);

        // Two taps use up the price of two levels. The third finds 1 coin, no ticket and no
        // adverts. The label shows the stored level plus one, so level 2 reads POWER 3.
        for (var taps = 0; taps < 3; taps++)
            game.Driver.Tap(Button);

        Assert.Equal((2, 1), (Upgrades.GetUpgradeLevel(Weapon), game.Balance()));
        game.Driver.Expect("POWER 3");
    }

    [Fact]
    public void A_finger_that_has_spent_the_coins_starts_no_advert_until_it_has_rested()
    {
        Open();
        Upgrades.SetUpgrade(Weapon, 3, silent: true);
        game.Give((double)Upgrades.GetUpgradeCost(Weapon));
        game.Driver.Expect(Button);

        // One tap spends the coins. The other nine land on a button that by then offers an advert,
        // and must not open it.
        TapInPlace(10);
        Assert.Equal((4, RvWithCoins), (Upgrades.GetUpgradeLevel(Weapon), Widget.CurrentState));
        Assert.False(game.Driver.Sees("Our sponsor"));
        Assert.False(game.Driver.Sees("FREE"));

        game.Driver.Wait(1.5f);
        // After the rest, one tap only brings up FREE. The advert needs another one, here about
        // 0.55 seconds later (0.15 inside TapInPlace plus 0.4).
        TapInPlace(1);
        Assert.True(game.Driver.Sees("FREE"));
        Assert.False(game.Driver.Sees("Our sponsor"));

        game.Driver.Wait(0.4f);
        TapInPlace(1);
        game.Driver.Expect("Our sponsor");
    }

    [Fact]
    public void Coins_that_went_unannounced_buy_nothing()
    {
        Open();
        game.Give(100);
        // Writes the record directly instead of going through Give, so the button may still show
        // the old offer. The purchase has to check the real balance at the tap.
        game.Record<InventorySuperData>().Set(InventoryType.Coin, default);

        game.Driver.Tap(Button);

        Assert.Equal((0, Inactive), (Upgrades.GetUpgradeLevel(Weapon), Widget.CurrentState));
    }

    [Fact]
    public void A_ticket_buys_one_level()
    {
        Open(hasAdverts: false);
        Upgrades.SetUpgrade(Weapon, 3, silent: true);
        game.Give(1, InventoryType.Vuvarur);

        game.Driver.Tap(Button);
        game.Driver.Expect("POWER 5");

        Assert.Equal((0, Inactive), (game.Balance(InventoryType.Vuvarur), Widget.CurrentState));
    }

    [Fact]
    public void A_double_click_spends_one_ticket_and_a_third_click_the_next()
    {
        Open(hasAdverts: false);
        Upgrades.SetUpgrade(Weapon, 3, silent: true);
        game.Give(3, InventoryType.Vuvarur);
        game.Driver.Expect(Button);

        // Two taps 0.15 seconds apart count as one purchase. The next, about 0.3 seconds after the
        // first, buys again.
        TapInPlace(2);
        Assert.Equal((4, 2), (Upgrades.GetUpgradeLevel(Weapon), game.Balance(InventoryType.Vuvarur)));

        TapInPlace(1);
        Assert.Equal((5, 1), (Upgrades.GetUpgradeLevel(Weapon), game.Balance(InventoryType.Vuvarur)));
    }

    [Fact]
    public void An_advert_that_is_broken_off_gives_nothing_and_leaves_the_button_working()
    {
        Open();
        Upgrades.SetUpgrade(Weapon, 3, silent: true);
        game.Give(0);

        game.Driver.Tap(Button);
        game.Driver.Tap("SponsorCard/Close");
        game.Driver.Wait(1);
        Assert.Equal((3, RvWithCoins), (Upgrades.GetUpgradeLevel(Weapon), Widget.CurrentState));

        // A second advert has to start, which shows that the broken off one did not leave the
        // button blocked.
        game.Driver.Tap(Button);
        game.Driver.Until(() => TamsekKelto.Ads.IsShowing, seconds: 2);
    }

    [Fact]
    public void The_suggestion_moves_on_once_its_item_is_a_step_ahead_and_takes_no_tap_meanwhile()
    {
        Open();
        game.Give(10_000);
        var weapon = Widget.Item;
        var turret = Items.AddItemToInventory(ItemType.Ability, (int)AbilityType.Turret, null);
        for (var taps = 0; taps < 3; taps++)
            game.Driver.Tap(Button);
        Assert.Same(weapon, Widget.Item);

        // A tap elsewhere moves the pointer off the button.
        game.Driver.TapAt(new(540, 700));
        Upgrades.Upgrade(Weapon);
        Widget.GetUpgradeButtonTransform.Object.Get<Button>()!.Tap();
        game.Driver.Expect("POWER 1");

        Assert.Same(turret, Widget.Item);
        // Three taps, the direct Upgrade and the last button tap make 5 levels. So that last tap
        // still went to the weapon, and the turret took over without being bought.
        Assert.Equal((5, 0), (Upgrades.GetUpgradeLevel(Weapon), Upgrades.GetUpgradeLevel(UpgradeType.AbilityTurretPower)));
    }

    /// <summary>
    /// Eight taps take the weapon from 4 to 12 while coins last. With the price of exactly four
    /// levels it stops at 8, and the four taps left over must not reach the turret.
    /// </summary>
    [Theory]
    [InlineData(10_000, 12)]
    [InlineData(0, 8)]
    public void Under_a_tapping_finger_the_button_goes_on_with_its_item_and_only_then_suggests_another(int spareCoins, int power)
    {
        Open(hasAdverts: false);
        Upgrades.SetUpgrade(Weapon, 4, silent: true);
        game.Give((double)Upgrades.GetNextUpgradePrice(Weapon, 4) + spareCoins);
        var turret = Items.AddItemToInventory(ItemType.Ability, (int)AbilityType.Turret, null);
        game.Driver.Expect(Button);

        TapInPlace(8);
        Assert.Equal((power, 0), (Upgrades.GetUpgradeLevel(Weapon), Upgrades.GetUpgradeLevel(UpgradeType.AbilityTurretPower)));
        Assert.IsAssignableFrom<WeaponItem>(Widget.Item);

        game.Driver.Wait(2);
        game.Driver.Expect("POWER 1");
        Assert.Same(turret, Widget.Item);
    }

    [Fact]
    public void A_drone_without_power_and_a_bridge_that_is_off_are_never_suggested()
    {
        Open();
        // With the weapon this far ahead, a lagging item that may be suggested would replace it.
        // That it stays shows that both items equipped below are passed over.
        Upgrades.SetUpgrade(Weapon, 20, silent: true);
        Items.EquipItem(Items.AddDroneItem(StunnerDroneItem.Id));
        Items.EquipItem(Items.AddDefenceItem(BridgeDefenceItem.Id));

        Widget.Refresh(forceRefresh: true);

        Assert.IsAssignableFrom<WeaponItem>(Widget.Item);
    }

    [Fact]
    public void Before_a_special_level_an_affordable_item_on_the_shelf_beats_an_excluded_and_a_dear_one()
    {
        Open();
        var levels = game.Get<LevelManager>();
        // Searches for a level with a special type, so the test does not depend on a fixed level
        // number; First throws if there is none up to 200. LevelNumber is read only after this, so
        // the exclusion is filed under the type of the level set here.
        game.Record<LevelData>().Level = Enumerable.Range(1, 200).First(level => levels.GetLevelType(level) != 0);
        game.Get<RemoteConfigsManager>().ItemUpgradeConfig.ExcludedItemsForLevelTypes = new()
        {
            [levels.GetLevelType(levels.LevelNumber)] = new() { ExcludedAbilityTypes = [AbilityType.Turret] },
        };
        Upgrades.SetUpgrade(Weapon, 20, silent: true);
        Items.EquipItem(Items.AddAbilityItem(AbilityType.Turret));
        var shotgun = Items.AddWeaponItem((int)WeaponType.Shotgun);
        Widget.Refresh(forceRefresh: true);
        // Without coins the shotgun is too dear, and the turret is excluded, so the weapon stays.
        // The coins given next cover the shotgun's price, and the suggestion must change without
        // another Refresh.
        Assert.Same(Items.GetEquippedItem<WeaponItem>(), Widget.Item);

        game.Give((double)Upgrades.GetUpgradeCost(UpgradeType.WeaponShotgunPower));

        Assert.Same(shotgun, Widget.Item);
    }

    [Fact]
    public void The_first_upgrade_is_pointed_at_until_it_is_bought()
    {
        Open(coins: 50);
        var ui = game.Get<IUiManager>();
        Assert.True(ui.IsVisible<CircleTutorialPanel>());

        game.Driver.Tap(Button);

        Assert.False(ui.IsVisible<CircleTutorialPanel>());
    }

    /// <summary>Taps the same place several times, whether or not the button has changed meanwhile.</summary>
    void TapInPlace(int taps)
    {
        // Worked out once, before the first tap, so the taps do not follow the button if it moves.
        // The y is flipped because ToScreen and TapAt measure height from opposite edges.
        var place = Camera.Main!.ToScreen(Widget.ButtonPosition);
        place.Y = Screen.Height - place.Y;
        for (int tap = 0; tap < taps; tap++)
        {
            game.Driver.TapAt(place);
            game.Driver.Wait(0.15f);
        }
    }

    /// <summary>Opens the menu for a player who has won the first level.</summary>
    void Open(bool hasAdverts = true, int coins = 0)
    {
        game = new TestGame { Settings = new LocalSettings { RewardedVideos = hasAdverts } }.Start();
        // Level, finished game and coins are all set before the restart, so that the menu starts
        // up with them. A changed record has to be saved first, or the restart could read the old
        // level.
        game.Record<LevelData>().Level = 2;
        game.Get<PlayerDataManager>().Save<LevelData>();
        game.Get<StatManager>().CountFinishedGame();
        game.Give(coins);
        game.Restart().Driver.Expect(Button);
    }
}
