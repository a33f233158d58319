using Tumbrix.Meta.Leagues;

namespace Tumbrix.Meta.Leaderboards;

/// <summary>Makes up the bots of a leaderboard, and mends saved members that no longer fit the leaderboard's settings.</summary>
sealed class BotFactory(LeaderboardController board)
{
    const int GenerationAttempts = 10;

    readonly HashSet<int> usedAvatars = [];
    readonly HashSet<string?> usedNicknames = [];

    RandomStream Dice => board.Dice;
    LeagueProfileAttributesDatabase Attributes => board.Attributes;
    LeaderboardBotPreset[] Presets => board.CurrentLeagueInfo.BotPresets;
    bool RunsToTarget => board.BotProgressMode == LeaderboardBotProgressMode.PredefinedTarget;
    bool RunsOnNoise => board.BotProgressMode == LeaderboardBotProgressMode.MC;
    int PresetCount => RunsToTarget ? board.BotTargetModeSettings!.ProgressCurves.Count : Presets.Length;
    string[] Nicknames => field ??= [.. Attributes.Nicknames.Where(name => name.Length <= board.MaxBotNicknameLength)];

    /// <summary>
    /// Makes bots with stars between the two bounds, both included. Tries to give them names and avatars that are new to the table.
    /// </summary>
    public List<LeaderboardItem> GenerateBots(LeaderboardTable table, int botsCount, int minStars, int maxStars)
    {
        usedAvatars.Clear();
        usedNicknames.Clear();
        table.Members.ForEach(NoteLooks);
        return [.. Enumerable.Range(0, botsCount).Select(_ => GenerateBot(Dice.Range(minStars, maxStars + 1)))];
    }

    public void Mend(LeaderboardMemberData member)
    {
        if (member.IsLocalBot)
            MendPace(member);
        member.LastSeenStarsValue = MathF.Max(0, MathF.Min(member.LastSeenStarsValue, member.StarsValue));
        if (!Attributes.IsAvatarValid(member.Profile.AvatarIndex))
            member.Profile.AvatarIndex = GenerateBotAvatar();
        if (!Attributes.IsFlagValid(member.Profile.FlagIndex))
            member.Profile.FlagIndex = GenerateBotFlag();
    }

    void MendPace(LeaderboardMemberData bot)
    {
        if (bot.PresetIndex < 0 || bot.PresetIndex >= PresetCount)
            bot.PresetIndex = GenerateBotPreset();
        if (RunsToTarget && bot.TargetStarsCount < 0)
            bot.TargetStarsCount = GenerateBotTargetValue();
        if (RunsToTarget)
            bot.StarsValue = Math.Clamp(bot.StarsValue, 0, bot.TargetStarsCount);
        if (RunsOnNoise && bot.SimulationMC is not { AveragePointsPerDay: >= 0 })
            bot.SimulationMC = GenerateSimulationMC();
    }

    LeaderboardItem GenerateBot(int stars)
    {
        var bot = new LeaderboardItem(Attributes.BotAvatars, Attributes.Flags)
        {
            IsBot = true,
            StarsValue = stars,
            Nickname = GenerateBotNickname(),
            AvatarIndex = GenerateBotAvatar(),
            FlagIndex = GenerateBotFlag(),
        };
        if (RunsOnNoise)
            bot.SimulationMC = GenerateSimulationMC();
        else
            bot.BotPreset = GenerateBotPreset();
        if (RunsToTarget)
            bot.TargetStarsCount = GenerateBotTargetValue();
        NoteLooks(bot);
        return bot;
    }

    void NoteLooks(LeaderboardItem row)
    {
        usedAvatars.Add(row.AvatarIndex);
        usedNicknames.Add(row.Nickname);
    }

    string GenerateBotNickname() =>
        Nicknames.Length == 0
            ? LeaguesUtils.GetPlayerName(null)
            : Nicknames[DrawUnused(Nicknames.Length, 1 + GenerationAttempts, index => usedNicknames.Contains(Nicknames[index]))];

    int GenerateBotAvatar()
    {
        var range = Dice.Unit() <= Attributes.DefaultAvatarForBotProbability ? Attributes.PlayerAvatars : Attributes.BotAvatars;
        return DrawUnused(range.Length, GenerationAttempts, usedAvatars.Contains);
    }

    int GenerateBotFlag() => Dice.Range(0, Attributes.Flags.Length);

    int GenerateBotPreset() => RunsToTarget ? Dice.Range(0, PresetCount) : WeightedPreset();

    int GenerateBotTargetValue()
    {
        var preset = Presets.ElementAtOrDefault(WeightedPreset()) ?? new();
        float pace = Dice.Range(preset.MinStarsPerHour, preset.MaxStarsPerHour);
        return Math.Max(0, (int)MathF.Ceiling(board.BotTargetModeSettings!.DurationHours * pace));
    }

    SimulationDataMC GenerateSimulationMC()
    {
        var settings = board.BotMCModeSettings!;
        return new()
        {
            AveragePointsPerDay = settings.AveragePointsPerDay,
            PositionOffset = Dice.Unit(),
            PositionVelocity = RandomExtra.Gaussian(settings.BotSpeedMean100 / 100, settings.BotSpeedDeviation100 / 100, Dice.Unit),
        };
    }

    int WeightedPreset() => Math.Max(0, RandomExtra.Pick([.. Presets.Select(preset => preset.Weight)], [], Dice.Unit()));

    /// <summary>Draws an index that is not in use yet. The last draw counts even if its index is in use.</summary>
    int DrawUnused(int range, int draws, Func<int, bool> isUsed)
    {
        int index = Dice.Range(0, range);
        for (int draw = 1; draw < draws && isUsed(index); draw++)
            index = Dice.Range(0, range);
        return index;
    }
}
