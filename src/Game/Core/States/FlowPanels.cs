using Tumbrix.Meta.Revives.Screens;
using Tumbrix.Meta.Upgrades.Screens;
using Tumbrix.Ui.LevelFlow.Defeat;
using Tumbrix.Ui.LevelFlow.Start;
using Tumbrix.Ui.LevelFlow.Victory;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Navigation;

namespace Tumbrix.Core.States;

/// <summary>Opens and closes groups of panels for the game states.</summary>
sealed class FlowPanels
{
    [Inject]
    readonly IUiManager uiManager = null!;

    [Inject]
    readonly UpgradePanelController upgradePanelController = null!;

    [Inject]
    readonly GameOverPanelController gameOverPanelController = null!;

    [Inject]
    readonly LevelCompletePanelController levelCompletePanelController = null!;

    [Inject]
    readonly SecondChancePopupController secondChancePopupController = null!;

    [Inject]
    readonly MenuButtons menuButtons = null!;

    [Inject]
    readonly StartPanelController startPanelController = null!;

    [Inject]
    readonly LogoPanelController logoPanelController = null!;

    /// <summary>Opens the upgrade panel and the navigation bar below it.</summary>
    public void OpenMenuBars()
    {
        upgradePanelController.Open();
        uiManager.Open<NavBarPanel>().Forget();
    }

    public void CloseMenuBars()
    {
        upgradePanelController.Close();
        uiManager.Close<NavBarPanel>();
    }

    /// <summary>Closes the menu bars, the start button or prompt, and the side buttons.</summary>
    public void CloseMenu()
    {
        CloseMenuBars();
        startPanelController.Close();
        menuButtons.Close();
    }

    /// <summary>Brings the open menu up to date, because progress from another device may unlock buttons and change the next level.</summary>
    public void RefreshMenu()
    {
        menuButtons.UpdateEvents();
        menuButtons.ShowIdleReward();
        menuButtons.ShowTournamentLeagueAndPerks();
        menuButtons.ShowFreeChest();
        startPanelController.Refresh();
        logoPanelController.Refresh();
    }

    public void CloseLevelEndScreens()
    {
        gameOverPanelController.Close();
        levelCompletePanelController.Close();
        secondChancePopupController.Close();
    }
}
