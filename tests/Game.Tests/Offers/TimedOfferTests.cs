/*
 * Checks when timed offers start, follow one another and end, and how their popups share the
 * screen. A test sets the configuration, calls Reach to restart at a level and day, and lets time
 * pass with Sleep or further restarts. Sources get a new chance to start an offer on a visit to
 * the menu, so VisitMenu often comes between a change and its check. Running shows the offers that
 * are active now, while Records also holds finished ones. Buy needs an active offer of its type.
 */
using Tumbrix.Autoplay;
using Tumbrix.Game.Tests.Wallet;
using Tumbrix.Gameplay.Abilities;
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Items.Screens;
using Tumbrix.Meta.Offers;
using Tumbrix.Meta.Offers.Endless;
using Tumbrix.Meta.Offers.Screens;
using Tumbrix.Meta.Offers.Sources;
using Tumbrix.Meta.Offers.Underpowered;
using Tumbrix.Meta.Rewards.Screens;
using Tumbrix.Meta.Skins;
using Tumbrix.Meta.Subscription.Screens;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Navigation;
using Tumbrix.Ui.Shared.Queueing;

namespace Tumbrix.Game.Tests.Offers;

public sealed class TimedOfferTests : OfferTest
{
    /// <summary>
    /// Days count from 0 on Monday, as in HoursTo.
    /// </summary>
    const int Friday = 4;

    /// <summary>
    /// Lines such as "Shards 16301", in the queue's order. The id of an unlock pack is the number
    /// of its shard, and a shard pack adds two digits for the tier: 16301 is tier 1 of 163.
    /// </summary>
    string[] Running => [.. Queue.GetActiveOffers().Select(offer => $"{offer.Type} {offer.Id}")];
    List<TimedOfferData> Records => Game.Record<TimedOffersQueueData>().Items;

    /// <summary>
    /// Levels 3 and 10 are the first and last that get the pack; 2 and 11 lie just outside.
    /// </summary>
    [Theory]
    [InlineData(2, false)]
    [InlineData(3, true)]
    [InlineData(10, true)]
    [InlineData(11, false)]
    public void The_starter_pack_greets_once_in_its_range_of_levels_and_ends_after_two_days(int level, bool comes)
    {
        Reach(level);
        Assert.Equal(comes, Ui.IsVisible<StarterPackTimedOfferPopup>());
        Assert.Equal(comes, Driver.Sees(nameof(StarterPackTimedOfferSidePanel)));

        Sleep(hours: 47.9);
        Assert.Equal(comes, Queue.AnyActiveOfferOfType(TimedOfferType.StarterPack));
        // 47.9 and 0.2 hours make 48.1, just past the two days. The restart below shows that the
        // pack does not come a second time.
        Sleep(hours: 0.2);
        Assert.False(Ui.IsVisible<StarterPackTimedOfferPopup>());
        Assert.False(Driver.Sees(nameof(StarterPackTimedOfferSidePanel)));
        Reach(level);
        Assert.False(Queue.AnyActiveOfferOfType(TimedOfferType.StarterPack));
    }

    [Fact]
    public void Unlock_packs_come_in_turn_but_not_for_an_item_that_the_player_can_afford()
    {
        // The game is started here because the inventory exists only in a running game. Reach sees
        // that and restarts it instead. Shards and diamonds together make the boomerang
        // affordable, so its pack is left out.
        Game.Start().Get<InventoryManager>().Add(InventoryType.ShardWeaponBoomerang, 10, ItemPlacement.cheats);
        Game.Get<InventoryManager>().Add(InventoryType.Diamond, 10_000, ItemPlacement.cheats);
        Reach(45);
        Assert.Equal(["Predefined 161"], Running);
        // 25 hours are enough for the running pack to end and the next one to take its turn.
        Reach(45, hoursLater: 25);
        Assert.Equal(["Predefined 167"], Running);
        Reach(45, hoursLater: 25);
        Assert.Empty(Running);
    }

    [Fact]
    public void The_daily_offer_comes_once_a_day_also_when_the_game_runs_over_midnight()
    {
        Game.With<PredefinedTimedOffersConfig>(c => c.Enabled = false)
            .With<DailyTimedOffersConfig>(c =>
            {
                c.Days = [CustomDayOfWeek.Saturday, CustomDayOfWeek.Sunday];
                c.Triggers = [TimedOfferTrigger.MenuEnter];
            });
        Reach(20, HoursTo(Friday));
        // Hours to sleep, and the offers started so far. From Friday noon they lead to Friday
        // 12:00, Saturday 12:00 and 17:00, then Sunday 05:00 and 10:00. The count grows on the
        // first visit of Saturday and of Sunday, and not on the second.
        foreach (var (hours, started) in new[] { (0, 0), (24, 1), (5, 1), (12, 2), (5, 2) })
        {
            Sleep(hours);
            VisitMenu();
            Assert.Equal(started, Records.Count);
        }
        Reach(20);
        // The restart drops Saturday's finished record and keeps the one that started today.
        Assert.Equal(Clock.Utc.Date, Assert.Single(Records).StartTimestamp.ToUtcDateTime().Date);
    }

    [Fact]
    public void A_running_ladder_takes_one_of_the_three_slots_and_the_earlier_kinds_get_the_rest()
    {
        // Friday is added to the daily offer's days so that it competes for a slot. It loses,
        // because the second ladder, the unlock pack and the shard pack fill all three.
        Game.With<DailyTimedOffersConfig>(c => c.Days = [CustomDayOfWeek.Friday]);
        Reach(50, HoursTo(Friday));
        Assert.Equal(["Predefined 161", "Shards 16301"], Running);

        // Without the ladder and the unlock packs there is room, and the daily offer comes after
        // the shard pack.
        Game.With<EndlessIap2Config>(c => c.IsFeatureEnabled = false).With<PredefinedTimedOffersConfig>(c => c.Enabled = false);
        Reach(50);
        Assert.Equal(["Shards 16301", "Daily 0"], Running);
    }

    [Fact]
    public void A_bought_shard_pack_is_followed_by_the_next_tier_until_midnight()
    {
        Game.With<PredefinedTimedOffersConfig>(c => c.Enabled = false);
        Reach(50, HoursTo(Friday));
        Assert.Equal(Now.Date.AddDays(1), Queue.GetActiveOffers()[0].FinishTime, TimeSpan.FromSeconds(1));
        Buy(TimedOfferType.Shards);
        // Changing the tab is one of the moments at which the next tier may start, so no visit to
        // the menu is needed here.
        Game.Signal<OnNavBarTabChanged>().Dispatch(NavBarTabType.Items, NavBarTabType.Battle);
        Assert.Equal(["Shards 16302"], Running);

        Buy(TimedOfferType.Shards);
        // FindLast picks the event of the second purchase, which also names the pack bought before
        // it.
        var sent = Events.FindLast(sent => sent.Name == "shard_offer_purchased")!.Context;
        Assert.Equal("ShardWeaponDefault_3", sent["offer_name"]);
        Assert.Equal("ShardWeaponDefault_2", sent["previous_offer_name"]);
        // The first two shard packs for the default weapon contain these amounts.
        Assert.Equal(25 + 50, Game.Balance(InventoryType.ShardWeaponDefault));
        Assert.Equal(100 + 250, Game.Balance(InventoryType.Diamond));

        // From noon, 13 hours lead to 01:00 on Saturday, past the end at midnight. The visit then
        // shows that no further tier starts.
        Sleep(hours: 13);
        VisitMenu();
        Assert.Empty(Running);
    }

    [Fact]
    public void A_bought_unlock_pack_is_followed_by_the_first_tier_of_its_shard_on_any_day()
    {
        // Level 11 is above the starter pack's range, and the day is a Monday, when no shard pack
        // comes by itself.
        Reach(11);
        Buy(TimedOfferType.Predefined);
        VisitMenu();
        Assert.Equal(["Shards 16101"], Running);
    }

    /// <summary>
    /// Shard 163 belongs to the cannon and 160 to the barrier. At equal tiers the weapon wins, a
    /// barrier of tier 2 goes first, and 9999 cannon shards already pay for the cannon's upgrades,
    /// so the barrier gets the offer even at tier 1.
    /// </summary>
    [Theory]
    [InlineData(0, 1, "Shards 16301")]
    [InlineData(0, 2, "Shards 16002")]
    [InlineData(9999, 1, "Shards 16001")]
    public void Shards_go_to_the_highest_tier_then_the_weapon_but_not_to_what_is_paid_for(
        int cannonShards,
        int barrierTier,
        string expected
    )
    {
        Game.With<PredefinedTimedOffersConfig>(c => c.Enabled = false).Start();
        var barrier = Game.Get<ItemsManager>().AddAbilityItem(AbilityType.Barrier);
        barrier.Data.Level = barrierTier;
        Game.Get<ItemsManager>().EquipItem(barrier);
        Game.Get<InventoryManager>().Add(InventoryType.ShardWeaponDefault, cannonShards, ItemPlacement.cheats);
        Reach(50, HoursTo(Friday));
        Assert.Equal([expected], Running);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_skin_offer_needs_the_weapon_and_ends_however_the_skin_is_got(bool isBought)
    {
        Game.With<SkinTimedOffersConfig>(c => c.Enabled = true).With<PredefinedTimedOffersConfig>(c => c.Enabled = false);
        Reach(20);
        var skins = Game.Get<ItemSkinsHelper>();
        // Filled in after Reach, so the offer can start on the visit that follows. The palm skin
        // comes first but is passed over, as the player lacks its weapon.
        Game.Get<SkinTimedOffersSourceManager>()
            .Catalogue.AddRange([new(1, "Palm", "weapon_view_palm"), new(2, "Circus", "weapon_view_circus")]);
        VisitMenu();
        Assert.Equal(["Skin 2"], Running);

        if (isBought)
            Buy(TimedOfferType.Skin);
        else
            skins.TryUnlockSkin("weapon_view_circus", equip: true);
        // The visit gives the queue the chance to end the offer, also when the skin came from
        // elsewhere and no purchase told it so.
        VisitMenu();
        Assert.Empty(Running);
        Assert.Equal("weapon_view_circus", skins.GetEquippedSkinId(ItemType.Weapon));
    }

    [Fact]
    public void A_tap_that_was_meant_for_the_menu_buys_nothing()
    {
        Reach(3);
        // Remembers where the price button was, so that the later tap hits the same spot without
        // searching for the button.
        var price = Camera.Main!.ToScreen(Driver.Expect("PurchaseButton").Transform.Position);
        Driver.Tap("StarterPackTimedOfferPopup/Close");
        Driver.Tap(nameof(StarterPackTimedOfferSidePanel));
        Driver.Until(() => Ui.IsVisible<StarterPackTimedOfferPopup>());

        // The popup has just come to rest when the tap falls, so a guard that lasts no longer than
        // the arrival motion would fail.
        Driver.Wait(Motions.ArriveSeconds + 0.1f);
        // ToScreen and TapAt count the height from opposite edges, so Y is mirrored.
        Driver.TapAt(price with { Y = Screen.Height - price.Y });
        Assert.False(IsAskedToPay);

        Driver.Tap("PurchaseButton");
        Assert.True(IsAskedToPay);
    }

    [Fact]
    public void The_button_comes_back_after_a_refusal_and_a_running_offer_reminds_an_hour_before_its_end()
    {
        Reach(3);
        List<(double Hours, string Text)> reminders = [];
        Game.Get<TimedOffersLocalNotifications>()
            .TryScheduleAllMessages((delay, text, _) => reminders.Add((Math.Round(delay.TotalHours), text)));
        // The pack runs for 48 hours and the reminder comes one hour earlier. Rounding hides the
        // seconds that have passed since the start.
        Assert.Equal([(47, "MESSAGE_FINISH_STARTER_PACK")], reminders);

        Driver.Tap("PurchaseButton");
        PayAndWait(isConfirmed: false);
        Driver.Tap("PurchaseButton");
        // The offer ends at 48 hours while the checkout is still open. The payment must deliver
        // all the same, but the popup of the ended offer must not return.
        Sleep(hours: 49);
        PayAndWait();
        Assert.True(Ui.IsVisible<RewardsClaimPopup>());
        Assert.False(Ui.IsVisible<StarterPackTimedOfferPopup>());
    }

    [Fact]
    public void The_power_pack_follows_a_defeat_with_weak_items_and_keeps_its_distance()
    {
        // Level 6 lies in the starter pack's range, so that pack is switched off to leave the
        // defeat to the power pack.
        Game.With<UnderpoweredOffersConfig>(c => c.IsEnabled = true).With<StarterPackOffersConfig>(c => c.Enabled = false);
        Reach(6);
        Game.Play().Lose().GoOn();
        Driver.Tap("UnderpoweredOfferPopup/Close");
        Driver.Tap("OFFER_LEAVE");
        Driver.Gone(nameof(UnderpoweredOfferPopup));

        var offers = Game.Get<UnderpoweredOffersManager>();
        Sleep(hours: 0.6);
        // 0.6 hours are long enough but the level is still 6. At level 9 the same moment allows
        // the offer, so both distances must be kept.
        Assert.False(offers.CanShowOffer());
        Game.Record<LevelData>().Level = 9;
        Assert.True(offers.CanShowOffer());
        // With the offer shown above this makes five. The pause grows with their number: after the
        // first 0.6 hours were enough, now 23 are too few and 23.6 are enough.
        for (int more = 0; more < 4; more++)
            offers.SaveOfferToData();
        Game.Record<LevelData>().Level = 12;
        Sleep(hours: 23);
        Assert.False(offers.CanShowOffer());
        Sleep(hours: 0.6);
        Assert.True(offers.CanShowOffer());
    }

    /// <summary>
    /// The win leads from level 2 to 3, where the starter pack begins, or from 10 to 11, where an
    /// unlock pack is due.
    /// </summary>
    [Theory]
    [InlineData(2)]
    [InlineData(10)]
    public void The_pack_that_a_win_brings_waits_for_chest_league_and_perks_and_stands_alone(int level)
    {
        Game.IsOfferedPerks = Game.IsShownClimbs = true;
        Reach(level);
        DismissAll();
        Game.Play();
        Game.Chooser.Habit = Habit.Waits;
        Driver.Autoplay(() =>
        {
            // Destroys one ball at each call, so the level is won quickly whatever the chooser
            // does. Without a ball on the field nothing happens and the game plays on.
            Game.Get<BallSpawnManager>().Balls.FirstOrDefault()?.HitController.DamageBall(DamageSource.Projectile, default, int.MaxValue);
            return Game.State == GameState.LevelComplete;
        });

        int framesWithOffer = 0;
        for (int frame = 1; frame <= Time.FramesIn(20); frame++)
        {
            Driver.Step();
            var popups = OpenPopups.All();
            // Checked on each frame of the 20 seconds, so even a short overlap with another popup
            // fails.
            if (popups.Exists(popup => popup is TimedOfferPopupBase))
            {
                Assert.Single(popups);
                framesWithOffer++;
            }
            else if (frame % Time.FramesIn(2) == 0)
                popups.LastOrDefault()?.UI_Close();
        }
        Assert.NotEqual(0, framesWithOffer);
    }

    [Fact]
    public void Over_thirty_days_no_visit_to_the_menu_brings_more_than_one_offer_and_two_other_popups()
    {
        Game.Chooser.IsInvited = true;
        // Adds the idle reward to the popups at launch, so that more of them compete for the
        // visit.
        Game.With<PopupQueueConfig>(c => Array.Find(c.Popups, popup => popup.Id == "IDLE_REWARD")!.ShowOnGameLaunch = true).Start();
        int level = 1;
        int offersSeen = 0;
        for (int day = 0; day < 30; day++)
        {
            // HoursTo counts from the current clock, so each round lands on noon of its day
            // however much time the visits before took.
            Reach(level, HoursTo(day));
            for (int visit = 0; visit < 3; visit++)
            {
                var popups = DismissAll();
                // Offer popups are recognised by their namespace. The subscription popup lives
                // elsewhere but sells something too, so it counts as an offer.
                int offers = popups.Count(popup => popup.GetType().Namespace!.Contains(".Offers") || popup is SubscriptionPopup);
                Assert.InRange(offers, 0, 1);
                // A popup for an unlocked item does not count towards the limit of two.
                Assert.InRange(popups.Count(popup => popup is not ItemUnlockedPopupNew) - offers, 0, 2);
                offersSeen += offers;
                // Five levels per visit carry the player through the ranges in which the offers
                // begin. The next Reach saves the level.
                Game.Record<LevelData>().Level = level += 5;
                VisitMenu();
            }
        }
        // The starter pack and three packs that unlock an item are offered, but the player may miss one of them.
        Assert.InRange(offersSeen, 3, 4);

        var sources = Game.Get<TimedOfferSources>();
        // An enabled source without any record has found no moment to start in the whole month.
        // The message names its type.
        var absent = Enum.GetValues<TimedOfferType>()
            .Where(type => sources[type].IsEnabled && !Records.Exists(offer => offer.Type == type));
        Assert.True(!absent.Any(), $"Switched on, but never offered: {string.Join(", ", absent)}.");
    }

    List<UIScreenBase> DismissAll()
    {
        List<UIScreenBase> seen = [];
        // The five frames let the first popup open. After each close 0.3 seconds pass, so that a
        // queued popup can follow before the list is read again.
        for (Driver.Step(5); OpenPopups.All() is [var popup, ..]; Driver.Wait(0.3f))
        {
            seen.Add(popup);
            popup.UI_Close();
            // Stops the loop when a popup does not close or keeps coming back.
            Assert.InRange(seen.Count, 0, 20);
        }
        return seen;
    }

    void Buy(TimedOfferType type)
    {
        // Throws if no offer of the type is active, so a test can't go on after buying nothing.
        Queue.PurchaseOffer(type, Queue.GetActiveOfferByType(type)!.Id, onFinish: null);
        PayAndWait();
    }
}
