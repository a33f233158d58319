using Tumbrix.Meta.Leaderboards;

namespace Tumbrix.Meta.PiggyRace;

/// <summary>The saved state of the piggy race.</summary>
public sealed class ServerPiggyRaceData : BasePiggyRaceData
{
    public PiggyRaceEventState State;
    public PiggyRaceCategory Category;
    public int RaceId;

    /// <summary>The last race whose prize was taken. A late reply must not offer this prize again.</summary>
    public int ClaimedRaceId = -1;

    [Moment]
    public double ClaimTime;
    public DateTime StartingTime;
    public DateTime PendingTime;
    public float EventDurationInHours;
}

public class BasePiggyRaceData : ISavedRecord
{
    public LeaderboardData Leaderboard = new();
    public bool IsStarted;
    public bool IsServerRace;

    [Within(0)]
    public double StartDate;
}
