using Tumbrix.Meta.Leaderboards;
using Tumbrix.Meta.Leagues.Server;

namespace Tumbrix.Meta.Leagues;

/// <summary>Writes a backend's reply into the league's record, taking no more of it than was asked for.</summary>
static class LeagueReplies
{
    /// <summary>How many rivals are asked for on each side of the player.</summary>
    public const int Neighbours = 50;
    const int MostTiers = 100;

    /// <summary>More than a player can win. A reply never lowers the player's cups, so a number that is too high would stay.</summary>
    const int MostCups = 1_000_000;

    public static bool IsCredible(this ChampionsLeagueData reply) => reply.UserData!.Points is >= 0 and <= MostCups;

    public static void FillFrom(this LeaderboardServerController board, ChampionsLeagueData reply, string playerId, int tiers)
    {
        var league = reply.LeagueData!;
        board.Clear();
        board.UpdateLeague(
            Math.Clamp(league.LeagueId, 0, tiers - 1),
            Math.Clamp(league.PromotionPoints, 0, MostCups),
            Math.Clamp(league.NumParticipants, 0, MostCups),
            reply.State == ChampionsLeagueUserState.PROMOTED
        );
        foreach (var rival in PlayerData.Rivals(reply.AheadPlayers, playerId).TakeLast(Neighbours))
            Add(rival.UserId!, rival, isUpper: true);
        Add(playerId, reply.UserData!, isUpper: false);
        foreach (var rival in PlayerData.Rivals(reply.BehindPlayers, playerId).Take(Neighbours))
            Add(rival.UserId!, rival, isUpper: false);

        void Add(string id, PlayerData player, bool isUpper) =>
            board.AddOrUpdateParticipant(
                new(
                    id,
                    LeaguesUtils.PlainName(player.DisplayName),
                    Math.Clamp(player.Points, 0, MostCups),
                    player.AvatarIndex ?? 0,
                    FlagIndex: 0
                ),
                Math.Clamp(player.PositionInRanking, 1, LeaderboardSettings.Endless) - 1,
                isUpper
            );
    }

    public static LeagueTierData[] TierCounts(ChampionsLeagueData reply) =>
        [
            .. (reply.UsersPerLevel ?? [])
                .Take(MostTiers)
                .Select(users => new LeagueTierData { ShownMembersCount = Math.Max(0, users) / 1000f }),
        ];
}
