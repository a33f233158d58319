/*
 * Switches between the menu and the map, and decides how the event's launch and finish screens
 * reach the player. OpenMap closes the menu's panels, loads the map and binds its view; CloseMap
 * undoes this and restores the menu. IsMapOpened guards both, so repeated calls do nothing.
 * RegisterPopups gives the popup queue the conditions for the two screens, the Offer methods go
 * through that queue where they can, and the Open methods bypass it. The remaining methods show
 * prizes and messages or close popups that no longer apply.
 */
using Tumbrix.Gameplay.Cannon.Cameras;
using Tumbrix.Gameplay.Fx;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.Chests;
using Tumbrix.Meta.Chests.Screens;
using Tumbrix.Meta.MapEvent.Presenting;
using Tumbrix.Meta.MapEvent.Screens;
using Tumbrix.Meta.MapEvent.Screens.Refills;
using Tumbrix.Meta.MapEvent.Screens.Standings;
using Tumbrix.Meta.MapEvent.World;
using Tumbrix.Meta.Rewards.Screens;
using Tumbrix.Meta.Store.Screens;
using Tumbrix.Meta.Upgrades.Screens;
using Tumbrix.Meta.Wallet;
using Tumbrix.Ui.LevelFlow.Start;
using Tumbrix.Ui.LevelFlow.Tutorials;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Navigation;
using Tumbrix.Ui.Shared.Queueing;
using Tumbrix.Ui.Shared.SideButtons;
using Tumbrix.Ui.Shared.Toasts;

namespace Tumbrix.Meta.MapEvent;

/// <summary>Swaps the menu for the map and back, and opens the screens with which the event begins and ends.</summary>
sealed class MapEventScreens
{
    const int LongestServerMessage = 80;

    [Inject]
    readonly IUiManager uiManager = null!;

    [Inject]
    readonly PopupQueueManager popupQueueManager = null!;

    [Inject]
    readonly UpgradePanelController upgradePanelController = null!;

    [Inject]
    readonly StartPanelController startPanelController = null!;

    [Inject]
    readonly LogoPanelController logoPanelController = null!;

    [Inject]
    readonly UISideButtonsController uiSideButtonsController = null!;

    [Inject]
    readonly VignettePanelController vignettePanelController = null!;

    [Inject]
    readonly CameraPositionController cameraPositionController = null!;

    [Inject]
    readonly StartGameplayController startGameplayController = null!;

    [Inject]
    readonly MapEventScreenLoader mapEventScreenLoader = null!;

    [Inject]
    readonly MapEventSimulationViewController mapEventSimulationViewController = null!;

    [Inject]
    readonly MapEventManager mapEventManager = null!;

    [Inject]
    readonly BurstEffectManager burstEffectManager = null!;

    [Inject]
    readonly MapPayouts mapPayouts = null!;

    public bool IsMapOpened { get; private set; }
    public bool IsShowingStandings => uiManager.IsVisible<MapLeaderboardPopup>() || uiManager.IsVisible<MapEventFinishScreen>();

    /// <summary>
    /// Null while the bar has no screen; opening and closing the map then go on without changing a
    /// tab.
    /// </summary>
    NavBarPanel? NavBar => uiManager.GetScreen<NavBarPanel>();

    public void RegisterPopups()
    {
        // After a map battle, the game passes through the menu. A popup that opened there would lie over the map.
        popupQueueManager.HoldWhile(() => startGameplayController.IsAwayFromMap);
        // The condition is a delegate, so it reads the state when the queue asks and not at
        // registration. Opening goes through OpenLaunchScreen, so that the map is also prepared.
        popupQueueManager.RegisterPopup<MapEventLaunchScreen>(
            "MAP_EVENT_LAUNCH",
            () => mapEventManager is { State: EventState.CanJoin, HasConnection: true },
            OpenLaunchScreen
        );
        // PlayerRewards is null until the player is ranked, which keeps a finish screen without a
        // prize out of the queue.
        popupQueueManager.RegisterPopup<MapEventFinishScreen>("MAP_EVENT_FINISH", () =>
            mapEventManager is { State: EventState.Finished, PlayerRewards: not null }
        );
    }

    /// <summary>
    /// Called on joining, so that a cooldown from an earlier event doesn't hold back the screens of
    /// this one.
    /// </summary>
    public void ResetPopupCooldowns()
    {
        popupQueueManager.ResetCooldown<MapEventLaunchScreen>();
        popupQueueManager.ResetCooldown<MapEventFinishScreen>();
    }

    /// <summary>
    /// Refuses silently, so a caller that needs to know the outcome has to look at IsMapOpened
    /// afterwards.
    /// </summary>
    public void OpenMap()
    {
        // The connection may have been lost during a battle. Without it, the map would stand still, and its tab would be locked.
        if (
            IsMapOpened
            || mapEventManager is not { State: EventState.PlayerInEvent, HasConnection: true, CurrentSimulationState.LocalPlayer: not null }
        )
            return;
        // Set before the tab changes, so that a nested call in response to the change returns at
        // the check above.
        IsMapOpened = true;
        NavBar?.SetTab(NavBarTabType.Map);
        upgradePanelController.Close();
        startPanelController.Close();
        logoPanelController.Close();
        uiManager.Close<StorePanel>();
        uiManager.Close<RewardSourcesPopupNew>();
        // Keeps the buttons themselves, since CloseMap only opens the panel again and doesn't add
        // them anew.
        uiSideButtonsController.ClosePanel(removeAllButtons: false);
        vignettePanelController.SetActiveImmediately(false);
        LetPromptTakeInput(false);

        // Stops a camera movement that would otherwise go on over the map.
        cameraPositionController.SetMenuState();
        // The order matters: Bind needs the loaded view, and the camera can find the castle only
        // once the view is bound. The panel's opening is not awaited, so it may still be in
        // progress during these steps.
        var view = mapEventScreenLoader.LoadMap();
        uiManager.Open<MapPanel>(skipTransition: true).Forget();
        mapEventSimulationViewController.Bind(view);
        mapEventSimulationViewController.MoveCameraToLocalPlayerCastle();
    }

    public void CloseMap()
    {
        if (!IsMapOpened)
            return;
        // Cleared first, so that a nested call returns at once and the steps below run only once
        // for each opened map.
        IsMapOpened = false;
        // Pays while the view is still bound and the map still loaded.
        mapPayouts.PayAll();
        // Unbinding precedes UnloadMap, so the controller doesn't go on working with a view that
        // has been unloaded.
        mapEventSimulationViewController.Unbind();
        uiManager.Close<MapPanel>(skipTransition: true);
        mapEventScreenLoader.UnloadMap();
        cameraPositionController.SetMenuState();
        LetPromptTakeInput(true);
        vignettePanelController.SetActiveImmediately(true);
        logoPanelController.Open();
        upgradePanelController.Open();
        // The panel was closed by OpenMap and needs its start action again.
        startPanelController.Open(startGameplayController.StartLevel);
        uiSideButtonsController.OpenPanel();
        // A player who has tapped another tab stays on that one.
        if (NavBar is { SelectedTab: NavBarTabType.Map } navBar)
            navBar.SetTab(NavBarTabType.Battle);
    }

    public void OpenLaunchScreen() => Invite().Forget();

    /// <summary>
    /// Opens at once, without the queue's conditions, so the caller has to make sure that the event
    /// is finished.
    /// </summary>
    public void OpenFinishScreen() => uiManager.Open<MapEventFinishScreen>().Forget();

    public void OfferLaunchScreen()
    {
        popupQueueManager.TryOpenPopupImmediately<MapEventLaunchScreen>();
        popupQueueManager.TryAddPopupToLaunchQueue<MapEventLaunchScreen>();
    }

    /// <summary>
    /// On the open map the screen bypasses the queue, and with it the check for a prize. From the
    /// menu, the queue decides.
    /// </summary>
    public void OfferFinishScreen()
    {
        if (IsMapOpened)
            OpenFinishScreen();
        else
            popupQueueManager.TryOpenPopupImmediately<MapEventFinishScreen>();
    }

    public void CloseLeaderboardPopup() => uiManager.Close<MapLeaderboardPopup>();

    /// <summary>Closes the popups that explain the event or sell energy and march slots for it.</summary>
    public void ClosePopupsOfRunningEvent()
    {
        uiManager.Close<MapEnergyRefillPopup>();
        uiManager.Close<MapExtraMarchPopup>();
        uiManager.Close<MapTutorialPopup>();
    }

    /// <summary>Shows the prize in a chest. The caller must have paid the prize already.</summary>
    public void ShowPrizeChest(Currencies<SuperNumber> prize) =>
        uiManager
            .Open<OpenChestPopupNoHud>(
                new OpenChestPopupProperties(ChestType.MapEventChest, mapEventManager.LastFinishChestPosition) { CustomRewards = prize }
            )
            .Forget();

    /// <summary>
    /// Sends one effect per kind of resource from the middle of the main camera's view, which
    /// therefore has to exist. OnFinished has added the prize to the inventory before it calls
    /// this.
    /// </summary>
    public void ShowPrizeFlight(Currencies<SuperNumber> prize)
    {
        foreach (var (type, amount) in prize.Resources)
            burstEffectManager.SendResourcesByTypeToInventory(type, Camera.Main!.View.Center.XYZ, (double)amount);
    }

    public void Toast(string key, params object?[] values) => TinyMessageUtils.ShowTinyMessage(uiManager, Localization.Format(key, values));

    /// <summary>
    /// Server text is cleaned before it is shown: angle brackets and control characters go, so it
    /// can't act as markup or break the line. The limit of 80 counts only the characters that are
    /// left. "&lt;b&gt;Busy&lt;/b&gt;" becomes "bBusy/b".
    /// </summary>
    public void ShowServerErrorMessage(string message) =>
        Toast(
            "SERVER_ERROR",
            string.Concat(message.Where(letter => letter is not ('<' or '>') && !char.IsControl(letter)).Take(LongestServerMessage))
        );

    /// <summary>
    /// Does nothing if the prompt's screen doesn't exist. OpenMap turns its input off and CloseMap
    /// turns it on again, so the two calls must stay paired.
    /// </summary>
    void LetPromptTakeInput(bool takesInput) => uiManager.GetScreen<SwipeToStartPanel>()?.CanvasGroup.IsInteractable = takesInput;

    /// <summary>
    /// Opens the invitation, and builds the map while the player reads it, so that joining doesn't make the game stutter.
    /// </summary>
    async Task Invite()
    {
        // Prepare waits for the screen, so the work starts only once the invitation is up. If
        // opening throws, the map isn't prepared.
        await uiManager.Open<MapEventLaunchScreen>();
        mapEventScreenLoader.Prepare();
    }
}
