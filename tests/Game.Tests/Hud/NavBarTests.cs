/*
 * Checks the bar of tabs at the bottom of the menu: switching tabs, the state of the map tab, the
 * hints that point at a tab, and the shop's badges. The constructor starts a game at a high level
 * and then records each tab change. Tests tap by name or call the bar, and compare the bar, the
 * menu's state and the recorded changes. The hint tests depend on exact waits, the badge tests on
 * a clock that can skip a day.
 */
using Tumbrix.Meta.MapEvent;
using Tumbrix.Meta.Store;
using Tumbrix.Meta.Store.Screens;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.LevelFlow.Hud;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Navigation;
using static Tumbrix.Ui.Shared.Navigation.NavBarMapItem;

namespace Tumbrix.Game.Tests.Hud;

public sealed class NavBarTests : HudTest
{
    readonly List<(NavBarTabType From, NavBarTabType To)> changes = [];

    public NavBarTests()
    {
        // The start comes first, because it restarts the game and its own tab changes must not
        // land in the list.
        StartAtLevel(60);
        Game.Signal<OnNavBarTabChanged>().AddListener((from, to) => changes.Add((from, to)));
    }

    NavBarPanel Bar => Ui.GetScreen<NavBarPanel>()!;
    UIState? Tab => Game.Get<GameUIStates>().Menu.CurrentState;

    [Fact]
    public void Locked_tabs_and_the_selected_one_change_nothing()
    {
        Bar.Object.Below<NavBarShopItem>()!.SetState(isUnlocked: false);
        Bar.Object.Below<NavBarItemsItem>()!.SetState(isUnlocked: false);

        // Taps each tab by its name, such as ShopTab. This includes the battle tab, which is
        // already selected and must not report a change either.
        foreach (var tab in Enum.GetValues<NavBarTabType>())
            Driver.Tap($"{tab}Tab");

        Assert.Empty(changes);
        Assert.IsType<BattleUIState>(Tab);
        Assert.False(Ui.IsVisible<StorePanel>());
    }

    [Fact]
    public void An_open_tab_moves_the_menu_the_cursor_and_the_store_and_the_battle_tab_moves_them_back()
    {
        var shop = Bar.Object.Below<NavBarShopItem>()!;

        Driver.Tap("ShopTab");
        // Gives the cursor time to glide to the shop, as its position is compared below.
        Driver.Wait(0.3f);
        Assert.IsType<ShopUIState>(Tab);
        Assert.True(Ui.IsVisible<StorePanel>());
        Assert.False(Hud.GetActivePanels().HasFlag(InventoryHudType.Settings));
        Assert.Equal(shop.Box.WorldCenter.X, Bar.Object.Below<NavBarCursor>()!.Transform.Position.X, 0.01f);

        Driver.Tap("BattleTab");
        Assert.False(Ui.IsVisible<StorePanel>());
        // Each pair runs from the old tab to the new one, and there is exactly one pair for each
        // tap.
        Assert.Equal([(NavBarTabType.Battle, NavBarTabType.Shop), (NavBarTabType.Shop, NavBarTabType.Battle)], changes);
    }

    [Fact]
    public void A_tab_selected_in_the_middle_of_a_change_wins()
    {
        // Calls SetTab again from inside the signal of the first call. When control returns to the
        // outer call, it must not go on and put the shop's state over the newer choice.
        Game.Signal<OnNavBarTabChanged>().AddListener((_, _) => Bar.SetTab(NavBarTabType.Battle));

        Bar.SetTab(NavBarTabType.Shop);

        Assert.Equal(NavBarTabType.Battle, Bar.SelectedTab);
        Assert.IsType<BattleUIState>(Tab);
    }

    [Theory]
    [InlineData(false, true, EventState.CanJoin, State.LockedByLevel)]
    [InlineData(true, true, EventState.Inactive, State.Unavailable)]
    [InlineData(true, false, EventState.Inactive, State.LockedByConfig)]
    [InlineData(true, false, EventState.PlayerInEvent, State.NoConnection)]
    [InlineData(true, true, EventState.Teasing, State.Teasing)]
    [InlineData(true, true, EventState.MatchMaking, State.Active)]
    [InlineData(true, true, EventState.Finished, State.Finished)]
    public void The_map_tab_follows_its_event(bool isEnoughLevel, bool isConnected, EventState eventState, State expected) =>
        Assert.Equal(expected, StateOf(isEnoughLevel, isConnected, eventState));

    [Fact]
    public void A_hint_waits_shows_and_goes_by_itself()
    {
        Bar.ShowHintWithAutohide(NavBarTabType.Map, "Look here", flip: false, showDelay: 1, hideDelay: 5);

        // The checks fall at 0.9, 5.9, 6.4 and 6.6 s. The hint appears after 1 s and starts to
        // leave after 5 more. It counts as active while it waits and for a moment after its text
        // is gone.
        foreach (
            var (seconds, isSeen, isActive) in new[] { (0.9f, false, true), (5, true, true), (0.5f, false, true), (0.2f, false, false) }
        )
        {
            Driver.Wait(seconds);
            Assert.Equal((isSeen, isActive), (Driver.Sees("Look here"), Bar.HasActiveHint));
        }
    }

    [Fact]
    public void A_clickable_hint_answers_once_and_leaves_nothing_to_the_next()
    {
        int clicks = 0;
        var hint = Bar.ShowHintClickable(NavBarTabType.Shop, "First", flip: true, showDelay: 0, () => clicks++)!;
        Driver.Tap("First");
        // The second tap on the same hint must not count, so clicks stays at 1.
        Driver.Tap("First");
        Driver.TapAt(new(540, 700));
        Assert.True(Bar.HasActiveHint);
        hint.Hide();
        // Hiding twice must do no harm, neither to this hint nor to the one that follows in its
        // place.
        hint.Hide();

        Bar.ShowHintClickable(NavBarTabType.Shop, "Second", flip: true, showDelay: 0, () => clicks++);
        Driver.Expect("Second");
        Driver.Wait(0.5f);
        // By now the hint has been visible long enough for a tap elsewhere to close it. Such a tap
        // does not run its callback, so clicks is still 1 at the end.
        Driver.TapAt(new(540, 700));

        Assert.Equal((1, false), (clicks, Bar.HasActiveHint));
    }

    [Fact]
    public void A_clickable_hint_survives_clicks_until_the_player_could_see_it()
    {
        bool isCovered = true;
        var hint = Bar.ShowHintClickable(NavBarTabType.Shop, "Look here", flip: true, showDelay: 1, onClick: null)!;
        Driver.TapAt(new(540, 700));
        Assert.True(Bar.HasActiveHint);

        // The hint has only just appeared here, so the tap that follows comes too early to close
        // it.
        Driver.Until("Look here");
        Driver.TapAt(new(540, 700));
        Assert.True(Bar.HasActiveHint);

        // The condition reads isCovered each time it is asked. The half second spent covered must
        // not count towards the time the player has had to look.
        hint.SetHideOnClickCondition(() => !isCovered);
        Driver.Wait(0.5f);
        isCovered = false;
        Driver.Wait(0.2f);
        Driver.TapAt(new(540, 700));
        Assert.True(Bar.HasActiveHint);

        // Together with the 0.2 s above the hint has now been uncovered for 0.5 s, which is
        // enough. After 0.2 s alone it still ignored the tap.
        Driver.Wait(0.3f);
        Driver.TapAt(new(540, 700));
        Assert.False(Bar.HasActiveHint);
    }

    [Theory]
    [InlineData(NavBarTabType.Map, true)]
    [InlineData(NavBarTabType.Map, false)]
    [InlineData(NavBarTabType.Shop, false)]
    public void A_long_hint_reaches_as_far_as_the_screen_and_still_points_at_its_tab(NavBarTabType tab, bool flip)
    {
        var hint = Bar.ShowHintClickable(tab, "A hint of so many words that it would leave the screen", flip, showDelay: 0, onClick: null)!;
        Driver.Wait(1);

        // The hint has to be moved or narrowed to keep both its edges on the screen, while its
        // tail stays under or over the tab's centre.
        Assert.InRange(hint.Box.ScreenRect.Left, 0, Screen.Width);
        Assert.InRange(hint.Box.ScreenRect.Right, 0, Screen.Width);
        Assert.Equal(Bar.GetBarTypeTransform(tab)!.Position.X, hint.Object.Below<Bubble>()!.Tail.Transform.Position.X, 0.01f);
    }

    [Fact]
    public void Free_shards_take_the_place_of_the_shops_badge_also_on_a_new_day_before_the_shop_is_opened()
    {
        var badges = Game.Get<TabBadges>();
        Game.Get<InventoryManager>().Set(InventoryType.Vuvarur, 1);
        Game.Get<DailyShardOffers>().RefreshDailyOffers();
        // The two badges exclude each other: while free shards wait, the shop's general badge is
        // held back even if it has a reason to show.
        Assert.Equal((true, false), (badges.HasFreeShards, badges.HasShopBadge));

        Game.Record<StoreShardsData>().FreeAvailableCount = 0;
        Assert.Equal((false, true), (badges.HasFreeShards, badges.HasShopBadge));

        // Nobody refreshes the offers after the night, so asking for the badge must itself notice
        // the new day.
        Clock.Sleep(TimeSpan.FromDays(1));
        Assert.Equal((true, false), (badges.HasFreeShards, badges.HasShopBadge));
    }

    [Fact]
    public void The_badge_for_free_shards_comes_at_midnight_while_the_menu_stays_open()
    {
        Game.Get<DailyShardOffers>().RefreshDailyOffers();
        // Uses up today's free pack, so the label can return only through the change of day.
        Game.Get<StoreShardsForAdsController>().TakeFreePack();
        Driver.Gone("ShopTab/FREE");

        Clock.Sleep(TimeSpan.FromDays(1));

        Driver.Until("ShopTab/FREE", seconds: 2);
    }

    [Theory]
    [InlineData(5, false)]
    [InlineData(6, true)]
    public void Shards_for_a_video_give_the_shop_a_badge_only_once_it_has_them(int level, bool expected)
    {
        // Starts again at the level under test, since the constructor has left the game at level
        // 60.
        StartAtLevel(level);
        Game.Get<DailyShardOffers>().RefreshDailyOffers();
        Game.Get<InventoryManager>().Set(InventoryType.Vuvarur, 1);
        // Empties the other offers, so that shards for a video are the only thing left to raise
        // the badge. This follows the refresh, which could otherwise fill the counts again.
        Game.Record<StoreDiamondsForAdsData>().AdsAvailableCount = 0;
        Game.Record<StoreChestForAdsData>().AdsAvailableCount = 0;
        Game.Record<StoreCoinsForAdsData>().CoinsAdsAvailableCount = 0;
        Game.Record<StoreShardsData>().FreeAvailableCount = 0;

        Assert.Equal(expected, Game.Get<TabBadges>().HasShopBadge);
    }
}
