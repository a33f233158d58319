using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Levels.Tuning;
using Tumbrix.Ui.Shared.Progress;

namespace Tumbrix.Ui.LevelFlow.Hud.Counters;

/// <summary>The bar of the level's progress, with the icon of the level's type at the left end.</summary>
sealed class LevelScoreInventoryViewNew() : BaseInventoryTypeView(InventoryHudType.LevelScore)
{
    public const float IconSize = 104;

    LevelProgressBarView progress = null!;
    ScoreTextViewNew scorePanel = null!;
    Element plate = null!;
    Label levelNumber = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly LevelTypeViewDatabase levelTypeViewDatabase = null!;

    public Picture LevelTypeIcon { get; private set; } = null!;

    protected override Element Sketch() =>
        Stack(
                progress = Insert<LevelProgressBarView>(),
                scorePanel = Insert<ScoreTextViewNew>().Straddle(Anchor.Center),
                LevelTypeIcon = Icon("level/default-flat", IconSize).Straddle(Anchor.Left, IconSize - 44),
                plate = Pill(levelNumber = Small()).Pad(14, 0).AtLeast(84, 48).Straddle(Anchor.Left, IconSize - 44, -IconSize / 2)
            )
            .Pad(IconSize, 0)
            .Also(BallClearance.GiveToLevelBar);

    public override void Sample()
    {
        progress.Sample();
        scorePanel.Sample();
        levelNumber.Text = "12";
    }

    protected override void Refresh()
    {
        if (levelManager.Model is not { } level)
            return;
        // The score is hidden in boss levels. On the boss's health bar, it would look like the boss's health.
        scorePanel.IsShown = level.Parameters.UseHighScore && !level.Parameters.LevelType.IsBoss();
        plate.IsShown = level.Parameters.LevelType != LevelType.MapEvent;
        levelNumber.Text = $"{level.LevelNo}";
        if (levelTypeViewDatabase.GetInfoForLevel(level) is { } info)
            LevelTypeIcon.Sprite = info.ScoreIcon;
    }
}
