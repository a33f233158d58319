using Tumbrix.Meta.Leagues;

namespace Tumbrix.Meta.Leaderboards;

/// <summary>Converts between a leaderboard's record and its table.</summary>
public static class LeaderboardUtils
{
    /// <summary>Rounds down. A value that is too large for an int becomes the smallest int, and ranks last.</summary>
    internal static int WholeStars(float stars) => stars < int.MaxValue ? (int)MathF.Floor(stars) : int.MinValue;

    public static void FillFromData(
        this LeaderboardTable table,
        LeaderboardData data,
        LeaderboardProfileData playerProfile,
        int playerStars,
        LeagueProfileAttributesDatabase attributesDatabase
    )
    {
        var player = new LeaderboardItem(attributesDatabase.PlayerAvatars, attributesDatabase.Flags)
        {
            StarsValue = playerStars,
            LastSeenStarsValue = data.LastSeenPlayerStars,
        };
        player.FillFromProfile(playerProfile);

        table.TopPlace = data.PlayerPlace - data.UpperBots.Count;
        table.PlayerIndex = data.UpperBots.Count;
        table.Members.Clear();
        table.Members.AddRange(data.UpperBots.Select(member => member.ToRow(attributesDatabase)));
        table.Members.Add(player);
        table.Members.AddRange(data.LowerBots.Select(member => member.ToRow(attributesDatabase)));
    }

    internal static void FillFromTable(this LeaderboardData data, LeaderboardTable table)
    {
        data.PlayerPlace = table.PlayerPlace;
        data.UpperBots = [.. table.Members.Take(table.PlayerIndex).Select(ToMember)];
        data.LowerBots = [.. table.Members.Skip(table.PlayerIndex + 1).Select(ToMember)];
        data.RefreshMembersWithId();
    }

    internal static void FillFromTableItem(this LeaderboardProfileData profile, LeaderboardItem tableItem)
    {
        profile.Id = tableItem.Id;
        profile.Nickname = tableItem.Nickname;
        profile.AvatarIndex = tableItem.AvatarIndex;
        profile.FlagIndex = tableItem.FlagIndex;
    }

    internal static void FillFromProfile(this LeaderboardItem tableItem, LeaderboardProfileData profile)
    {
        tableItem.Id = profile.Id;
        tableItem.Nickname = profile.Nickname;
        tableItem.AvatarIndex = profile.AvatarIndex;
        tableItem.FlagIndex = profile.FlagIndex;
    }

    /// <summary>The index of the player's row if the player had this many stars and the other rows stayed as they are.</summary>
    internal static int CalculatePlayerIndexByStars(this LeaderboardTable leaderboard, int stars) =>
        leaderboard.Members.Where((_, index) => index != leaderboard.PlayerIndex).TakeWhile(row => row.StarsCount > stars).Count();

    /// <summary>A player who has a tier's maximum of stars is already in the next tier. The top tier has no limit.</summary>
    public static int GetLeagueIndexByStars(this List<LeaderboardSettings> leagueTiers, int stars) =>
        leagueTiers.FindIndex(tier => tier.MaxStarsCount > stars) is >= 0 and var index ? index : leagueTiers.Count - 1;

    public static int GetMinStarsForLeague(this List<LeaderboardSettings> leagueTiers, int leagueIndex) =>
        leagueIndex == 0 ? 0 : leagueTiers[leagueIndex - 1].MaxStarsCount;

    /// <summary>If the avatar or the flag is unknown, the member keeps the old one, or gets a random one later.</summary>
    internal static void Update(this LeaderboardMemberData member, Participant news, LeagueProfileAttributesDatabase attributes)
    {
        static int Choose(int wanted, int current, Func<int, bool> isValid) =>
            isValid(wanted) ? wanted
            : isValid(current) && current != 0 ? current
            : -1;

        var profile = member.Profile;
        profile.Id = news.Id;
        profile.Nickname = news.Nickname;
        profile.AvatarIndex = Choose(news.AvatarIndex, profile.AvatarIndex, attributes.IsAvatarValid);
        profile.FlagIndex = Choose(news.FlagIndex, profile.FlagIndex, attributes.IsFlagValid);
        member.StarsValue = news.Stars;
    }

    static LeaderboardItem ToRow(this LeaderboardMemberData member, LeagueProfileAttributesDatabase attributes)
    {
        var row = new LeaderboardItem(attributes.BotAvatars, attributes.Flags)
        {
            StarsValue = member.StarsValue,
            LastSeenStarsValue = member.LastSeenStarsValue,
            BotPreset = member.PresetIndex,
            TargetStarsCount = member.TargetStarsCount,
            IsBot = member.IsLocalBot,
            SimulationMC = member.SimulationMC,
        };
        row.FillFromProfile(member.Profile);
        return row;
    }

    static LeaderboardMemberData ToMember(LeaderboardItem row)
    {
        var member = new LeaderboardMemberData
        {
            StarsValue = row.StarsValue,
            LastSeenStarsValue = row.LastSeenStarsValue,
            PresetIndex = row.BotPreset,
            TargetStarsCount = row.TargetStarsCount,
            SimulationMC = row.SimulationMC,
        };
        member.Profile.FillFromTableItem(row);
        return member;
    }
}

/// <summary>What a backend says about somebody on a leaderboard.</summary>
readonly record struct Participant(string Id, string Nickname, int Stars, int AvatarIndex, int FlagIndex);
