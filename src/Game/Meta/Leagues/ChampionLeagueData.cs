using Tumbrix.Meta.Leaderboards;

namespace Tumbrix.Meta.Leagues;

/// <summary>The player's place in the leagues.</summary>
public sealed class ChampionLeagueData : ISavedRecord
{
    public LeaderboardProfileData PlayerProfile = new();
    public LeaderboardData Leaderboard = new();
    public double TransformedToServerLeaguesTimestamp;
    public LeagueTierData[] LeagueTiers = [];
}

/// <summary>What the backend says about one tier.</summary>
public sealed class LeagueTierData
{
    /// <summary>The number of members, in thousands.</summary>
    public float ShownMembersCount;
}
