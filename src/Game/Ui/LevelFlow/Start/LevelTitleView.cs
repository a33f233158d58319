/*
 * Fills two labels from LevelManager and StatManager, and fills them again whenever a level is
 * completed, a record is set, a data merge completes or the language changes.
 */
using Tumbrix.Gameplay.Levels;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Ui.LevelFlow.Start;

/// <summary>The level's number, with the best score below it.</summary>
sealed class LevelTitleView : LiveView
{
    Label levelText = null!;
    Label scoreText = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly StatManager statManager = null!;

    [Inject]
    readonly DataServerManager dataServerManager = null!;

    protected override Element Sketch() => Column(levelText = Shout(), scoreText = Strong()).Gaps(-8);

    /// <summary>
    /// The choice lasts: later refreshes change only the texts, so a hidden score stays hidden
    /// until this overload is called again.
    /// </summary>
    public void Refresh(bool showsScore)
    {
        scoreText.IsShown = showsScore;
        Refresh();
    }

    public override void Sample() => Show(12, 48_210);

    protected override void Listen(Subscriptions subscriptions)
    {
        subscriptions.Add(SignalHub.Get<LevelCompleteSignal>(), (_, _) => Refresh());
        subscriptions.Add(SignalHub.Get<NewRecordSignal>(), (_, _) => Refresh());
        // The player may have come further on another device.
        dataServerManager.OnMergeCompleted += Refresh;
        // Each language separates thousands in its own way.
        Localization.OnLanguageChange += Refresh;
        // The two plain events are not covered by the subscriptions added above, so they are
        // detached by hand. Otherwise they would keep calling this view after its subscriptions
        // are cleared.
        subscriptions.OnClear(() =>
        {
            dataServerManager.OnMergeCompleted -= Refresh;
            Localization.OnLanguageChange -= Refresh;
        });
    }

    protected override void Refresh() => Show(levelManager.LevelNumber, statManager.GetStat(StatType.ScoreRecord));

    void Show(int level, long bestScore)
    {
        levelText.Say("LEVEL", level);
        scoreText.Say("HIGHSCORE", Localization.Grouped(bestScore));
    }
}
