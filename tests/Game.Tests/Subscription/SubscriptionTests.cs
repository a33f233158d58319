/*
 * Drives the real game through the life of a subscription: the offer, the purchase, the daily
 * payout, the renewal or the end. Each test brings the game to a level with Reach, then asks for
 * the offer or buys at once through OnPurchaseSubscription. After a purchase, the tests that are
 * about time move the clock or restart the game, and then run frames so that the game can notice
 * the change. Changes to the clock and the store stay in force across a restart.
 */
using Tumbrix.Autoplay;
using Tumbrix.Desktop.Local;
using Tumbrix.Game.Tests.Offers;
using Tumbrix.Game.Tests.Wallet;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.Offers.Screens;
using Tumbrix.Meta.Offers.Sources;
using Tumbrix.Meta.Reminders;
using Tumbrix.Meta.Rewards.Screens;
using Tumbrix.Meta.Subscription;
using Tumbrix.Meta.Subscription.Screens;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Navigation;
using Tumbrix.Ui.Shared.Nesting;

namespace Tumbrix.Game.Tests.Subscription;

public sealed class SubscriptionTests : OfferTest
{
    /// <summary>
    /// Has to match what one payout adds to the balance, as the balance is compared with a multiple
    /// of it.
    /// </summary>
    const int DailyDiamonds = 150;

    /// <summary>
    /// Registered before any start, so it holds for restarts within a test too.
    /// </summary>
    public SubscriptionTests() => Game.With<PredefinedTimedOffersConfig>(c => c.Enabled = false);

    /// <summary>
    /// Looked up at each use, because a restart builds the game anew and a stored manager would
    /// belong to the previous run.
    /// </summary>
    SubscriptionManager Club => Game.Get<SubscriptionManager>();

    /// <summary>
    /// Either condition is enough. Level 15 on the first day gets nothing, while level 16 at once
    /// or level 15 after 25 hours gets the offer.
    /// </summary>
    [Theory]
    [InlineData(15, 0, false)]
    [InlineData(16, 0, true)]
    [InlineData(15, 25, true)]
    public void A_link_opens_the_offer_after_a_day_or_past_its_level(int level, int hours, bool opens)
    {
        // Pins the first play to the present before Reach lets the hours pass, so that the 25
        // hours are counted from here.
        Game.Start().Get<StatManager>().SetStat(StatType.FirstPlayTimestamp, TrustedTime.Timestamp);
        Reach(level, hours);
        // The answer and the screen are compared separately, so a "yes" without a popup fails as
        // well.
        Assert.Equal(opens, Club.TryOpenPopup("Test"));
        Assert.Equal(opens, Ui.IsVisible<SubscriptionPopup>());
    }

    [Theory]
    [InlineData(23, true)]
    [InlineData(24, false)]
    public void Boosters_are_a_benefit_until_everybody_chooses_them(int level, bool isBenefit)
    {
        Reach(level);
        Club.TryOpenPopup("Test");
        // Waits for the popup's button first. Otherwise the case that expects no boosters could
        // pass just because nothing is on the screen yet.
        Driver.Until("PurchaseButton");
        Assert.Equal(isBenefit, Driver.Sees("SUBSCRIPTION_BOOSTERS"));
    }

    [Fact]
    public void A_member_is_paid_once_in_each_local_calendar_day()
    {
        Reach(16, HoursTo(1));
        // Noon in UTC is 23:00 for this player.
        Clock.Zone = TimeZoneInfo.CreateCustomTimeZone("East", TimeSpan.FromHours(11), "", "");
        Club.TryOpenPopup("Test");
        Driver.Tap("PurchaseButton");
        // The first payment is left unconfirmed. The second tap shows that the popup still sells
        // after that.
        PayAndWait(isConfirmed: false);
        Driver.Tap("PurchaseButton");
        PayAndWait();
        Driver.Tap("ClaimButton");
        Assert.True(TamsekKelto.HasPremiumPeriod());
        // The button has already taken today's payout, so a second claim at 23:00 must bring
        // nothing.
        Assert.False(Club.ClaimNewRewards());
        Game.Get<LocalNotificationManager>().ScheduleNotifications();
        var reminders = ((LocalNotifications)TamsekKelto.Session.Platform.Notifications).Scheduled;
        // The reminder is due at local midnight, one hour after 23:00. The tolerance of 0.1 hours
        // is six minutes.
        Assert.Equal(1, (reminders.Single(it => it.IntentData == "MESSAGE_SUBSCRIPTION_TITLE").FireTime - Clock.Local).TotalHours, 0.1);

        // 23:00 plus 0.9 hours is 23:54, still the same day. Another 0.2 hours make it 00:06, and
        // the next payout is due, although in UTC it is just past 13:00 on the same date.
        Sleep(hours: 0.9);
        Assert.False(Club.ClaimNewRewards());
        Sleep(hours: 0.2);
        Assert.True(Club.ClaimNewRewards());
        // A crash skips the orderly quit, so the 300 diamonds of both payouts must have been saved
        // already.
        Assert.Equal(2 * DailyDiamonds, Game.Restart(crash: true).Balance(InventoryType.Diamond));
    }

    /// <summary>
    /// Membership ends in a single case: no renewal, and a store that can say so. If the store is
    /// silent, a cancelled member keeps the benefits.
    /// </summary>
    [Theory]
    [InlineData(true, false, true)]
    [InlineData(false, false, true)]
    [InlineData(true, true, true)]
    [InlineData(false, true, false)]
    public void Only_a_store_that_answers_ends_a_membership_and_only_one_that_was_cancelled(bool renews, bool answers, bool isMember)
    {
        Reach(16);
        Store.RenewsSubscriptions = renews;
        Club.OnPurchaseSubscription(onComplete: null);
        Pay();
        // Crashes right after the payment, to show that the membership does not depend on an
        // orderly quit.
        Game.Restart(crash: true).Driver.Step(3);
        Assert.True(Club.IsSubscriptionActive);

        // Set before the restart, since the membership is judged again during the start. Eight
        // days are longer than the period that was paid for.
        IsStoreOpen = IsOnline = answers;
        Game.Restart(after: TimeSpan.FromDays(8)).Driver.Step(3);
        Assert.Equal(isMember, Club.IsSubscriptionActive);
        Assert.Equal(isMember, TamsekKelto.IsPremium());
    }

    [Theory]
    [InlineData(1, true)]
    [InlineData(8, false)]
    public void Who_leaves_the_menu_open_overnight_is_offered_the_next_payout_if_still_a_member(int days, bool isOffered)
    {
        Reach(16);
        Club.OnPurchaseSubscription(onComplete: null);
        PayAndWait();
        Driver.Until(() => Ui.IsVisible<SubscriptionRewardPopup>(), seconds: 5);
        // Takes the first day's payout and clears the screen, so that a popup seen later can only
        // belong to a later day.
        Assert.True(Club.ClaimNewRewards());
        ClosePopups();

        // The clock moves while the same run goes on. The frames after it let the open menu react
        // without a restart.
        Clock.Sleep(TimeSpan.FromDays(days));
        Driver.Wait(5);

        Assert.Equal(isOffered, Ui.IsVisible<SubscriptionRewardPopup>());
    }

    [Fact]
    public void The_payout_of_a_new_day_waits_until_a_victory_has_been_celebrated()
    {
        // The starter pack also greets the player with a popup, which could get in the way of the
        // payout's.
        Game.With<StarterPackOffersConfig>(c => c.Enabled = false);
        Reach(2);
        Club.OnPurchaseSubscription(onComplete: null);
        PayAndWait();
        Assert.True(Club.ClaimNewRewards());
        ClosePopups();
        Game.Play(LevelType.Default).PlayOut(Skill.Sure);

        // Midnight passes straight after the win, while the celebration may still be running.
        Clock.Sleep(TimeSpan.FromDays(1));
        Driver.Until(() => Ui.IsVisible<SubscriptionRewardPopup>(), seconds: 10);

        // The wait ends as soon as the popup is visible, so this looks at the very moment of its
        // opening.
        Assert.False(FreeRoom.IsCelebrating);
    }

    [Fact]
    public void The_time_to_the_next_payout_runs_while_it_is_shown()
    {
        Reach(16);
        Club.OnPurchaseSubscription(onComplete: null);
        PayAndWait();
        Driver.Until(() => Ui.IsVisible<SubscriptionRewardPopup>(), seconds: 5);
        var timer = Ui.GetScreen<SubscriptionRewardPopup>()!.Object.Below<Countdown>()!.Caption;
        string before = timer.Text;

        Clock.Sleep(TimeSpan.FromHours(1));
        // The caption is redrawn by running frames, not by moving the clock.
        Driver.Wait(1);

        Assert.NotEqual(before, timer.Text);
    }

    [Fact]
    public void The_payout_and_the_other_greetings_come_one_after_the_other()
    {
        Reach(2);
        Club.OnPurchaseSubscription(onComplete: null);
        PayAndWait();
        Reach(3);
        List<Type> seen = [];
        // Exactly one popup may be open in each round, and closing it must bring up the next
        // within a second. The order of the two is left open.
        for (int i = 0; i < 2; i++)
        {
            var popup = Assert.Single(OpenPopups.All());
            seen.Add(popup.GetType());
            popup.UI_Close();
            Driver.Wait(1);
        }
        Assert.Contains(typeof(SubscriptionRewardPopup), seen);
        Assert.Contains(typeof(StarterPackTimedOfferPopup), seen);
    }

    [Fact]
    public void A_closed_store_answers_with_no()
    {
        IsStoreOpen = false;
        Reach(16);
        // Starts as null, so a callback that is never called fails too. No frame is run after the
        // purchase, so the answer must come within the call.
        bool? answer = null;
        Club.OnPurchaseSubscription(isBought => answer = isBought);
        Assert.False(answer);
    }

    [Fact]
    public void The_banner_s_rewards_run_round_at_even_distances_whichever_way_they_are_thrown()
    {
        Reach(16);
        var banner = Views.Make<StoreSubscriptionButton>(Ui.GetScreen<NavBarPanel>()!.Transform).Wide(1000).Straddle(Anchor.Center);
        var roulette = banner.Object.Below<ScrollRoulette>()!;
        Driver.Wait(3);
        var spot = Camera.Main!.ToScreen(roulette.Transform.Position);
        // Throws the row 300 to the right, against its own direction. The height is turned over
        // because the drag counts it from the opposite edge of the screen.
        Driver.Drag(new(spot.X - 100, Screen.Height - spot.Y), new(spot.X + 200, Screen.Height - spot.Y));
        Driver.Wait(6);

        // After six seconds the throw must have worn off, leaving the usual negative speed.
        Assert.Equal(-roulette.AutoMoveSpeed, roulette.CurrentMoveSpeed, tolerance: 1);
        // Sorted by position, because cells that run round change places and the order of the
        // widgets says nothing about neighbours.
        var places = banner.Object.All<RewardWidgetSmall>().Select(widget => widget.Box.Position.X).Order().ToList();
        // The cells are 150 wide, with gaps of 10.
        Assert.All(places.Zip(places.Skip(1)), pair => Assert.Equal(160, pair.Second - pair.First, tolerance: 0.1));
        // Zero must lie between the outermost cells, or the row has drifted off to one side.
        Assert.InRange(0, places[0], places[^1]);
    }
}
