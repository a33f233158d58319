using System.Globalization;

namespace Tumbrix.Meta.Leaderboards;

/// <summary>The slice of a leaderboard that is shown, best first. Places count from 0.</summary>
public sealed class LeaderboardTable
{
    /// <summary>The place of the first row.</summary>
    public int TopPlace;
    public int PlayerIndex = -1;
    public List<LeaderboardItem> Members { get; } = [];

    public LeaderboardItem PlayerMember => Members[PlayerIndex];
    public int PlayerPlace => TopPlace + PlayerIndex;

    public override string ToString() => string.Join('\n', Members.Select(Describe));

    /// <summary>Changes the rows, and keeps <see cref="PlayerIndex"/> on the player's row.</summary>
    internal void Rearrange(Func<IEnumerable<LeaderboardItem>, IEnumerable<LeaderboardItem>> change)
    {
        var player = PlayerMember;
        var changed = change(Members).ToList();
        Members.Clear();
        Members.AddRange(changed);
        PlayerIndex = Members.IndexOf(player);
    }

    /// <summary>Sorts by whole stars. The player wins a tie, and other ties keep their order.</summary>
    internal void SortByStars()
    {
        var player = PlayerMember;
        Rearrange(rows => rows.OrderByDescending(row => row.StarsCount + (row == player ? 0.5 : 0)));
    }

    string Describe(LeaderboardItem row, int index)
    {
        string line = string.Create(
            CultureInfo.InvariantCulture,
            $"Place: {TopPlace + index, 10}. Name: {row.Nickname, 10}. Ava: {row.AvatarIndex, 10}. Flag: {row.FlagIndex, 10}. Stars: {row.StarsCount, 10}"
        );
        return index == PlayerIndex ? $"[{line}]" : line;
    }
}
