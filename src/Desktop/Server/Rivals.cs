using System.Globalization;
using Tumbrix.Meta.Leagues;
using Tumbrix.Meta.Leagues.Server;

namespace Tumbrix.Desktop.Server;

/// <summary>The made-up players of the built-in backend. Each follows from a seed, so none has to be stored.</summary>
sealed class Rivals
{
    readonly LeagueProfileAttributesDatabase attributes = ContentData.Load<LeagueProfileAttributesDatabase>();

    /// <summary>The player among the rivals, the best first; of equals the player is ahead.</summary>
    public static List<PlayerData> Rank(PlayerData player, IEnumerable<PlayerData> rivals)
    {
        List<PlayerData> ranking = [.. rivals.Prepend(player).OrderByDescending(member => member.Points)];
        foreach (var (index, member) in ranking.Index())
            member.PositionInRanking = index + 1;
        return ranking;
    }

    public static PlayerData Player(Account account, int points) =>
        new()
        {
            UserId = account.Id,
            DisplayName = account.DisplayName,
            AvatarId = account.AvatarId,
            Points = points,
        };

    /// <summary>Deals each seat of a group names of its own, so that no name shows twice.</summary>
    public Group Seat(int seed, int seats)
    {
        var dice = new RandomStream(seed);
        return new(seed, seats, [.. attributes.Nicknames.OrderBy(_ => dice.Unit())], attributes.PlayerAvatars.Length);
    }

    public sealed class Group(int seed, int seats, string[] names, int avatars)
    {
        /// <param name="turn">Counts the people who have had the seat before.</param>
        public PlayerData At(int seat, int turn, int points)
        {
            int namesOfSeat = Math.Max(1, (names.Length - seat + seats - 1) / seats);
            int person = seat + seats * turn;
            return new()
            {
                UserId = FormattableString.Invariant($"rival-{seed:x8}-{person}"),
                DisplayName = names.ElementAtOrDefault(seat + seats * (turn % namesOfSeat)),
                AvatarId = new RandomStream(seed + person).Range(0, avatars).ToString(CultureInfo.InvariantCulture),
                Points = points,
            };
        }
    }
}
