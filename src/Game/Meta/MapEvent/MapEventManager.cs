using Tumbrix.Meta.MapEvent.Server;
using Tumbrix.Meta.MapEvent.Simulation;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.MapEvent;

/// <summary>The territory event, as the rest of the game sees it.</summary>
public sealed class MapEventManager : IInitializable
{
    [Inject]
    readonly MapEventStatus mapEventStatus = null!;

    [Inject]
    readonly RunningMap runningMap = null!;

    [Inject]
    readonly MapEventDriver mapEventDriver = null!;

    [Inject]
    readonly MapEventMembership mapEventMembership = null!;

    [Inject]
    readonly MapMarchOrders mapMarchOrders = null!;

    [Inject]
    readonly MapEventScreens mapEventScreens = null!;

    public EventState State => mapEventStatus.State;
    public bool IsReady => mapEventStatus.IsReady;
    public bool HasConnection => mapEventStatus.HasConnection;
    public bool IsEnoughLevel => mapEventStatus.IsEnoughLevel;
    internal bool IsServerEvent => mapEventStatus.IsServerEvent;
    public SelfUpdatingTimer StartTimer => mapEventStatus.StartTimer;
    internal SelfUpdatingTimer FinishTimer => mapEventStatus.FinishTimer;
    internal SelfUpdatingTimer JoinFinishTimer => mapEventStatus.JoinFinishTimer;

    public MapEventSimulationState CurrentSimulationState => runningMap.State;
    internal MapLeaderboardTable CurrentLeaderboard => runningMap.Leaderboard;
    public bool HasIncompleteMissions => runningMap.State.AvailableMissionsCount > 0;

    /// <summary>How many players take part, including the bots.</summary>
    internal int BotSlotsCount => runningMap.Layout.Castles.Length;

    /// <summary>The prize for the player's present place; null until the player is ranked.</summary>
    public Currencies<string>? PlayerRewards => CurrentLeaderboard.PlayerMember?.Rewards;

    public bool IsMapOpened => mapEventScreens.IsMapOpened;

    /// <summary>Whether the event's leaderboard or finish screen is visible.</summary>
    public bool IsShowingStandings => mapEventScreens.IsShowingStandings;

    /// <summary>The spot from which the chest with the prize flies up.</summary>
    internal Vector3 LastFinishChestPosition { get; set; }

    public void Init()
    {
        mapEventDriver.Start();
        mapEventMembership.Listen();
    }

    public DateTime GetEventStartTime() => mapEventStatus.StartTime;

    public DateTime GetEventFinishTime() => mapEventStatus.FinishTime;

    /// <summary>Does nothing, and never calls back, unless the state is CanJoin and no other join is running.</summary>
    public void JoinEvent(bool isServer, Action<MapOperationResult>? onFinish) => mapEventMembership.Join(isServer, onFinish);

    /// <summary>Pays the prize. Does nothing, and never calls back, unless the event is over.</summary>
    internal void FinishEvent(Action<MapOperationResult>? onFinish) => mapEventMembership.Finish(onFinish);

    internal void RefreshMissions() => mapEventDriver.RefreshMissions();

    internal List<int> GenerateGoldenChests(int count) => runningMap.TrySpawnGoldenChests(count);

    /// <summary>
    /// Sends a march without charging for it: the caller takes the price once the march is accepted. The same holds for a speed-up.
    /// </summary>
    internal void SendLocalPlayerMarch(NodeInfo destination, Action<bool> onFinish) => mapMarchOrders.Send(destination, onFinish);

    internal void SpeedUpLocalPlayerMarch(int marchId, Action<bool> onFinish) => mapMarchOrders.SpeedUp(marchId, onFinish);

    public void OpenMap() => mapEventScreens.OpenMap();

    public void CloseMap() => mapEventScreens.CloseMap();

    public void OpenLaunchScreen() => mapEventScreens.OpenLaunchScreen();

    public void OpenFinishScreen() => mapEventScreens.OpenFinishScreen();
}
