/*
 * Turns the map event's level, connection and phase into one State, from which the tab's lock,
 * dimming, countdown, badge, hint and reaction to a tap all follow. NavBarPanel calls UpdateState
 * when something relevant changes; it binds the countdown and passes the new state to SetState.
 * Taps end in TryOpenMap, which acts on the stored state. Hints are tried at start, at each state
 * update and at each change of the game state.
 */
using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.MapEvent;

namespace Tumbrix.Ui.Shared.Navigation;

/// <summary>The map's tab, which shows the state of the map event.</summary>
public sealed class NavBarMapItem() : NavBarItem(NavBarTabType.Map, "nav/map")
{
    const float DimmedAlpha = 0.75f;
    const float HintDelay = 1;
    const float HintSeconds = 5;

    Label timer = null!;
    TimerComponent timeToStart = null!;

    [Inject]
    readonly TimeManager timeManager = null!;

    [Inject]
    readonly GameUIStates gameUIStates = null!;

    [Inject]
    readonly AnalyticsManager analyticsManager = null!;

    [Inject]
    readonly StartGameplayController startGameplayController = null!;

    [Inject]
    readonly MapEventManager? mapEventManager;

    /// <summary>
    /// States whose hint has been shown by this tab, so that each is announced at most once.
    /// </summary>
    readonly HashSet<State> hintedStates = [];
    State state;

    public enum State
    {
        LockedByConfig = 0,
        LockedByLevel = 1,
        Unavailable = 2,
        Teasing = 3,
        CanJoin = 4,
        Active = 5,
        NoConnection = 6,
        Finished = 7,
    }

    /// <summary>
    /// NavBarPanel reads this before selecting the tab, so even an active event cannot be selected
    /// until the time is cached.
    /// </summary>
    public override bool CanClick => base.CanClick && timeManager.IsCached;

    bool IsConnected => mapEventManager is { IsReady: true, HasConnection: true };

    protected override Element Sketch()
    {
        var tab = base.Sketch().With(timer = Small().Sized(180, 40).Pin(Anchor.Bottom, y: 6).Hidden());
        timeToStart = Object.Add<TimerComponent>(countdown => countdown.TimerText = timer);
        timeToStart.TimeFormat = TimerFormat.Smart;
        return tab;
    }

    /// <summary>The state of the tab while the map event is switched on.</summary>
    internal static State StateOf(bool isEnoughLevel, bool isConnected, EventState eventState) =>
        eventState switch
        {
            _ when !isEnoughLevel => State.LockedByLevel,
            EventState.Inactive => isConnected ? State.Unavailable : State.LockedByConfig,
            _ when !isConnected => State.NoConnection,
            EventState.Teasing => State.Teasing,
            EventState.CanJoin => State.CanJoin,
            EventState.Finished => State.Finished,
            _ => State.Active,
        };

    internal void UpdateState()
    {
        // With the event switched off, the manager is ignored and the tab is LockedByConfig.
        var mapEvent = RemoteConfigsManager.MapEventConfig.IsEnabled ? mapEventManager : null;
        // StateOf checks the level first and the connection next. Too low a level gives
        // LockedByLevel even offline, and Teasing without a connection gives NoConnection, but
        // Inactive without one gives LockedByConfig.
        var next = mapEvent is null ? State.LockedByConfig : StateOf(mapEvent.IsEnoughLevel, IsConnected, mapEvent.State);
        // The timer is bound before SetState, because SetState may show a hint that quotes the
        // timer's text.
        SetTimer(next == State.Teasing ? mapEvent?.StartTimer : null);
        SetState(next);
    }

    internal void SetState(State next)
    {
        state = next;
        // Only Active lets the bar select the tab. CanJoin, Finished, Teasing and NoConnection
        // look unlocked, yet a tap on them goes no further than TryOpenMap.
        SetState(state == State.Active, looksLocked: state is State.LockedByConfig or State.LockedByLevel or State.Unavailable);
        float alpha = state is State.Teasing or State.NoConnection ? DimmedAlpha : 1;
        ForegroundItem.Faded(alpha);
        timer.Faded(alpha).IsShown = state == State.Teasing;
        TryShowHint();
    }

    internal void SetTimer(SelfUpdatingTimer? countdown)
    {
        if (countdown is null)
            timeToStart.UnbindTimer();
        else
            timeToStart.BindTimer(countdown);
    }

    /// <summary>
    /// Runs at every tap, whether or not the bar could select the tab, so each state needs its own
    /// answer here: a screen to open or a reason for refusing.
    /// </summary>
    public void TryOpenMap()
    {
        if (state == State.CanJoin)
            mapEventManager?.OpenLaunchScreen();
        else if (state == State.Active)
            mapEventManager?.OpenMap();
        else if (state == State.Finished)
            mapEventManager?.OpenFinishScreen();
        else if (state == State.LockedByLevel)
            Refuse("UNLOCKS_AT_LEVEL", RemoteConfigsManager.MapEventConfig.LevelToUnlock);
        else if (state == State.Teasing)
            Refuse("MAP_EVENT_STARTS_IN", timer.Text);
        else
            Refuse(state == State.NoConnection ? "CHECK_CONNECTION" : "COMING_SOON");
    }

    /// <summary>
    /// Does not ask for CanClick as the shop and items tabs do, since CanJoin and Finished need a
    /// badge although the bar cannot select them.
    /// </summary>
    public override void RefreshBadge() =>
        BadgeComponent.IsShown =
            state is State.CanJoin or State.Finished || (state == State.Active && mapEventManager?.HasIncompleteMissions == true);

    public override void OnDeselect()
    {
        mapEventManager?.CloseMap();
        startGameplayController.ShowUIAfterMapClose();
    }

    protected override void OnStart()
    {
        base.OnStart();
        TryShowHint();
    }

    protected override void Listen(Subscriptions subscriptions) =>
        subscriptions.Add(SignalHub.Get<GameStateChangedSignal>(), (_, _) => TryShowHint());

    protected override void OnButtonClick() => TryOpenMap();

    void TryShowHint()
    {
        bool isDue = IsConnected && gameUIStates.CurrentState is MenuUIState && state is State.CanJoin or State.Teasing;
        // Add runs only when a hint is due and returns false for a known state. A hint held back
        // outside the menu can therefore still come later, and Teasing followed by CanJoin gives
        // two hints.
        if (!isDue || !hintedStates.Add(state))
            return;
        if (state == State.CanJoin)
            analyticsManager.MapEventImpression(true);
        string message =
            state == State.CanJoin ? Localization.GetTranslation("MAP_EVENT_LIVE") : Localization.Format("MAP_EVENT_STARTS_IN", timer.Text);
        UIManager.GetScreen<NavBarPanel>()?.ShowHintWithAutohide(TabType, message, flip: true, HintDelay, HintSeconds);
    }
}
