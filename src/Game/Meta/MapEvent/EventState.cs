namespace Tumbrix.Meta.MapEvent;

/// <summary>Where an event stands for this player. The numbers are saved.</summary>
public enum EventState
{
    Inactive = 0,
    Teasing = 1,
    CanJoin = 2,
    MatchMaking = 3,
    PlayerInEvent = 4,
    Finished = 5,
}
