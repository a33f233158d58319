/*
 * Plays a level, loses it, and checks the offer to go on: which ways to pay are shown, what each
 * one takes, and when the offer ends. A test sets the level, the number of revives and the wallet
 * before it calls Game.Lose, because the screen is built from them. Tests that care about payment
 * start with Listen, which collects the revive requests with their mode and cost. The others read
 * the visible buttons or the game state.
 */
using Tumbrix.Game.Tests.LevelEnd;
using Tumbrix.Game.Tests.Wallet;
using Tumbrix.Gameplay.Drops;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Perks;
using Tumbrix.Gameplay.Perks.Screens;
using Tumbrix.Meta.Purchases;
using Tumbrix.Meta.Revives;
using Tumbrix.Meta.Revives.Screens;
using Tumbrix.Meta.Wallet;
using Tumbrix.Meta.Wheel;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Game.Tests.Revives;

public sealed class ReviveTests : LevelEndTest
{
    const string Life = "SpendLifeButton";
    const string Video = "VideoButton";
    const string Diamonds = "SpendDiamondsButton";
    const string Buy = "BuyDiamondsButton";

    /// <summary>
    /// Filled only after Listen has been called. A test that starts with Play alone leaves it
    /// empty.
    /// </summary>
    readonly List<(ReviveMode Mode, long Cost)> requests = [];

    /// <summary>
    /// Names the visible buttons in this order, separated by spaces, so the expected texts must
    /// keep the same order.
    /// </summary>
    string Offers => Seen(Life, Video, Diamonds, Buy);

    [Theory]
    [InlineData(1, 0, 0, 500, Video)]
    [InlineData(3, 0, 0, 0, $"{Video} {Diamonds}")]
    [InlineData(3, 0, 1, 500, $"{Life} {Video}")]
    [InlineData(3, 1, 1, 50, Diamonds)]
    [InlineData(3, 1, 0, 49, $"{Diamonds} {Buy}")]
    public void The_ways_to_pay_follow_the_level_the_run_and_the_wallet(int level, int revives, int lives, int diamonds, string expected)
    {
        Play(level);
        Levels.TotalRevivesCount = revives;
        Game.Give(lives, InventoryType.ExtraLife);
        Game.Give(diamonds, InventoryType.Diamond);

        Game.Lose();

        Assert.Equal(expected, Offers);
    }

    [Theory]
    [InlineData(1, false)]
    [InlineData(3, true)]
    public void Only_a_revive_that_brings_a_bonus_promises_one(int level, bool isPromised)
    {
        Play(level);

        Game.Lose();

        Assert.Equal(isPromised, Driver.Sees("Revive and get"));
    }

    [Fact]
    public void A_closed_store_offers_no_pack()
    {
        Play();
        // After one revive the video is gone, and with too few diamonds the pack would normally be
        // shown. Only the closed store keeps it away.
        Levels.TotalRevivesCount = 1;
        Game.Get<PurchaseManager>().OnInitializationStateChanged(IAPInitializationState.Disabled);

        Game.Lose();

        Assert.Equal(Diamonds, Offers);
    }

    [Fact]
    public void The_first_level_has_a_free_revive_then_one_for_a_video_and_then_none()
    {
        Listen(level: 1);

        Game.Lose().Driver.Expect("FREE REVIVE");
        // The free revive uses the same button as the video, so the empty list of shown videos
        // below is what tells them apart.
        Watch(Video);
        Assert.Empty(advertiser.Shown);
        Game.Lose();
        Watch(Video);
        // The third loss has no offer left and leads straight to the end of the game.
        Game.Lose();

        Assert.Equal([(ReviveMode.Free, 0), (ReviveMode.RewardedVideo, 1)], requests);
        Assert.Equal(GameState.GameOver, Game.State);
    }

    [Fact]
    public void A_life_and_then_ever_more_diamonds_are_taken_once_however_often_they_are_tapped()
    {
        Listen();
        Game.Give(2, InventoryType.ExtraLife);
        Game.Give(400, InventoryType.Diamond);

        foreach (string button in new[] { Life, Diamonds, Diamonds })
        {
            Game.Lose();
            // The second tap must not pay again. One of two lives is left, and 400 diamonds less
            // 50 and 100 leave 250.
            TapTwice(button);
        }
        // The 250 diamonds left would cover another doubling to 200, so the refusal does not come
        // from an empty wallet. No offer is open at this point.
        Assert.False(Game.Get<ReviveDesk>().TrySpendDiamonds());

        Assert.Equal([(ReviveMode.Lifes, 1), (ReviveMode.Diamonds, 50), (ReviveMode.Diamonds, 100)], requests);
        Assert.Equal((1, 250), (Game.Balance(InventoryType.ExtraLife), Game.Balance(InventoryType.Diamond)));
    }

    [Fact]
    public void After_a_failed_video_a_pack_is_on_sale_until_the_diamonds_are_enough()
    {
        Listen();
        advertiser.IsWatched = false;
        Game.Lose();
        Watch(Video);
        Assert.Equal($"{Diamonds} {Buy}", Offers);

        // Without enough diamonds this button leads to the shop and requests no revive.
        Driver.Tap(Diamonds);
        Driver.Tap("ShopInGamePopup/Close");
        Driver.Gone("ShopInGamePopup");
        Assert.Empty(requests);

        Driver.Tap(Buy);
        Driver.Tap("CHECKOUT_CONFIRM");
        Driver.Gone(Buy);
        // Buying the pack only fills the wallet. The revive needs its own tap, which then costs
        // 25, the price of the first revive.
        Assert.Empty(requests);
        Driver.Tap(Diamonds);
        Assert.Equal([(ReviveMode.Diamonds, 25)], requests);
    }

    [Fact]
    public void Giving_up_is_held_back_for_a_moment_unless_the_player_taps()
    {
        Play();
        var retry = Game.Lose()
            .Get<IUiManager>()
            .GetScreen<SecondChancePopupWithWheel>()!
            .Object.All<Button>()
            .Single(it => it.Object.Name == "RetryButton");
        // The button exists from the start but is scaled to nothing. A tap elsewhere on the screen
        // brings it to full size at once.
        Assert.Equal(0, retry.Transform.LocalScale.X);

        Driver.TapAt(new(30, 1800));
        Assert.Equal(1, retry.Transform.LocalScale.X);
        Driver.Tap("RetryButton");

        Assert.Equal(GameState.GameOver, Game.State);
    }

    [Fact]
    public void Videos_that_are_used_up_come_back_on_the_next_day()
    {
        Game.With<ProgressiveReviveConfig>(config =>
        {
            config.LimitRVCount = 1;
            config.LimitRVAfterLevel = 2;
        });
        Play();
        Game.Lose().Driver.Expect("Left today: 1/1");
        Watch(Video);
        // A new run follows here, so the missing video comes from the limit of the day and not
        // from a revive already used in this run.
        Game.Lose().GoOn().Play().Lose();
        Assert.DoesNotContain(Video, Offers);

        Game.Restart(after: TimeSpan.FromDays(1)).Record<LevelData>().Level = 3;
        Game.Play().Lose();

        Driver.Expect("Left today: 1/1");
    }

    [Fact]
    public void A_timed_video_runs_out()
    {
        Game.With<ProgressiveReviveConfig>(config => config.IsRVTimerEnabled = true);
        // While perks are switched on, the video has no time limit.
        Game.With<PerksConfig>(config => config.Enabled = false);
        Play();

        Game.Lose().Driver.Wait(4.5f);
        Assert.Contains(Video, Offers);
        // The video is still there after 4.5 seconds and gone after 6, so its limit lies between
        // the two. The pack appears as soon as the video is gone.
        Driver.Wait(1.5f);

        Assert.Equal($"{Diamonds} {Buy}", Offers);
    }

    [Fact]
    public void The_bonus_of_a_revive_is_shown_by_kind()
    {
        DropData[] rewards = [new(LevelDropType.Freeze, 1), new(LevelDropType.GhostCannon, 1), new(LevelDropType.Freeze, 1)];
        Game.With<ProgressiveReviveConfig>(config => config.ReviveRewards = [new() { Rewards = rewards }, new() { FromRevive = 1 }]);
        Play();

        Game.Lose();

        // Three drops of two kinds make two icons. The two Freeze drops are counted together as
        // "x2", and the single GhostCannon shows no "x1".
        Assert.Equal(2, Scene.All<BonusIcon>().Count());
        Assert.Equal("x2", Seen("x1", "x2"));
    }

    [Theory]
    [InlineData(1, Video)]
    [InlineData(3, "LuckyWheelButton")]
    public void From_its_level_on_the_wheel_takes_the_place_of_the_video(int level, string expected)
    {
        Game.With<ReviveLuckyWheelConfig>(config =>
        {
            config.IsEnabled = true;
            config.LevelToUnlock = 2;
            config.Steps = [new() { SpinCount = 1, Slots = [new()] }];
        });
        // The wheel unlocks at level 2, so level 1 keeps the video and level 3 shows the wheel
        // instead.
        Play(level);

        Game.Lose();
        Assert.Equal(expected, Seen(Video, "LuckyWheelButton"));

        // The step allows one spin, so the button must be gone once it is used.
        Game.Get<ReviveLuckyWheelManager>().SpinWithResult();
        Assert.False(Driver.Sees("LuckyWheelButton"));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_player_without_perks_is_not_warned_of_losing_them(bool isNewest)
    {
        Game.With<UIConfig>(config => config.NewReviveFlowEnabled = isNewest);
        Play();

        Game.Lose();

        // Waiting for this text makes sure that the screen is fully shown. An earlier check could
        // pass before a warning had its chance to appear.
        Driver.Until("GIVE_UP", seconds: 3);
        Assert.DoesNotContain(Scene.All<SkillsAtRiskBubblePanel>(), bubble => bubble.IsOn);
    }

    [Fact]
    public void The_newest_screen_reports_each_revive_as_it_was_paid()
    {
        Game.With<UIConfig>(config => config.NewReviveFlowEnabled = true).With<ReviveLuckyWheelConfig>(config => config.LevelToUnlock = 2);
        Listen(level: 1);
        Game.Give(60, InventoryType.Diamond);

        for (int revive = 0; revive < 3; revive++)
        {
            // Level 1 sells no revive for diamonds, so the record moves to level 3 for the third
            // round. The same button then stands for the free revive, the video and the diamonds
            // in turn.
            Game.Record<LevelData>().Level = revive < 2 ? 1 : 3;
            Game.Lose().Driver.Wait(0.5f);
            TapTwice("ReviveButton");
        }

        Assert.Equal([(ReviveMode.Free, 0), (ReviveMode.RewardedVideo, 1), (ReviveMode.Diamonds, 50)], requests);
        // Each button is tapped twice, yet only 50 of 60 diamonds are taken and one video is
        // shown.
        Assert.Equal((10, 1), (Game.Balance(InventoryType.Diamond), advertiser.Shown.Count));
    }

    [Fact]
    public void A_tap_on_the_bonus_names_it_for_a_few_seconds()
    {
        Play();
        Game.Lose();

        Driver.Tap("ReviveBonusView");
        Driver.Wait(2);
        Assert.Equal("Freeze", Seen("Freeze", "Ghost"));

        Driver.Gone("ReviveBonusNestedPopup", seconds: 2);
        // The small popup closes by itself, and the offer to revive must still be open behind it.
        Assert.Equal(GameState.SecondChance, Game.State);
    }

    /// <summary>
    /// Level 3 is the default because lives, videos and diamonds can all be offered there. The cost
    /// is turned into a long so that the requests compare directly with plain numbers.
    /// </summary>
    void Listen(int level = 3)
    {
        Play(level);
        Game.Signal<SecondChanceRequestedSignal>().AddListener((mode, cost) => requests.Add((mode, (long)cost)));
    }
}
