/*
 * Tests what is shown on top of a level or the menu: text alerts with their glow, the menu's
 * vignette, the bridge's intro panel and the arrows over the first balls. The tests call the
 * responsible controller or send its signal directly, let a short time pass, and check what is
 * visible. Most of them are about timing, so the lengths of the waits are part of what is tested.
 */
using Tumbrix.Game.Tests.Cannon;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Modes.Bridge.Screens;
using Tumbrix.Gameplay.Modes.Snake;
using Tumbrix.Ui.LevelFlow.Tutorials;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Decorations;

namespace Tumbrix.Game.Tests.Tutorials;

public sealed class AlertTests : CannonTest
{
    [Fact]
    public void The_last_ball_is_announced_on_real_time_and_a_later_word_gets_its_own_time()
    {
        Play();
        var glow = Game.Get<VignetteComponent>().Image.Object;
        // The alerts have to run on real time; on scaled time nothing would appear or vanish from
        // here on.
        Time.Scale = 0;
        Game.Get<LevelAlerts>().ShowFinalBall();
        Driver.Wait(1.5f);
        Assert.True(Driver.Sees("LAST WAVE!"));
        Assert.True(glow.IsActive);

        // The word comes while the first alert is up. It must end that alert and its glow, but it
        // has its own delay: unseen after 0.2 seconds, visible after 1.8 and gone after 2.3.
        Game.Get<LevelAlerts>().ShowPresetWord("Bonus");
        Driver.Wait(0.2f);
        Assert.False(Driver.Sees("Bonus"));
        Assert.False(glow.IsActive);
        Driver.Wait(1.6f);
        Assert.True(Driver.Sees("Bonus"));
        Driver.Wait(0.5f);
        Assert.False(Ui.IsShown<GameplayTextAlert>());
    }

    [Fact]
    public void A_won_level_warns_of_nothing()
    {
        Play();
        Game.Get<LevelAlerts>().ShowFinalBall();
        // Short enough that the warning has not run its course when the level is won.
        Driver.Wait(0.3f);

        Levels.CompleteLevel();
        Driver.Wait(0.3f);

        Assert.False(Driver.Sees("LAST WAVE!"));
    }

    [Fact]
    public void The_vignette_belongs_to_the_menu_but_not_to_the_first_start_and_never_blocks_input()
    {
        Game.Start();
        Assert.False(Ui.IsVisible<VignetteBackgroundPanel>());

        // Makes the next start count as a later one, which is when the vignette belongs to the
        // menu.
        Game.Get<StatManager>().IncreaseStat(StatType.GamesPlayed);
        Game.Restart();
        Driver.Wait(1);
        var vignette = Ui.GetScreen<VignetteBackgroundPanel>()!;
        Assert.True(vignette.IsVisible);

        Game.Get<VignettePanelController>().SetActiveImmediately(false);
        Assert.False(vignette.Object.IsActive);
        Game.Get<VignettePanelController>().SetActiveImmediately(true);
        Assert.True(vignette.Object.IsActive);

        Ui.Close<VignetteBackgroundPanel>();
        Assert.False(Ui.IsInputBlocked);
        // A change from the menu to the menu is enough to bring back a panel that was closed in
        // between.
        Game.Signal<UIStateChanged>().Dispatch(Game.Get<GameUIStates>().Menu, Game.Get<GameUIStates>().Menu);
        Driver.Wait(1);
        Assert.True(vignette.IsVisible);

        Game.Play();
        Assert.False(vignette.IsVisible);
    }

    [Fact]
    public void A_tap_ends_the_bridges_intro_once_the_player_could_see_it_and_tells_the_floor()
    {
        Game.Start();
        // Records signals and callback in one list, so that their order is checked too: the floor
        // hears of the end before the panel's callback runs.
        List<string> heard = [];
        Game.Signal<DestroyableFloorIntroTutorialStartedSignal>().AddListener((_, _) => heard.Add("started"));
        Game.Signal<DestroyableFloorIntroTutorialFinishedSignal>().AddListener(() => heard.Add("finished"));
        Ui.OpenSync<DestroyableFloorIntroPanel>(new DestroyableFloorIntroPanelProperties(() => heard.Add("closed")));

        // A player who taps through the level's intro has not seen the explanation yet.
        Driver.Expect("TUTORIAL_BRIDGE");
        // Comes at once after opening and must be ignored. Only the same tap 0.4 seconds later
        // ends the intro.
        Driver.TapAt(new(540, 1150));
        Assert.Equal(["started"], heard);

        Driver.Wait(0.4f);
        Driver.TapAt(new(540, 1150));
        Assert.Equal(["started", "finished", "closed"], heard);
    }

    [Fact]
    public void Arrows_follow_the_first_three_balls_and_go_with_them()
    {
        Game.With<SnakeConfig>(config => config.IsEnabled = true);
        Play();
        var tutorial = Game.Get<ArrowTutorialManager>();
        var ball = DropBall(3.5f);
        // Before the tutorial is activated, a request for an arrow does nothing.
        tutorial.TryAddArrow(ball.Transform);
        Assert.Empty(Scene.All<ArrowIndicator>());

        tutorial.ActivateTutorial();
        tutorial.TryAddArrow(ball.Transform);
        Driver.Wait(0.2f);
        Assert.Equal(ball.Transform.Position.Y + 1, Scene.All<ArrowIndicator>().Single().Transform.Position.Y, 0.2f);

        // Destroys the first ball, and its arrow goes too. The arrow has still used up one of the
        // three, so four further balls get only two.
        ball.HitController.DamageBall(default, ball.Transform.Position, 100);
        for (int i = 0; i < 4; i++)
            tutorial.TryAddArrow(DropBall(-3.5f).Transform);
        Assert.Equal(2, Scene.All<ArrowIndicator>().Count());

        // Leaving the level must clear the arrows even though their balls were not destroyed.
        Enter(GameState.Waiting);
        Assert.Empty(Scene.All<ArrowIndicator>());
    }

    [Fact]
    public void An_arrow_leaves_the_number_of_the_next_ball_in_sight()
    {
        Game.With<SnakeConfig>(config => config.IsEnabled = true);
        Play();
        var ball = DropBall(3.5f);
        var above = DropBall(3.5f);
        Game.Get<ArrowTutorialManager>().ActivateTutorial();
        Game.Get<ArrowTutorialManager>().TryAddArrow(ball.Transform);
        Driver.Step();
        var arrow = Scene.All<ArrowIndicator>().Single();

        // Puts the second ball exactly where the arrow hovers, one unit above the first. The arrow
        // has to move more than one unit away within a single step.
        above.Transform.Position = ball.Transform.Position + Vector3.UnitY;
        Driver.Step();

        Assert.True(Vector3.Distance(arrow.Transform.Position, above.Transform.Position) > 1);
    }
}
