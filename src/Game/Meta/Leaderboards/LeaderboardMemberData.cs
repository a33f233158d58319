namespace Tumbrix.Meta.Leaderboards;

/// <summary>One of the player's neighbours on a leaderboard. Stars are fractions, so that bots can gain them slowly.</summary>
public sealed class LeaderboardMemberData
{
    public LeaderboardProfileData Profile = new();
    public SimulationDataMC SimulationMC = new();
    public float StarsValue;
    public float LastSeenStarsValue;
    public int PresetIndex;
    public int TargetStarsCount = -1;

    public bool IsLocalBot => string.IsNullOrWhiteSpace(Profile.Id);
    internal int StarsCount => LeaderboardUtils.WholeStars(StarsValue);
    internal int LastSeenStarsCount => LeaderboardUtils.WholeStars(LastSeenStarsValue);
}

/// <summary>The pace of a bot that gains its stars unevenly.</summary>
public sealed class SimulationDataMC
{
    /// <summary>-1 until the bot has been given a pace.</summary>
    public int AveragePointsPerDay = -1;
    public float PositionVelocity;
    public float PositionOffset;
}

/// <summary>What others see of a player.</summary>
public sealed class LeaderboardProfileData
{
    /// <summary>The backend's user id, blank for a local bot.</summary>
    public string? Id;
    public string? Nickname;
    public int AvatarIndex;
    public int FlagIndex;
}
