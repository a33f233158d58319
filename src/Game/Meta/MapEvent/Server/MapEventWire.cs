namespace Tumbrix.Meta.MapEvent.Server;

/// <summary>What the backend sees of the map. A member that the reply lacks is null.</summary>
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
    /// <summary>The status may come by name or by number. Null for one that this game doesn't know.</summary>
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

/// <summary>How many seconds ago a window began and ends; negative for what lies ahead.</summary>
public sealed record TimingData(int StartDeltaSeconds, int EndDeltaSeconds)
{
    internal DateTime Start(DateTime now) => now.AddSeconds(-(double)StartDeltaSeconds);

    internal DateTime Finish(DateTime now) => now.AddSeconds(-(double)EndDeltaSeconds);
}

public sealed record MapEventPlayer(string? Id, string? Name, string? AvatarId, string? TownId, int Power, int SecsSinceLastCall);

/// <param name="Power">Its defence while no player holds it.</param>
public sealed record MapEventOutpost(string? Id, int Power, string? OwnerId);

public sealed record MapEventOutpostAttack(TimingData? MarchTimingData, string? OutpostId, string? AttackerId);

sealed record MapEventPlayerData(int Power);

/// <summary>The answer to each of the four calls.</summary>
public sealed record MapEventResp(MapEventReply? Data, bool Success);
