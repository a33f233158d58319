/*
 * Plays out the end of a level: the tests complete a level, tap and wait through the driver, and
 * then check the texts on screen, the game state, the balances and the adverts shown. Config
 * changes come first, before the game is started or a level is played. Win is the usual way in. It
 * returns once the level-complete controller is visible, so later waits and taps count from the
 * beginning of the show. Win completes level 3, which makes 4 the next one.
 */
using Tumbrix.Game.Tests.Wallet;
using Tumbrix.Gameplay.Fx;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.Advertising;
using Tumbrix.Meta.Upgrades;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.LevelFlow.Loot;
using Tumbrix.Ui.LevelFlow.Start;
using Tumbrix.Ui.LevelFlow.Tutorials;
using Tumbrix.Ui.LevelFlow.Victory;
using Tumbrix.Ui.Settings;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Queueing;
using Tumbrix.Ui.Shared.SideButtons;

namespace Tumbrix.Game.Tests.LevelEnd;

public sealed class VictoryTests : LevelEndTest
{
    [Fact]
    public void After_an_interstitial_the_next_level_waits_for_a_swipe()
    {
        Game.With<AdsConfig>(config => config.EnableFSGracePeriod = false);
        Win(coins: 40);

        TapTwice("StartButton");
        Driver.Wait(3);
        // The list must hold exactly one entry, so a double tap may not bring a second advert.
        Assert.Equal([AdKind.Interstitial], advertiser.Shown);
        Assert.Equal(GameState.Waiting, Game.State);

        Driver.Tap("FtueTutorialPanel");
        Game.Until(GameState.Playing, seconds: 4);
        Assert.Equal(4, Levels.Model!.LevelNo);
    }

    [Fact]
    public void Who_looks_at_the_shop_instead_of_an_advert_is_not_sent_into_the_next_level()
    {
        Game.With<AdsConfig>(config =>
        {
            config.EnableFSGracePeriod = false;
            config.ShowAdsExplainingPopup = config.ShowAdsExplainingPopupBeforeInter = true;
        });
        Win(coins: 40);
        Driver.Until("StartButton", seconds: 10);
        Driver.Tap("StartButton");
        Driver.Tap("ADS_EXPLAINING_SHOP");
        Driver.Wait(2);
        Assert.Equal("StorePanel", Seen("StorePanel"));
        // The tap on the start button was spent on the popup and the shop, so the finished level
        // is still the current state. The advert comes with the next tap on the button.
        Assert.Equal(GameState.LevelComplete, Game.State);

        Driver.Tap("BattleTab");
        Driver.Tap("StartButton");
        Driver.Wait(1);
        Assert.Equal([AdKind.Interstitial], advertiser.Shown);
    }

    [Fact]
    public void Coins_that_come_in_after_a_hurried_menu_still_bring_the_pointer_at_the_upgrade()
    {
        Game.With<ItemUpgradeConfig>(config =>
        {
            // Equal bounds open the tutorial for level 4 alone, the level that follows the win.
            config.TutorialMinLevel = 4;
            config.TutorialMaxLevel = 4;
        });
        Win(coins: 0);
        // This tap cuts the show short. The menu is then there before the player can afford an
        // upgrade, so the pointer has to react to the coins that come later.
        Driver.TapAt(new(540, 1000));
        Driver.Expect("UpgradeButton");
        var ui = Game.Get<IUiManager>();
        Assert.False(ui.IsVisible<CircleTutorialPanel>());

        Game.Give(1000);
        Driver.Step(2);

        Assert.True(ui.IsVisible<CircleTutorialPanel>());
    }

    [Theory]
    [InlineData(1, true)]
    [InlineData(5, false)]
    public void The_banner_stays_in_the_menu_only_over_its_own_landscape(int level, bool stays)
    {
        // A landscape lasts for five levels.
        Play(level);
        // Level 2 shares the landscape of level 1, so the banner stays. Level 6 begins a new one
        // after level 5, so the banner has to go.
        Levels.CompleteLevel();

        Driver.Until("StartButton", seconds: 10);
        Driver.Wait(0.7f);

        Assert.Equal(stays, Driver.Sees($"Level {level} cleared"));
    }

    [Fact]
    public void Coins_leave_a_board_that_still_stands_where_the_next_level_has_another_landscape()
    {
        Play(5);
        Takings.AddCoins(40);
        bool isSent = false;
        // The listener is added before the level is completed, so that the first burst can't be
        // missed.
        Game.Get<BurstEffectManager>().Sent += (_, _) => isSent = true;
        Levels.CompleteLevel();

        Driver.Until(() => isSent, seconds: 10);
        Driver.Wait(0.1f);

        // Level 5 is followed by a new landscape. A tenth of a second after the coins set off, the
        // board under them must still be fully opaque.
        Assert.Equal(1, CanvasGroup.Over(Scene.All<LevelLootItem>().Single().Object).Alpha);
    }

    [Fact]
    public void Even_long_words_of_the_cheer_and_the_next_title_stand_between_the_side_buttons()
    {
        // Landscapes change after 5, 10 and so on up to 350, so 351 and 352 share one and the
        // cheer is still in the menu to be measured.
        Play(351);
        Localization.SetLanguage("RU");
        Levels.CompleteLevel();

        Driver.Until("StartButton", seconds: 10);
        Driver.Wait(0.5f);
        AssertStandsBetweenSideButtons("Уровень 351 пройден");

        Driver.Until("УРОВЕНЬ 352", seconds: 3);
        Driver.Wait(0.5f);
        AssertStandsBetweenSideButtons("УРОВЕНЬ 352");
    }

    [Fact]
    public void Left_alone_the_screen_counts_the_last_drops_and_gives_way_to_the_menu()
    {
        Win(coins: 40);
        Driver.Expect("Level 3 cleared");
        Assert.False(Driver.Sees("StartButton"));

        // These two coins go to the takings and not to the balance. The counter on the screen
        // therefore climbs from 40 to 42, while the balance checked below stays at 40.
        Takings.AddCoins(2);
        Driver.Until("42", seconds: 1);
        Driver.Until("StartButton", seconds: 1);
        Driver.Until("LEVEL 4", seconds: 2);

        Assert.False(Driver.Sees("VictoryBanner"));
        Assert.Equal((GameState.LevelComplete, 40), (Game.State, Game.Balance()));
        Game.GoOn();
        Assert.False(Game.Get<LevelCompletePanelController>().IsVisible());
    }

    [Fact]
    public void What_greets_the_player_in_the_menu_lets_the_coins_land_and_the_cheer_end_first()
    {
        Win(coins: 40);
        double flownAt = 0;
        double greetedAt = 0;
        // Each request overwrites the time, so the last one before the greeting counts. Zero means
        // that nothing has happened yet, which the wait below relies on.
        Game.Signal<HudForceUpdateRequest>().AddListener(_ => flownAt = Time.RealNow);
        Game.Get<PopupQueueManager>().RegisterPopup<SettingsPopup>("TRADE_EVENT", () => true, () => greetedAt = Time.RealNow);

        Driver.Until(() => greetedAt > 0, seconds: 5);

        // The coins take 0.8 s to land.
        Assert.InRange(greetedAt - flownAt, 0.8, 1.3);
        Assert.False(Driver.Sees("VictoryBanner"));
    }

    [Fact]
    public void Two_taps_in_a_hurry_start_the_next_level_and_nothing_of_the_show_follows_it_there()
    {
        Win(coins: 40);

        Driver.TapAt(new(540, 1000));
        Assert.True(Driver.Sees("StartButton"));
        TapTwice("StartButton");
        Game.Until(GameState.Playing, seconds: 4);
        // Gives leftovers of the show time to turn up in the new level before the check. Seen
        // joins the names that are visible, so an empty text means none of them.
        Driver.Wait(1.5f);

        Assert.Equal(4, Levels.Model!.LevelNo);
        Assert.Equal("", Seen("LevelCompletePanel", "LogoPanelNew", "StartButton"));
    }

    [Theory]
    [InlineData("ClaimButton", 100, 6)]
    [InlineData("SkipBonusButton", 40, 0)]
    public void The_bonus_on_the_loot_is_paid_once(string button, int coins, int stars)
    {
        // The 40 coins are in the balance and in the takings, but the 3 stars are in the takings
        // alone. Skipping therefore leaves 40 and 0, and claiming brings 100 and 6. A second
        // payment for the second tap would raise these numbers.
        Game.With<LevelLootConfig>(config => config.IsEnabled = true);
        Win(coins: 40);
        Takings.AddStars(3);
        Driver.Wait(0.5f);

        TapTwice(button);
        Driver.Until("StartButton", seconds: 1.2f);

        Assert.Equal((coins, stars), (Game.Balance(), Game.Balance(InventoryType.Star)));
    }

    [Fact]
    public void A_failed_video_leaves_the_loot_open_to_choice()
    {
        Game.With<LevelLootConfig>(config => config.IsEnabled = true);
        Win(coins: 40);
        Driver.Wait(0.5f);

        advertiser.IsWatched = false;
        Watch("ClaimButton");
        // The failed video paid nothing and the button still works, so the second try can bring
        // the balance to 100.
        Assert.Equal(40, Game.Balance());
        advertiser.IsWatched = true;
        Watch("ClaimButton");

        Assert.Equal(100, Game.Balance());
    }

    [Fact]
    public void Without_loot_there_is_only_the_way_on()
    {
        Game.With<LevelLootConfig>(config => config.IsEnabled = true);
        Win(coins: 0);
        Driver.Wait(0.5f);
        Assert.Equal("NoLootRoot ContinueButton", Seen("NoLootRoot", "ContinueButton", "SkipBonusButton", "ClaimButton"));

        Driver.Tap("ContinueButton");

        Game.GoOn();
    }

    [Theory]
    [InlineData(InventoryType.Coin, 14, 0)]
    [InlineData(InventoryType.Coin, 15, 40)]
    [InlineData(InventoryType.Star, 0, 40)]
    [InlineData(InventoryType.Diamond, 90, 0)]
    public void A_defeat_has_a_bonus_after_some_progress_or_with_stars(InventoryType type, float percent, long expected)
    {
        // Coins need a progress of 15 percent, as 14 gives nothing. Stars count from 0 percent,
        // and diamonds give nothing even at 90. A type without a bonus may be missing from the
        // result, and the default then reads as 0.
        var bonus = new LevelLootConfig().BonusOn(new() { [type] = 40 }, isWin: false, percent);

        Assert.Equal(expected, (long)bonus.GetValueOrDefault(type));
    }

    [Fact]
    public void A_battle_of_the_map_has_the_classic_screen_and_is_left_by_its_button()
    {
        Game.With<LevelLootConfig>(config => config.IsEnabled = true).Start();
        Levels.GenerateLevel(LevelType.MapEvent);
        List<string> calls = [];

        // Each callback writes down its name. The list at the end proves that the button called
        // the third one, once, and that the three seconds of waiting set off neither of the
        // others.
        Game.Get<LevelCompletePanelController>().Open(() => calls.Add("skip"), () => calls.Add("complete"), () => calls.Add("leave"));
        Game.Get<StartPanelController>().Close();
        Driver.Wait(3);
        Driver.Tap("LevelCompletePanel/BackgroundButton");

        Assert.Equal(["leave"], calls);
    }

    /// <summary>
    /// Adds the coins twice on purpose: Give fills the balance, and AddCoins fills the takings of
    /// the level that the end screen shows.
    /// </summary>
    void Win(int coins)
    {
        Play();
        Game.Give(coins);
        Takings.AddCoins(coins);
        Levels.CompleteLevel();
        Driver.Until(Game.Get<LevelCompletePanelController>().IsVisible, seconds: 2);
    }

    void AssertStandsBetweenSideButtons(string text)
    {
        var sides = Ui.GetScreen<SideButtonsHolderPanel>()!;
        var place = Driver.Expect(text).Box.ScreenRect;
        // Two range checks stand for one rule: the text lies between the right edge of the left
        // column and the left edge of the right column. The text's own other edge serves as the
        // second bound, so its left may not exceed its right.
        Assert.InRange(place.Left, sides.LeftColumn.Box.ScreenRect.Right, place.Right);
        Assert.InRange(place.Right, place.Left, sides.RightColumn.Box.ScreenRect.Left);
    }
}
