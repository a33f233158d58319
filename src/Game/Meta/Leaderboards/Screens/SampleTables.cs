/*
 * Fills a leaderboard table with invented rows whose looks and stars are worked out from their
 * place rather than at random, so equal arguments give equal rows.
 */
using Tumbrix.Meta.Leagues;

namespace Tumbrix.Meta.Leaderboards.Screens;

/// <summary>Made-up leaderboards for the gallery.</summary>
static class SampleTables
{
    /// <summary>
    /// Stars fall by the step from the top row down: 4 rows with a step of 10 get 40, 30, 20 and
    /// 10.
    /// </summary>
    public static LeaderboardTable Of(int rows, int playerIndex, int step = 1)
    {
        var looks = ContentData.Load<LeagueProfileAttributesDatabase>();
        var table = new LeaderboardTable { PlayerIndex = playerIndex };
        table.Members.AddRange(
            Enumerable
                .Range(0, rows)
                .Select(place => new LeaderboardItem(looks.BotAvatars, looks.Flags)
                {
                    Nickname = place == playerIndex ? null : looks.Nicknames[place * 37 % looks.Nicknames.Count],
                    AvatarIndex = place * 7 % looks.BotAvatars.Length,
                    FlagIndex = place * 5 % looks.Flags.Length,
                    StarsValue = (rows - place) * step,
                    LastSeenStarsValue = (rows - place) * step,
                })
        );
        return table;
    }
}
