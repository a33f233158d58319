/*
 * Holds the saved state of the tournament: its leaderboard, whether it is active or over, when it
 * started and the counts of games.
 */
using Tumbrix.Meta.Leaderboards;

namespace Tumbrix.Meta.Tournament;

/// <summary>The daily tournament. Times are Unix seconds.</summary>
public sealed class TournamentData : ISavedRecord
{
    public LeaderboardData Leaderboard = new();
    public bool HasActiveTournament;
    public bool CurrentTournamentOver;
    public long TournamentStartTime;
    public int TournamentGamesPlayed;
    public int TournamentTodayPlayed;
    public double LastTournamentStartDay;
}
