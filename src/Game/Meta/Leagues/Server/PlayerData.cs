using System.Globalization;
using Newtonsoft.Json;

namespace Tumbrix.Meta.Leagues.Server;

/// <summary>A player as the backend describes one in the replies of the leagues and the piggy race.</summary>
public sealed class PlayerData
{
    const int LongestId = 128;

    public string? UserId;
    public string? DisplayName;

    /// <summary>The index of the chosen avatar, as a decimal number.</summary>
    public string? AvatarId;
    public string? AvatarUrl;
    public int Points;

    /// <summary>1 for the leader.</summary>
    public int PositionInRanking;
    public string? CountryCode;
    public PlayerBadge? Badge;
    public SubscriptionType SubscriptionType;

    [JsonIgnore]
    public int? AvatarIndex => int.TryParse(AvatarId, NumberStyles.Integer, CultureInfo.InvariantCulture, out int index) ? index : null;

    /// <summary>The players of a list that have a usable id, without the player himself.</summary>
    public static IEnumerable<PlayerData> Rivals(IEnumerable<PlayerData?>? players, string? playerId) =>
        (players ?? [])
            .OfType<PlayerData>()
            .Where(player => !string.IsNullOrWhiteSpace(player.UserId) && player.UserId.Length <= LongestId && player.UserId != playerId);
}

/// <summary>A player's best place so far, and how often it was reached.</summary>
public sealed record PlayerBadge(int BestPosition, int Counter);

public enum SubscriptionType
{
    NO_SUB = 0,
    GOLD = 1,
    ELITE = 2,
}
