namespace Tumbrix.Meta.Leaderboards;

/// <summary>What others see of a player.</summary>
public sealed class LeaderboardProfileData
{
    /// <summary>The backend's user id, blank for a local bot.</summary>
    public string? Id;
    public string? Nickname;
    public int AvatarIndex;
    public int FlagIndex;
}
