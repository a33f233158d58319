/*
 * Draws a round disc with either a level number or a boss icon; Show sets both and hides the one
 * that doesn't apply, so the same mark can be reused for another level.
 */
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Levels.Tuning;

namespace Tumbrix.Ui.Shared.Progress;

/// <summary>One end of a <see cref="LevelProgressView"/>: a level's number, or its boss.</summary>
sealed class LevelMark : View
{
    Picture disc = null!;
    Label number = null!;
    Picture bossIcon = null!;

    [Inject]
    readonly LevelTypeViewDatabase levelTypeViewDatabase = null!;

    protected override Element Sketch() =>
        disc = Icon("ui/round-blue", 124).Pad(16, 10, 16, 18).With(number = Strong().Outlined(), bossIcon = Icon("", 140).Free().Hidden());

    /// <summary>
    /// A boss's disc is red whatever colour is passed, and a type without view info gets an empty
    /// sprite name.
    /// </summary>
    public void Show(int level, LevelType type, string colour)
    {
        bool isBoss = type.IsBoss();
        disc.Sprite = $"ui/round-{(isBoss ? "red" : colour)}";
        number.Hidden(isBoss).Show(level);
        bossIcon.Hidden(!isBoss).Sprite = levelTypeViewDatabase.GetInfoForLevel(type)?.ScoreIcon ?? "";
    }

    public override void Sample() => Show(128, LevelType.Default, "green");
}
