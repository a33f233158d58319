/*
 * Carries the player through joining, rejoining and finishing an event by changing the saved
 * record, the running map and the inventory together. Join ends in OnJoined, directly for a local
 * event or after the backend's reply for a server event. A merge from the cloud leads to
 * TryRejoin, which ignores the cloud's event, improves the present map, leaves the event or
 * rejoins. A rejoined local map is rebuilt at once, while a server map stays empty until
 * CompleteServerRejoin receives it. Finish ends in OnFinished, which pays the prize and leaves the
 * event.
 */
using Tumbrix.Meta.MapEvent.Server;
using Tumbrix.Meta.MapEvent.Simulation;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.MapEvent;

/// <summary>Takes the player into an event, back into it after a restore from the cloud, and out of it with the prize.</summary>
sealed class MapEventMembership
{
    const int KindsInAChest = 3;

    // Two devices may save slightly different starts for the same event.
    const double SameStartSeconds = 60;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly DataServerManager dataServerManager = null!;

    [Inject]
    readonly InventoryManager inventoryManager = null!;

    [Inject]
    readonly StatManager statManager = null!;

    [Inject]
    readonly AnalyticsManager analyticsManager = null!;

    [Inject]
    readonly MapEventBackendManager mapEventBackendManager = null!;

    [Inject]
    readonly MapEnergyManager mapEnergyManager = null!;

    [Inject]
    readonly MapEventStatus mapEventStatus = null!;

    [Inject]
    readonly RunningMap runningMap = null!;

    [Inject]
    readonly MapEventDriver mapEventDriver = null!;

    [Inject]
    readonly MapEventScreens mapEventScreens = null!;

    [Inject]
    readonly MapPayouts mapPayouts = null!;

    [Inject]
    readonly MapPeople mapPeople = null!;

    /// <summary>
    /// Both flags cover only the time that a backend request is pending, and block a second request
    /// of the same kind. Local joins and finishes complete within the call and don't set them.
    /// </summary>
    public bool IsJoining { get; private set; }
    public bool IsFinishing { get; private set; }

    MapEventData Record => mapEventStatus.Record;
    MapEventConfig Config => remoteConfigsManager.MapEventConfig;

    public void Listen() => dataServerManager.OnMergeCompleted += TryRejoin;

    public void Join(bool isServer, Action<MapOperationResult>? onFinish)
    {
        if (mapEventStatus.State != EventState.CanJoin || IsJoining)
            return;
        // A local event has no server map, yet joining it still takes a connection and a reply
        // with timing data. Otherwise the callback gets a failure and nothing changes.
        if (isServer)
            JoinServer(onFinish);
        else if (mapEventStatus is { HasConnection: true, LastReply.TimingData: not null })
            OnJoined(serverMap: null, onFinish);
        else
            onFinish?.Invoke(MapOperationResult.FromFailure("No internet connection!"));
    }

    /// <summary>
    /// Rejoins the event that a merge has brought from the cloud, unless <see cref="IsOld"/> rules the event out. Does nothing until the
    /// map event is ready.
    /// </summary>
    public void TryRejoin()
    {
        var simulation = dataServerManager.Get<ServerMapEventSimulationData>();
        // Before the map event is ready, the restored map is left in place, so that a later call
        // can still pick it up.
        if (!mapEventStatus.IsReady || simulation.Restored is not { } map)
            return;
        // Consumes the restored map, so a repeated call stops at the check above.
        simulation.Restored = null;
        var cloud = dataServerManager.Get<ServerMapEventData>().Restored;
        var isSameEvent = cloud is null || IsSameEvent(cloud);
        // The castle keeps the higher level of the two devices, whichever map is continued.
        if (isSameEvent)
            map.Castle.KeepBetter(simulation.Castle);
        // If the cloud's event is not taken over, its castle can still help, but only when this
        // device is in the same event. A missing cloud record counts as the same event.
        if (cloud is null || IsOld(cloud, map))
        {
            if (isSameEvent && MapEventStatus.IsJoined(Record.State))
                KeepUp(cloud, map.Castle);
            return;
        }

        using var oneWrite = playerDataManager.SaveTogether();
        // Closing an open map also pays out through MapPayouts, so it has to happen before the
        // record is overwritten.
        mapEventScreens.CloseMap();
        cloud.FillRecord(Record);
        Record.ShowedLaunchPopup = true;
        Record.IsPendingRejoin = !Record.IsLocal;
        // Kept in the record because a server map arrives later; OnRejoined puts the castle into
        // the map and then clears it.
        Record.RememberedCastle = map.Castle;
        mapEventStatus.Save();
        if (Record.IsLocal)
            RejoinLocal();
        else
            AwaitServerMap(map.Castle);
        mapEventStatus.Announce();
    }

    /// <summary>
    /// The second half of a server rejoin that TryRejoin began. The reply has to be applied first,
    /// since OnRejoined restores the castle only if the map holds the local player.
    /// </summary>
    public void CompleteServerRejoin(MapEventReply reply)
    {
        using var oneWrite = playerDataManager.SaveTogether();
        Record.IsPendingRejoin = false;
        runningMap.BeginServerMap();
        runningMap.Apply(reply, autoUpdate: false);
        OnRejoined();
    }

    public void Finish(Action<MapOperationResult>? onFinish)
    {
        if (mapEventStatus.State != EventState.Finished || IsFinishing)
            return;
        if (!mapEventStatus.IsServerEvent)
        {
            OnFinished(onFinish);
            return;
        }

        IsFinishing = true;
        // The record's id stands in when there is no last reply. If the request fails, the state
        // remains Finished, so the player can try again.
        mapEventBackendManager.End(mapEventStatus.LastReply?.MapId ?? Record.EventId!, OnEnded, message => Fail(message, onFinish));

        void OnEnded(MapEventReply reply)
        {
            IsFinishing = false;
            // The final map is applied before OnFinished reads the leaderboard, so the prize
            // follows the server's last standing.
            runningMap.Apply(reply, autoUpdate: true);
            OnFinished(onFinish);
        }
    }

    void JoinServer(Action<MapOperationResult>? onFinish)
    {
        IsJoining = true;
        mapEventBackendManager.Join(runningMap.PlayerData, OnAccepted, message => Fail(message, onFinish));

        void OnAccepted(MapEventReply reply)
        {
            runningMap.BeginServerMap();
            runningMap.Apply(reply, autoUpdate: false);
            // The reply has to be applied before this check, because the local player comes with
            // the map. A refused reply leaves the record and the event's state untouched.
            if (runningMap.State.LocalPlayer is null || reply is { TimingData: null } or { MapId: null or "" })
            {
                Fail(MapEventBackendManager.FAIL_STATUS_MESSAGE, onFinish);
                return;
            }
            IsJoining = false;
            mapEventStatus.LastReply = reply;
            mapEventStatus.HasConnection = true;
            OnJoined(reply.MapId, onFinish);
        }
    }

    void Fail(string message, Action<MapOperationResult>? onFinish)
    {
        // Serves joining and finishing alike, so it clears both flags; otherwise the next attempt
        // would be ignored.
        IsJoining = IsFinishing = false;
        mapEventScreens.ShowServerErrorMessage(message);
        onFinish?.Invoke(MapOperationResult.FromFailure(message));
    }

    /// <summary>
    /// A null serverMap means a local event, which is stored with an empty id. The record is filled
    /// first because BeginLocalMap and BeginEvent take the start time from it.
    /// </summary>
    void OnJoined(string? serverMap, Action<MapOperationResult>? onFinish)
    {
        using (playerDataManager.SaveTogether())
        {
            // The start hour is converted to seconds: hour 500,000 becomes 1,800,000,000.
            mapEnergyManager.ResetData(mapEventStatus.StartHour * 3600);
            using (inventoryManager.Once($"map of {mapEventStatus.StartHour}"))
            {
                mapEnergyManager.SetFullEnergy();
                inventoryManager.Set(InventoryType.MapMetal, 0);
            }
            inventoryManager.SaveToServer();
            Record.EventId = serverMap ?? "";
            Record.StartTime = mapEventStatus.StartTime.ToUnixTimestamp();
            Record.FinishTime = mapEventStatus.FinishTime.ToUnixTimestamp();
            Record.MovedBy = 0;
            Record.IsGoldenChestEnabled = Config.GoldenChest.IsEnabled && Record.IsLocal;
            mapEventStatus.Save();
            runningMap.ForgetWhoIsOnline();
            // A server map has already been filled by the reply, so only a local one is generated
            // here.
            if (Record.IsLocal)
                BeginLocalMap().FillWithRandomOutpostNeutralPlayers().FillWithLocalPlayer(mapPeople.Profile).FillWithRandomCastlePlayers();
            // The first preset sets the number of missions, so the config must hold at least one
            // row.
            runningMap.Generator.FillWithMissingMissions(0, Config.MissionGenerations[0].MissionsCount);
            BeginEvent();
            if (Record.IsLocal)
                mapEventStatus.State = EventState.PlayerInEvent;
            analyticsManager.MapEventStart(isServer: !Record.IsLocal);
            mapEventDriver.UpdateEvent();
        }
        // The screens follow once the data is complete. OpenMap returns silently unless the state
        // is PlayerInEvent and the map has a local player.
        mapEventScreens.ResetPopupCooldowns();
        signalHub.Get<MapEventMissionsRefreshedSignal>().Dispatch();
        mapEventScreens.OpenMap();
        onFinish?.Invoke(MapOperationResult.FromSuccess());
    }

    MapEventSimulationGenerator BeginLocalMap() =>
        runningMap.Generator.ClearAll().SetTime(Record.StartTime.ToUtcDateTime()).FillNodesFromLayout();

    /// <summary>Begins the event, and lets the first golden chests appear without a cooldown.</summary>
    void BeginEvent()
    {
        // Puts the last respawn one whole cooldown before the start. With a start of 1,000,000 and
        // a cooldown of 4 hours, it becomes 985,600.
        runningMap.State.SpecialMissionsData.GoldChestLastLiteRespawnTimestamp =
            Record.StartTime - Config.GoldenChest.RespawnCooldownHours * 3600d;
        runningMap.Generator.FinishAndUpdate();
        mapEventDriver.BeginAnew();
    }

    /// <summary>
    /// Subtracting MovedBy undoes a shift of the cloud's start. A start of 10,500 moved by 500
    /// counts as 10,000, which matches a first start of 10,040 here; a difference of exactly 60 no
    /// longer matches.
    /// </summary>
    bool IsSameEvent(ServerMapEventData cloud) => Math.Abs(cloud.StartTime - cloud.MovedBy - Record.FirstStartTime) < SameStartSeconds;

    /// <summary>
    /// Whether to ignore the cloud's event. Rejoining it would build a new map, and lose any newer progress on this device.
    /// </summary>
    bool IsOld(ServerMapEventData cloud, ServerMapEventSimulationData map)
    {
        if (!MapEventStatus.IsJoined(cloud.State))
            return true;
        var isSameEvent = IsSameEvent(cloud);
        // Compares how far the two simulations have run, each without its shift, and a tie favours
        // this device. A cloud time of 9,000 moved by 500 is behind an unmoved 8,600. An inactive
        // record also counts as ahead, so an event that was left here is not entered again.
        var isBehind =
            Record.State == EventState.Inactive
            || map.SimTimestamp - cloud.MovedBy <= playerDataManager.Get<MapEventSimulationData>().SimTimestamp - Record.MovedBy;
        if (isSameEvent && isBehind)
            return true;
        // Only events without an id can be ruled out by time: a different one that started before
        // this device's event, or one that is over.
        return string.IsNullOrWhiteSpace(cloud.EventId)
            && ((!isSameEvent && cloud.StartTime < Record.StartTime) || mapEventStatus.IsOver(cloud.StartTime, cloud.FinishTime));
    }

    void RejoinLocal()
    {
        BeginLocalMap().FillWithLocalPlayer(mapPeople.Profile).FillWithRandomCastlePlayers().FillWithRandomOutpostNeutralPlayers();
        OnRejoined();
        mapEventDriver.UpdateEvent();
    }

    /// <summary>Empties the map until the server's map arrives.</summary>
    void AwaitServerMap(RememberedCastle castle)
    {
        runningMap.BeginServerMap();
        inventoryManager.Set(InventoryType.MapArmyPower, castle.ArmyPower);
        // OpenMap requires a connection, so this keeps the player off the emptied map.
        mapEventStatus.HasConnection = false;
    }

    void OnRejoined()
    {
        if (Record.RememberedCastle is { } castle && runningMap.State.Players.Values.Any(player => player.IsLocalPlayer))
            runningMap.Generator.FillWithLocalPlayerRejoined(castle).FillWithMissingMissionsRejoined(castle.MissionsData);
        Record.RememberedCastle = null;
        mapEventStatus.Save();
        BeginEvent();
        runningMap.IsNextSimulationOffline = true;
    }

    /// <summary>
    /// Adds to this device's map what the player has achieved on another device. If the player has left the event there, this device
    /// leaves it too.
    /// </summary>
    void KeepUp(ServerMapEventData? cloud, RememberedCastle castle)
    {
        // Without a cloud record there is no sign that the player has left, so the castle is
        // merged as if the event were still running there.
        if (cloud is null || MapEventStatus.IsJoined(cloud.State))
        {
            runningMap.Improve(castle);
            return;
        }
        mapEventScreens.CloseMap();
        Leave();
    }

    void Leave()
    {
        Record.ShowedLaunchPopup = false;
        Record.EventId = "";
        mapEventStatus.State = EventState.Inactive;
    }

    void OnFinished(Action<MapOperationResult>? onFinish)
    {
        // Brings the simulation up to date first, because the standing and the prize are read from
        // it next.
        runningMap.Generator.FinishAndUpdate();
        var standing = runningMap.Leaderboard.PlayerMember;
        // A player without a standing gets an empty prize, and the event still ends normally.
        var prize = standing?.Rewards.ToSuperNumber() ?? new();
        using (playerDataManager.SaveTogether())
        {
            analyticsManager.MapEventFinish(runningMap.State, runningMap.Leaderboard);
            mapPayouts.PayAll();
            using var once = inventoryManager.Once($"prize of {mapEventStatus.StartHour}");
            // Comes after the analytics and payouts, which still deal with the running event, and
            // in the same save as the prize.
            Leave();
            foreach (var (type, amount) in prize.Resources)
                inventoryManager.Add(type, amount, ItemPlacement.map_event_reward_claim);
            // Stores the share in ten-thousandths, so 0.25 becomes 2,500. The stat is only ever
            // raised here.
            var territory = (long)Math.Round((standing?.ProgressValue ?? 0) * 10000d);
            if (territory > statManager.GetStat(StatType.MaxTerritoryControl))
                statManager.SetStat(StatType.MaxTerritoryControl, territory);
        }
        mapEventScreens.CloseMap();
        // Three or more kinds of resources are shown in a chest; fewer fly to the inventory, and
        // an empty prize shows nothing.
        if (prize.Resources.Count >= KindsInAChest)
            mapEventScreens.ShowPrizeChest(prize);
        else
            mapEventScreens.ShowPrizeFlight(prize);
        // Finish prefers the last reply's map id to the record's, so this event's reply must not
        // remain for the next one.
        mapEventStatus.LastReply = null;
        onFinish?.Invoke(MapOperationResult.FromSuccess());
    }
}
