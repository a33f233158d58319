using Tumbrix.Meta.MapEvent.Presenting;
using Tumbrix.Meta.MapEvent.Server;
using Tumbrix.Meta.MapEvent.Simulation;

namespace Tumbrix.Meta.MapEvent;

/// <summary>
/// Syncs with the backend and brings the event up to date, every two seconds while the player is in the menu and the event is unlocked.
/// </summary>
sealed class MapEventDriver
{
    const float RoundSeconds = 2;
    const int NO_INTERNET_FAILED_RESPONSES = 3;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly TimeManager timeManager = null!;

    [Inject]
    readonly GameUIStates gameUIStates = null!;

    [Inject]
    readonly MapEventBackendManager mapEventBackendManager = null!;

    [Inject]
    readonly MapEnergyManager mapEnergyManager = null!;

    [Inject]
    readonly MapEventLocalNotifications mapEventLocalNotifications = null!;

    [Inject]
    readonly MapEventSimulationViewController mapEventSimulationViewController = null!;

    [Inject]
    readonly MapEventStatus mapEventStatus = null!;

    [Inject]
    readonly RunningMap runningMap = null!;

    [Inject]
    readonly MapEventMembership mapEventMembership = null!;

    [Inject]
    readonly AnalyticsManager analyticsManager = null!;

    [Inject]
    readonly MapEventScreens mapEventScreens = null!;

    [Inject]
    readonly MapPayouts mapPayouts = null!;

    int failedSyncsInRow;
    bool isFirstEventUpdate = true;
    bool isFinishedShown;

    MapEventSimulationState State => runningMap.State;
    bool IsInMenu => gameUIStates.CurrentState is MenuUIState;

    public void Start()
    {
        // The notifications use the forecast that OnPauseChanged makes, so this listener must be added before theirs.
        signalHub.Get<ApplicationPauseStatusChangedSignal>().AddListener(OnPauseChanged);
        signalHub.Get<AfterReloadSignal>().AddListener(OnReloaded);
        App.Start(Drive());
    }

    /// <summary>Must be called when an event has begun, or has been restored from the cloud.</summary>
    public void BeginAnew()
    {
        isFirstEventUpdate = true;
        isFinishedShown = false;
    }

    public void UpdateEvent()
    {
        if (!mapEventStatus.HasConnection)
            return;
        runningMap.FollowClock();
        var state = mapEventStatus.Refresh();
        if (state == EventState.CanJoin)
            mapEventScreens.OfferLaunchScreen();
        else if (state == EventState.PlayerInEvent && State.LocalPlayer is not null)
            UpdateRunningEvent();
        else if (state == EventState.Finished)
            UpdateFinishedEvent();
    }

    public void UpdateFromServerDataAndShowEvents(MapEventReply reply)
    {
        mapEventStatus.LastReply = reply;
        if (!mapEventStatus.IsServerEvent)
            return;
        runningMap.Apply(reply, autoUpdate: true);
        if (mapEventStatus.State == EventState.PlayerInEvent)
            ShowEvents();
    }

    /// <summary>Adds the missing missions.</summary>
    public void RefreshMissions()
    {
        runningMap.Generator.RefreshMissions(timeManager.DateTime);
        signalHub.Get<MapEventMissionsRefreshedSignal>().Dispatch();
    }

    IEnumerator<Wait> Drive()
    {
        yield return Wait.Until(() => timeManager.IsCached && mapEventBackendManager.IsOnline());
        PrepareEvent();
        while (true)
        {
            yield return Wait.Until(() => IsInMenu && mapEventStatus.IsEnoughLevel);
            var isWaiting = true;
            UpdateServer(() => isWaiting = false);
            yield return Wait.RealSeconds(RoundSeconds);
            if (isWaiting && IsInMenu)
                Guard.Run(UpdateEvent);
        }
    }

    void PrepareEvent()
    {
        mapEventStatus.ValidateStartFinishTime();
        mapEnergyManager.Prepare();
        if (MapEventStatus.IsJoined(mapEventStatus.Record.State))
            runningMap.Restore();
        mapEventScreens.RegisterPopups();
        mapEventStatus.IsReady = true;
        mapEventMembership.TryRejoin();
        mapEventStatus.Announce();
    }

    void UpdateServer(Action onAnswered)
    {
        mapEventBackendManager.Sync(runningMap.PlayerData, mapEventStatus.Record.EventId ?? "", OnReply, _ => OnSyncFailed());

        void OnReply(MapEventReply reply)
        {
            if (mapEventMembership.IsJoining || mapEventMembership.IsFinishing)
                return;
            failedSyncsInRow = 0;
            mapEventStatus.LastReply = reply;
            // The timers come first: the map's tab shows them as soon as it hears of the connection.
            mapEventStatus.SetTimers();
            mapEventStatus.HasConnection = true;
            if (mapEventStatus.Record.IsPendingRejoin)
                mapEventMembership.CompleteServerRejoin(reply);
            else
                UpdateFromServerDataAndShowEvents(reply);
            onAnswered();
            if (IsInMenu)
                UpdateEvent();
        }
    }

    void OnSyncFailed()
    {
        if (++failedSyncsInRow != NO_INTERNET_FAILED_RESPONSES)
            return;
        if (mapEventScreens.IsMapOpened)
            mapEventScreens.Toast("CONNECTION_LOST");
        mapEventScreens.CloseMap();
        mapEventStatus.HasConnection = false;
    }

    void UpdateRunningEvent()
    {
        if (isFirstEventUpdate)
        {
            isFirstEventUpdate = false;
            State.Update(validate: true, raiseEvents: true);
            runningMap.Processor.RegenerateActiveBotPlayers(State);
        }

        var hasChanged = runningMap.SimulateTillCurrentTime();
        hasChanged |= runningMap.OnlineStatusUpdater.Refresh(State, mapEventStatus.LastReply);
        if (State.TryBeginMissionPeriod(timeManager.DateTime))
        {
            RefreshMissions();
            analyticsManager.MapEventMissionsRefresh(cost: 0);
        }
        if (hasChanged)
            State.Update(validate: false, raiseEvents: true);
        ShowEvents();
    }

    void UpdateFinishedEvent()
    {
        // The attacks that were planned for the player's absence don't count, because what they take can no longer be won back.
        State.RemoveMarches(march => march.IsScheduled);
        // An army that arrived before the finish has fought, even if the player was away by then. Only the later ones turn back.
        State.Update(validate: true, raiseEvents: false);
        runningMap.SimulateTillCurrentTime();
        State.Marches.Clear();
        State.Update(validate: true, raiseEvents: true);
        mapEventScreens.CloseLeaderboardPopup();
        mapEventScreens.ClosePopupsOfRunningEvent();
        if (!isFinishedShown)
            mapEventScreens.OfferFinishScreen();
        isFinishedShown = true;
    }

    void ShowEvents()
    {
        if (mapEventScreens.IsMapOpened)
            mapEventSimulationViewController.ShowEventPopups(runningMap.Events);
    }

    /// <summary>Forgets the map if the player is no longer in the event after a reload, for example because of a log-out.</summary>
    void OnReloaded()
    {
        if (MapEventStatus.IsJoined(mapEventStatus.Record.State) || State.LocalPlayer is null)
            return;
        mapEventScreens.CloseMap();
        runningMap.Forget();
    }

    void OnPauseChanged(bool isPaused)
    {
        if (isPaused)
            mapPayouts.PayAll();
        if (
            !mapEventStatus.IsReady
            || mapEventStatus.State != EventState.PlayerInEvent
            || mapEventStatus.IsServerEvent
            || State.LocalPlayer is null
        )
            return;
        if (isPaused)
            mapEventLocalNotifications.SetScheduledMarches(runningMap.PlanAbsence());
        else
            runningMap.Processor.RegenerateActiveBotPlayers(State);
    }
}
