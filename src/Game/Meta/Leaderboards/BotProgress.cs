namespace Tumbrix.Meta.Leaderboards;

/// <summary>Updates a leaderboard as time passes: the bots gain stars, and a player in the top league loses places.</summary>
sealed class BotProgress(LeaderboardController board)
{
    const double SecondsAnHour = 3600;
    const double MostDegradationHours = 9999;
    const float Tolerance = 0.00001f;

    double placesOwed;

    LeaderboardData Data => board.Data;

    public static float GetDegradationSpeedByLeagueProgress(float leagueProgress, IEnumerable<DegradationStepSettings> degradationSteps)
    {
        DegradationStepSettings lower = new();
        foreach (var step in degradationSteps)
        {
            if (leagueProgress <= step.MaxLeagueProgress + Tolerance)
            {
                float width = step.MaxLeagueProgress - lower.MaxLeagueProgress;
                float part = width == 0 ? 0 : Mathf.Clamp01((leagueProgress - lower.MaxLeagueProgress) / width);
                return float.Lerp(lower.MaxPlaceDegradationPerHour, step.MaxPlaceDegradationPerHour, part);
            }
            lower = step;
        }
        return 0;
    }

    static int NoisyPoints(SimulationDataMC pace, float hours)
    {
        float way = pace.PositionVelocity * hours;
        float x = way + pace.PositionOffset;
        float noise = 0.8f * MathF.Sin(-0.7f * x) + 1.7f * MathF.Sin(-0.54365635f * x) + 1.1f * MathF.Sin(1.2566371f * x);
        return Math.Max(0, Mathf.RoundToInt((way + noise) * pace.AveragePointsPerDay / 24));
    }

    public void Step()
    {
        double hours = (board.Now - Data.LastBotUpdateTimestamp) / SecondsAnHour;
        if (board.BotProgressMode == LeaderboardBotProgressMode.RandomStep && hours <= 0)
            return;
        float progress = board.EventProgress();
        Func<LeaderboardMemberData, float> starsOf = board.BotProgressMode switch
        {
            LeaderboardBotProgressMode.RandomStep => bot => bot.StarsValue + (float)(hours * RandomPace(bot)),
            LeaderboardBotProgressMode.PredefinedTarget => bot =>
                MathF.Max(bot.StarsValue, ShareOfTarget(bot, progress) * bot.TargetStarsCount),
            LeaderboardBotProgressMode.MC => bot => MathF.Max(bot.StarsValue, NoisyPoints(bot.SimulationMC, progress)),
            var unknown => throw new ArgumentOutOfRangeException(nameof(board.BotProgressMode), unknown, null),
        };
        foreach (var bot in Data.Members.Where(member => member.IsLocalBot))
            bot.StarsValue = starsOf(bot);
        Data.LastBotUpdateTimestamp = board.Now;
    }

    /// <summary>Returns the whole places lost since the last call. A fraction of a place is kept for the next call.</summary>
    public int ProcessTopLeaguePlaceDegradation()
    {
        int last = board.Scale.LastPlace;
        for (
            double hours = Math.Min((board.Now - Data.LastDegradationUpdateTimestamp) / SecondsAnHour, MostDegradationHours);
            hours > 0;
            hours--
        )
        {
            float height = last == 0 ? 0 : Mathf.Clamp01(((float)(placesOwed + Data.PlayerPlace) - last) / -last);
            float speed = GetDegradationSpeedByLeagueProgress(height, board.TopLeagueDegradationSteps);
            if (speed < Tolerance)
                break;
            placesOwed += speed * Math.Min(1, hours);
        }
        Data.LastDegradationUpdateTimestamp = board.Now;
        int lost = (int)placesOwed;
        placesOwed -= lost;
        return lost;
    }

    float RandomPace(LeaderboardMemberData bot) =>
        board.CurrentLeagueInfo.BotPresets.ElementAtOrDefault(bot.PresetIndex) is { } preset
            ? board.Dice.Range(preset.MinStarsPerHour, preset.MaxStarsPerHour)
            : 0;

    float ShareOfTarget(LeaderboardMemberData bot, float progress) =>
        Mathf.Clamp01(board.BotTargetModeSettings!.ProgressCurves.ElementAtOrDefault(bot.PresetIndex)?.At(progress) ?? progress);
}
