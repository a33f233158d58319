/*
 * Plays one run of the bar each time the victory screen opens: Play decides whether the bar is
 * shown, fills the slider from 0 to 1 and ends in Cheer, which bumps the view and makes the text
 * throb.
 */
using Tumbrix.Gameplay.Levels;
using Tumbrix.Ui.Shared.Progress;

namespace Tumbrix.Ui.LevelFlow.Victory;

/// <summary>
/// The bar that fills up to the next level's number. It hides itself on snake and block levels and after a battle on the map.
/// </summary>
sealed class VictoryProgress : View
{
    const float ProgressSeconds = 0.5f;

    LevelProgressView levelProgressView = null!;
    Label progressText = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    Tween filling;
    Tween throb;

    protected override Element Sketch() =>
        Column(
                levelProgressView = Insert<LevelProgressView>().Also(it => it.ShowAsCompleted = true),
                progressText = Strong("LEVEL_COMPLETED", 100)
            )
            .Gaps(-12);

    public void Play()
    {
        // Without a level model the first test passes, so only the level's traits can hide the
        // bar.
        IsShown = levelManager.Model?.Parameters.LevelType != LevelType.MapEvent && !levelManager.Traits.IsFormation;
        if (!IsShown)
            return;
        this.Arrive(3 * Motions.Stagger);
        levelProgressView.Slider.Value = 0;
        filling = levelProgressView.Slider.SlideTo(1, ProgressSeconds).Delay(Motions.ArriveSeconds).OnComplete(Cheer);
        // Clears what a throb from the last run may have left on the text.
        progressText.Tint(null).Rest();
    }

    public override void Sample()
    {
        levelProgressView.Sample();
        levelProgressView.Slider.Value = 1;
    }

    protected override void OnDisable()
    {
        filling.Kill();
        throb.Kill();
    }

    void Cheer()
    {
        this.Bump();
        throb = progressText.Throb(Green, ProgressSeconds);
    }
}
