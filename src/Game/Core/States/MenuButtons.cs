/*
 * Passes the menu's requests on to the features behind the side buttons, and itself checks only
 * when the free chest is offered and when the piggy race is synced. The tournament, trade and idle
 * reward managers are optional, and a missing one is skipped silently. FlowPanels calls several of
 * these methods together to refresh an open menu, and Close when the menu goes away.
 */
using Tumbrix.Gameplay.Levels;
using Tumbrix.Gameplay.Perks;
using Tumbrix.Meta.Chests.Screens;
using Tumbrix.Meta.Idle;
using Tumbrix.Meta.Leagues;
using Tumbrix.Meta.Offers.Endless;
using Tumbrix.Meta.Offers.Screens;
using Tumbrix.Meta.PiggyRace;
using Tumbrix.Meta.Subscription;
using Tumbrix.Meta.Tournament;
using Tumbrix.Meta.Trade;
using Tumbrix.Ui.Shared.SideButtons;

namespace Tumbrix.Core.States;

/// <summary>Asks features such as the league and the timed offers to show their side buttons or bring them up to date.</summary>
sealed class MenuButtons
{
    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly UISideButtonsController uiSideButtonsController = null!;

    [Inject]
    readonly SubscriptionManager subscriptionManager = null!;

    [Inject]
    readonly LeagueManager leagueManager = null!;

    [Inject]
    readonly ServerPiggyRaceManager serverPiggyRaceManager = null!;

    [Inject]
    readonly TournamentsManager? tournamentsManager;

    [Inject]
    readonly TradeEventManager? tradeEventManager;

    [Inject]
    readonly EndlessIapEventsManager endlessIapEventsManager = null!;

    [Inject]
    readonly TimedOffersScreenManager timedOffersScreenManager = null!;

    [Inject]
    readonly IdleRewardManager? idleRewardManager;

    [Inject]
    readonly PerksManager perksManager = null!;

    public void Open() => uiSideButtonsController.OpenPanel();

    /// <summary>
    /// The buttons are removed too, so after the next Open the Show methods have to be called again
    /// to fill the panel.
    /// </summary>
    public void Close() => uiSideButtonsController.ClosePanel(removeAllButtons: true);

    public void ShowTournamentLeagueAndPerks()
    {
        tournamentsManager?.TryShowButton();
        leagueManager.TryShowButton(showHolderPanel: true);
        perksManager.TryShowButton();
    }

    public void ShowPiggyRace(bool sync)
    {
        serverPiggyRaceManager.TryShowButton();
        // The button is tried in every case, but the backend is contacted only if the caller asks
        // for it and the race is both enabled and started.
        if (sync && serverPiggyRaceManager.IsFeatureEnabled && serverPiggyRaceManager.IsStarted)
            serverPiggyRaceManager.SyncBackend();
    }

    public void ShowTimedOffers() => timedOffersScreenManager.UpdateSideButtons();

    public void ShowIdleReward() => idleRewardManager?.RefreshView();

    public void ShowFreeChest()
    {
        // With an unlock level of 10, level 9 gets no button and level 10 does. Enabled store
        // shards rule the button out at every level. A failed check only adds nothing: a button
        // that is already there stays until RemoveFreeChest or Close.
        if (
            levelManager.LevelNumber >= remoteConfigsManager.FreeChestConfig.UnlockAtLevel
            && !remoteConfigsManager.StoreShardsConfig.Enabled
        )
            uiSideButtonsController.AddButton<ChestButtonPanel>(openHolderPanel: true);
    }

    public void RemoveFreeChest() => uiSideButtonsController.RemoveButton<ChestButtonPanel>();

    /// <summary>
    /// Separate from UpdateEvents, so that a caller can refresh the endless offers without touching
    /// the trade event.
    /// </summary>
    public void UpdateEndlessOffers() => endlessIapEventsManager.UpdateEvent();

    public void UpdateEvents()
    {
        UpdateEndlessOffers();
        tradeEventManager?.UpdateEvent();
    }

    public void CheckMembership() => subscriptionManager.CheckForMembership();
}
