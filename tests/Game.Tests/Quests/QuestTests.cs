/*
 * Checks how daily quests are drawn, advance, pay out and renew, mostly through the real menus.
 * Draw fixes which objectives come up and has to run before the game starts, because the quests
 * are made from that config. The tests then play, tap or give resources and read the trackers, the
 * balances and the reported events. Restarts with a crash or a shifted clock show that a claim
 * pays once and that a new day brings new quests.
 */
using Tumbrix.Autoplay;
using Tumbrix.Game.Tests.Rewards;
using Tumbrix.Game.Tests.Wallet;
using Tumbrix.Gameplay.Balls;
using Tumbrix.Gameplay.Boosters;
using Tumbrix.Gameplay.Cannon;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.PowerUps;
using Tumbrix.Meta.Chests;
using Tumbrix.Meta.Idle;
using Tumbrix.Meta.Quests;
using Tumbrix.Meta.Wallet;
using static Tumbrix.Meta.Quests.QuestObjectiveType;

namespace Tumbrix.Game.Tests.Quests;

public sealed class QuestTests : RewardTest
{
    /// <summary>The diamonds in the master quest's chest.</summary>
    const int ChestDiamonds = 50;

    MasterQuestTracker Master => Quests.MasterQuestTracker;

    [Fact]
    public void Every_kind_advances_by_playing()
    {
        // Each kind gets its own pool in enum order, so the lists from Advanced come in that order
        // too, whatever the order of the actions.
        Draw([.. Enum.GetValues<QuestObjectiveType>().Except([None])]);
        Game.With<BoostersConfig>(config => config.LevelToShow = 19);
        Game.Chooser.Habit = Habit.Takes;
        HeadStart.Give(Game.Start().Get<PlayerDataManager>(), level: 26);
        // Stocks up for later steps: a booster to use in the level and diamonds for the button
        // that is tapped after the loss.
        Game.Restart().Give(1, InventoryType.BoosterShield);
        Game.Give(10_000, InventoryType.Diamond);
        Driver.Until(() => Game.Get<QuestsManager>().IsPrepared);
        Driver.Step();
        // Starting the game is enough for the login quest.
        Assert.Equal([Login], Advanced());

        Tap("IdleRewardButtonPanel");
        Game.Get<IdleRewardManager>().ClaimQuickReward();
        Tap("IdleRewardPopup/Close", "UpgradeButton");
        Assert.Equal([Login, SpendGold, ClaimIdleReward, UpgradeEquipment], Advanced());

        Game.Play(LevelType.Default).Lose();
        // One loss may leave the level running, so it is repeated until the state changes, for a
        // second at most.
        if (Game.State == GameState.Playing)
            Driver.Until(() => Game.Lose().State != GameState.Playing, seconds: 1);
        Driver.Tap("SpendDiamondsButton");
        Game.Until(GameState.Playing);
        // As a ghost the cannon survives the rest of the level.
        Game.Get<CannonManager>().SetAllCannonsGhost("test");
        // A power-up ball is spawned and marked as caught, so the power-up quest does not hang on
        // a random drop.
        Game.Get<BallSpawnManager>()
            .SpawnBallAtPosition(BallType.PowerUp, 0, 1, new(0, 3, 0), PowerUpType.None, useForScore: false, parent: null)!
            .HitController.SetCaughtState(true);
        Game.PlayOut(Skill.Sure);

        Assert.Equal(Enum.GetValues<QuestObjectiveType>().Except([None]), Advanced());
    }

    [Theory]
    [InlineData(50, 50)]
    [InlineData(51, 100)]
    [InlineData(1000, 1000)]
    [InlineData(1001, 1100)]
    [InlineData(4_999_999, 5_000_000)]
    [InlineData(5_000_001, 5_010_000)]
    public void A_target_is_rounded_up_to_read_well(int value, int rounded) => Assert.Equal(rounded, (int)QuestUtils.RoundValue(value));

    [Theory]
    [InlineData(18, 0)]
    [InlineData(19, 4)]
    public void The_shipped_quests_begin_at_level_nineteen(int level, int count)
    {
        Begin(level);

        Assert.Equal(count, Quests.ActiveQuestTrackers.Count);
        Assert.Equal(count > 0, Driver.Sees("QuestsButtonPanel"));
    }

    [Fact]
    public void Late_progress_from_another_device_brings_the_quests_to_the_open_menu()
    {
        Begin(level: 18);
        // The level is written straight into the record and a merge is announced, as if the data
        // had come from elsewhere while the menu was open.
        Game.Record<LevelData>().Level = 19;
        Game.Get<DataServerManager>().Get<ServerDailyQuestsData>().AnnounceMerge();

        Driver.Expect("QuestsButtonPanel");
    }

    [Fact]
    public void A_quest_and_the_chest_pay_once_however_often_they_are_claimed()
    {
        Draw(Login, SpendGold);
        Begin();
        var login = Quests.ActiveQuestTrackers[0];
        // Neither the unfinished quest nor the chest may be claimed yet, and both calls must leave
        // the balances at zero.
        Quests.ClaimQuest(Quests.ActiveQuestTrackers[1]);
        Quests.ClaimMasterQuest(ItemPlacement.daily_mission_chest, silent: false);
        Assert.Equal((0, 0), (Coins, Diamonds));

        Tap("QuestsButtonPanel", "QuestLogin/ClaimButton");
        // The button has already claimed this quest, so the direct call must add nothing.
        Quests.ClaimQuest(login);
        Assert.Equal((long)login.Reward.Amount, Coins);

        // Taking the million away counts as spending and completes the quest, while the balance
        // ends where it was.
        Game.Give(1e6);
        Game.Give(-1e6);
        Tap("QuestSpendGold/ClaimButton", "MasterQuestItem/ClaimButton");
        ChestPopup.UI_Close();
        // Showing the chest again and then restarting after a crash are two chances to pay it
        // twice.
        ShowChest(ChestType.DailyQuestChest);
        Restart(crash: true);

        Assert.Equal(ChestDiamonds, Diamonds);
        Assert.Equal(QuestStateType.Claimed, Master.State);
        Assert.Equal(["Login", "SpendGold"], Reported("daily_mission_claim", "mission"));
    }

    [Fact]
    public void A_chest_that_was_begun_before_a_crash_is_paid_on_the_next_day_too()
    {
        Draw(Login);
        Begin();
        // The chest is left open here and its reward is not collected before the crash.
        Tap("QuestsButtonPanel", "QuestLogin/ClaimButton", "MasterQuestItem/ClaimButton");

        Restart(crash: true, after: TimeSpan.FromDays(1));

        Assert.Equal(ChestDiamonds, Diamonds);
        // The old chest has been paid, but the tracker already belongs to the new day and starts
        // over.
        Assert.Equal(QuestStateType.Active, Master.State);
    }

    [Fact]
    public void Midnight_under_the_open_popup_brings_new_quests_and_ends_the_old_claims()
    {
        Draw(Login, SpendGold);
        Begin();
        // Moves the clock to five seconds before midnight, so the day changes during the wait
        // below.
        Restart(after: Clock.Utc.Date.AddDays(1).AddSeconds(-5) - Clock.Utc);
        Game.Give(1e6);
        Game.Give(-1e6);
        // Keeps the old day's tracker, which is complete but unclaimed, to try it after midnight.
        var spending = Quests.ActiveQuestTrackers[1];
        Tap("QuestsButtonPanel");
        Driver.Expect("QuestSpendGold/ClaimButton");

        // The go button in place of the claim button shows that the open popup has switched to a
        // new, unfinished quest.
        Driver.Until("QuestSpendGold/GoButton", seconds: 8);
        Quests.ClaimQuest(spending);

        Assert.Equal(0, Coins);
        // The tolerance of 0.01 hours allows for the seconds that have passed since midnight.
        Assert.Equal(24, Quests.RefreshTimer.Timer.TotalHours, 0.01);
    }

    /// <summary>The clock of tests starts at nine in the morning.</summary>
    [Theory]
    [InlineData(1, 0, false)]
    [InlineData(16, 0, true)]
    [InlineData(30 * 24, 0, true)]
    [InlineData(-24, 0, false)]
    [InlineData(-365 * 24, 0, false)]
    [InlineData(0, -11, false)]
    [InlineData(2, 14, true)]
    public void Only_a_later_day_on_the_wall_clock_renews_them_and_the_next_is_never_far(int hoursLater, int zone, bool isRenewed)
    {
        Draw(Login);
        Begin();
        Quests.ClaimQuest(Quests.ActiveQuestTrackers[0]);

        // Nine o'clock at offset -11 is 22:00 of the day before, which renews nothing. Two hours
        // later at offset +14 it is 01:00 of the next day, which does.
        Game.Before(() => Clock.Zone = TimeZoneInfo.CreateCustomTimeZone("Abroad", TimeSpan.FromHours(zone), null, null));
        Restart(crash: true, after: TimeSpan.FromHours(hoursLater));

        // Starting the game completes the login quest, so a renewed one is claimable at once and
        // an old one stays claimed.
        Assert.Equal(isRenewed ? QuestStateType.Claimable : QuestStateType.Claimed, Quests.ActiveQuestTrackers[0].State);
        // Even with the clock set back by a year, the wait for the next quests must not grow to
        // match.
        Assert.InRange(Quests.RefreshTimer.Timer.TotalHours, 0, 48);
    }

    [Fact]
    public void A_short_day_begins_with_the_period_that_runs()
    {
        Game.With<DailyQuestsConfig>(config => config.RefreshDurationHours = 2);
        Begin();

        // The clock starts at nine, in the period from eight to ten.
        Assert.Equal(1, Quests.RefreshTimer.Timer.TotalHours, 0.01);
    }

    [Fact]
    public void What_cannot_be_done_is_not_drawn_and_no_quests_make_no_chest()
    {
        Draw(UseBoosters);
        Begin(level: 19);

        Assert.Empty(Quests.ActiveQuestTrackers);
        // With no quests at all the master quest must not count as complete.
        Assert.Equal(QuestStateType.Active, Master.State);
    }

    [Fact]
    public void Only_coins_of_a_level_count_as_collected_and_progress_outlives_a_restart()
    {
        Draw(CollectGold);
        Begin();
        Game.Get<IdleRewardManager>().ClaimQuickReward();
        Game.Give(30);
        Restart();

        // Only the 30 given coins count; those of the idle reward do not.
        Assert.Equal(30, (int)Quests.ActiveQuestTrackers[0].CurrentObjectiveValue);
    }

    [Theory]
    [InlineData(19, true, 0)]
    [InlineData(24, true, 3)]
    [InlineData(24, false, 2)]
    public void The_chest_holds_boosters_or_coins_in_their_place(int level, bool canDuplicate, int boosters)
    {
        Game.With<DailyQuestsConfig>(config =>
        {
            // Three random boosters are asked for but only two types allowed, so without
            // duplicates the chest holds two. At level 19 it holds none and must have at least 50
            // coins instead.
            config.MasterQuest.Rewards.Resources[InventoryType.BoosterRandom] = 3;
            config.MasterQuest.BoosterTypes = [InventoryType.BoosterShield, InventoryType.BoosterFastCharge];
            config.MasterQuest.CanDuplicateBoosters = canDuplicate;
        });
        Begin(level);

        var chest = Master.GetRewards().Resources;
        Assert.Equal(boosters, chest.Where(part => part.Key.IsBooster()).Sum(part => (int)part.Value));
        Assert.Equal(boosters == 0, chest.GetValueOrDefault(InventoryType.Coin) >= 50);
        // The preview must not reveal which boosters were drawn.
        Assert.DoesNotContain(Master.PreviewRewards().Resources.Keys, type => type.IsBooster());
    }

    [Theory]
    [InlineData(KillEnemies, "TutorialPointerPopup")]
    [InlineData(UpgradeEquipment, "TutorialPointerPopup")]
    [InlineData(ClaimIdleReward, "IdleRewardPopup")]
    public void Go_leads_to_where_a_quest_is_done(QuestObjectiveType quest, string screen)
    {
        Draw(quest);
        Begin();

        Tap("QuestsButtonPanel", "GoButton");

        Driver.Until(screen, seconds: 1);
    }

    /// <summary>
    /// One pool per objective with a single variant leaves nothing to chance, and the trackers can
    /// be addressed by their position.
    /// </summary>
    void Draw(params QuestObjectiveType[] quests) =>
        Game.With<DailyQuestsConfig>(config =>
            config.Pools = [.. quests.Select(quest => new QuestPoolConfig { ObjectiveVariants = [quest] })]
        );

    IEnumerable<QuestObjectiveType> Advanced() =>
        Quests.ActiveQuestTrackers.Where(quest => quest.CurrentObjectiveValue > 0).Select(quest => quest.ObjectiveType);
}
