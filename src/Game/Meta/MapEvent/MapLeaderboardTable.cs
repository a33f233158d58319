using System.Globalization;
using Tumbrix.Meta.MapEvent.Simulation;
using Tumbrix.Meta.Wallet;

namespace Tumbrix.Meta.MapEvent;

/// <summary>The players on the map, ranked by their share of the map.</summary>
sealed class MapLeaderboardTable
{
    public List<MapLeaderboardItem> Members { get; init; } = [];

    /// <summary>The index of the local player in the members; -1 if there is none.</summary>
    public int PlayerIndex { get; init; } = -1;

    public MapLeaderboardItem? PlayerMember => Members.ElementAtOrDefault(PlayerIndex);

    public override string ToString() =>
        string.Join('\n', Members.Select((member, index) => index == PlayerIndex ? $"[{member}]" : $"{member}"));

    /// <summary>Ranks the players by their share of the map, and those with equal shares by the power of their armies.</summary>
    public static MapLeaderboardTable Rank(MapEventSimulationState state, MapLayout layout, MapPeople people, MapEventRewardConfig prizes)
    {
        var ranking = state
            .Players.Values.Where(player => !player.IsNeutral)
            .Select(player => (Player: player, Share: layout.GetControlPercent(state, player.Id)))
            .OrderByDescending(entry => entry.Share)
            .ThenByDescending(entry => entry.Player.ArmyPower)
            .ToList();
        return new()
        {
            PlayerIndex = ranking.FindIndex(entry => entry.Player.IsLocalPlayer),
            Members =
            [
                .. ranking.Select(
                    (entry, index) =>
                        new MapLeaderboardItem(
                            index + 1,
                            people.NameOf(entry.Player),
                            people.AvatarOf(entry.Player),
                            people.ColorOf(entry.Player),
                            entry.Share,
                            prizes.Rewards.ElementAtOrDefault(index) ?? prizes.Rewards.LastOrDefault() ?? new()
                        )
                ),
            ],
        };
    }
}

/// <param name="Place">Counted from 1.</param>
/// <param name="ProgressValue">The share of the map, in percent.</param>
sealed record MapLeaderboardItem(int Place, string Nickname, string Avatar, Color Color, float ProgressValue, Currencies<string> Rewards)
{
    public string Progress => Percent(ProgressValue);

    public static string Percent(float share) =>
        Localization.WithPercent(string.Format(CultureInfo.InvariantCulture, Constants.MapEvent.ControlTerritoryPercentFormat, share));

    public override string ToString() =>
        FormattableString.Invariant(
            $"Name: {Nickname, 10}. Ava: {Avatar, 10}. Color: {Color, 10}. Place: {Place, 10}. Progress: {Progress, 10}"
        )
        + FormattableString.Invariant(
            $"DiamondsReward: {RewardOf(InventoryType.Diamond), 10}RocketsReward: {RewardOf(InventoryType.ExtraRockets), 10}"
        );

    string? RewardOf(InventoryType type) => Rewards.Resources.GetValueOrDefault(type);
}
