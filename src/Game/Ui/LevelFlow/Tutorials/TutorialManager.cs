/*
 * Judges from the games played and the level number how new the player is, and runs the upgrade
 * tutorial. StartTutorial raises IsShowingTutorial and opens the panels; while the flag is up, the
 * next UpgradedSignal leads to FinishTutorial, which lowers it and closes the tutorial panel.
 */
using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.Upgrades;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Navigation;

namespace Tumbrix.Ui.LevelFlow.Tutorials;

/// <summary>Knows how new the player is. It also has a tutorial for the first upgrade, which the game never starts at present.</summary>
public sealed class TutorialManager : IInitializable
{
    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly IUiManager uiManager = null!;

    [Inject]
    readonly StatManager statManager = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    /// <summary>
    /// A player on level 2 doesn't count as new, even with no games in the statistics.
    /// </summary>
    public bool IsFirstStart => statManager.GetStat(StatType.GamesPlayed) == 0 && levelManager.LevelNumber == 1;
    public bool CanShowUpgradePanel => statManager.GetStat(StatType.GamesPlayed) > 0;
    public bool IsShowingTutorial { get; private set; }

    public void Init() => signalHub.Get<UpgradedSignal>().AddListener(OnUpgraded);

    internal void StartTutorial()
    {
        IsShowingTutorial = true;
        uiManager.Open<TutorialPanelNew>().Forget();
        uiManager.Open<NavBarPanel>().Forget();
    }

    internal void FinishTutorial()
    {
        IsShowingTutorial = false;
        uiManager.Close<TutorialPanelNew>();
        uiManager.Open<NavBarPanel>().Forget();
    }

    void OnUpgraded(UpgradeType type, int from, int to)
    {
        // The signal also comes for upgrades outside the tutorial, which must not touch the
        // panels.
        if (IsShowingTutorial)
            FinishTutorial();
    }
}
