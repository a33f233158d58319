using Newtonsoft.Json;

namespace Tumbrix.Meta.Leagues.Server;

/// <summary>The player's league as the backend sees it. Any member may be missing from a reply.</summary>
public sealed class ChampionsLeagueData
{
    public ChampionsLeagueLeagueData? LeagueData;
    public PlayerData? UserData;

    [JsonConverter(typeof(GroupJsonConverter<PlayerData?>))]
    public List<PlayerData?>? TopPlayers;

    /// <summary>The rivals ahead of the player, the best first. <see cref="BehindPlayers"/> has the same order.</summary>
    [JsonConverter(typeof(GroupJsonConverter<PlayerData?>))]
    public List<PlayerData?>? AheadPlayers;

    [JsonConverter(typeof(GroupJsonConverter<PlayerData?>))]
    public List<PlayerData?>? BehindPlayers;

    /// <summary>The number of players in each league, the lowest league first.</summary>
    [JsonConverter(typeof(GroupJsonConverter<int>))]
    public List<int>? UsersPerLevel;
    public ChampionsLeagueUserState State;
}

public sealed record ChampionsLeagueLeagueData(int LeagueId, bool HasPromotion, int PromotionPoints, int NumParticipants);

public enum ChampionsLeagueUserState
{
    RUNNING = 0,
    NEW = 1,

    /// <summary>Until the game has acknowledged the promotion, the reply still describes the league that the player leaves.</summary>
    PROMOTED = 2,
}
