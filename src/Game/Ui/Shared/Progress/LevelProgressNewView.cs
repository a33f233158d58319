/*
 * Shows the level number as the caption of a bar filled by the passed fraction; the shared
 * progress signals trigger Refresh, which reads both from the level manager.
 */
using Tumbrix.Gameplay.Levels;

namespace Tumbrix.Ui.Shared.Progress;

/// <summary>A short bar that shows the level's number and progress.</summary>
[Unused("screens have the LevelProgressView")]
sealed class LevelProgressNewView : LiveView
{
    Bar bar = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    protected override Element Sketch() => bar = Bar().Sized(160, 48);

    public override void Sample() => Show(12, 0.6f);

    protected override void Listen(Subscriptions subscriptions) => subscriptions.AddLevelProgress(SignalHub, Refresh);

    protected override void Refresh()
    {
        // Without a level model the bar keeps what it showed last.
        if (levelManager.Model is not null)
            Show(levelManager.LevelNumber, levelManager.GetLevelPercentPassed(1));
    }

    void Show(int level, float passed)
    {
        bar.Value = passed;
        bar.Caption.Show(level);
    }
}
