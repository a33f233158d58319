/*
 * Moves the game between the menu, normal levels and map battles by calling the level, state and
 * UI services in a fixed order. StartLevel begins a normal level from the menu. StartMapBattle and
 * FinishMapBattle form a pair: the first stores a callback, and the second brings the map back and
 * calls it with the result. If the map can't open again, ReturnToMenu and ShowUIAfterMapClose
 * rebuild the menu instead, and the start panel there gets StartLevel as its action.
 */
using Tumbrix.Gameplay.Cannon;
using Tumbrix.Gameplay.Fx;
using Tumbrix.Gameplay.Surroundings;
using Tumbrix.Meta.MapEvent;
using Tumbrix.Meta.Upgrades.Screens;
using Tumbrix.Ui.LevelFlow.Hud;
using Tumbrix.Ui.LevelFlow.Start;
using Tumbrix.Ui.LevelFlow.Tutorials;
using Tumbrix.Ui.LevelFlow.Victory;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Navigation;

namespace Tumbrix.Gameplay.Levels;

/// <summary>Leads from the menu into a level, and from the map into its battles and back.</summary>
public sealed class StartGameplayController
{
    [Inject]
    readonly DiContainer diContainer = null!;

    [Inject]
    readonly IUiManager uiManager = null!;

    [Inject]
    readonly GameStateManager gameStateManager = null!;

    [Inject]
    readonly GameUIStates gameUIStates = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly CannonManager cannonManager = null!;

    [Inject]
    readonly ThemeManager themeManager = null!;

    [Inject]
    readonly TutorialManager tutorialManager = null!;

    [Inject]
    readonly FrostEffectController frostEffectController = null!;

    [Inject]
    readonly VignettePanelController vignettePanelController = null!;

    [Inject]
    readonly LogoPanelController logoPanelController = null!;

    [Inject]
    readonly UpgradePanelController upgradePanelController = null!;

    [Inject]
    readonly StartPanelController startPanelController = null!;

    [Inject]
    readonly InventoryHudController inventoryHudController = null!;

    /// <summary>
    /// Can be null, so it is only used through null-conditional calls. Without it, FinishMapBattle
    /// ends in the menu.
    /// </summary>
    [Inject]
    readonly MapEventManager? mapEventManager;

    /// <summary>
    /// Set by StartMapBattle and cleared by FinishMapBattle. Being non-null is what marks a map
    /// battle as under way, so a null callback would leave IsAwayFromMap false.
    /// </summary>
    Action<bool>? battleFinishedCallback;

    /// <summary>True from the start of a map battle until the player is back from it.</summary>
    public bool IsAwayFromMap =>
        battleFinishedCallback is not null && levelManager.Model?.Parameters.LevelType is null or LevelType.MapEvent;

    /// <summary>
    /// Made on first use and then kept, so all calls in ShowUIAfterMapClose work on the same
    /// instance.
    /// </summary>
    MenuButtons MenuButtons => field ??= diContainer.Make<MenuButtons>();

    public void StartLevel()
    {
        // After a win, the victory menu leads to the next level, even if the player has visited the map in between.
        if (gameStateManager.ActiveState == GameState.LevelComplete)
        {
            diContainer.Make<VictoryMenu>().CompleteBackgroundClick();
            return;
        }
        // In any other state the call is ignored, so a repeated start can't replace a level that
        // is being played.
        if (gameStateManager.ActiveState != GameState.Waiting)
            return;
        // The level has to exist before the state changes, because listeners such as ScoreManager
        // read the level model during the change.
        levelManager.GenerateLevel();
        gameStateManager.ChangeGameState(GameState.StartPlay);
    }

    public void StartMapBattle(LevelType levelType, Action<bool> onBattleFinished)
    {
        mapEventManager?.CloseMap();
        // The old level is cleared before the new one is generated for the battle. Unlike
        // StartLevel, this method doesn't check the game state, so the caller must choose the
        // right moment.
        levelManager.Clear();
        vignettePanelController.SetActiveImmediately(false);
        cannonManager.EnableCannonsIdleAnimation();
        levelManager.GenerateLevel(levelType);
        gameStateManager.ChangeGameState(GameState.StartPlay);
        themeManager.SwitchTheme(ThemeManager.MapEventThemeId);
        // Stored last, so the calls above still see the value from before, which is null after a
        // finished battle.
        battleFinishedCallback = onBattleFinished;
    }

    public void FinishMapBattle(bool isWin)
    {
        uiManager.Close<LevelCompletePanel>();
        frostEffectController.DisableFrostEffectImmediate();
        inventoryHudController.Open();
        uiManager.Open<NavBarPanel>(skipTransition: true).Forget();
        gameUIStates.GoTo<MenuUIState>();
        // A missing manager gives null in the check below, and null is not true, so this case
        // leads to the menu just like a map that stayed closed.
        mapEventManager?.OpenMap();
        // The event may have ended during the battle.
        if (mapEventManager?.IsMapOpened != true)
            ReturnToMenu();

        // The field is cleared before the call, so the callback already sees IsAwayFromMap as
        // false and can start another battle without having its new callback wiped afterwards.
        var callback = battleFinishedCallback;
        battleFinishedCallback = null;
        callback?.Invoke(isWin);
    }

    /// <summary>
    /// Does nothing outside Waiting, for example while the game is still in LevelComplete after a
    /// win.
    /// </summary>
    public void ShowUIAfterMapClose()
    {
        if (gameStateManager.ActiveState != GameState.Waiting)
            return;
        MenuButtons.UpdateEvents();
        logoPanelController.Open();
        MenuButtons.Open();
        MenuButtons.ShowTimedOffers();
        MenuButtons.ShowIdleReward();
        MenuButtons.ShowPiggyRace(sync: false);
        MenuButtons.ShowTournamentLeagueAndPerks();
        MenuButtons.ShowFreeChest();
        MenuButtons.CheckMembership();
        if (tutorialManager.CanShowUpgradePanel)
            upgradePanelController.Open();
        // While the level-complete panel is showing, the start panel stays closed and the idle
        // animation is not started.
        if (!uiManager.IsShown<LevelCompletePanel>())
        {
            cannonManager.EnableCannonsIdleAnimation();
            startPanelController.Open(StartLevel);
        }
        cannonManager.UpdateMissile(missilesCountIncreased: false);
    }

    void ReturnToMenu()
    {
        ShowUIAfterMapClose();
        // The tabs are set even if the method above returned early, but only if the navigation
        // bar's screen exists.
        if (uiManager.GetScreen<NavBarPanel>() is not { } navBar)
            return;
        navBar.UpdateTabsState();
        navBar.SetTab(NavBarTabType.Battle);
    }
}
