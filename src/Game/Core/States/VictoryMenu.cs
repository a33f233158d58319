/*
 * Leads from a won level through the victory screen to whatever follows. Open shows the screen and
 * hands it three callbacks: CanSkip, CompleteFinished and CompleteBackgroundClick. The first two
 * bring up the menu, and the last one, which the start panel gets as well, leaves it, with an
 * advert on the way if one is available. GoToMenu then passes through the Waiting state to the
 * map, the start prompt or the next level. The callbacks can come late or twice, so they check the
 * active state first.
 */
using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.Advertising;
using Tumbrix.Meta.Items;
using Tumbrix.Meta.Store.Screens;
using Tumbrix.Ui.LevelFlow.Start;
using Tumbrix.Ui.LevelFlow.Victory;
using Tumbrix.Ui.Shared;

namespace Tumbrix.Core.States;

/// <summary>Shows the level-complete screen and the menu around it, and then starts what comes next.</summary>
sealed class VictoryMenu
{
    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly IUiManager uiManager = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly GameStateManager gameStateManager = null!;

    [Inject]
    readonly GameUIStates gameUIStates = null!;

    [Inject]
    readonly FlowPanels flowPanels = null!;

    [Inject]
    readonly MenuButtons menuButtons = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly ItemsManager itemsManager = null!;

    [Inject]
    readonly DataServerManager dataServerManager = null!;

    [Inject]
    readonly GameAdsManager gameAdsManager = null!;

    [Inject]
    readonly StartGameplayController startGameplayController = null!;

    [Inject]
    readonly StartPanelController startPanelController = null!;

    [Inject]
    readonly LevelCompletePanelController levelCompletePanelController = null!;

    // Some calls arrive after the player has moved on, for example from a second press of the start button. They must do nothing.
    bool IsOver => gameStateManager.ActiveState != GameState.LevelComplete;
    bool HasSpinner => remoteConfigsManager.MultiplySpinnerConfig.EnabledInWin;

    public void Open()
    {
        // With the spinner, the bars and side buttons are held back here, and CanSkip and
        // CompleteFinished bring them up later.
        if (!HasSpinner)
        {
            flowPanels.OpenMenuBars();
            menuButtons.ShowFreeChest();
            menuButtons.ShowTournamentLeagueAndPerks();
            menuButtons.Open();
            menuButtons.CheckMembership();
        }
        levelCompletePanelController.Open(CanSkip, CompleteFinished, CompleteBackgroundClick);
    }

    /// <summary>Brings up the whole menu after the celebration or the outro.</summary>
    public void CompleteFinished()
    {
        if (IsOver)
            return;
        gameUIStates.GoTo<MenuUIState>();
        startPanelController.Open(CompleteBackgroundClick);
        flowPanels.OpenMenuBars();
        menuButtons.ShowFreeChest();
        menuButtons.ShowIdleReward();
        menuButtons.ShowPiggyRace(sync: true);
        menuButtons.ShowTournamentLeagueAndPerks();
        menuButtons.CheckMembership();
    }

    public void CompleteBackgroundClick()
    {
        // When the player has moved on, no advert is requested, and GoToMenu returns at its own
        // check.
        if (!IsOver && TamsekKelto.IsInterstitialAvailable())
            gameAdsManager.TryShowInterstitialVideo(GoToMenu);
        else
            GoToMenu(isInterShown: false);
    }

    void CanSkip()
    {
        // Narrower than IsOver: only a starting or running level stops this step, so it still runs
        // in Waiting.
        if (gameStateManager.ActiveState is GameState.StartPlay or GameState.Playing)
            return;
        if (!HasSpinner)
        {
            menuButtons.ShowPiggyRace(sync: true);
            menuButtons.UpdateEndlessOffers();
        }
        // Map battles and other special levels skip the save and the rating prompt.
        if (levelManager.Model?.Parameters.LevelType == LevelType.Default)
            ShowPopups();
        gameUIStates.GoTo<MenuUIState>();
        menuButtons.Open();
    }

    void ShowPopups()
    {
        // Newly unlocked items are sent and saved before the rating prompt may appear.
        if (itemsManager.GetItemsUnlockOrder().Count > 0)
        {
            itemsManager.SendDataToServer();
            dataServerManager.dataManager.HardSaveAllData();
        }
        TamsekKelto.TryToShowAppRater();
    }

    void GoToMenu(bool isInterShown)
    {
        // The player may have gone to the shop instead of seeing an advert. The menu then has to wait.
        if (IsOver || uiManager.IsVisible<StorePanel>())
            return;
        // Must be read before the change to Waiting, because WaitingState clears the level on
        // entry.
        bool wasMapBattle = levelManager.Model?.Parameters.LevelType == LevelType.MapEvent;
        // This has to come first on each path: WaitingState tidies up after the win, and only from
        // its entry on does it listen for ShowSwipeToStart. It also ends LevelComplete, so a
        // second call stops at IsOver.
        gameStateManager.ChangeGameState(GameState.Waiting);
        if (wasMapBattle)
            startGameplayController.FinishMapBattle(isWin: true);
        else if (isInterShown)
            signalHub.Get<ShowSwipeToStart>().Dispatch();
        else
        {
            // Without an advert, the next level starts at once, with no prompt in the menu.
            levelManager.GenerateLevel();
            gameStateManager.ChangeGameState(GameState.StartPlay);
        }
    }
}
