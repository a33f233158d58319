/*
 * Runs a leaderboard from a stored record of the player's neighbours and the table built from it.
 * RefreshLeague is the main path: it checks the record, moves the player to the earned tier,
 * advances the bots, rebuilds CurrentLeagueTable, looks for a climb to show and saves.
 * SetPlayerPlaceSeen closes that cycle by marking the shown stars as seen, which also ends a
 * pending climb. A PlayerPlace of -1 is the signal between these steps that the neighbours must be
 * built anew. AddOrUpdateParticipant only changes the record, so its news reaches the table with
 * the next refresh.
 */
using Tumbrix.Meta.Leagues;

namespace Tumbrix.Meta.Leaderboards;

/// <summary>
/// A leaderboard that is kept on the device and can be filled with bots. By default, the player moves between tiers, and only the rows
/// nearby are kept. In <see cref="PersistentMode"/>, the leaderboard is one fixed group, as in the tournament and the race.
/// </summary>
public sealed class LeaderboardController(
    Func<int> starGetter,
    Action<int> starSetter,
    LeaderboardProfileData profile,
    LeaderboardData data,
    Action dataSaver,
    LeagueProfileAttributesDatabase profileAttributes,
    TimeManager timeManager,
    LeaderboardSettings[] leaderboardTiers
) : ILeaderboardController
{
    /// <summary>Whether the leaderboard is one fixed group instead of tiers that the player moves between.</summary>
    public bool PersistentMode { get; set; }
    public bool AutoFillLocalBots { get; set; } = true;
    public bool IsPlayerSortPriority => true;
    public bool SeparateLogicForTopLeague { get; set; } = true;
    public int ParticipantsCountUpperPlayer { get; set; } = 50;
    public int ParticipantsCountLowerPlayer { get; set; } = 50;
    public int MinStarsPossible { get; set; } = 1;
    public int MaxBotNicknameLength { get; set; } = 15;

    /// <summary>Takes a row's last seen and current stars, and returns whether the current stars can be marked as seen.</summary>
    public Func<int, int, bool> IsEnoughUpdateFromLastValue { get; set; } = (previous, current) => current >= previous;
    public LeaderboardBotProgressMode BotProgressMode { get; set; }
    public LeaderboardBotTargetModeSettings? BotTargetModeSettings { get; set; }
    public LeaderboardBotMCModeSettings? BotMCModeSettings { get; private set; }
    public List<DegradationStepSettings> TopLeagueDegradationSteps { get; } = [];

    public LeaderboardProfileData PlayerProfile => profile;
    public LeaderboardSettings CurrentLeagueInfo => Tiers[Data.LeagueIndex];
    /// <summary>
    /// One table for the controller's whole life, refilled by each refresh. Whoever needs the rows
    /// to stay as they are has to copy them.
    /// </summary>
    public LeaderboardTable CurrentLeagueTable { get; } = new();

    /// <summary>The table of the tier from which the player was last promoted.</summary>
    public LeaderboardTable? PreviousLeagueTable { get; private set; }
    public RankUpInfo? RankUpInfo { get; private set; }
    public bool HasPendingPlayerRankUp => RankUpInfo is not null;

    public int CurrentStarsCount
    {
        get => starGetter();
        set => starSetter(value);
    }

    /// <summary>
    /// The tier index is brought into range during construction, because CurrentLeagueInfo and
    /// Scale index the tiers with it unchecked. There must be at least one tier, or Math.Clamp
    /// throws.
    /// </summary>
    internal LeaderboardData Data { get; } = Loaded(data, topTier: leaderboardTiers.Length - 1);
    internal LeagueProfileAttributesDatabase Attributes => profileAttributes;
    List<LeaderboardSettings> Tiers { get; } = [.. leaderboardTiers];

    /// <summary>The bots have random numbers of their own, so that they never change the random numbers of a level.</summary>
    internal RandomStream Dice => field ??= new((int)(long)Now);
    internal double Now => timeManager.DateTime.ToUnixTimestamp();
    /// <summary>
    /// Worked out anew at each use, so it follows LeagueIndex. Code that changes the tier gets the
    /// new tier's scale from then on.
    /// </summary>
    internal TierScale Scale =>
        new(Tiers.GetMinStarsForLeague(Data.LeagueIndex), CurrentLeagueInfo.MaxStarsCount, CurrentLeagueInfo.MembersCount);

    /// <summary>The event's progress, in hours for <see cref="LeaderboardBotProgressMode.MC"/> and otherwise from 0 to 1.</summary>
    internal Func<float> EventProgress { get; private set; } = () => 0;

    BotFactory Bots => field ??= new(this);
    BotProgress Progress => field ??= new(this);
    TableBuilder Tables => field ??= new(this, Bots);
    bool IsInTopTier => Data.LeagueIndex == Tiers.Count - 1;

    /// <summary>
    /// The mode, its settings and the progress source belong together, so they are set in one call.
    /// </summary>
    public void SetTargetProgressMode(LeaderboardBotTargetModeSettings targetModeSettings, Func<float> botProgress)
    {
        BotProgressMode = LeaderboardBotProgressMode.PredefinedTarget;
        BotTargetModeSettings = targetModeSettings;
        EventProgress = botProgress;
    }

    internal void SetMCProgressMode(LeaderboardBotMCModeSettings modeSettings, Func<float> elapsedHours)
    {
        BotProgressMode = LeaderboardBotProgressMode.MC;
        BotMCModeSettings = modeSettings;
        EventProgress = elapsedHours;
    }

    /// <summary>Makes the leaderboard one fixed group, of which every row is shown.</summary>
    public void SetupForEvent(int maxBotNicknameLength)
    {
        PersistentMode = true;
        SeparateLogicForTopLeague = false;
        ParticipantsCountUpperPlayer = TableBuilder.Everybody;
        ParticipantsCountLowerPlayer = TableBuilder.Everybody;
        MinStarsPossible = 0;
        MaxBotNicknameLength = maxBotNicknameLength;
    }

    public void RefreshLeague(bool skipBotsRankUp)
    {
        // Must come first, since it can set the place to -1, which the next step acts on.
        ProcessDataValidate();
        if (Data.PlayerPlace == -1)
            ClearMembers();
        if (!PersistentMode)
            ProcessCurrentLeagueByStars();
        // The bots move after the tier is settled and before the table is built, so that the table
        // shows their new stars.
        if (!skipBotsRankUp)
            Progress.Step();
        if (SeparateLogicForTopLeague && IsInTopTier)
            Tables.BuildTopTier(CurrentLeagueTable, placesLost: Progress.ProcessTopLeaguePlaceDegradation());
        else
            Tables.BuildOrdinary(CurrentLeagueTable);
        // Needs the finished table, because a climb within a tier is found by comparing the
        // player's old and new index in it.
        ProcessPlayerRankUp();
        Data.LastProcessedPlayerStars = CurrentStarsCount;
        dataSaver();
    }

    public void SetPlayerPlaceSeen(bool force)
    {
        // Set before ProcessPlayerRankUp runs below. Seen and current stars are then equal, and
        // RankUpInfo becomes null.
        Data.LastSeenPlayerStars = CurrentStarsCount;
        foreach (var member in Data.Members)
        {
            // A bot without a target has -1 there, so with 0 stars or more it counts as arrived.
            // The comparison of old and new stars therefore decides only for bots still short of a
            // target and for members with an id.
            bool hasArrived = member.IsLocalBot && member.StarsCount >= member.TargetStarsCount;
            if (force || hasArrived || IsEnoughUpdateFromLastValue(member.LastSeenStarsCount, member.StarsCount))
                member.LastSeenStarsValue = member.StarsValue;
        }
        ProcessPlayerRankUp();
        dataSaver();
    }

    internal void ClearMembers()
    {
        Data.RemoveMembers(_ => true);
        Data.LastBotUpdateTimestamp = Now;
        // A fixed group starts with nobody above the player. In a tier, the place is estimated
        // from the stars.
        Data.PlayerPlace = PersistentMode ? 0 : Scale.PlaceOf(CurrentStarsCount);
    }

    public void AddOrUpdateParticipant(string id, string nickname, int starsValue, int avatarIndex, int flagIndex)
    {
        // The player is never stored as a member, so news about the player only sets the stars. A
        // known member is updated where it stands and is not moved between the upper and the lower
        // list.
        var news = new Participant(id, nickname, starsValue, avatarIndex, flagIndex);
        if (id == PlayerProfile.Id)
            CurrentStarsCount = starsValue;
        else if (Data.MembersWithId.TryGetValue(id, out var known))
            known.Update(news, Attributes);
        else
            Admit(news);
    }

    static LeaderboardData Loaded(LeaderboardData data, int topTier)
    {
        data.LeagueIndex = Math.Clamp(data.LeagueIndex, 0, topTier);
        data.RefreshMembersWithId();
        return data;
    }

    void Admit(Participant newcomer)
    {
        var member = new LeaderboardMemberData();
        // Fills in the id and the stars before the member is listed. A newcomer with as many stars
        // as the player goes below, in line with the player winning ties.
        member.Update(newcomer, Attributes);
        (newcomer.Stars > CurrentStarsCount ? Data.UpperBots : Data.LowerBots).Add(member);
        Data.MembersWithId[newcomer.Id] = member;
        // MembersCount includes the player. With 50 places, 49 neighbours fit, and the 50th pushes
        // out a local bot, from above the player if there is one and otherwise from below.
        if (Data.UpperBots.Count + Data.LowerBots.Count >= CurrentLeagueInfo.MembersCount && !TryDismissBot(Data.UpperBots))
            TryDismissBot(Data.LowerBots);
        // Counted after the dismissal, which may have shortened the upper list. The table's first
        // row thereby gets place 0.
        Data.PlayerPlace = Data.UpperBots.Count;
    }

    /// <summary>
    /// Picks a bot at random by giving each a random key and taking the smallest. Returns false if
    /// the list has no local bot. Members with an id are never picked, so MembersWithId stays
    /// correct.
    /// </summary>
    bool TryDismissBot(List<LeaderboardMemberData> members) =>
        members.Where(member => member.IsLocalBot).MinBy(_ => Dice.Unit()) is { } bot && members.Remove(bot);

    void ProcessDataValidate()
    {
        int places = CurrentLeagueInfo.MembersCount;
        // With 50 places, the valid places are 0 to 49, beside at most 49 neighbours. A record
        // beyond that, for instance after a tier has become smaller, is dropped as a whole and its
        // members are not mended.
        if (Data.PlayerPlace >= places || Data.UpperBots.Count + Data.LowerBots.Count >= places)
        {
            Data.PlayerPlace = -1;
            return;
        }
        foreach (var member in Data.Members)
            Bots.Mend(member);
    }

    void ProcessCurrentLeagueByStars()
    {
        int earned = Tiers.GetLeagueIndexByStars(CurrentStarsCount);
        if (earned == Data.LeagueIndex)
            return;
        // Stars can raise the tier but never lower it. A player who falls below the current tier
        // is lifted to its minimum of stars instead.
        if (earned > Data.LeagueIndex)
            Promote(earned);
        else
            CurrentStarsCount = Scale.Min;

        // The new place is never the last one.
        int lowest = Math.Max(0, Scale.LastPlace - Dice.Range(1, 3));
        // Scale already describes the new tier if there was a promotion. A smaller number is a
        // better place, so Min keeps the player at or above the lowest place allowed. The old
        // neighbours no longer fit and go.
        Data.PlayerPlace = Math.Min(Scale.PlaceOf(CurrentStarsCount), lowest);
        Data.RemoveMembers(_ => true);
    }

    void Promote(int tier)
    {
        // Has to be built while LeagueIndex and the neighbours still belong to the tier being
        // left. The climb is shown on this table.
        PreviousLeagueTable = Tables.BuildPromoted();
        Data.LeagueIndex = tier;
        if (IsInTopTier)
            Data.LastDegradationUpdateTimestamp = Now;
    }

    void ProcessPlayerRankUp()
    {
        RankUpInfo = null;
        int seen = Data.LastSeenPlayerStars;
        if (seen == CurrentStarsCount)
            return;
        // With tiers that end at 100 and 300 stars, a player seen at 120 and now at 150 climbs
        // within the second tier. One seen at 90 and now at 120 came from the first, so the climb
        // starts on the table that was left. That table is kept only in memory. Without it there
        // is nothing to show, and the stars are simply marked as seen.
        if (Data.LeagueIndex == 0 || seen >= Scale.Min)
            RankUpInfo = RankUpInfo.WithinTier(CurrentLeagueTable, Data);
        else if (PreviousLeagueTable is { } left)
            RankUpInfo = RankUpInfo.From(left, seen, Tiers.GetLeagueIndexByStars(seen), isLeagueUp: true);
        else
        {
            Data.LastSeenPlayerStars = CurrentStarsCount;
            dataSaver();
        }
    }
}
