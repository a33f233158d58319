/*
 * Plays boss fights from the entrance to the chest: throws, rages, movement, health display and
 * the ways a fight can end. A test sets Config first and then calls Meet or Summon, because the
 * fight is to start with those values. After that it drives time with Driver and brings the boss
 * to a chosen health with WearTo, or strikes with Damage and Kill. Rages slow down Time.Scale, so
 * several tests check that it returns to its proper value.
 */
using Tumbrix.Gameplay.Balls.Modifiers;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Modes.Bosses.Looks;
using Tumbrix.Meta.Chests.Screens;
using Tumbrix.Meta.Revives;
using Tumbrix.Meta.Rewards;
using Tumbrix.Ui.LevelFlow.Gauges;
using Tumbrix.Ui.LevelFlow.Hud;
using Tumbrix.Ui.LevelFlow.Hud.Counters;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Progress;

namespace Tumbrix.Game.Tests.Bosses;

public sealed class BossFightTests : BossTest
{
    [Fact]
    public void It_winds_up_before_a_throw_and_holds_back_while_the_field_is_full()
    {
        Config.FirstAttackDelayFormula = "2";
        Config.AttackCooldownFormula = "1";
        Config.TotalBallSizeOnScreenFormula = "1";
        Meet();
        // Stops just short of the first throw, which is due at 2 seconds.
        Driver.Wait(1.9f);
        Assert.True(Boss.BossView.Animator.IsIn("Inhale"));
        Assert.Empty(Thrown);
        // This makes 6.5 seconds in all. With throws one second apart from second 2 on, there
        // would be time for more than two without the cap.
        Driver.Wait(4.6f);
        // The boss stops throwing only above the cap, which is one ball.
        Assert.Equal(2, Thrown.Count());
        Kill(Balls[1]);
        Driver.Wait(1);
        Assert.Equal(2, Thrown.Count());
    }

    /// <summary>
    /// The blow to 15 passes both thresholds at once, but just the first rage answers it. After 3.1
    /// seconds the blow to 10 brings the second. After 2 seconds that blow is too early, and the
    /// later one to 5 brings no burst within the time of the test either. Without a first rage
    /// there is nothing to wait for.
    /// </summary>
    [Theory]
    [InlineData(true, 3.1f, "50 50 20 20")]
    [InlineData(true, 2, "50 50")]
    [InlineData(false, 0.1f, "20 20")]
    public void The_second_rage_comes_only_three_seconds_after_the_first(bool hasFirst, float pause, string bursts)
    {
        Config.FirstPhase = Rage(50);
        Config.FirstPhase.IsEnabled = hasFirst;
        Config.SecondPhase = Rage(20);
        Meet();
        WearTo(51);
        Assert.False(Boss.BurstPhaseEffect.IsAnimating);
        WearTo(15);
        Driver.Wait(pause);
        WearTo(10);
        Driver.Wait(3);
        WearTo(5);
        Driver.Wait(1.5f);
        Assert.Equal(bursts, string.Join(' ', Thrown));
    }

    [Theory]
    [InlineData(LevelType.BossFloat)]
    [InlineData(LevelType.BossRoll)]
    public void It_stays_in_the_field_and_knows_where_it_will_be(LevelType type)
    {
        Meet(type);
        List<(Vector3 Place, bool WillBeHigh)> way = [];
        for (var frame = 0; frame < Time.FramesIn(16); frame++, Driver.Step())
            way.Add((Boss.Transform.Position, Boss.IsHighEnoughAfterDelay(1)));

        var middle = (way.Min(step => step.Place.Y) + way.Max(step => step.Place.Y)) / 2;
        // The same heights shifted by one second, so that Zip pairs each forecast with the height
        // the boss really had a second later. The last second has no partner and drops out.
        var later = way.Skip(Time.FramesIn(1)).Select(step => step.Place.Y);
        // Heights near the middle are left out, because the forecast is not exact.
        Assert.All(way.Zip(later).Where(pair => MathF.Abs(pair.Second - middle) > 1.2f), pair =>
            Assert.Equal(pair.Second > middle, pair.First.WillBeHigh)
        );
        Assert.InRange(way.Min(step => step.Place.Y), 1, 1.5f);
        Assert.InRange(way.Max(step => step.Place.X), 3, 3.5f);
        Assert.InRange(way.Min(step => step.Place.X), -3.5f, -3);
    }

    [Fact]
    public void The_octopus_keeps_its_crown_in_the_picture_while_it_is_swollen()
    {
        Config.FirstPhase = Rage(50);
        Meet(LevelType.BossFloat);
        // Waits for a low point and then for the climb above 7, so the blow lands near the top of
        // the path, where the swollen crown comes closest to the edge.
        Driver.Until(() => Boss.Transform.Position.Y < 2);
        Driver.Until(() => Boss.Transform.Position.Y > 7);
        WearTo(40);
        var crown = Boss.BossView.Renderers.OfType<Image>().Single(part => part.Sprite!.Name == "boss/float-crown");
        var top = Camera.Main!.ToWorld(Screen.Size).Y;

        List<float> overhangs = [];
        // Positive when the crown sticks out above the picture, negative when there is room left.
        for (; Boss.BurstPhaseEffect.IsAnimating; Driver.Step())
            overhangs.Add(crown.Bounds.Top - top);

        // The lower bound makes sure that the crown really came near the edge. If the rage had not
        // started, the list would be empty and Max would throw.
        Assert.InRange(overhangs.Max(), -0.5f, 0.2f);
    }

    [Fact]
    public void Its_health_stays_over_it_without_the_score_and_gives_way_to_a_balls_number()
    {
        Meet();
        var health = Scene.All<LevelScoreInventoryViewNew>().Single().Object.Below<BallClearance>()!;
        var place = Camera.Main!.ToWorld(new(540, 1734));
        // Stopping time holds the boss and the ball at the place they are given, while the opacity
        // still changes during the waits.
        Time.Scale = 0;

        Boss.Transform.Position = place;
        Driver.Wait(0.5f);
        Assert.Equal(1, health.Opacity);
        Assert.Empty(health.Object.All<ScoreTextViewNew>());

        Spawn().Transform.Position = place;
        Driver.Wait(0.5f);
        Assert.Equal(0, health.Opacity);
    }

    [Fact]
    public void A_boss_near_the_ground_saves_its_rage_for_a_later_hit()
    {
        Config.FirstPhase = Rage(50);
        Meet(LevelType.BossRoll);
        Driver.Until(() => Boss.Transform.Position.Y < 3);
        // This blow passes the threshold of 50 while the boss is too low. The rage has to be kept,
        // so that one more point of damage high up sets it off.
        WearTo(40);
        Assert.False(Boss.BurstPhaseEffect.IsAnimating);
        Driver.Until(() => Boss.Transform.Position.Y > 9);
        WearTo(39);
        Assert.True(Boss.BurstPhaseEffect.IsAnimating);
    }

    [Fact]
    public void An_instant_kill_takes_a_ball_and_leaves_the_boss_alone()
    {
        Meet();
        Game.Get<InstantKillManager>().AddInstantKillTimePercentReduce("test", 1);
        Driver.Wait(1);
        var ball = Spawn().Model;
        // The same damage of 1 goes to both: the boss loses exactly 1, while the ball drops to 0.
        Damage(Boss, 1);
        Damage(Balls[1], 1);
        Assert.Equal(0, ball.Value);
        Assert.Equal(Boss.Model.OriginalValue - 1, Boss.Model.Value);
    }

    [Theory]
    [InlineData(LevelType.BossEight)]
    [InlineData(LevelType.BossFloat)]
    [InlineData(LevelType.BossRoll)]
    public void Any_blow_that_fells_it_wins_the_level_and_leaves_a_chest_also_in_its_entrance(LevelType type)
    {
        // Summon is used here instead of Meet, so that the blow falls while the boss is still
        // making its entrance.
        Summon(type);
        Spawn();
        Damage(Boss, long.MaxValue);
        Assert.Equal(GameState.LevelComplete, Game.State);
        // The extra ball has to go together with the boss.
        Assert.Empty(Balls);
        Assert.Single(Scene.All<BossDefeat>());
        Driver.Wait(3);
        Assert.True(Ui.IsShown<OpenChestPopupNoHud>());
        Assert.Empty(Scene.All<BossDefeat>());
    }

    [Theory]
    [InlineData("kill", GameState.LevelComplete)]
    [InlineData("lose", GameState.GameOver)]
    [InlineData("leave", GameState.Waiting)]
    [InlineData("pause", GameState.Playing)]
    [InlineData("revive", GameState.Playing)]
    public void Whatever_cuts_into_a_charge_time_comes_back(string what, GameState after)
    {
        Config.FirstPhase = Rage(50);
        Config.FirstPhase.BallBurst.Delay = 1.5f;
        Meet();
        WearTo(50);
        // The charge lasts 1.5 seconds, so 0.7 lies in the middle of it, when time is slowed.
        Driver.Wait(0.7f);
        Assert.True(Time.Scale < 1);

        Interrupt(what);
        Driver.Wait(4);
        Assert.Equal(after, Game.State);
        Assert.Equal(1, Time.Scale);
        Assert.False(Boss.BurstPhaseEffect.IsAnimating);
        // Where play goes on, the interrupted burst still throws its two balls. Where the level is
        // over or left, it throws none.
        Assert.Equal(after == GameState.Playing ? 2 : 0, Thrown.Count());
    }

    [Fact]
    public void A_hit_under_the_offer_of_a_revive_does_not_start_time()
    {
        Config.FirstPhase = Rage(50);
        Meet();
        Game.Lose();
        // This blow would set off a rage, whose handling of time must not overrule the standstill
        // under the offer.
        WearTo(40);
        Driver.Wait(1);
        Assert.Equal(0, Time.Scale);
    }

    [Fact]
    public void A_boss_that_falls_after_the_cannon_leaves_no_chest()
    {
        Meet();
        // The loss is final before the boss falls, so its death must not turn the result into a
        // win or leave a reward owed.
        Game.Lose().GiveUp();
        Kill(Boss);
        Driver.Wait(1);
        Assert.Empty(Game.Record<RewardData>().Owed);
        Assert.False(Ui.IsShown<OpenChestPopupNoHud>());
        Assert.Equal(GameState.GameOver, Game.State);
    }

    [Fact]
    public void One_that_dies_as_the_pause_begins_leaves_no_gauges_in_the_menu()
    {
        Meet();
        Enter(GameState.Paused);
        // The kill arrives in the paused state, and the level still has to end as complete.
        Kill(Boss);
        Driver.Wait(2);
        Assert.Equal(GameState.LevelComplete, Game.State);
        Assert.False(Ui.IsShown<ItemsChargePanelNew>());
    }

    void Interrupt(string what)
    {
        switch (what)
        {
            case "kill":
                Kill(Boss);
                break;
            case "lose":
                Game.Lose().GiveUp();
                break;
            case "leave":
                Enter(GameState.Paused);
                Enter(GameState.Waiting);
                break;
            case "pause":
                Enter(GameState.Paused);
                Driver.Wait(3);
                Enter(GameState.Playing);
                break;
            // Stands for "revive", and any unknown word would land here as well.
            default:
                Game.Lose().Signal<SecondChanceRequestedSignal>().Dispatch(ReviveMode.Free, default);
                break;
        }
    }
}
