namespace Tumbrix.Meta.MapEvent.Server;

/// <summary>The state of the map as the backend sends it. Members that the reply lacks are null.</summary>
public sealed record MapEventReply(
    TimingData? TimingData,
    TimingData? JoinTimingData,
    Dictionary<string, MapEventPlayer?>? Players,
    Dictionary<string, MapEventOutpost?>? Outposts,
    MapEventOutpostAttack?[]? OutpostAttacks,
    string? MapId,
    string? Status
)
{
    /// <summary>Reads the status, which may come as a name or as a number. Null for a status that this game doesn't know.</summary>
    internal EventState? ToEventState() =>
        Status switch
        {
            null or "0" or "NO_EVENT" => EventState.Inactive,
            "1" or "NOT_STARTED" => EventState.Teasing,
            "2" or "RUNNING_WITHOUT_PLAYER" => EventState.CanJoin,
            "3" or "RUNNING_WITH_PLAYER" => EventState.PlayerInEvent,
            "4" or "FINISHED" => EventState.Finished,
            _ => null,
        };
}

/// <summary>How many seconds ago a period began and ended; negative for times in the future.</summary>
public sealed record TimingData(int StartDeltaSeconds, int EndDeltaSeconds)
{
    internal DateTime Start(DateTime now) => now.AddSeconds(-(double)StartDeltaSeconds);

    internal DateTime Finish(DateTime now) => now.AddSeconds(-(double)EndDeltaSeconds);
}

public sealed record MapEventPlayer(string? Id, string? Name, string? AvatarId, string? TownId, int Power, int SecsSinceLastCall);

/// <param name="Power">The defence of the outpost while no player holds it.</param>
public sealed record MapEventOutpost(string? Id, int Power, string? OwnerId);

public sealed record MapEventOutpostAttack(TimingData? MarchTimingData, string? OutpostId, string? AttackerId);

sealed record MapEventPlayerData(int Power);

/// <summary>The backend's answer to every call of <see cref="MapEventBackendManager"/>.</summary>
public sealed record MapEventResp(MapEventReply? Data, bool Success);
