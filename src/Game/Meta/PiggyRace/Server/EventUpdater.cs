/*
 * Translates a reply into the game's own terms: its status into an action, and its relative
 * seconds into moments on the game's clock. The two methods don't depend on each other.
 * UpdateTimesFromServer changes the saved record but doesn't call Save itself.
 */
namespace Tumbrix.Meta.PiggyRace.Server;

/// <summary>What a reply of the backend asks the race to do.</summary>
enum EEventAction
{
    None = 0,
    Anticipation = 1,
    MatchMaking = 2,
    EventRunningWithoutPlayer = 3,
    Join = 4,
    RewardsClaimable = 5,
    Reset = 6,
    EndRaceSilently = 7,
    SilentJoin = 8,
}

/// <summary>Reads a reply's status and its times.</summary>
sealed class EventUpdater
{
    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly TimeManager timeManager = null!;

    public static EEventAction GetDefaultActionFromServerStatus(PiggyRaceStatus serverStatus) =>
        serverStatus switch
        {
            PiggyRaceStatus.NO_EVENT => EEventAction.Reset,
            PiggyRaceStatus.EVENT_NOT_STARTED => EEventAction.Anticipation,
            PiggyRaceStatus.MATCHMAKING => EEventAction.MatchMaking,
            PiggyRaceStatus.RUNNING_WITHOUT_PLAYER => EEventAction.EventRunningWithoutPlayer,
            PiggyRaceStatus.RUNNING_WITH_PLAYER => EEventAction.Join,
            PiggyRaceStatus.FINISHED => EEventAction.RewardsClaimable,
            _ => EEventAction.None,
        };

    public void UpdateTimesFromServer(PiggyRaceData serverData)
    {
        var record = playerDataManager.Get<ServerPiggyRaceData>();
        bool isOn = serverData.Status != PiggyRaceStatus.NO_EVENT;
        var timing = serverData.TimingData ?? new(0, 0);
        // The delta is positive once the race has started, so it is subtracted: 600 gives ten
        // minutes ago, -600 ten minutes ahead.
        record.StartingTime = isOn ? timeManager.DateTime.AddSeconds(-(double)timing.StartDeltaSeconds) : DateTime.MinValue;
        record.PendingTime = isOn ? timeManager.DateTime.AddSeconds(serverData.SecondsUntilAutofill) : DateTime.MinValue;
        // A race that started 3600 seconds ago and ends in 7200 has deltas 3600 and -7200, which
        // gives 10800 / 3600 = 3 hours.
        record.EventDurationInHours = isOn ? ((float)timing.StartDeltaSeconds - timing.EndDeltaSeconds) / 3600 : 0;
    }
}
