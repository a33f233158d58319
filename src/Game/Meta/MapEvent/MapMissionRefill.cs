/*
 * Asks the simulation whether a new mission period has begun and, if so, has the generator replace
 * the missions.
 */
namespace Tumbrix.Meta.MapEvent;

/// <summary>Tops the missions up when that is due or bought, and tells the game.</summary>
sealed class MapMissionRefill
{
    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly TimeManager timeManager = null!;

    [Inject]
    readonly AnalyticsManager analyticsManager = null!;

    [Inject]
    readonly RunningMap runningMap = null!;

    public void UpdateMissions()
    {
        // This check also changes the state: it starts the period on its first call and resets the
        // paid refresh count.
        if (!runningMap.State.TryBeginMissionPeriod(timeManager.DateTime))
            return;
        RefreshMissions();
        analyticsManager.MapEventMissionsRefresh(cost: 0, isRefreshByTime: false);
    }

    public void RefreshMissions()
    {
        runningMap.Generator.RefreshMissions(timeManager.DateTime);
        // Dispatched after the generator has run, so that listeners find the new missions.
        signalHub.Get<MapEventMissionsRefreshedSignal>().Dispatch();
    }
}
