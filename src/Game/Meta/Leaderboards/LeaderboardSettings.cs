namespace Tumbrix.Meta.Leaderboards;

/// <summary>One tier of a leaderboard. It begins at the <see cref="MaxStarsCount"/> of the tier below.</summary>
public sealed class LeaderboardSettings
{
    /// <summary>A number that no player's stars or place can reach.</summary>
    public const int Endless = 99_999_999;

    [ShortKey("S")]
    public int MaxStarsCount;

    [ShortKey("M")]
    public int MembersCount;

    [ShortKey("P"), Replace]
    public LeaderboardBotPreset[] BotPresets = [new(45, 0, 0), new(35, 0, 10), new(10, 10, 50), new(7, 30, 80), new(3, 50, 140)];
}

/// <summary>One kind of bot, and how likely it is.</summary>
public sealed class LeaderboardBotPreset(float weight, float minStarsPerHour, float maxStarsPerHour)
{
    [ShortKey("W")]
    public float Weight = weight;

    [ShortKey("F")]
    public float MinStarsPerHour = minStarsPerHour;

    [ShortKey("T")]
    public float MaxStarsPerHour = maxStarsPerHour;

    public LeaderboardBotPreset()
        : this(0, 0, 0) { }
}

/// <summary>How fast a player at a certain place in the top tier loses places.</summary>
public sealed class DegradationStepSettings
{
    /// <summary>The player's place, from 0 for the last to 1 for the first.</summary>
    [ShortKey("P")]
    public float MaxLeagueProgress;

    [ShortKey("D")]
    public float MaxPlaceDegradationPerHour;
}
