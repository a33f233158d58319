using Tumbrix.Meta.MapEvent.Simulation;

namespace Tumbrix.Meta.MapEvent;

/// <summary>Tops the missions up once in every period from the event's start. A refresh that was bought stands for its period's.</summary>
sealed class MapMissionRefill
{
    [Inject] readonly SignalHub signalHub = null!;

    [Inject] readonly TimeManager timeManager = null!;

    [Inject] readonly AnalyticsManager analyticsManager = null!;

    [Inject] readonly RunningMap runningMap = null!;

    MapEventSimulationState State => runningMap.State;

    public void UpdateMissions()
    {
        var now = timeManager.DateTime;
        var missions = State.MissionsData;
        if (missions.LastRefreshTime < 1)
        {
            State.UpdateLastMissionsUpdateTime(now, autoUpdate: true);
            return;
        }

        if (now.Date > missions.LastResetRefreshTime.ToUtcDateTime().Date)
        {
            missions.PaidRefreshCount = 0;
            missions.LastResetRefreshTime = now.ToUnixTimestamp();
        }
        if (MissionRefreshUtils.TimeToRefill(State, now) > TimeSpan.Zero)
            return;

        // Only who has done them all moves on to better ones.
        if (State.AvailableMissionsCount == 0 && State.MissionsPack.MissionsCount > 0)
            missions.TotalRefreshCount++;
        missions.PaidRefreshCount = 0;
        RefreshMissions();
        analyticsManager.MapEventMissionsRefresh(cost: 0, isRefreshByTime: false);
    }

    public void RefreshMissions()
    {
        runningMap.Generator.FillWithMissingMissions(State.AvailableMissionsCount, State.MissionsPack.MissionsCount);
        State.UpdateLastMissionsUpdateTime(timeManager.DateTime, autoUpdate: true);
        signalHub.Get<MapEventMissionsRefreshedSignal>().Dispatch();
    }
}
