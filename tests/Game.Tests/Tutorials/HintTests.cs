/*
 * Tests the tutorials for new players: the steering hint for an idle finger, the touch statistics
 * sent at a level's end, the panel that starts the first level, and the upgrade tutorial. The hint
 * tests watch IsHintShown for visibility and the controller's ShownCount for how often it came.
 * Settings have to be changed before Play, which starts the level with them.
 */
using Tumbrix.Game.Tests.Cannon;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Ui.LevelFlow.Tutorials;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Game.Tests.Tutorials;

public sealed class HintTests : CannonTest
{
    bool IsHintShown => Game.Get<IUiManager>().IsShown<FtueHintPanel>();

    [Fact]
    public void An_idle_player_is_reminded_three_times_and_can_steer_right_through_the_hint()
    {
        Play();
        // The hint needs some idle time first. It is absent at 0.8 seconds and must come within
        // the 1.1 that follow.
        Driver.Wait(0.8f);
        Assert.False(IsHintShown);

        for (int reminder = 0; reminder < 3; reminder++)
        {
            Driver.Until(() => IsHintShown, seconds: 1.1f);
            // Goes right, left and right again. Multiplying the position by the side lets one
            // comparison serve both directions.
            float side = reminder % 2 == 0 ? 1 : -1;
            Driver.Drag(new(540, 1740), new(540 + side * 360, 1740), 0.6f);
            Assert.False(IsHintShown);
            Assert.True(Main.Transform.Position.X * side > 1);
        }

        // Longer than any reminder took before, so a fourth one would have shown itself.
        Driver.Wait(2);
        Assert.False(IsHintShown);
    }

    [Fact]
    public void The_hint_waits_for_an_alert_goes_with_a_pause_and_keeps_its_count()
    {
        Play();
        Game.Get<LevelAlerts>().ShowFinalBall();
        // The alert holds the hint back for almost three seconds, much longer than an idle finger
        // alone would.
        Driver.Wait(2.9f);
        Assert.False(IsHintShown);
        Driver.Until(() => IsHintShown, seconds: 0.3f);

        Enter(GameState.Paused);
        Assert.False(IsHintShown);
        Enter(GameState.Playing);
        Driver.Until(() => IsHintShown, seconds: 2);

        // One showing before the pause and one after it. The pause hides the hint but does not
        // reset the count.
        Assert.Equal(2, Game.Get<FtueHintController>().ShownCount);
    }

    /// <summary>
    /// The first case switches the hint off at a permitted level; the second leaves it on but sets
    /// the limit below level 1.
    /// </summary>
    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 0)]
    public void There_is_no_hint_when_it_is_switched_off_or_the_level_is_too_high(bool isEnabled, int maxLevel)
    {
        Game.With<FtueTutorialConfig>(config =>
        {
            config.HintEnabled = isEnabled;
            config.HintMaxLevel = maxLevel;
        });
        Play();
        Driver.Wait(3);

        Assert.Equal(0, Game.Get<FtueHintController>().ShownCount);
    }

    [Fact]
    public void The_end_of_a_won_level_reports_what_the_finger_did()
    {
        Game.With<FtueTutorialConfig>(config => config.HintMaxLevel = 1);
        Play();
        Dictionary<string, object> report = [];
        Game.Get<AnalyticsManager>().OnGameEnding += values => report = values;

        // The finger comes down about 0.6 seconds into the level and stays for another 0.6. That
        // gives the expected delay of 0.6 and a hold ratio of 0.6 / 1.2 = 0.5.
        Driver.Drag(new(540, 1500), new(600, 1500), 0.6f);
        Game.Get<LevelManager>().CompleteLevel();

        Assert.Equal(0.6f, (float)report["first_touch_delay_sec"], 0.06f);
        Assert.Equal(0.5f, (float)report["hold_time_ratio"], 0.05f);
        Assert.Equal([1, 0, false], new[] { report["release_count"], report["hint_shown_count"], report["ftue_shield_used"] });
    }

    [Fact]
    public void The_first_press_on_the_tutorial_starts_the_level()
    {
        Game.With<FtueTutorialConfig>(config => config.NewTutorialEnabled = true).Start();

        Driver.Tap("FtueTutorialPanel");

        // The press must both start the level and remove the tutorial's text; no second tap
        // follows.
        Game.Until(GameState.Playing);
        Assert.False(Driver.Sees("TUTORIAL_DODGE"));
    }

    [Fact]
    public void The_upgrade_tutorial_ends_with_the_first_upgrade()
    {
        var tutorial = Game.Start().Get<TutorialManager>();
        tutorial.StartTutorial();
        Driver.Expect("TUTORIAL_UPGRADE");

        // Stands for an upgrade without buying one, since the tutorial listens only for the
        // signal.
        Game.Signal<UpgradedSignal>().Dispatch(default, 1, 2);

        Assert.False(tutorial.IsShowingTutorial);
        Driver.Gone("TUTORIAL_UPGRADE");
    }
}
