using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Levels.Tuning;
using Tumbrix.Ui.Shared.Progress;

namespace Tumbrix.Ui.LevelFlow.Hud.Counters;

/// <summary>The level's progress behind the icon of its type, and the score below.</summary>
sealed class LevelScoreInventoryViewNew() : BaseInventoryTypeView(InventoryHudType.LevelScore)
{
    public const float IconSize = 104;

    LevelProgressBarView progress = null!;
    ScoreTextViewNew scorePanel = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly LevelTypeViewDatabase levelTypeViewDatabase = null!;

    public Picture LevelTypeIcon { get; private set; } = null!;

    protected override Element Sketch() =>
        Column(
                Stack(
                        progress = Insert<LevelProgressBarView>(),
                        LevelTypeIcon = Icon("level/default-flat", IconSize).Straddle(Anchor.Left, IconSize - 44)
                    )
                    .Pad(IconSize, 0)
                    .Also(BallClearance.Give),
                scorePanel = Insert<ScoreTextViewNew>().Also(BallClearance.Give)
            )
            .Gaps(4);

    public override void Sample()
    {
        progress.Sample();
        scorePanel.Sample();
    }

    protected override void Refresh()
    {
        if (levelManager.Model is not { } level)
            return;
        scorePanel.IsShown = level.Parameters.UseHighScore;
        if (levelTypeViewDatabase.GetInfoForLevel(level) is { } info)
            LevelTypeIcon.Sprite = info.ScoreIcon;
    }
}
