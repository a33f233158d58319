/*
 * Checks how the progress of a level is shown: the bar during play, a boss's bar, the score's
 * text, the colour blend and the view after a win. The middle three are plain calculations tested
 * without a game, the others read live views.
 */
using Tumbrix.Gameplay.Cannon;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Ui.LevelFlow.Hud;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Progress;

namespace Tumbrix.Game.Tests.Hud;

public sealed class ProgressTests : HudTest
{
    [Fact]
    public void The_bar_glides_after_the_level_and_jumps_when_play_stops()
    {
        Game.Start().Play().Get<CannonManager>().SetAllCannonsGhost("No ball must end the level meanwhile");
        var bar = Ui.GetScreen<InventoryHudPanelNew>()!.LevelScorePanel.Object.Below<Bar>()!;
        InputQueue.Press(new(540, 400));
        Driver.Until(() => Levels.GetLevelPercentPassed(1) > 0);
        // At the first progress the bar must still lag behind the true value. Pausing then has to
        // close the gap at once.
        Assert.True(bar.Value < Levels.GetLevelPercentPassed(1));

        Enter(GameState.Paused);

        Assert.Equal(Levels.GetLevelPercentPassed(1), bar.Value, 0.0001f);
    }

    [Theory]
    [InlineData(0.3f, false, 0.3f)]
    [InlineData(0.3f, true, 0.7f)]
    [InlineData(0.999f, true, 0.03f)]
    public void A_bosss_bar_runs_down_but_never_out(float passed, bool isBoss, float fill) =>
        Assert.Equal(fill, LevelProgressBarView.TargetFill(passed, isBoss), 0.0001f);

    [Theory]
    [InlineData(950, "950")]
    [InlineData(1500, "1.50K")]
    public void The_score_has_decimals_from_the_thousands_on(long score, string text) => Assert.Equal(text, ScoreTextViewNew.Format(score));

    [Theory]
    [InlineData(0.5f, 0.25f, 0.5f, 0.5f, 0)]
    [InlineData(0.5f, 0.75f, 0, 0.5f, 0.5f)]
    [InlineData(0, 0, 0, 1, 0)]
    [InlineData(1, 1, 0, 1, 0)]
    public void The_colour_passes_through_its_middle(float middle, float progress, float red, float green, float blue) =>
        Assert.Equal(new Color(red, green, blue), new ColorLerpSettings(Color.Red, Color.Green, Color.Blue, middle).At(progress));

    [Fact]
    public void A_won_level_is_shown_with_its_own_number_and_the_next()
    {
        StartAtLevel(2);
        // The saved level has already moved on to 3 when the view is made, so the view must step
        // back by one to show the level that was won.
        Game.Play().Record<LevelData>().Level = 3;
        var view = Made<LevelProgressView>().Hidden();

        // Set while the view is hidden, so that it already applies when the view fills itself on
        // being shown.
        view.ShowAsCompleted = true;
        view.IsShown = true;

        Assert.Equal(["2", "3"], view.Object.All<Label>().Select(label => label.Text).Where(text => text != ""));
        Assert.Equal(1, view.Slider.Value);
    }
}
