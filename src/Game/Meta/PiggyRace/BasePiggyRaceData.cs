using Tumbrix.Meta.Leaderboards;

namespace Tumbrix.Meta.PiggyRace;

/// <summary>The player's part in a piggy race.</summary>
public class BasePiggyRaceData
{
    public LeaderboardData Leaderboard = new();
    public bool IsStarted;
    public bool IsServerRace;
    public double StartDate;
}
