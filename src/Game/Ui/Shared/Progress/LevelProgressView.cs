using Tumbrix.Gameplay.Levels;

namespace Tumbrix.Ui.Shared.Progress;

/// <summary>
/// A bar between the numbers of this level and the next level. A boss level shows the boss's picture in place of its number.
/// </summary>
public sealed class LevelProgressView : LiveView
{
    /// <summary>Whether to show the level that was just won, with a full bar.</summary>
    public bool ShowAsCompleted;

    LevelMark current = null!;
    LevelMark next = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    public Bar Slider { get; private set; } = null!;

    protected override Element Sketch() =>
        Stack(
                Slider = Bar("green").Sized(500, 56),
                current = Insert<LevelMark>().Straddle(Anchor.Left, 62),
                next = Insert<LevelMark>().Straddle(Anchor.Right, 62)
            )
            .Pad(100, 34);

    public override void Sample() => Show(14, LevelType.Default, LevelType.BossEight, 0.7f);

    protected override void Listen(Subscriptions subscriptions)
    {
        if (!ShowAsCompleted)
            subscriptions.AddLevelProgress(SignalHub, Refresh);
    }

    protected override void Refresh()
    {
        if (levelManager.Model is not { } level)
            return;
        int number = ShowAsCompleted ? levelManager.LevelNumber - 1 : level.LevelNo;
        float passed = ShowAsCompleted ? 1 : levelManager.GetLevelPercentPassed(1);
        Show(number, level.Parameters.LevelType, levelManager.GetLevelType(number + 1), passed);
    }

    void Show(int number, LevelType type, LevelType nextType, float passed)
    {
        Slider.Value = passed;
        current.Show(number, type, "green");
        next.Show(number + 1, nextType, "blue");
    }
}
