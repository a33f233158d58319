using System.Globalization;
using Newtonsoft.Json;

namespace Tumbrix.Meta.Leagues.Server;

/// <summary>A player in the backend's replies about the leagues and the piggy race.</summary>
public sealed class PlayerData
{
    const int LongestId = 128;

    public string? UserId;
    public string? DisplayName;

    /// <summary>The index of the chosen avatar, as text.</summary>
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

    /// <summary>The rivals in a list of players: everybody with a usable id except the local player.</summary>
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
