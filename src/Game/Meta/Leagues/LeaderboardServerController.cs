using Tumbrix.Meta.Leaderboards;

namespace Tumbrix.Meta.Leagues;

/// <summary>The league's table. The rivals come from the backend; the player's own row shows the cups in the wallet.</summary>
sealed class LeaderboardServerController(
    Func<int> starGetter,
    Action<int> starSetter,
    LeaderboardProfileData profile,
    LeaderboardData data,
    Action dataSaver,
    LeagueProfileAttributesDatabase profileAttributes
) : ILeaderboardController
{
    public LeaderboardTable CurrentLeagueTable { get; } = new();
    public LeaderboardTable PreviousLeagueTable { get; } = new();
    public RankUpInfo? RankUpInfo { get; private set; }
    public bool HasPendingPlayerRankUp => RankUpInfo is not null;

    /// <summary>Returns whether the table has to be sorted by cups, because the backend's order may be out of date.</summary>
    public Func<bool> SortMembersManually { get; set; } = () => false;

    public void Clear()
    {
        data.RemoveMembers(_ => true);
        data.PlayerPlace = 0;
    }

    public void UpdateLeague(int leagueIndex, int maxStarsCount, int maxParticipantsCount, bool isPendingRankUp)
    {
        data.LeagueIndex = leagueIndex;
        data.LeagueMaxStarsCount = maxStarsCount;
        data.LeagueParticpantsCount = maxParticipantsCount;
        data.IsLeagueRankUpPending = isPendingRankUp;
    }

    public void AddOrUpdateParticipant(Participant news, int placeIndex, bool isUpperPlayer)
    {
        if (news.Id == profile.Id)
        {
            starSetter(news.Stars);
            // The player's place must be below the rivals who are ahead.
            data.PlayerPlace = Math.Max(placeIndex, data.UpperBots.Count);
            return;
        }
        if (!data.MembersWithId.TryGetValue(news.Id, out var member))
        {
            data.MembersWithId[news.Id] = member = new();
            (isUpperPlayer ? data.UpperBots : data.LowerBots).Add(member);
        }
        member.Update(news, profileAttributes);
    }

    public void RefreshLeague(bool skipBotsRankUp)
    {
        Validate();
        Fill(CurrentLeagueTable);
        ProcessPlayerRankUp();
        dataSaver();
    }

    /// <summary>Records that the player's place has been seen. A promotion stays pending until a reply from the backend ends it.</summary>
    public void SetPlayerPlaceSeen(bool force)
    {
        data.LastSeenPlayerStars = starGetter();
        if (RankUpInfo is { IsLeagueUp: false })
            RankUpInfo = null;
        dataSaver();
    }

    void Fill(LeaderboardTable table)
    {
        table.FillFromData(data, profile, starGetter(), profileAttributes);
        if (SortMembersManually())
            table.SortByStars();
    }

    void Validate()
    {
        data.RemoveMembers(member => member.IsLocalBot);
        foreach (var looks in data.Members.Select(member => member.Profile))
        {
            if (!profileAttributes.IsAvatarValid(looks.AvatarIndex))
                looks.AvatarIndex = Rng.Look.Range(0, profileAttributes.PlayerAvatars.Length);
            if (!profileAttributes.IsFlagValid(looks.FlagIndex))
                looks.FlagIndex = Rng.Look.Range(0, profileAttributes.Flags.Length);
        }
    }

    void ProcessPlayerRankUp()
    {
        if (!data.IsLeagueRankUpPending)
        {
            RankUpInfo = RankUpInfo.WithinTier(CurrentLeagueTable, data);
            return;
        }
        Fill(PreviousLeagueTable);
        RankUpInfo = RankUpInfo.From(PreviousLeagueTable, data.LastSeenPlayerStars, data.LeagueIndex, isLeagueUp: true);
    }
}
