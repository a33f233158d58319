namespace Tumbrix.Meta.Leaderboards;

/// <summary>Keeps a leaderboard's table, and knows what the player has not seen of it.</summary>
public interface ILeaderboardController
{
    bool HasPendingPlayerRankUp { get; }
    RankUpInfo? RankUpInfo { get; }
    LeaderboardTable CurrentLeagueTable { get; }

    void RefreshLeague(bool skipBotsRankUp);
    void SetPlayerPlaceSeen(bool force);
}
