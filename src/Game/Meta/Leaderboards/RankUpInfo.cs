namespace Tumbrix.Meta.Leaderboards;

/// <summary>Where the player stood before a climb that has not been shown yet.</summary>
public sealed class RankUpInfo
{
    public int PreviousPlayerIndex;
    public int PreviousPlayerStars;

    /// <summary>Whether the climb led into a higher tier.</summary>
    public bool IsLeagueUp;
    public int PreviousLeagueIndex;
    public required LeaderboardTable PreviousLeaderboard;

    /// <summary>Null unless the stars won since the table was last seen have improved the player's place.</summary>
    internal static RankUpInfo? WithinTier(LeaderboardTable table, LeaderboardData data)
    {
        var climb = From(table, data.LastSeenPlayerStars, data.LeagueIndex, isLeagueUp: false);
        return climb.PreviousPlayerIndex > table.PlayerIndex ? climb : null;
    }

    internal static RankUpInfo From(LeaderboardTable table, int lastSeenStars, int leagueIndex, bool isLeagueUp) =>
        new()
        {
            IsLeagueUp = isLeagueUp,
            PreviousPlayerStars = lastSeenStars,
            PreviousPlayerIndex = table.CalculatePlayerIndexByStars(lastSeenStars),
            PreviousLeagueIndex = leagueIndex,
            PreviousLeaderboard = table,
        };
}
