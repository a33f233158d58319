using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Levels.Tuning;
using Tumbrix.Ui.LevelFlow.Start;

namespace Tumbrix.Ui.LevelFlow.Intro;

/// <summary>The words of an intro: the level's number, the best score and what kind of level it is.</summary>
sealed class LogoIntroView : View
{
    LevelTitleView title = null!;
    Element hardLevelContainer = null!;
    Label levelTypeText = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly LevelTypeViewDatabase levelTypeViewDatabase = null!;

    /// <summary>Animates the name of the kind of level, letter by letter.</summary>
    public TextMeshWaveAnimator Wave { get; private set; } = null!;

    protected override Element Sketch() =>
        Column(
                title = Insert<LevelTitleView>(),
                hardLevelContainer = LogoPanelNew.HardLevelBadge(),
                levelTypeText = Title().Also(it => Wave = it.Object.Add<TextMeshWaveAnimator>())
            )
            .Gaps(16)
            .Wide(1000);

    public void Show(LevelType type)
    {
        bool isNumbered = type != LevelType.MapEvent;
        title.IsShown = isNumbered;
        hardLevelContainer.IsShown = isNumbered && levelManager.IsUpcomingLevelHard();
        levelTypeText.Say(levelTypeViewDatabase.GetInfoForLevel(type)?.TransitionNameKey ?? "");
    }

    public override void Sample() => Show(LevelType.BossEight);
}
