namespace Tumbrix.Meta.Leaderboards;

/// <summary>Keeps a leaderboard's table, and any climb of the player that has not been shown yet.</summary>
public interface ILeaderboardController
{
    bool HasPendingPlayerRankUp { get; }
    RankUpInfo? RankUpInfo { get; }
    LeaderboardTable CurrentLeagueTable { get; }

    void RefreshLeague(bool skipBotsRankUp);
    void SetPlayerPlaceSeen(bool force);
}
