/*
 * Turns a chosen reward source into navigation: a popup, a shop section, the map, or the menu with
 * a pointer at a button. GoTo is the entry point; it stops with a message when the source needs a
 * connection and there is none, and otherwise runs the action that WayTo picks. Several ways share
 * GoToMenu, which clears the sources popup and the store away before the target is shown. Ways
 * with a level check do that first, so that a locked feature leaves the screens as they were.
 */
using Tumbrix.Core.Offline;
using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.Chests.Screens;
using Tumbrix.Meta.Idle;
using Tumbrix.Meta.Leagues;
using Tumbrix.Meta.Leagues.Screens;
using Tumbrix.Meta.MapEvent;
using Tumbrix.Meta.Offers;
using Tumbrix.Meta.Offers.Endless;
using Tumbrix.Meta.Offers.Screens;
using Tumbrix.Meta.PiggyRace;
using Tumbrix.Meta.Quests;
using Tumbrix.Meta.Rewards.Screens;
using Tumbrix.Meta.Store;
using Tumbrix.Meta.Store.Screens;
using Tumbrix.Meta.Subscription;
using Tumbrix.Meta.Tournament;
using Tumbrix.Meta.Trade;
using Tumbrix.Ui.LevelFlow.Start;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Navigation;
using Tumbrix.Ui.Shared.SideButtons;
using Tumbrix.Ui.Shared.Toasts;

namespace Tumbrix.Meta.Rewards;

/// <summary>Takes the player to a place that gives a currency.</summary>
sealed class RewardSourceWays
{
    // The free chest's button is in the left column, so the pointer comes from its right.
    const float FromTheRight = -90;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly IUiManager uiManager = null!;

    [Inject]
    readonly TimeManager timeManager = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    [Inject]
    readonly UISideButtonsController uiSideButtonsController = null!;

    [Inject]
    readonly LeagueManager leagueManager = null!;

    [Inject]
    readonly LeaguePopupsController leaguePopupsController = null!;

    [Inject]
    readonly ServerPiggyRaceManager serverPiggyRaceManager = null!;

    [Inject]
    readonly TimedOffersQueueManager timedOffersQueueManager = null!;

    [Inject]
    readonly TimedOffersScreenManager timedOffersScreenManager = null!;

    [Inject]
    readonly SubscriptionManager subscriptionManager = null!;

    /// <summary>
    /// From here on the managers may be missing. Their source then does nothing when chosen, except
    /// that GoToMap still tries the map button.
    /// </summary>
    [Inject]
    readonly EndlessIap1Manager? endlessIap1Manager;

    [Inject]
    readonly TournamentsManager? tournamentsManager;

    [Inject]
    readonly TradeEventManager? tradeEventManager;

    [Inject]
    readonly IdleRewardManager? idleRewardManager;

    [Inject]
    readonly QuestsScreenManager? questsScreenManager;

    [Inject]
    readonly MapEventManager? mapEventManager;

    public void GoTo(RewardSource source)
    {
        // With no FlightModeController instance the comparison is null == false, which is false,
        // so the player counts as connected.
        if (NeedsConnection(source) && FlightModeController.Instance?.IsOnline() == false)
            Say("NO_INTERNET_KEY");
        else
            WayTo(source)();
    }

    static bool NeedsConnection(RewardSource source) =>
        source
            is RewardSource.TournamentChest
                or RewardSource.IdleReward
                or RewardSource.PiggyRace
                or RewardSource.MapEvent
                or RewardSource.Quests;

    /// <summary>
    /// Returns the action without running it. A source with no arm here and no entry in
    /// TimedOfferSources throws, so a new RewardSource needs one or the other before it is offered
    /// to the player.
    /// </summary>
    Action WayTo(RewardSource source) =>
        source switch
        {
            RewardSource.DailyChest => GoToFreeChest,
            RewardSource.BossChest or RewardSource.GameLevel => GoToStartButton,
            RewardSource.LeagueChest => GoToLeague,
            RewardSource.ShopChest => () => GoToShop(ShopSection.Chests),
            RewardSource.ShopCoins => () => GoToShop(ShopSection.Coins),
            RewardSource.IdleReward => () => idleRewardManager?.TryOpenPopup(),
            RewardSource.TournamentChest => () => tournamentsManager?.TryOpenTournamentPopup(),
            RewardSource.PiggyRace => serverPiggyRaceManager.TryShowPopup,
            RewardSource.TradeEvent => () => tradeEventManager?.TryOpenPopup(),
            RewardSource.MapEvent => GoToMap,
            RewardSource.Quests => GoToQuests,
            RewardSource.Endless1 => () => endlessIap1Manager?.TryOpenPopup(),
            RewardSource.Subscription => () => subscriptionManager.TryOpenPopup(nameof(RewardSourcesPopupNew)),
            _ when RewardSourceManager.TimedOfferSources.TryGetValue(source, out var type) => () => GoToOffer(type),
            _ => throw new ArgumentOutOfRangeException(nameof(source)),
        };

    void GoToOffer(TimedOfferType type)
    {
        // Looked up again, because the offer may have ended since the list of sources was shown.
        // Then nothing opens.
        if (timedOffersQueueManager.GetActiveOfferByType(type) is { } offer)
            timedOffersScreenManager.OpenOfferPopup(offer);
    }

    void GoToFreeChest()
    {
        if (!HasReached(remoteConfigsManager.FreeChestConfig.UnlockAtLevel))
            return;
        GoToMenu();
        Highlight(uiSideButtonsController.GetButton<ChestButtonPanel>(includeInactive: true), FromTheRight);
    }

    void GoToStartButton()
    {
        GoToMenu();
        Highlight(uiManager.GetScreen<StartButtonPanel>()?.StartButton, angle: 0);
    }

    void GoToLeague()
    {
        // The popup is closed only if leagues are reached through the navigation bar; otherwise
        // the league popup opens while this one stays.
        if (leagueManager.IsNavBarButton)
            uiManager.Close<RewardSourcesPopupNew>();
        leaguePopupsController.OpenMenuPopup(shardMode: true);
    }

    void GoToMap()
    {
        // The menu comes first if the event is over, or if the player is in it and
        // timeManager.IsCached is true. The map button is tried in every case, also without a
        // MapEventManager.
        if (mapEventManager?.State == EventState.Finished || (mapEventManager?.State == EventState.PlayerInEvent && timeManager.IsCached))
            GoToMenu();
        uiManager.GetScreen<NavBarPanel>()?.MapItem.TryOpenMap();
    }

    void GoToQuests()
    {
        // The null check comes first, so that no unlock message appears when there is no quests
        // manager.
        if (questsScreenManager is null || !HasReached(remoteConfigsManager.DailyQuestsConfig.LevelToUnlock))
            return;
        GoToMenu();
        questsScreenManager.TryOpenQuestsPopup();
    }

    void GoToMenu()
    {
        uiManager.Close<RewardSourcesPopupNew>();
        uiManager.Close<StorePanel>();
        uiManager.GetScreen<NavBarPanel>()?.SetTab(NavBarTabType.Battle);
    }

    void GoToShop(ShopSection section)
    {
        // StorePanel is not closed here, unlike in GoToMenu, because the shop is the destination.
        uiManager.Close<RewardSourcesPopupNew>();
        uiManager.GoToShop(section, previousScreen: nameof(RewardSourcesPopupNew));
    }

    void Highlight(Element? target, float angle)
    {
        // The position is read once, so the target has to be in place by now. A missing target
        // just means no pointer, and the popup is not awaited.
        if (target is not null)
            uiManager.Open<TutorialPointerPopup>(new TutorialPointerPopupProperties(target.Box.WorldCenter, angle)).Forget();
    }

    /// <summary>Whether the player has reached this level. If not, a message says at which level the feature unlocks.</summary>
    bool HasReached(int level)
    {
        // With level 10 required, a player at 9 gets the message with 10 and the result false; a
        // player at 10 gets no message and true.
        if (levelManager.LevelNumber < level)
            Say("UNLOCKS_AT_LEVEL", level);
        return levelManager.LevelNumber >= level;
    }

    void Say(string key, params object[] values) => TinyMessageUtils.ShowTinyMessage(uiManager, Localization.Format(key, values));
}
