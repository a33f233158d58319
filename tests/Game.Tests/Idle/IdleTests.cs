/*
 * Checks how IdleRewardManager pays for time away and for quick rewards. The tests move the clock
 * through Restart, claim through the manager or by tapping the popups, and compare the wallet
 * before and after. Coins come from a pinned rate, so that expected amounts are plain products of
 * minutes and Rate. ClaimIdle and ClaimQuick drop the result of the claim, so a refusal shows only
 * in the balance.
 */
using Tumbrix.Game.Tests.Rewards;
using Tumbrix.Game.Tests.Wallet;
using Tumbrix.Meta.Idle;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Game.Tests.Idle;

public sealed class IdleTests : RewardTest
{
    /// <summary>Coins per minute, in place of the rate that depends on the level.</summary>
    const int Rate = 2;

    /// <summary>The coins of four hours.</summary>
    const int QuickCoins = 240 * Rate;

    /// <summary>
    /// The test framework builds the class anew for each test, so the rate is pinned before any
    /// Begin.
    /// </summary>
    public IdleTests() => Game.With<IdleRewardConfig>(config => config.IdleCoinRewards = TableOf(InventoryType.Coin, Rate));

    /// <summary>
    /// Looked up on each use and not kept, since the tests restart the game between uses.
    /// </summary>
    IdleRewardManager Idle => Game.Get<IdleRewardManager>();
    /// <summary>
    /// Both kinds are added up, so the expected count holds however the shards are split between
    /// them.
    /// </summary>
    long Shards => Game.Balance(InventoryType.ShardAbilityTurret) + Game.Balance(InventoryType.ShardWeaponShotgun);

    [Theory]
    [InlineData(9, 0, 0)]
    [InlineData(11, 11, 0)]
    [InlineData(240, 240, 1)]
    [InlineData(30 * 24 * 60, 480, 2)]
    [InlineData(-60, 0, 0)]
    public void An_absence_pays_once_from_ten_minutes_up_to_eight_hours(int minutesAway, int minutesPaid, int shards)
    {
        // The first claim already pays an hour, 60 x 2 = 120 coins, so it is taken first and kept
        // out of the measured difference. One coin of slack equals half a minute at this rate.
        Begin();
        ClaimIdle();
        Assert.InRange(Coins, 60 * Rate, 60 * Rate + 1);
        long before = Coins;

        Restart(crash: true, after: TimeSpan.FromMinutes(minutesAway));
        // A second claim has to fail, and so does one after a crash, so the claim must be saved at
        // once. For 30 days away the total stays at 480 x 2 = 960 coins.
        ClaimIdle();
        Assert.False(Idle.ClaimIdleReward());
        Restart(crash: true);
        ClaimIdle();

        Assert.InRange(Coins - before, minutesPaid * Rate, minutesPaid * Rate + 1);
        Assert.Equal(shards, Shards);
    }

    [Fact]
    public void After_a_claim_under_a_clock_a_year_ahead_the_earnings_go_on()
    {
        Begin();
        Restart(after: TimeSpan.FromDays(365));
        ClaimIdle();
        ClaimQuick(times: 2);
        Restart(after: TimeSpan.FromDays(-365));
        Assert.False(Idle.ClaimQuickReward());
        long before = Coins;

        Restart(after: TimeSpan.FromDays(1));
        ClaimIdle();
        // Three are asked for but only two pay. With the capped idle reward that makes 960 + 2 x
        // 480 = 1920 coins.
        ClaimQuick(times: 3);

        Assert.Equal(480 * Rate + 2 * QuickCoins, Coins - before);
    }

    [Fact]
    public void Looking_again_does_not_roll_again()
    {
        Begin();
        Restart(after: TimeSpan.FromHours(9));
        Idle.TryOpenPopup();
        Driver.Wait(0.5f);
        string shown = Listed(Idle.IdleRewardEconomy.Reward);
        var before = Game.Wallet();

        for (int looks = 0; looks < 4; looks++)
        {
            Restart();
            // Each look gets another seed, so a reward rolled again would most likely differ from
            // the one first shown.
            Rng.Seed(looks + 1);
            Idle.TryOpenPopup();
            Driver.Wait(1);
        }
        Driver.Tap("IdleRewardPopup/ClaimButton");

        Assert.Equal(shown, Since(before));
    }

    [Fact]
    public void Quick_earnings_take_a_whole_video_and_come_back_at_midnight_under_the_open_popup()
    {
        Begin();
        // Starts the game 12 seconds before midnight UTC, so the day changes while the popup is
        // open.
        Restart(after: Clock.Utc.Date.AddDays(1).AddSeconds(-12) - Clock.Utc);
        Tap("IdleRewardButtonPanel", "QuickButton");
        advertiser.IsWatched = false;
        Driver.Tap("QuickRewardPopup/ClaimButton");
        Driver.Wait(0.2f);
        Assert.Equal(0, Coins);

        advertiser.IsWatched = true;
        Tap("QuickRewardPopup/ClaimButton", "QuickRewardPopup/ClaimButton");
        Driver.Expect("Left today: 0");
        Assert.Equal(2 * QuickCoins, Coins);
        Assert.Equal(2, Shards);

        Driver.Until("Left today: 2", seconds: 12);
        Driver.Tap("QuickRewardPopup/ClaimButton");
        Driver.Expect("Left today: 1");
        Assert.Equal(3 * QuickCoins, Coins);
    }

    [Fact]
    public void The_claim_button_wakes_when_its_countdown_ends()
    {
        Begin();
        ClaimIdle();
        long before = Coins;
        // 595 seconds is 5 short of the ten-minute threshold, so the button has to wake after the
        // restart. The claim then pays exactly 10 x 2 = 20 coins.
        Restart(after: TimeSpan.FromSeconds(595));

        Tap("IdleRewardButtonPanel", "IdleRewardPopup/ClaimButton");

        Assert.Equal(10 * Rate, Coins - before);
    }

    [Fact]
    public void Before_level_six_there_is_no_button_but_a_word()
    {
        Begin(level: 5);

        Assert.False(Idle.TryOpenPopup());

        Driver.Expect(Localization.Format("UNLOCKS_AT_LEVEL", 6));
        Assert.False(Driver.Sees("IdleRewardButtonPanel"));
    }

    void ClaimIdle()
    {
        Idle.TryOpenPopup();
        Driver.Wait(0.3f);
        Idle.ClaimIdleReward();
    }

    void ClaimQuick(int times)
    {
        for (int i = 0; i < times; i++)
            Idle.ClaimQuickReward();
    }
}
