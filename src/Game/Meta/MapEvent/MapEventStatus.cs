using Tumbrix.Gameplay.Levels;
using Tumbrix.Meta.MapEvent.Server;

namespace Tumbrix.Meta.MapEvent;

/// <summary>The event's state and times, from the backend's last reply and from the save.</summary>
sealed class MapEventStatus
{
    static readonly double latestTimestamp = DateTime.MaxValue.ToUnixTimestamp() - 1;

    [Inject]
    readonly SignalHub signalHub = null!;

    [Inject]
    readonly PlayerDataManager playerDataManager = null!;

    [Inject]
    readonly RemoteConfigsManager remoteConfigsManager = null!;

    [Inject]
    readonly TimeManager timeManager = null!;

    [Inject]
    readonly LevelManager levelManager = null!;

    public SelfUpdatingTimer StartTimer { get; } = new();
    public SelfUpdatingTimer FinishTimer { get; } = new();
    public SelfUpdatingTimer JoinFinishTimer { get; } = new();

    public bool IsReady { get; set; }

    /// <summary>Null until a reply arrives, and again after the player has finished an event.</summary>
    public MapEventReply? LastReply { get; set; }

    public bool HasConnection
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            signalHub.Get<MapEventConnectionUpdatedSignal>().Dispatch(value);
        }
    }

    public EventState State
    {
        get =>
            !IsReady || !HasConnection || LastReply is not null || (Record.IsLocal && IsJoined(Record.State))
                ? Record.State
                : EventState.Inactive;
        set
        {
            if (Record.State == value)
                return;
            Record.State = value;
            Save();
            Announce();
        }
    }

    public MapEventData Record => playerDataManager.Get<MapEventData>();
    public bool IsEnoughLevel => levelManager.LevelNumber >= remoteConfigsManager.MapEventConfig.LevelToUnlock;
    public bool IsServerEvent => IsJoined(Record.State) && !Record.IsLocal;

    /// <summary>The event's start in hours since 1970. It identifies the event even on a device whose clock is some minutes off.</summary>
    internal double StartHour => Math.Round((IsJoined(State) ? Record.FirstStartTime : StartTime.ToUnixTimestamp()) / 3600);

    public DateTime StartTime =>
        IsJoined(State) ? Record.StartTime.ToUtcDateTime() : LastReply?.TimingData?.Start(Now) ?? DateTime.MaxValue;

    public DateTime FinishTime =>
        IsJoined(State)
            ? FinishOf(Record.StartTime, Record.FinishTime).ToUtcDateTime()
            : LastReply?.TimingData?.Finish(Now) ?? DateTime.MaxValue;

    DateTime JoinFinishTime => !IsJoined(State) && LastReply?.JoinTimingData?.Finish(Now) is { } end && end < FinishTime ? end : FinishTime;

    DateTime Now => timeManager.DateTime;

    public static bool IsJoined(EventState state) => state is EventState.PlayerInEvent or EventState.Finished;

    public bool IsOver(double start, double finish) => Now.ToUnixTimestamp() > FinishOf(start, finish);

    public void Save() => playerDataManager.Save<MapEventData>();

    public void Announce() => signalHub.Get<MapEventStateUpdatedSignal>().Dispatch(Record.State);

    /// <summary>Works out the state and the three countdowns as of now.</summary>
    public EventState Refresh()
    {
        ValidateStartFinishTime();
        var state = CalculateEventState();
        SetTimers();
        State = state;
        return state;
    }

    public void SetTimers()
    {
        StartTimer.SetTimer(StartTime - Now);
        FinishTimer.SetTimer(FinishTime - Now);
        JoinFinishTimer.SetTimer(JoinFinishTime - Now);
    }

    /// <summary>Resets the event if its saved start or finish is the latest possible date, which stands for an unknown time.</summary>
    public void ValidateStartFinishTime()
    {
        if (Record.StartTime < latestTimestamp && Record.FinishTime < latestTimestamp)
            return;
        Record.StartTime = LastReply?.TimingData?.Start(Now).ToUnixTimestamp() ?? 0;
        Record.FinishTime = LastReply?.TimingData?.Finish(Now).ToUnixTimestamp() ?? 0;
        Record.State = EventState.Inactive;
        Save();
    }

    double FinishOf(double start, double finish) =>
        finish > start ? finish : start + remoteConfigsManager.MapEventConfig.EventDurationHours * 3600d;

    EventState CalculateEventState()
    {
        if (!IsEnoughLevel)
            return EventState.Inactive;
        if (Record.IsLocal && IsJoined(Record.State))
            return Record.State == EventState.Finished || FinishTime <= Now ? EventState.Finished : EventState.PlayerInEvent;
        if (LastReply is not { TimingData: not null, JoinTimingData: { } joining } reply)
            return EventState.Inactive;

        var state = reply.ToEventState();
        // A player who has no map from the server can't be in the server's event, whatever the reply says.
        if (state is null || (IsJoined(state.Value) && Record.IsLocal))
        {
            Log.Warning("[MapEventServer] The reply's status fits no state of the event.");
            return Record.State;
        }
        return state == EventState.CanJoin && joining.EndDeltaSeconds >= 0 ? EventState.Inactive : state.Value;
    }
}
