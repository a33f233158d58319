using Tumbrix.Meta.Leaderboards;

namespace Tumbrix.Meta.PiggyRace;

/// <summary>What the backend has said about the piggy race, and which prize the player has taken.</summary>
public sealed class ServerPiggyRaceData : BasePiggyRaceData
{
    public PiggyRaceEventState State;
    public PiggyRaceCategory Category;
    public int RaceId;

    /// <summary>The last race whose prize was taken, so that no late reply offers it again.</summary>
    public int ClaimedRaceId = -1;

    [Moment]
    public double ClaimTime;
    public DateTime StartingTime;
    public DateTime PendingTime;
    public float EventDurationInHours;
}

/// <summary>The player's part in a piggy race.</summary>
public class BasePiggyRaceData : ISavedRecord
{
    public LeaderboardData Leaderboard = new();
    public bool IsStarted;
    public bool IsServerRace;

    /// <summary><see cref="double.MaxValue"/> once a race has been reset.</summary>
    [Within(0)]
    public double StartDate;
}
