/*
 * Counts down the present phase of the race and calls back when the backend should be asked. Start
 * launches two endless loops: one ticks the timers each second, and the other asks at intervals in
 * the menu. Set must be called with each new race data to give the timers their time. The caller
 * supplies both callbacks, so this class only decides on the moment.
 */
using Tumbrix.Meta.PiggyRace.Server;

namespace Tumbrix.Meta.PiggyRace;

/// <summary>Runs the race's countdowns, and decides when to ask the backend again.</summary>
sealed class PiggyRaceClock
{
    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly GameStateManager gameStateManager = null!;

    [Inject]
    readonly PiggyRaceBackendManager piggyRaceBackendManager = null!;

    /// <summary>
    /// The time to the end of the race. Set changes it only while the race runs, whereas
    /// CurrentTimer also counts down to the start and to the end of matchmaking.
    /// </summary>
    readonly SelfUpdatingTimer raceTimer = new();

    public SelfUpdatingTimer CurrentTimer { get; } = new();

    /// <summary>Whether too little of the race is left to join it.</summary>
    public bool IsTooLateToJoin =>
        piggyRaceBackendManager.CachedData is { Status: PiggyRaceStatus.RUNNING_WITHOUT_PLAYER }
        && raceTimer.Timer.TotalSeconds >= 1
        && raceTimer.Timer.TotalMinutes < Config.MinTimeBeforeJoinRaceMinutes;

    PiggyRaceServerConfig Config => remoteConfigsManager.PiggyRaceServerConfig;

    /// <summary>
    /// Call this once, since neither loop ever ends and a second call would double the requests.
    /// </summary>
    public void Start(Action sync, Action forceSync)
    {
        App.Start(TimersTicking(sync, forceSync));
        App.Start(BackendWhileInMenuSyncing(sync));
    }

    public void Set(PiggyRaceData race)
    {
        bool isRunning = race.Status is PiggyRaceStatus.RUNNING_WITHOUT_PLAYER or PiggyRaceStatus.RUNNING_WITH_PLAYER;
        // Statuses without a countdown give 0, which also stops a countdown left from the phase
        // before.
        int seconds = race.Status switch
        {
            PiggyRaceStatus.EVENT_NOT_STARTED => race.SecondsUntilStart,
            PiggyRaceStatus.MATCHMAKING => race.SecondsUntilAutofill,
            _ => isRunning ? race.SecondsUntilEnd : 0,
        };
        // The timers don't update themselves, because TimersTicking refreshes them and must see
        // the moment when they reach zero.
        CurrentTimer.SetTimer(TimeSpan.FromSeconds(seconds), selfUpdate: false);
        if (isRunning)
            raceTimer.SetTimer(TimeSpan.FromSeconds(seconds), selfUpdate: false);
    }

    IEnumerator<Wait> TimersTicking(Action sync, Action forceSync)
    {
        while (true)
        {
            yield return Constants.WaitOneSecond;
            // Read before the refresh, so that running out is noticed in one tick only. Going from
            // 1 second to 0 sets hasRunOut, and in the next tick wasRunning is already false.
            bool wasRunning = CurrentTimer.Timer > TimeSpan.Zero;
            CurrentTimer.Refresh();
            raceTimer.Refresh();
            bool hasRunOut = wasRunning && CurrentTimer.Timer == TimeSpan.Zero;
            bool isPlaying = gameStateManager.ActiveState is not (GameState.Waiting or GameState.LevelComplete);
            // During a level the backend is asked only when matchmaking ends: from then on the level's coins count for the race.
            if (isPlaying && !(hasRunOut && piggyRaceBackendManager.CachedData?.Status == PiggyRaceStatus.MATCHMAKING))
                continue;
            // The end of a phase forces a request. While it is too late to join, the ordinary
            // callback runs at every tick: with a minimum of 3 minutes, that starts below 180
            // seconds and stops in the last second.
            if (hasRunOut)
                forceSync();
            else if (IsTooLateToJoin)
                sync();
        }
    }

    IEnumerator<Wait> BackendWhileInMenuSyncing(Action sync)
    {
        while (true)
        {
            // The interval is read again in each round, so a changed config counts from the next
            // wait on.
            yield return Wait.RealSeconds(Config.MenuRequestCooldownSeconds);
            if (gameStateManager.ActiveState == GameState.Waiting)
                sync();
        }
    }
}
