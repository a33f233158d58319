using Newtonsoft.Json;
using Tumbrix.Meta.Leagues.Server;

namespace Tumbrix.Meta.PiggyRace.Server;

public sealed record PiggyRaceJoinRequest(PiggyRaceCategory Category, bool SpaceRaceV2 = false);

/// <param name="CurrentRaceBricks">The player's piggy coins.</param>
public sealed record PiggyRaceSyncRequest(int CurrentRaceBricks, int RaceId, bool SpaceRaceV2 = false);

public sealed record PiggyRaceEndRequest(int RaceId, bool SpaceRaceV2 = false);

/// <summary>The reply to each of the race's three calls.</summary>
public sealed record PiggyRaceResponse(PiggyRaceData? Data);

/// <summary>The race in the backend's replies.</summary>
public sealed class PiggyRaceData
{
    public PlayerData? Player;
    public TimingData? TimingData;

    /// <summary>The racers. The backend lists the best ones first.</summary>
    [JsonConverter(typeof(GroupJsonConverter<PlayerData?>))]
    public List<PlayerData?>? OrderedPlayers;
    public PiggyRaceStatus Status;
    public PiggyRaceType Type;
    public int RaceId;
    public int SecondsUntilStart;
    public int SecondsUntilEnd;

    /// <summary>The seconds until matchmaking ends.</summary>
    public int SecondsUntilAutofill;
    public PiggyRaceCategory RaceCategory;
    public bool MustUpdate;
}

/// <summary>The seconds since the race started, and since it ended. A number is negative if that moment is still ahead.</summary>
public sealed record TimingData(int StartDeltaSeconds, int EndDeltaSeconds);

public enum PiggyRaceStatus
{
    NO_EVENT = 0,
    EVENT_NOT_STARTED = 1,
    MATCHMAKING = 2,
    RUNNING_WITHOUT_PLAYER = 3,
    RUNNING_WITH_PLAYER = 4,
    FINISHED = 5,
}

public enum PiggyRaceType
{
    ORIGINAL = 0,
    SPACE = 1,
}
