using System.Globalization;
using Tumbrix.Meta.Leagues;
using Tumbrix.Meta.Leagues.Server;

namespace Tumbrix.Desktop.Server;

/// <summary>The made-up players of the built-in backend. Each is computed from a seed, so none has to be stored.</summary>
sealed class Rivals
{
    readonly LeagueProfileAttributesDatabase attributes = ContentData.Load<LeagueProfileAttributesDatabase>();

    /// <summary>Sorts by points, the best first. Members with equal points keep their order.</summary>
    public static List<PlayerData> Rank(IEnumerable<PlayerData> members)
    {
        List<PlayerData> ranking = [.. members.OrderByDescending(member => member.Points)];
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

    /// <summary>Returns a group of rivals. The seed decides their names and avatars.</summary>
    public Group Seat(int seed)
    {
        var dice = new RandomStream(seed);
        return new(seed, [.. attributes.Nicknames.OrderBy(_ => dice.Unit())], attributes.PlayerAvatars.Length);
    }

    public sealed class Group(int seed, string[] names, int avatars)
    {
        public PlayerData At(int seat, int points) =>
            new()
            {
                UserId = FormattableString.Invariant($"rival-{seed:x8}-{seat}"),
                DisplayName = names.ElementAtOrDefault(seat),
                AvatarId = new RandomStream(seed + seat).Range(0, avatars).ToString(CultureInfo.InvariantCulture),
                Points = points,
            };
    }
}
