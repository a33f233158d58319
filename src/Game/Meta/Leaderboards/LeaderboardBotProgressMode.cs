namespace Tumbrix.Meta.Leaderboards;

/// <summary>How the bots of a leaderboard gain stars.</summary>
public enum LeaderboardBotProgressMode
{
    /// <summary>Bots gain stars at a random pace within the limits of their preset. Each update draws a new pace.</summary>
    RandomStep = 0,

    /// <summary>Bots gain stars along a curve, up to a random total that is set in advance.</summary>
    PredefinedTarget = 1,

    /// <summary>Each bot gains stars at its own steady pace, with some variation.</summary>
    MC = 2,
}

/// <param name="ProgressCurves">Each curve maps the event's progress to the share of the target that is reached.</param>
public sealed record LeaderboardBotTargetModeSettings(float DurationHours, IReadOnlyList<Curve> ProgressCurves);

/// <summary>The bots' speed factor is normally distributed; its mean and deviation are in hundredths.</summary>
public sealed record LeaderboardBotMCModeSettings(int AveragePointsPerDay, float BotSpeedMean100, float BotSpeedDeviation100);

/// <summary>The curves along which bots gain stars during an event.</summary>
public sealed class LeaderboardBotProgressDatabase
{
    public List<Curve> Curves = [];
}
