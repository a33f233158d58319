namespace Tumbrix.Meta.Leaderboards;

/// <summary>One row of a leaderboard. The avatar and the flag are indices into the two lists of sprite names.</summary>
public sealed class LeaderboardItem(IReadOnlyList<string> avatars, IReadOnlyList<string> flags)
{
    public string? Id;
    public string? Nickname;
    public int AvatarIndex;
    public int FlagIndex;

    /// <summary>Whether the row is a bot that exists only on this device.</summary>
    public bool IsBot;
    public float StarsValue;
    public float LastSeenStarsValue;
    public int BotPreset;
    public int TargetStarsCount;
    public SimulationDataMC SimulationMC = new();

    public string Avatar => SpriteAt(avatars, AvatarIndex);
    internal string Flag => SpriteAt(flags, FlagIndex);
    public int StarsCount => LeaderboardUtils.WholeStars(StarsValue);
    public int LastSeenStarsCount => LeaderboardUtils.WholeStars(LastSeenStarsValue);

    static string SpriteAt(IReadOnlyList<string> sprites, int index) =>
        sprites.ElementAtOrDefault(index) ?? sprites.ElementAtOrDefault(0) ?? "";
}
