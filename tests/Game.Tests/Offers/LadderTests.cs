/*
 * Checks the two endless ladders, rows of free, paid and video steps that are claimed from the
 * bottom up. A test brings the game to level 25 on a chosen day with Reach, puts RewardIndex on
 * the step it needs, then claims through the manager, the purchase events or taps in the popup.
 * The results are read from CurrentRewardIndex and the wallet. First and Second are looked up in
 * the running game on each use, so Reach or Open has to come before them.
 */
using Tumbrix.Game.Tests.Advertising;
using Tumbrix.Game.Tests.Wallet;
using Tumbrix.Meta.Offers.Endless;
using Tumbrix.Meta.Offers.Endless.Screens;
using Tumbrix.Meta.Offers.Sources;
using Tumbrix.Meta.Purchases;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Game.Tests.Offers;

public sealed class LadderTests : OfferTest
{
    /// <summary>
    /// Zero-based index of the step that sells EndlessTierIds[0]; the steps below it are free.
    /// </summary>
    const int FirstPaidStep = 3;

    public LadderTests() => Game.With<PredefinedTimedOffersConfig>(c => c.Enabled = false);

    EndlessIap1Manager First => Game.Get<EndlessIap1Manager>();
    EndlessIap2Manager Second => Game.Get<EndlessIap2Manager>();

    /// <summary>
    /// Day 0 is a Monday and day 2 a Wednesday. 7 * 520 + 4 is a Friday 520 whole weeks later, so a
    /// schedule that drifts over the years would fail here.
    /// </summary>
    [Theory]
    [InlineData(24, 0, false, false)]
    [InlineData(25, 0, true, false)]
    [InlineData(25, 2, false, false)]
    [InlineData(25, 7 * 520 + 4, false, true)]
    public void Each_ladder_has_its_days_of_the_week_also_ten_years_on(int level, int day, bool first, bool second)
    {
        Reach(level, HoursTo(day));
        Assert.Equal(first, Driver.Sees(nameof(EndlessIap1Panel)));
        Assert.Equal(second, Driver.Sees(nameof(EndlessIap2Panel)));
    }

    [Fact]
    public void A_step_survives_a_crash_with_its_chest_unpacked_and_the_next_week_starts_at_the_bottom()
    {
        Reach(25);
        // Step 14 gives 17 tickets and a chest with four different boosters.
        First.Data.RewardIndex = 13;
        // The slot is kept in a variable because the second claim must name the same step again.
        // It has to be ignored, or the index would be 15 and the tickets 34.
        var step = First.CurrentSlot!;
        First.ClaimReward(step);
        First.ClaimReward(step);
        // A crash gives the game no orderly end, so index and goods must have been stored by the
        // claim itself.
        Game.Restart(crash: true);
        Assert.Equal(14, First.CurrentRewardIndex);
        Assert.Equal(17, Game.Balance(InventoryType.Vuvarur));
        Assert.Equal(1, Game.Balance(InventoryType.BoosterHuntersMark));
        Assert.Equal(0, Game.Balance(InventoryType.Chest));
        // The event reports the content of the opened chest, and lists boosters with an amount of
        // 0 too.
        Assert.Contains(
            "\"Vuvarur\":17, \"BoosterShield\":0",
            (string)Events.Single(sent => sent.Name == "endless_treasure").Context["endless_treasure_reward"]
        );

        Reach(25, HoursTo(7));
        Assert.Equal(0, First.CurrentRewardIndex);
    }

    /// <summary>
    /// A payment that arrives when the ladder has already moved past its step still gives the
    /// goods, but the index stays at 4 instead of skipping the free step there.
    /// </summary>
    [Theory]
    [InlineData(FirstPaidStep, FirstPaidStep + 1)]
    [InlineData(FirstPaidStep + 1, FirstPaidStep + 1)]
    public void A_late_delivery_pays_but_skips_no_free_step(int standsOn, int expected)
    {
        Reach(25);
        First.Data.RewardIndex = standsOn;
        Game.Get<EndlessIapEventsManager>().ClaimReward(ProductIds.EndlessTierIds[0]);
        Assert.Equal(expected, First.CurrentRewardIndex);
        Assert.Equal(1, Game.Balance(InventoryType.BoosterDoubleDamage));
        Assert.True(Ui.IsVisible<EndlessIapPurchaseCompletePopup>());
    }

    [Fact]
    public void After_a_crash_the_running_ladder_gets_the_step_that_both_stand_on()
    {
        // Day 4 is a Friday, when the second ladder runs. Both stand on a step with the same
        // product, so the index alone can't tell whose payment it is.
        Reach(25, HoursTo(4));
        First.Data.RewardIndex = Second.Data.RewardIndex = FirstPaidStep;
        Game.Get<EndlessIapEventsManager>().ClaimReward(ProductIds.EndlessTierIds[0]);
        Assert.Equal(FirstPaidStep, First.CurrentRewardIndex);
        Assert.Equal(FirstPaidStep + 1, Second.CurrentRewardIndex);
    }

    [Fact]
    public void A_tap_on_the_next_row_while_the_rows_move_claims_it_afterwards()
    {
        Open();
        Driver.Tap("Step0/FreeUnlockButton");
        Driver.Wait(0.3f);
        // Taps the button object directly, 0.3 seconds into the movement. The index is still 1
        // right after it, so the tap is remembered and carried out once the rows have come to
        // rest.
        Driver.Expect("Step1/FreeUnlockButton").Get<Button>()!.Tap();
        Assert.Equal(1, First.CurrentRewardIndex);
        Driver.Wait(4);
        Assert.Equal(2, First.CurrentRewardIndex);
    }

    [Fact]
    public void A_paid_step_can_be_tried_again_offline_and_after_a_refusal()
    {
        Open(FirstPaidStep);
        IsOnline = false;
        Driver.Tap("Step0/PaidUnlockButton");
        // Offline the tap must answer with a message within a second and leave the button usable
        // for the next try.
        Driver.Until(Localization.GetTranslation("NO_INTERNET_KEY"), seconds: 1);
        IsOnline = true;
        Driver.Tap("Step0/PaidUnlockButton");
        PayAndWait(isConfirmed: false);
        Driver.Tap("Step0/PaidUnlockButton");
        PayAndWait();
        Assert.Equal(FirstPaidStep + 1, First.CurrentRewardIndex);
    }

    [Fact]
    public void A_step_for_videos_counts_those_that_were_watched_to_the_end()
    {
        var adverts = new FakeAdvertiser { IsWatched = false };
        // The earlier function is kept in a variable, because a lambda that read
        // Game.ChangePlatform when called would call itself without end.
        var withStore = Game.ChangePlatform;
        Game.ChangePlatform = platform => withStore(platform) with { Advertiser = adverts };
        Game.With<EndlessIap1Config>(c =>
            c.Slots[0] = new()
            {
                UnlockMode = EnslessIapSlotUnlockMode.Rv,
                RvUnlockCount = 2,
                Rewards = c.Slots[2].Rewards,
            }
        );
        Open();
        Driver.Tap("0/2");
        Driver.Step(3);
        adverts.IsWatched = true;
        // Finding the label 0/2 again proves that the video broken off before did not count.
        Driver.Tap("0/2");
        Driver.Tap("1/2");
        Driver.Step(3);
        Assert.Equal(1, First.CurrentRewardIndex);
        Assert.Equal(50, Game.Balance(InventoryType.Diamond));
    }

    [Fact]
    public void The_popup_closes_with_its_event_and_the_reminder_turns_to_the_next_start()
    {
        Open();
        Assert.Equal("MESSAGE_ENDLESS_PREFINISH", Reminder());
        // 48 hours after Monday is Wednesday, when this ladder is over.
        Sleep(hours: 48);
        Assert.False(Ui.IsVisible<EndlessIap1Popup>());
        Assert.False(First.TryOpenPopup());
        Assert.Equal("MESSAGE_ENDLESS_START", Reminder());
    }

    /// <summary>
    /// Catches the text instead of scheduling a real notification. If several are scheduled the
    /// last one wins, and null means none.
    /// </summary>
    string? Reminder()
    {
        string? key = null;
        First.ScheduleNotifications((_, text, _) => key = text);
        return key;
    }

    void Open(int step = 0)
    {
        Reach(25);
        // Set after Reach, because the manager belongs to the game that Reach has restarted, and
        // before the tap, so that the popup is built for this step.
        First.Data.RewardIndex = step;
        Driver.Tap(nameof(EndlessIap1Panel));
    }
}
