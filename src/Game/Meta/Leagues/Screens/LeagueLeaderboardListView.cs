/*
 * Fills a leaderboard with league rows, and tints those of rivals without a medal in the league's
 * colour.
 */
using Tumbrix.Meta.Leaderboards;
using Tumbrix.Meta.Leaderboards.Screens;

namespace Tumbrix.Meta.Leagues.Screens;

sealed class LeagueLeaderboardListView : LeaderboardListView
{
    public int LeagueIndex { get; private set; }

    public void SetMembers(LeaderboardTable table, int leagueIndex)
    {
        // Stored before the base call, because CreateItemForMember reads it while the rows are
        // being filled.
        LeagueIndex = leagueIndex;
        SetMembers(table);
    }

    protected override LeaderboardItemView NewRow(Transform parent) => Views.Make<LeagueLeaderboardItemView>(parent);

    protected override void CreateItemForMember(LeaderboardItemView row, LeaderboardItem member, int place, bool isPlayer)
    {
        base.CreateItemForMember(row, member, place, isPlayer);
        // The cast holds because NewRow makes only this type of row.
        if (!isPlayer && !LeaderboardItemView.HasMedal(place))
            ((LeagueLeaderboardItemView)row).SetLeagueIndex(LeagueIndex);
    }
}
