using Tumbrix.Meta.Leaderboards;

namespace Tumbrix.Meta.PiggyRace;

/// <summary>The player's part in a piggy race.</summary>
public class BasePiggyRaceData : ISavedRecord
{
    public LeaderboardData Leaderboard = new();
    public bool IsStarted;
    public bool IsServerRace;

    /// <summary>The largest number once a race has been reset.</summary>
    [Within(0)]
    public double StartDate;
}
