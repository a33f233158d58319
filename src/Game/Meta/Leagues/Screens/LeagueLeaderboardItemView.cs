using Tumbrix.Meta.Leaderboards.Screens;

namespace Tumbrix.Meta.Leagues.Screens;

/// <summary>A row of a league. A rival's row without a medal has the league's colour.</summary>
sealed class LeagueLeaderboardItemView : LeaderboardItemView
{
    protected override bool HasFlag => false;

    protected override Element Sketch() => base.Sketch().InLeague(LeagueColorGroup.GroupType.LeaderboardRow);

    public void SetLeagueIndex(int leagueIndex) => Background.Object.Get<LeagueColorHandlerBase>()!.Refresh(leagueIndex);
}
