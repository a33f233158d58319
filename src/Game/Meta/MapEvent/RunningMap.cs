using Tumbrix.Meta.MapEvent.Server;
using Tumbrix.Meta.MapEvent.Simulation;
using Tumbrix.Meta.MapEvent.World;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.MapEvent;

/// <summary>
/// The player's current map: its state and leaderboard, the generator that builds it and the processor that moves it to the present.
/// </summary>
sealed class RunningMap : ISimulationHost
{
    /// <summary>If the map is ahead of the clock by no more than this, it waits until the clock has caught up.</summary>
    const double LongestWaitSeconds = 86400;

    /// <summary>
    /// An event that was moved back returns to its original time only while that time is less than this far in the future. Otherwise, an
    /// event that was joined with the clock far ahead might never end.
    /// </summary>
    const double LongestReturnSeconds = 7 * 86400;

    static readonly TimeSpan longestOnlineGap = TimeSpan.FromMinutes(16);

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly DataServerManager dataServerManager = null!;

    [Inject]
    readonly InventoryManager inventoryManager = null!;

    [Inject]
    readonly TimeManager timeManager = null!;

    [Inject]
    readonly MapViewDatabase mapViewDatabase = null!;

    [Inject]
    readonly NakamaServer nakamaServer = null!;

    [Inject]
    readonly MapEventStatus mapEventStatus = null!;

    [Inject]
    readonly MapEventMembership mapEventMembership = null!;

    [Inject]
    readonly MapPeople mapPeople = null!;

    readonly MapBotOnlineStatusUpdater botOnlineStatusUpdater = new();
    readonly MapPlayerOnlineStatusUpdater playerOnlineStatusUpdater = new();

    public MapEventSimulationState State =>
        field ??= new(Config, remoteConfigsManager.MapEventBotConfig, () => mapEventStatus.StartTime, BeforeUpdate, AfterUpdate);
    public MapEventSimulationGenerator Generator => field ??= new(State, Layout, mapPeople.Cast, Dice);
    public MapEventSimulationProcessor Processor => field ??= new(remoteConfigsManager.MapEventBotConfig, this, Dice);
    public MapEventSimulationStateEvents Events { get; } = new();
    public MapLeaderboardTable Leaderboard { get; private set; } = new();
    public MapLayout Layout => mapViewDatabase.Layout;

    /// <summary>Whether the next simulation treats the time since the last one as an absence, however short it was.</summary>
    public bool IsNextSimulationOffline { get; set; }

    public MapOnlineStatusUpdaterBase OnlineStatusUpdater => IsServerUsed ? playerOnlineStatusUpdater : botOnlineStatusUpdater;
    public bool IsServerUsed => mapEventStatus.IsServerEvent;
    public bool IsGoldenChestEnabled => mapEventStatus.Record.IsGoldenChestEnabled;

    /// <summary>The metal that a battle drops.</summary>
    public SuperNumber BattleReward => State.GetBattleReward(State.GetMissionsGeneration());

    /// <summary>What the backend is told about the player.</summary>
    public MapEventPlayerData PlayerData =>
        new((int)inventoryManager.Get(InventoryType.MapArmyPower) is >= 1 and var power ? power : Config.CastleUpgradePowers[0]);

    MapEventConfig Config => remoteConfigsManager.MapEventConfig;

    // The map draws from a random stream of its own, so that it never changes the random numbers of a level.
    RandomStream Dice => field ??= new(unchecked((int)(timeManager.DateTime.Ticks / TimeSpan.TicksPerMillisecond)));

    public List<int> TrySpawnGoldenChests(int count) => Generator.FillWithGoldenChests(count);

    public float GetOutpostAreaPercent(int outpostId) => Layout.GetOutpostAreaPercent(outpostId);

    public void Restore()
    {
        State.FillFromData(playerDataManager.Get<MapEventSimulationData>());
        State.Update(validate: false, raiseEvents: false);
        IsNextSimulationOffline = true;
    }

    /// <summary>
    /// Moves the event when the clock has been put back by more than a day, so that the event goes on with as much time left as before.
    /// If the clock was only behind for a while, the event later returns to its original time.
    /// </summary>
    public void FollowClock()
    {
        var record = mapEventStatus.Record;
        if (!record.IsLocal || !MapEventStatus.IsJoined(record.State))
            return;
        var ahead = Math.Max(State.Timestamp, record.StartTime) - timeManager.DateTime.ToUnixTimestamp();
        if (ahead > LongestWaitSeconds)
            Move(-ahead);
        else if (record.MovedBy < 0 && ahead < -LongestWaitSeconds && ahead - record.MovedBy < LongestReturnSeconds)
            Move(Math.Min(-record.MovedBy, -ahead));
    }

    public void Forget()
    {
        Generator.ClearAll();
        Leaderboard = new();
    }

    /// <summary>Takes over the player's progress in this event from another device.</summary>
    internal void Improve(RememberedCastle castle)
    {
        if (IsServerUsed || State.LocalPlayer is null)
            return;
        Generator.FillWithLocalPlayerRejoined(castle);
        State.TakeMissionCounters(castle.MissionsData);
        State.Update(validate: false, raiseEvents: true);
    }

    public void ForgetWhoIsOnline()
    {
        botOnlineStatusUpdater.Clear();
        playerOnlineStatusUpdater.Clear();
    }

    /// <summary>Empties the map and sets its time to now. The server's replies then fill it.</summary>
    public void BeginServerMap() => Generator.ClearAll().SetTime(timeManager.DateTime);

    public void Apply(MapEventReply reply, bool autoUpdate)
    {
        Events.ClearAll();
        Generator.FillNodesFromLayout().FillWithRandomOutpostNeutralPlayers();
        new MapEventServerDataMapper(reply, State, Events, mapPeople.Cast, nakamaServer.UserId).ServerDataToSimulationUpdate(autoUpdate);
    }

    /// <summary>Simulates up to the present, but not beyond the event's finish. Returns true when the state has to be updated.</summary>
    public bool SimulateTillCurrentTime()
    {
        var now = timeManager.DateTime;
        Events.ClearAll();
        // The tolerance is needed because the start time is rounded to the millisecond.
        if (State.Time < mapEventStatus.StartTime - TimeSpan.FromMilliseconds(1))
            State.Time = now;
        var mode = IsNextSimulationOffline || now - State.Time > longestOnlineGap ? SimulationMode.Offline : SimulationMode.Online;
        IsNextSimulationOffline = false;
        var step = (now < mapEventStatus.FinishTime ? now : mapEventStatus.FinishTime) - State.Time;
        return step >= TimeSpan.Zero && Processor.Simulate(State, step, Events, mode);
    }

    /// <summary>Plans the attacks for the absence that begins now, and saves them, because the game may be closed next.</summary>
    public AbsenceForecast PlanAbsence()
    {
        using var oneWrite = playerDataManager.SaveTogether();
        return Processor.ScheduleBeforeGoingOffline(State, mapEventStatus.FinishTime - timeManager.DateTime);
    }

    void Move(double seconds)
    {
        var record = mapEventStatus.Record;
        using var oneWrite = playerDataManager.SaveTogether();
        record.StartTime += seconds;
        record.FinishTime += seconds;
        record.MovedBy += seconds;
        mapEventStatus.Save();
        State.Time = State.Time.AddSeconds(seconds);
        MapTimes.Move(State, seconds);
        SaveState();
    }

    void BeforeUpdate()
    {
        inventoryManager.Set(InventoryType.MapArmyPower, State.CalcLocalPlayerPower(0));
        Leaderboard = MapLeaderboardTable.Rank(State, Layout, mapPeople, remoteConfigsManager.MapEventRewardConfig);
    }

    void AfterUpdate()
    {
        SaveState();
        if (!mapEventMembership.IsJoining)
            dataServerManager.dataManager.SavePendingData();
    }

    void SaveState()
    {
        State.FillToData(playerDataManager.Get<MapEventSimulationData>());
        playerDataManager.Save<MapEventSimulationData>();
    }
}
