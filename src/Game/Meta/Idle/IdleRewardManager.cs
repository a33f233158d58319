/*
 * Connects the two earnings services to the rest of the game: the popup queue, the side button,
 * the screens and the claim signal. Init registers the popup and listens for the time and for
 * state changes, and both lead to RefreshView, which updates the services and then asks for the
 * button. The screens claim through this class rather than through the services, so that each
 * successful claim is announced.
 */
using Tumbrix.Core.Offline;
using Tumbrix.Meta.Idle.Screens;
using Tumbrix.Ui.Shared;
using Tumbrix.Ui.Shared.Queueing;
using Tumbrix.Ui.Shared.SideButtons;
using Tumbrix.Ui.Shared.Toasts;

namespace Tumbrix.Meta.Idle;

/// <summary>Manages the idle earnings, which grow with time, and the quick earnings.</summary>
public sealed class IdleRewardManager : IInitializable
{
    [Inject]
    readonly DiContainer diContainer = null!;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly TimeManager timeManager = null!;

    [Inject]
    readonly GameStateManager gameStateManager = null!;

    [Inject]
    readonly PopupQueueManager popupQueueManager = null!;

    [Inject]
    readonly UISideButtonsController uiSideButtonsController = null!;

    [Inject]
    readonly UiPreloader uiPreloader = null!;

    [Inject]
    readonly IUiManager uiManager = null!;

    /// <summary>
    /// Created on first use and then kept, so the manager and the screens share one instance and
    /// its IdleSeconds and Reward.
    /// </summary>
    public IdleEconomyService IdleRewardEconomy => field ??= diContainer.Make<IdleEconomyService>();
    public QuickRewardEconomyService QuickRewardEconomy => field ??= diContainer.Make<QuickRewardEconomyService>();

    /// <summary>0 when the earnings are at their cap, or not unlocked.</summary>
    public int SecondsUntilFull
    {
        get
        {
            if (!IdleRewardEconomy.IsUnlocked)
                return 0;
            // IdleSeconds may be old, since it changes only when measured. With a cap of 43200 and
            // 40000 seconds earned, the result is 3200.
            IdleRewardEconomy.GetIdleMinutes();
            return Config.MaxIdleSeconds - IdleRewardEconomy.IdleSeconds;
        }
    }

    IdleRewardConfig Config => remoteConfigsManager.IdleRewardConfig;

    public void Init()
    {
        popupQueueManager.RegisterPopup<IdleRewardPopup>("IDLE_REWARD", IdleRewardEconomy.IsAvailable);
        signalHub.Get<GameStateChangedSignal>().AddListener(OnGameStateChanged);
        signalHub.Get<OnGetTimeFromServerSignal>().AddListener(OnTimeKnown);
    }

    public void RefreshView()
    {
        if (!IdleRewardEconomy.IsUnlocked)
            return;
        RefreshTime();
        uiPreloader.RunWhenReady(ShowButton);
    }

    /// <summary>
    /// Doesn't check the unlock, unlike RefreshView. The quick service may start a new day here and
    /// raise its event.
    /// </summary>
    internal void RefreshTime()
    {
        IdleRewardEconomy.Refresh();
        QuickRewardEconomy.Refresh();
    }

    public bool TryOpenPopup()
    {
        // The time is checked first because IsUnlocked is also false while the time is unknown. In
        // the other order, a player with a high enough level would be told to reach that level.
        if (!timeManager.IsCached)
            FlightModeController.Instance?.ShowPopup();
        else if (!IdleRewardEconomy.IsUnlocked)
            TinyMessageUtils.ShowTinyMessage(uiManager, Localization.Format("UNLOCKS_AT_LEVEL", Config.MinLevelToStart));
        else
        {
            RefreshView();
            uiManager.Open<IdleRewardPopup>().Forget();
        }
        return IdleRewardEconomy.IsUnlocked;
    }

    internal bool ClaimIdleReward() => Announce(IdleRewardEconomy.TryClaim(), isQuick: false);

    internal bool ClaimQuickReward() => Announce(QuickRewardEconomy.TryClaim(), isQuick: true);

    /// <summary>
    /// Passes the result through, so a failed claim sends no signal and the caller still learns of
    /// it.
    /// </summary>
    bool Announce(bool isClaimed, bool isQuick)
    {
        if (isClaimed)
            signalHub.Get<IdleRewardClaimed>().Dispatch(isQuick);
        return isClaimed;
    }

    void ShowButton()
    {
        // The state is checked when the preloader runs this, not when RefreshView asks for it,
        // because the player may have left the menu in between.
        if (gameStateManager.ActiveState is GameState.LevelComplete or GameState.Waiting)
            uiSideButtonsController.AddButton<IdleRewardButtonPanel>(openHolderPanel: false);
    }

    // Before the first menu the records may still be on their way from the cloud. Entering the menu refreshes the view anyway.
    void OnTimeKnown()
    {
        if (gameStateManager.ActiveState != GameState.None)
            RefreshView();
    }

    // After a won level, VictoryMenu refreshes the view when it brings up the whole menu.
    void OnGameStateChanged(GameState previous, GameState next)
    {
        if (next == GameState.Waiting && previous != GameState.LevelComplete)
            RefreshView();
    }
}
