/*
 * Covers the defeat screen: the bonus for a video or ticket, the record headline, the way out
 * through an interstitial and the spinner. Tests start a level with Play, prepare statistics or
 * takings, and then lose and give up, because the screen is built from what is there at that
 * moment. The fake advertiser decides whether a video exists and is watched, and lists what was
 * shown.
 */
using Tumbrix.Game.Tests.Wallet;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.Advertising;
using Tumbrix.Meta.Economy;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.LevelFlow.Defeat;
using Tumbrix.Ui.Shared.Multiplying;

namespace Tumbrix.Game.Tests.LevelEnd;

public sealed class GameOverTests : LevelEndTest
{
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_bonus_is_tried_once_and_pays_only_for_a_whole_video(bool isWatched)
    {
        LoseLate();
        advertiser.IsWatched = isWatched;
        long bonus = (long)Game.Get<EconomyManager>().GetGameOverCoinsValue();
        Driver.Expect("BONUS COINS");

        // The second tap hits the same spot at once and must not start another video. The button
        // stays away even after an unwatched video, so there is no second try.
        TapTwice("ClaimButton");

        Assert.True(bonus > 0);
        Assert.Equal(isWatched ? bonus : 0, Game.Balance());
        Assert.Single(advertiser.Shown, AdKind.Rewarded);
        Assert.False(Driver.Sees("ClaimButton"));
    }

    [Theory]
    [InlineData(0, false)]
    [InlineData(1, true)]
    public void Without_a_video_the_bonus_needs_a_ticket(int tickets, bool isOffered)
    {
        advertiser.HasAdverts = false;

        LoseLate(tickets);

        Assert.Equal(isOffered, Driver.Sees("ClaimButton"));
    }

    [Fact]
    public void Metal_takes_the_place_of_coins()
    {
        SuperNumber one = 1;
        // The arguments are coins, piggy coins and metal, as the header keys below show. With both
        // coins and metal given, only the metal row remains, and a mix of coins and piggy coins
        // gets the general header.
        Assert.Equal([InventoryType.MapMetal], new DefeatBonus(one, null, one).Rows().Keys);
        Assert.Equal(
            ["BONUS_METAL", "BONUS_PIGGY", "BONUS"],
            new DefeatBonus[] { new(null, null, one), new(null, one, null), new(one, one, null) }.Select(bonus => bonus.HeaderKey)
        );
    }

    [Fact]
    public void A_record_is_still_told_when_the_screen_opens_and_only_that_once()
    {
        Play();
        Game.Get<StatManager>().SetStat(StatType.ScoreRecord, 100);
        Game.Get<StatManager>().SetStat(StatType.DailyRecord, 50);
        Game.Get<ScoreManager>().PlayScore = 1234;

        Game.Lose().GiveUp();
        // The score of 1234 beats both the record of 100 and the daily 50, yet only the greater
        // honour may appear. Seen joins all the names it finds, so a second headline would fail
        // the comparison.
        Assert.Equal("NEW RECORD!", Seen("NEW RECORD!", "BEST OF THE DAY!"));

        Game.GoOn().Play().Lose().GiveUp();
        Assert.False(Driver.Sees("NEW RECORD!"));
        Driver.Expect("Best: 1,234");
    }

    [Fact]
    public void Leaving_tries_one_interstitial_and_forgets_the_takings_of_the_run()
    {
        // Grace period off, or the interstitial might be withheld.
        Game.With<AdsConfig>(config => config.EnableFSGracePeriod = false);
        Play();
        Takings.AddCoins(40);
        Game.Lose().GiveUp().Driver.Wait(1);

        TapTwice("ContinueButton");

        Assert.Equal(GameState.Waiting, Game.State);
        Assert.Equal([AdKind.Interstitial], advertiser.Shown);
        Assert.Equal(0, (long)Takings.GetAllCollectedCoinsBeforeDie());
    }

    [Theory]
    [InlineData(4, "ContinueButton")]
    [InlineData(5, "MultiplyButton")]
    public void The_spinner_of_a_defeat_needs_enough_gems_and_pays_nothing_when_skipped(int gems, string expected)
    {
        Game.With<MultiplySpinnerConfig>(config => config.EnabledInLose = true);
        Play();
        Takings.AddCoins(40);
        Takings.AddBonusGems(gems);
        Game.Lose().GiveUp().Driver.Wait(0.5f);
        // Five gems are the threshold: with 4 the spinner is left out and only ContinueButton is
        // seen, with 5 only MultiplyButton.
        Assert.Equal(expected, Seen("ContinueButton", "MultiplyButton", "ClaimButton"));

        Driver.Tap(gems < 5 ? "ContinueButton" : "SkipButton");
        Game.Until(GameState.Waiting, seconds: 1.3f);

        // Neither the 40 coins nor the gems reach the wallet, which Play emptied, since a lost run
        // pays only through the multiplier.
        Assert.Equal((0, 0), (Game.Balance(), Game.Balance(InventoryType.Diamond)));
    }

    /// <summary>
    /// Loses with one ball left after 20 attempts, a state in which the bonus is offered. The
    /// tickets must be given after Play, which sets them to zero.
    /// </summary>
    void LoseLate(int tickets = 0)
    {
        Play();
        Game.Give(tickets, InventoryType.Vuvarur);
        Game.Get<StatManager>().SetStat(StatType.LevelAttempts, 20);
        Levels.Model!.BlastedBallCount = Levels.LevelTotalSmallBallsCount - 1;
        Game.Lose().GiveUp();
    }
}
