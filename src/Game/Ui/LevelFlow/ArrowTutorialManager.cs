namespace Tumbrix.Ui.LevelFlow;

/// <summary>Points at the first drops of snake and block levels.</summary>
[NotYet("There are no arrows.")]
public sealed class ArrowTutorialManager
{
    public Task DropArrowPoolWarmUpTask => Task.CompletedTask;

    public void TryAddArrow(Transform ball) { }
}
