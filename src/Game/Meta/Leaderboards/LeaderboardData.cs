namespace Tumbrix.Meta.Leaderboards;

/// <summary>The player's neighbourhood on one leaderboard. Places count from 0.</summary>
public sealed class LeaderboardData
{
    public int LeagueIndex;

    /// <summary>-1 while the neighbourhood has to be built.</summary>
    public int PlayerPlace = -1;
    public int LastProcessedPlayerStars;
    public int LastSeenPlayerStars;
    public double LastBotUpdateTimestamp;
    public double LastDegradationUpdateTimestamp;
    public List<LeaderboardMemberData> UpperBots = [];
    public List<LeaderboardMemberData> LowerBots = [];
    public bool IsLeagueRankUpPending;
    public int LeagueParticpantsCount;
    public int LeagueMaxStarsCount;

    /// <summary>The neighbours that aren't local bots, by their user ids.</summary>
    public Dictionary<string, LeaderboardMemberData> MembersWithId { get; } = [];

    internal IEnumerable<LeaderboardMemberData> Members => UpperBots.Concat(LowerBots);

    internal void RemoveMembers(Predicate<LeaderboardMemberData> isGone)
    {
        UpperBots.RemoveAll(isGone);
        LowerBots.RemoveAll(isGone);
        RefreshMembersWithId();
    }

    internal void RefreshMembersWithId()
    {
        MembersWithId.Clear();
        foreach (var member in Members.Where(member => !member.IsLocalBot))
            MembersWithId[member.Profile.Id!] = member;
    }
}
