using Tumbrix.Meta.Leaderboards;

namespace Tumbrix.Meta.Leagues;

public sealed class LeaguesConfig : RemoteConfigs
{
    [ShortKey("E")]
    public bool IsFeatureEnabled = true;

    /// <summary>Whether the league has a tab in the navigation bar, instead of a side button.</summary>
    [ShortKey("N")]
    public bool IsNavBarButton;

    [ShortKey("S")]
    public bool ShowRankUpAfterLevel = true;

    /// <summary>The leagues, the lowest first.</summary>
    [ShortKey("T"), Replace]
    public LeagueTierConfig[] Tiers =
    [
        Tier("Wood", 50, 100),
        Tier("Iron", 100, 200),
        Tier("Bronze", 150, 300),
        Tier("Silver", 200, 400),
        Tier("Gold", 400, 500),
        Tier("Platinum", 700, 600),
        Tier("Diamond", 1200, 700),
        Tier("Master", 1600, 1000),
        Tier("Grandmaster", 2000, 1500),
        Tier("Immortal", 4000, 2000),
    ];

    public override string MinVersion => "3.9.0.0";
    public override string BuiltInJsonText => LocalCopyText;

    static LeagueTierConfig Tier(string id, int maxStars, int members) =>
        new()
        {
            Id = id,
            Leaderboard = new() { MaxStarsCount = maxStars, MembersCount = members },
        };
}

public sealed class LeagueTierConfig
{
    /// <summary>The league's skin has the same id.</summary>
    [ShortKey("I")]
    public string Id = "";

    [ShortKey("L")]
    public LeaderboardSettings Leaderboard = new();
}
