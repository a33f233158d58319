/*
 * Writes the level's progress as a whole percentage into a label, and rewrites it on added score
 * and on each change of game state, whatever the new state is.
 */
using Tumbrix.Gameplay.Levels;

namespace Tumbrix.Ui.Shared.Progress;

/// <summary>Says how many percent of the level are done.</summary>
[Unused("screens have the LevelProgressView")]
sealed class LevelProgressTextView : LiveView
{
    [Inject]
    readonly LevelManager levelManager = null!;

    public Label Text { get; private set; } = null!;

    protected override Element Sketch() => Text = Strong();

    public override void Sample() => Text.Say("LEVEL_COMPLETED", 46);

    protected override void Listen(Subscriptions subscriptions)
    {
        subscriptions.Add(SignalHub.Get<LevelScoreAddedSignal>(), _ => Refresh());
        subscriptions.Add(SignalHub.Get<GameStateChangedSignal>(), (_, _) => Refresh());
    }

    protected override void Refresh()
    {
        // The argument 100 sets the scale, so 45.6 is shown as 46; without a level model the text
        // stays.
        if (levelManager.Model is not null)
            Text.Say("LEVEL_COMPLETED", Mathf.RoundToInt(levelManager.GetLevelPercentPassed(100)));
    }
}
