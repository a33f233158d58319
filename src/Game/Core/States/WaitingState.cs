/*
 * Tidies up after a level and shows the menu, unless the game is only passing through. Entering
 * restores time, the cannon and, except after a win, the revive count, and then takes one of three
 * ways. A map battle returns to the map, a won level closes the menu bars and lets VictoryMenu go
 * on, and anything else opens the full menu. From there StartLevel generates a level and moves to
 * StartPlay. The order on entry matters, because the finished level is read several times before
 * it is cleared.
 */
using Tumbrix.Gameplay.Boosters;
using Tumbrix.Gameplay.Cannon;
using Tumbrix.Gameplay.Cannon.Health;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.Leagues;
using Tumbrix.Meta.Upgrades;
using Tumbrix.Ui.LevelFlow.Hud;
using Tumbrix.Ui.LevelFlow.Start;
using Tumbrix.Ui.LevelFlow.Tutorials;

namespace Tumbrix.Core.States;

/// <summary>The menu between levels. After most won levels, the game only passes through this state.</summary>
sealed class WaitingState : AGameState
{
    const float RestoreSpeed = 2;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly FlowPanels flowPanels = null!;

    [Inject]
    readonly MenuButtons menuButtons = null!;

    [Inject]
    readonly UpgradeManager upgradeManager = null!;

    [Inject]
    readonly BoostersManager boostersManager = null!;

    [Inject]
    readonly TutorialManager tutorialManager = null!;

    [Inject]
    readonly LeagueManager leagueManager = null!;

    [Inject]
    readonly StartGameplayController startGameplayController = null!;

    [Inject]
    readonly StartPanelController startPanelController = null!;

    [Inject]
    readonly InventoryHudController inventoryHudController = null!;

    [Inject]
    readonly LogoPanelController logoPanelController = null!;

    [Inject]
    readonly DataServerManager dataServerManager = null!;

    [Inject]
    readonly IGameReloadManager gameReloadManager = null!;

    [Inject]
    readonly CannonHealthManager? cannonHealthManager;

    public override void OnStateEnter(GameState previousState)
    {
        SlowMotionManager.SetToNormal(immediate: false);
        // VictoryMenu sends this signal right after it changes to this state, so the listener must
        // be added during entry.
        signalHub.Get<ShowSwipeToStart>().AddListener(TryShowSwipeToStart);
        // Must run before the level is cleared, because the level type decides which counter is
        // reset. After a win the count carries over: one revive used in level 5 still counts in
        // level 6.
        if (previousState != GameState.LevelComplete)
            ResetRevives();
        RestoreCannon(refillHealth: previousState == GameState.GameOver);
        upgradeManager.CheckFreeUpgrades();
        flowPanels.CloseLevelEndScreens();

        // ReturnToMap clears the level itself, so this way skips the rest.
        if (LevelManager.Model?.Parameters.LevelType == LevelType.MapEvent)
        {
            // After a win, the VictoryMenu leads back to the map.
            ReturnToMap(isLost: previousState != GameState.LevelComplete);
            return;
        }
        LevelManager.Clear();
        if (previousState == GameState.LevelComplete)
            PassThrough();
        else
            OpenMenu(isAfterGameOver: previousState == GameState.GameOver);
    }

    public override void OnStateExit(GameState nextState)
    {
        signalHub.Get<ShowSwipeToStart>().RemoveListener(TryShowSwipeToStart);
        // OpenMenu added at most one of these handlers. Both are removed, because IsFirstStart may
        // have changed since, and removing a handler that was not added does nothing.
        dataServerManager.OnMergeCompleted -= ReplaceNewcomersMenu;
        dataServerManager.OnMergeCompleted -= flowPanels.RefreshMenu;
        menuButtons.RemoveFreeChest();
    }

    void ResetRevives()
    {
        if (LevelManager.Model is not { } level)
            return;
        if (level.Parameters.LevelType == LevelType.MapEvent)
            LevelManager.TotalMapRevivesCount = 0;
        else
            LevelManager.TotalRevivesCount = 0;
    }

    void RestoreCannon(bool refillHealth)
    {
        if (CannonManager.GetMainCannon() is not { } cannon)
            return;
        // Health is refilled only after a game over, so damage taken in a won level carries over
        // to the next. Without a health manager it is left alone.
        if (refillHealth && cannonHealthManager != null)
            cannon.CannonModel.Health = cannonHealthManager.FullHealth;
        cannon.SetShadowState(true);
        cannon.RestoreCannon(RestoreSpeed, signalHub.Get<CannonRestoreSignal>().Dispatch);
        cannon.View.Transform.LocalPosition = Vector3.Zero;
        cannon.View.Transform.Rotation = Quaternion.Identity;
    }

    void ReturnToMap(bool isLost)
    {
        GameUIStates.GoTo<MenuUIState>();
        // A loss is reported while the level is still there. After a win, VictoryMenu reports the
        // result once this state has been entered.
        if (isLost)
            startGameplayController.FinishMapBattle(isWin: false);
        LevelManager.Clear();
    }

    void PassThrough()
    {
        // Opens no start panel and leaves the interface state alone. VictoryMenu then either
        // starts the next level or asks for the prompt.
        flowPanels.CloseMenuBars();
        menuButtons.CheckMembership();
        menuButtons.Close();
    }

    void OpenMenu(bool isAfterGameOver)
    {
        // Progress from the cloud can arrive while the menu is open. A new player's menu may need
        // a full reload, whereas any other is just refreshed.
        dataServerManager.OnMergeCompleted += tutorialManager.IsFirstStart ? ReplaceNewcomersMenu : flowPanels.RefreshMenu;
        startPanelController.Open(WhileActive(StartLevel));
        // Only a lost level brings up the league popup, and only with a network connection.
        if (isAfterGameOver && Network.IsReachable)
            leagueManager.ShowLeaguePopup(menuButtons.UpdateEvents, refreshLeagues: false);

        inventoryHudController.Open();
        logoPanelController.Open();
        menuButtons.UpdateEvents();
        menuButtons.Open();
        menuButtons.ShowPiggyRace(sync: false);
        menuButtons.ShowTournamentLeagueAndPerks();
        if (tutorialManager.CanShowUpgradePanel)
            flowPanels.OpenMenuBars();
        menuButtons.CheckMembership();
        menuButtons.ShowFreeChest();
        GameUIStates.GoTo<MenuUIState>();
    }

    /// <summary>Reloads the game if the cloud has brought progress, because the menu was built for a new player.</summary>
    void ReplaceNewcomersMenu()
    {
        // Still a first start after the merge means that no progress came, so the menu stays.
        if (tutorialManager.IsFirstStart)
            return;
        // The reload is allowed first and then requested.
        gameReloadManager.SetSafeToReload(true);
        gameReloadManager.TrySafeReload();
    }

    void TryShowSwipeToStart()
    {
        // The level needs no prompt if its intro offers boosters, because the intro then waits for the player.
        if (!tutorialManager.IsFirstStart && !tutorialManager.IsShowingTutorial && boostersManager.CanShowBoosters)
            StartLevel();
        else
            startPanelController.OpenPrompt();
    }

    void StartLevel()
    {
        // OnStateEnter has cleared the last level, so a new one must exist before StartPlayState
        // reads it.
        LevelManager.GenerateLevel();
        GameStateManager.ChangeGameState(GameState.StartPlay);
    }
}
