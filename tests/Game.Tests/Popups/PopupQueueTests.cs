/*
 * Checks the queue that opens popups by itself: its order, limits, cooldowns, reservations and the
 * moments at which it holds back. The constructor changes the configuration and restarts the game
 * so that it applies. Popups added with Register only write their name to opened when their turn
 * comes, while those given to Queue.RegisterPopup without an opening action show the real screen.
 * Relaunch registers during loading, in time for the launch queue; the other tests register in the
 * running menu and then push, reserve or change state.
 */
using Tumbrix.Meta.Offers;
using Tumbrix.Meta.Offers.Screens;
using Tumbrix.Ui.Settings;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Navigation;
using Tumbrix.Ui.Shared.Queueing;

namespace Tumbrix.Game.Tests.Popups;

public sealed class PopupQueueTests : MenuTest
{
    /// <summary>
    /// Names in the order in which the queue opened them. The list belongs to the test and not to
    /// the game, so it adds up showings across restarts.
    /// </summary>
    readonly List<string> opened = [];

    // These tests need popups that open by themselves at the launch and when an event begins.
    public PopupQueueTests() =>
        Game.With<PopupQueueConfig>(config =>
            {
                config.MaxPopupsOnGameLaunch = 3;
                config.MaxPopupsOnMenuEnter = 3;
                foreach (
                    var category in config.Popups.Where(category =>
                        category.Id.Contains("TIMED_OFFER")
                        || category.Id is "SUBSCRIPTION_POPUP" or "TRADE_EVENT" or "ENDLEES_IAP" or "TOURNAMENT_INTRO" or "MAP_EVENT_LAUNCH"
                    )
                )
                {
                    category.ShowOnGameLaunch = true;
                    category.ShowOnEventEmerge = true;
                }
                // Only these two are switched on here for entering the menu; the test of faulty
                // features depends on it.
                foreach (var category in config.Popups.Where(category => category.Id is "MAP_EVENT_LAUNCH" or "TOURNAMENT_INTRO"))
                    category.ShowOnMenuEnter = true;
            })
            .Restart();

    /// <summary>
    /// Looked up at each use and not stored, so that it follows a restart within a test.
    /// </summary>
    PopupQueueManager Queue => Game.Get<PopupQueueManager>();

    [Fact]
    public void The_launch_shows_the_three_most_urgent_and_equals_in_the_order_of_registration()
    {
        Relaunch(() =>
        {
            Register<LoadingPopup>("SUBSCRIPTION_POPUP", "last");
            Register<SettingsPopup>("DAILY_TIMED_OFFER", "daily");
            Register<LanguageNestedPopup>("SKIN_TIMED_OFFER", "skin");
            // A manual popup does not come by itself. It opens through the reservation below,
            // whose own action runs in place of the registered one, so "never" is not noted.
            Register<StatisticsNestedPopup>("ITEM_UNLOCK", "never", manual: true);
            Register<TutorialPointerPopup>("MAP_EVENT_FINISH", "not at launch");
            Queue.OnPreGameLaunchQueueFill += () => Queue.TryAddPopupToNextQueue<StatisticsNestedPopup>(() => opened.Add("item"));
        });

        // The subscription popup was registered first but is the least urgent, and the limit of
        // three cuts it off. The daily and the skin offer are equals and keep their order of
        // registration.
        Assert.Equal(["item", "daily", "skin"], opened);
    }

    /// <summary>
    /// The cooldown lies between 1.9 and 2.1 hours and is measured across the restart. After a
    /// reset the popup comes again with no time passed.
    /// </summary>
    [Theory]
    [InlineData(1.9, false, 1)]
    [InlineData(2.1, false, 2)]
    [InlineData(0, true, 2)]
    public void A_cooldown_outlasts_the_program_unless_it_is_reset(double hoursAway, bool isReset, int showings)
    {
        Relaunch(() => Register<SettingsPopup>("DAILY_TIMED_OFFER", "daily"));
        if (isReset)
            Queue.ResetCooldown<SettingsPopup>();
        // A second showing needs the popup to be registered again, which the hook that Relaunch
        // added does at this restart too.
        Game.Restart(after: TimeSpan.FromHours(hoursAway));
        Driver.Wait(1);

        Assert.Equal(showings, opened.Count);
    }

    [Fact]
    public void One_opens_at_a_time_and_one_opened_by_the_player_leaves_the_queue()
    {
        // Registered without an opening action, so a real screen opens and keeps the other two
        // waiting.
        Queue.RegisterPopup<LoadingPopup>("MAP_EVENT_FINISH", () => true);
        Register<SettingsPopup>("DAILY_TIMED_OFFER", "daily");
        Register<LanguageNestedPopup>("SKIN_TIMED_OFFER", "skin");
        Queue.TryOpenPopupImmediately<LoadingPopup>();
        Queue.TryOpenPopupImmediately<SettingsPopup>();
        Queue.TryOpenPopupImmediately<LanguageNestedPopup>();
        Driver.Wait(1);
        Assert.True(Ui.IsVisible<LoadingPopup>());

        // Opening the settings by hand removes their waiting entry. They also keep the queue
        // waiting after the loading popup has closed, so only the skin offer is left for later.
        Ui.OpenSync<SettingsPopup>();
        Ui.Close<LoadingPopup>();
        Driver.Wait(1);
        Assert.Empty(opened);

        Ui.Close<SettingsPopup>();
        Driver.Wait(1);
        Assert.Equal(["skin"], opened);
    }

    [Theory]
    [InlineData("IDLE_REWARD", true, 0)]
    [InlineData("DAILY_TIMED_OFFER", false, 1)]
    [InlineData("DAILY_TIMED_OFFER", true, 2)]
    public void Pushing_obeys_the_category_and_the_cooldown(string category, bool ignoreCooldown, int showings)
    {
        Register<SettingsPopup>(category, "pushed");
        // Four requests are made, two in each round. The first category does not allow pushing,
        // even with the cooldown ignored. The second shows once under its cooldown, and once per
        // round without it, because two requests in a row count as one.
        for (int round = 0; round < 2; round++, Driver.Wait(0.5f))
        {
            Queue.TryOpenPopupImmediately<SettingsPopup>(ignoreCooldown: ignoreCooldown);
            Queue.TryOpenPopupImmediately<SettingsPopup>(ignoreCooldown: ignoreCooldown);
        }

        Assert.Equal(showings, opened.Count);
    }

    [Fact]
    public void Leaving_the_battle_tab_drops_the_queue_and_the_second_return_brings_reservations()
    {
        var tabs = Game.Signal<OnNavBarTabChanged>();
        bool isBusy = true;
        // Holding the queue keeps the first popup waiting, so that leaving the tab has something
        // to drop.
        Queue.HoldWhile(() => isBusy);
        Register<SettingsPopup>("DAILY_TIMED_OFFER", "dropped");
        Queue.TryOpenPopupImmediately<SettingsPopup>();
        Driver.Wait(0.5f);
        int fills = 0;
        Queue.OnPreBattleTabQueueFill += () =>
        {
            fills++;
            Queue.TryAddPopupToNextQueue<SettingsPopup>(() => opened.Add("reserved"));
        };

        for (int round = 0; round < 2; round++, Driver.Wait(0.5f))
        {
            tabs.Dispatch(NavBarTabType.Battle, NavBarTabType.Leagues);
            isBusy = false;
            tabs.Dispatch(NavBarTabType.Leagues, NavBarTabType.Battle);
        }

        // The tab is left and entered twice, but only the second return asks for reservations.
        Assert.Equal(1, fills);
        Assert.Equal(["reserved"], opened);
    }

    [Fact]
    public void What_is_reserved_during_a_level_waits_for_the_menu_and_comes_once()
    {
        Register<SettingsPopup>("ITEM_UNLOCK", "", manual: true);
        Game.Play();
        Queue.TryAddPopupToNextQueue<SettingsPopup>(() => opened.Add("saw"));
        // Two reservations for the same popup type are both kept, each with its own action.
        Queue.TryAddPopupToNextQueue<SettingsPopup>(() => opened.Add("turret"));
        Driver.Wait(0.5f);
        Assert.Empty(opened);

        Game.Get<GameStateManager>().ChangeGameState(GameState.Waiting);
        Driver.Wait(1);
        Assert.Equal(["saw", "turret"], opened);

        // A second level and return bring nothing more, because a reservation is used up when it
        // opens.
        Game.Play().Get<GameStateManager>().ChangeGameState(GameState.Waiting);
        Driver.Wait(1);
        Assert.Equal(["saw", "turret"], opened);
    }

    [Fact]
    public void Who_is_about_to_press_play_never_hits_the_popup_that_comes()
    {
        bool isBusy = true;
        Queue.HoldWhile(() => isBusy);
        Assert.True(Driver.Sees("StartButton"));

        Queue.RegisterPopup<SettingsPopup>("DAILY_TIMED_OFFER", () => true);
        Queue.TryOpenPopupImmediately<SettingsPopup>();
        Driver.Step();
        Assert.False(Driver.Sees("StartButton"));
        // The start button is hidden as soon as a popup is waiting. It is still hidden after 1.9
        // seconds and back after 2.3, although the queue is still held, so a popup that cannot
        // open does not block play for good.
        Driver.Wait(1.9f);
        Assert.False(Driver.Sees("StartButton"));
        Driver.Wait(0.4f);
        Assert.True(Driver.Sees("StartButton"));

        isBusy = false;
        Driver.Until(() => Ui.IsVisible<SettingsPopup>());
        // The new popup cannot be closed 0.3 seconds after it appears, but can be at 0.5, so a tap
        // meant for the start button does not dismiss it.
        Driver.Wait(0.3f);
        Assert.False(Driver.TryTap("SettingsPopup/Close"));
        Driver.Wait(0.2f);
        Assert.True(Driver.TryTap("SettingsPopup/Close"));
    }

    [Fact]
    public void An_offer_that_closes_brings_no_other_popup()
    {
        int fills = 0;
        Queue.OnPreMenuPopupCloseQueueFill += () => fills++;
        Ui.OpenSync<DailyTimedOfferPopup>(OfferSamples.Offer(TimedOfferType.Daily));
        Driver.Wait(1);
        Ui.Close<DailyTimedOfferPopup>();
        Driver.Wait(1);
        Assert.Equal(0, fills);

        // The settings popup serves as the counterpart: closing it does ask for more popups, so
        // the zero above is due to the offer.
        Ui.OpenSync<SettingsPopup>();
        Driver.Wait(1);
        Ui.Close<SettingsPopup>();
        Driver.Wait(1);
        Assert.Equal(1, fills);
    }

    [Fact]
    public void Faulty_features_are_logged_and_hold_nobody_up()
    {
        Queue.RegisterPopup<LoadingPopup>("PIGGY_RACE_FINISH", () => throw new InvalidOperationException("asking"));
        Queue.RegisterPopup<SettingsPopup>("MAP_EVENT_LAUNCH", () => true, () => throw new InvalidOperationException("opening"));
        Register<LanguageNestedPopup>("TOURNAMENT_INTRO", "sound");
        Register<TutorialPointerPopup>("NO_SUCH_CATEGORY", "no category");
        Queue.ResetCooldown<TutorialPointerPopup>();

        // Going to loading and back counts as entering the menu, which makes the queue ask the
        // registered features again.
        Game.Get<GameUIStates>().GoTo<LoadingUIState>();
        Game.Get<GameUIStates>().GoTo<MenuUIState>();
        Driver.Wait(1);

        Assert.Equal(["sound"], opened);
        // The two throwing callbacks and the two calls for the unknown category account for the
        // four errors.
        Assert.Equal(4, Game.TakeErrors().Count);
    }

    /// <summary>
    /// The popup is willing at any time, and its opening only notes the name. No screen appears,
    /// and T merely identifies the entry.
    /// </summary>
    void Register<T>(string category, string name, bool manual = false)
        where T : UIScreenBase => Queue.RegisterPopup<T>(category, () => true, () => opened.Add(name), manual);

    void Relaunch(Action register)
    {
        IEnumerator<Wait> WhenBound()
        {
            // Find gives null until the container has been filled, and null does not match the
            // pattern, so the wait goes on. Registration then falls in the loading state, after
            // the services exist and before the launch queue is filled.
            yield return Wait.Until(() => ProjectContext.Container.Find<GameUIStates>()?.CurrentState is LoadingUIState);
            register();
        }

        // The coroutine has to be started ahead of the launch, or the loading state could pass
        // before it looks.
        Game.Before(() => App.Start(WhenBound())).Restart();
        Driver.Wait(1);
    }
}
