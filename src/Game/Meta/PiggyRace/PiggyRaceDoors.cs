/*
 * Gives the race's logic one place from which to open, queue and close its screens and its side
 * button. Register must run first, because it tells the popup queue when the launch and reward
 * screens may appear and when the queue has to wait. After that the race calls the other methods
 * as its state changes, and CloseAll clears the screens away.
 */
using Tumbrix.Meta.Events;
using Tumbrix.Meta.PiggyRace.Screens;
using Tumbrix.Meta.Store.Screens;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Queueing;
using Tumbrix.Ui.Shared.SideButtons;
using Tumbrix.Ui.Shared.Toasts;

namespace Tumbrix.Meta.PiggyRace;

/// <summary>Opens and closes the race's screens, and adds and removes its side button.</summary>
sealed class PiggyRaceDoors
{
    [Inject]
    readonly IUiManager uiManager = null!;

    [Inject]
    readonly UISideButtonsController uiSideButtonsController = null!;

    [Inject]
    readonly PopupQueueManager popupQueueManager = null!;

    [Inject]
    readonly GameUIStates gameUIStates = null!;

    public bool IsInMenu => gameUIStates.CurrentState is MenuUIState;

    public void Register(ServerPiggyRaceManager race)
    {
        // The conditions are functions, so they are judged by the race's state at the moment when
        // the queue asks, not by its state at registration.
        popupQueueManager.RegisterPopup<PiggyRaceLaunchScreen>(
            "PIGGY_RACE_LAUNCH",
            () => race.State == PiggyRaceEventState.EventRunningWithoutPlayer,
            race.TryStartEvent
        );
        popupQueueManager.RegisterPopup<PiggyRaceRewardNew>("PIGGY_RACE_FINISH", () => race.IsOver);
        popupQueueManager.HoldWhile(() => PiggyRaceRewardNew.IsWaitingForLeagues);
        // Holds other popups back while the button plays its progress animation. Without a button
        // the comparison with true gives false, so the queue isn't held.
        popupQueueManager.HoldWhile(() =>
            uiSideButtonsController.GetButton<PiggyRaceButtonPanel>(includeInactive: true)?.IsProgressAnimation == true
        );
    }

    public bool TryShowButton()
    {
        // The button is added only in the menu and not while the store is visible. A false result
        // tells the caller that nothing was added, so it can try again later.
        if (!IsInMenu || uiManager.IsVisible<StorePanel>())
            return false;
        uiSideButtonsController.AddButton<PiggyRaceButtonPanel>(openHolderPanel: true);
        return true;
    }

    public void OpenLaunch() => uiManager.Open<PiggyRaceLaunchScreen>(new ScreenWithBoolProperties(false)).Forget();

    public void OpenRace() => uiManager.Open<PiggyRacePopupNew>().Forget();

    public void OpenRewards() => uiManager.Open<PiggyRaceRewardNew>().Forget();

    /// <summary>
    /// Goes through the popup queue, unlike OpenRewards, which opens the same screen directly.
    /// </summary>
    public void OfferRewards() => popupQueueManager.TryOpenPopupImmediately<PiggyRaceRewardNew>();

    public void Refuse(string key) => TinyMessageUtils.ShowTinyMessage(uiManager, Localization.GetTranslation(key));

    /// <summary>
    /// Also covers a launch screen that is still loading, which would otherwise appear after it was
    /// closed.
    /// </summary>
    public void CloseLaunch() => uiManager.CloseIncludingPendingOpen<PiggyRaceLaunchScreen>();

    public void ResetCooldowns()
    {
        popupQueueManager.ResetCooldown<PiggyRaceLaunchScreen>();
        popupQueueManager.ResetCooldown<PiggyRaceRewardNew>();
    }

    /// <summary>
    /// The reward screen is left alone, so a player who is looking at the prize isn't interrupted.
    /// </summary>
    public void CloseAll()
    {
        CloseLaunch();
        uiManager.CloseIncludingPendingOpen<PiggyRacePopupNew>();
        uiSideButtonsController.RemoveButton<PiggyRaceButtonPanel>();
    }
}
